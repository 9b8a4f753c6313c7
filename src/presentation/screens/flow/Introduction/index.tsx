import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Html } from '@/presentation/components/basics/Html';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useAnyNavigation } from '@/presentation/screens/flow/useFlowNavigator';
import { useSelectedFlow } from '@/presentation/screens/flow/useSelectedFlow';
import { productOf, useStartProduct } from '@/presentation/screens/flow/useStartProduct';
import { colors } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { connectivity } from '@/platform/connectivity';
import { showUnreachable } from '@/services/http/httpClient';
import { resetQuote } from '@/state/flowClosed';
import { useTexts } from '@/state/translation';

/** What the product is, before anything is asked. */
export const ProductIntroductionScreen = () => {
  const { i18n } = useTexts();
  const navigation = useAnyNavigation();
  const start = useStartProduct();
  const flow = useSelectedFlow();
  const introduction = flow?.screens?.product_introduction_screen;
  const closeModalHandler = useCloseFlow();

  useOnDisplay(() => {
    if (!introduction) closeModalHandler();
  });
  if (!introduction) return null;

  const { image, title, description, notes, buttom } = introduction;
  const begin = async () => {
    if (!(await connectivity.isConnected())) showUnreachable();
    resetQuote();
    const { actions } = buttom;
    const screen = actions[0]?.next_screen?.screen_name;
    if (productOf(actions)) await start(actions, { legacy: flow.legacy_v2, staysOpen: false });
    else if (screen) navigation.push(screen);
  };

  return (
    <ScreenLayout
      contentScrolls
      hasContentAnimated
      onPressCloseButton={closeModalHandler}
      fixedButtonText={i18n(buttom.title)}
      fixedButtonAction={begin}
    >
      <View style={{ alignItems: 'center' }}>
        <Icon name={image as IconName} width={190} height={190} resizeMode="contain" />
      </View>
      <Spacer height={10} />
      <ScreenTitle>{i18n(title)}</ScreenTitle>
      <Spacer height={10} />
      <AppText fontSize={16} lineHeight={22} color={colors.greyMidDarkMedium}>
        {i18n(description)}
      </AppText>
      <Spacer height={20} />
      <Html text={notes} fontSize={14} lineHeight={20} color={colors.greyMidDarkMedium} />
    </ScreenLayout>
  );
};
