import { useEffect } from 'react';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useAppDispatch } from '@/state/hooks';
import { updateIsLoading } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

/** Products whose own screens aren't built yet. */
export const LaterProductStack = () => {
  const { strings } = useTexts();
  const closeModalHandler = useCloseFlow();
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The introduction leaves it to the product's first screen.
    dispatch(updateIsLoading(false));
  }, [dispatch]);
  return (
    <ScreenLayout hasLogo onPressCloseButton={closeModalHandler}>
      <AppText fontSize={16} textAlign="center">
        {strings('p:coming_soon')}
      </AppText>
    </ScreenLayout>
  );
};
