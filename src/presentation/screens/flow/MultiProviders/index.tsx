import { ProviderChoiceCard } from './ProviderChoiceCard';
import { HelpLink } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useSelectedFlow } from '@/presentation/screens/flow/useSelectedFlow';
import { useStartProduct } from '@/presentation/screens/flow/useStartProduct';
import { colors } from '@/presentation/theme';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import type { MultiProductGroupCard } from '@/domain/productLines';
import { connectivity } from '@/platform/connectivity';
import { showUnreachable } from '@/services/http/httpClient';
import { SupportChat } from '@/services/supportChat';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetAnswers } from '@/state/slices/answers';
import { resetApiResponse } from '@/state/slices/apiResponse';
import { resetShoppingCart } from '@/state/slices/payment';
import { useTexts } from '@/state/translation';

/** Which of several products the customer means. */
export const MultiProvidersScreen = () => {
  const { strings, i18n } = useTexts();
  const dispatch = useAppDispatch();
  const goBack = useBackAction();
  const closeModalHandler = useCloseFlow();
  const start = useStartProduct();
  const choice = useSelectedFlow()?.screens?.multi_providers_screen;
  const chatToken = useAppSelector((state) => state.userAppInfo.zendeskToken);
  useOnDisplay(() => SupportChat.init(dispatch, chatToken));

  const choose = async ({ actions, legacy_v2 }: MultiProductGroupCard) => {
    if (!(await connectivity.isConnected())) {
      showUnreachable();
      return;
    }
    // A cart with the other product would be changed into this one, and bought as what it was.
    for (const reset of [resetAnswers, resetApiResponse, resetShoppingCart]) dispatch(reset());
    await start(actions, { legacy: legacy_v2, staysOpen: true });
  };

  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      hasContentAnimated
      onPressBackButton={goBack}
      onPressCloseButton={closeModalHandler}
    >
      <Spacer height={10} />
      <ScreenTitle>{i18n(choice?.title)}</ScreenTitle>
      <Spacer height={15} />
      {choice?.components.map((card, index) => (
        <ProviderChoiceCard key={index} {...card} onPress={() => choose(card)} />
      ))}
      <Spacer height={15} />
      <HelpLink onPress={() => SupportChat.openChat(dispatch)}>
        <Icon name="connectagent" width={24} height={24} />
        <AppText fontSize={14} color={colors.greyMidDarkMedium} style={{ flexShrink: 1 }}>
          {strings('home_travel:link:reach_us')}
        </AppText>
      </HelpLink>
    </ScreenLayout>
  );
};
