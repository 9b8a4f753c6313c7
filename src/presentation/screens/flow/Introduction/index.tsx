import { View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Html } from '../../../components/Html';
import { Icon } from '../../../components/Icon';
import { ScreenLayout } from '../../../components/ScreenLayout';
import { ScreenTitle } from '../../../components/ScreenTitle';
import { Spacer } from '../../../components/Spacer';
import { useOnDisplay } from '../../../components/useOnDisplay';
import { useAnyNavigation } from '../useFlowNavigator';
import { useSelectedFlow } from '../useSelectedFlow';
import { productOf, useStartProduct } from '../useStartProduct';
import { colors } from '../../../theme';
import type { IconName } from '../../../assets/icons';
import type { FlowScreenProps } from '../../../navigation/routes';
import { connectivity } from '@/platform/connectivity';
import { showUnreachable } from '@/services/httpClient';
import { resetQuote } from '@/state/flowClosed';
import { useTexts } from '@/state/translation';

/** What the product is, before anything is asked. */
export const ProductIntroductionScreen = ({ route }: FlowScreenProps<'introduction'>) => {
  const { i18n } = useTexts();
  const navigation = useAnyNavigation();
  const start = useStartProduct();
  const flow = useSelectedFlow();
  const introduction = flow?.screens?.product_introduction_screen;
  const { closeModalHandler } = route.params;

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
