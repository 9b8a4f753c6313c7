import { useEffect } from 'react';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import type { Closable } from '@/presentation/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { updateIsLoading } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

/** Products whose own screens aren't built yet. */
export const LaterProductStack = ({ route }: { route: { params: Closable } }) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The introduction leaves it to the product's first screen.
    dispatch(updateIsLoading(false));
  }, [dispatch]);
  return (
    <ScreenLayout hasLogo onPressCloseButton={route.params.closeModalHandler}>
      <AppText fontSize={16} textAlign="center">
        {strings('p:coming_soon')}
      </AppText>
    </ScreenLayout>
  );
};
