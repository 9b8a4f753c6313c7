import { useState } from 'react';
import { useIsMounted } from '@/presentation/hooks/useIsInFront';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { RewardsService } from '@/services/api/rewardsService';
import { explainSilence, showFailure } from '@/services/http/httpClient';

/** Loads the customer's referral link. If that failed, `withLink` asks for it again before it calls `send`. */
export const useReferralLink = () => {
  const [link, setLink] = useState('');
  const [isLoading, setLoading] = useState(true);
  const isMounted = useIsMounted();

  const load = async () => {
    setLoading(true);
    const reply = RewardsService.coupomLink().then((url) => url || showFailure());
    const url = (await reply.catch(explainSilence)) ?? '';
    setLink(url);
    setLoading(false);
    return url;
  };
  useOnDisplay(load);

  const withLink = async (send: (link: string) => unknown) => {
    const url = link || (await load());
    if (url && isMounted()) send(url);
  };
  return { isLoading, withLink };
};
