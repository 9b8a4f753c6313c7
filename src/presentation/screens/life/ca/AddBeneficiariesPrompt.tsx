import { View } from 'react-native';
import { useNextOffer } from './useNextOffer';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { ReadFirst } from '@/presentation/components/flowPages/ReadFirst';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeCARoute, LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { colors, moderateScale } from '@/presentation/theme';
import { quoteGroupCover } from '@/services/life/groupQuote';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type AddBeneficiariesPromptProps = { visible: boolean; closeModal: () => void };

/**
 * Asks, in a modal over a coverage screen, whether to name beneficiaries. For group life either answer first makes the
 * quote; term life has its quote already. Keep it mounted: "No, thanks" goes on after the modal has closed.
 */
export const AddBeneficiariesPrompt = ({ visible, closeModal }: AddBeneficiariesPromptProps) => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  const openNextOffer = useNextOffer();
  const isTermLife = useAppSelector((state) => state.newPolicy.flowType === 'term-life-insurance');

  const closeAndOpen = (route: LifeCARoute) => {
    closeModal();
    goTo(route);
  };
  const answerForGroupLife = useSubmit(async (addsBeneficiaries: boolean) => {
    if (!addsBeneficiaries) closeModal();
    if (!(await quoteGroupCover('IA_LIFE'))) return;
    if (addsBeneficiaries) closeAndOpen('Beneficiary');
    else await openNextOffer();
  });
  const answer = (addsBeneficiaries: boolean) =>
    isTermLife
      ? closeAndOpen(addsBeneficiaries ? 'Beneficiary' : 'ReplacementPolicy')
      : answerForGroupLife(addsBeneficiaries);

  return (
    <FullScreenModal visible={visible} animationType="slide" onRequestClose={closeModal}>
      <ClassicScreenLayout
        navStyle="back"
        navBackAction={closeModal}
        headerType="content"
        headerFill
        contentWrap
        headerContent={
          <View style={{ gap: moderateScale(10) }}>
            <ScreenTitle>{strings('beneficiaries:p:add_title')}</ScreenTitle>
            <AppText fontSize={16} lineHeight={24} color={colors.greyMidDarkMedium}>
              {strings('beneficiaries:p:add_subtext')}
            </AppText>
          </View>
        }
      >
        <ReadFirst style={{ gap: moderateScale(10) }}>
          <AppButton text={strings('beneficiaries:button:yes')} onClick={() => answer(true)} />
          <Touchable
            style={{ minHeight: 44, justifyContent: 'center' }}
            onPress={() => answer(false)}
          >
            <AppText fontSize={14} mediumWeight color={colors.persianRose} textAlign="center">
              {strings('beneficiaries:button:no')}
            </AppText>
          </Touchable>
        </ReadFirst>
      </ClassicScreenLayout>
    </FullScreenModal>
  );
};
