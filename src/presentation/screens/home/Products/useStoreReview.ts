import { useEffect } from 'react';
import { sleep } from '@/domain/sleep';
import { review } from '@/platform/review';
import { Analytics } from '@/services/analytics';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateShowInAppReview } from '@/state/slices/userAppInfo';

const pause = 1000;

const askForReview = async () => {
  await sleep(pause);
  if (await review.ask()) Analytics.trackEvent('show_in_app_review', undefined, true);
};

/** After a purchase, once home is back in sight. */
export const useStoreReview = () => {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector((state) => state.userAppInfo.showInAppReview);
  useEffect(() => {
    if (!isDue) return;
    dispatch(updateShowInAppReview(false));
    void askForReview();
  }, [isDue, dispatch]);
};
