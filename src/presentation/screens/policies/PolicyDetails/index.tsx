import { useState } from 'react';
import { View } from 'react-native';
import { ContactHelpModal } from './ContactHelpModal';
import { Coverage } from './Coverage';
import { DocumentLinks } from './DocumentLinks';
import { Card, Fact, Heading, Note, SmallButton } from './parts';
import { PaymentCard } from './PaymentCard';
import type { TranslationKey } from '@/config/texts';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { NoThanksLink } from '@/presentation/components/buttons/NoThanksLink';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { PolicyRoutes } from '@/presentation/navigation/policyRoutes';
import { usePolicyModal } from '@/presentation/screens/policies/policyModal';
import { PolicyPaymentMethodModal } from '@/presentation/screens/policies/PolicyPaymentMethodModal';
import { PolicyPicture } from '@/presentation/screens/policies/PolicyPicture';
import { colors, moderateScale } from '@/presentation/theme';
import type { Policy } from '@/domain/policies';
import { insuredOf, insuresTripCost, titleKeysOf } from '@/domain/policies/details';
import { cancellationOf, claimTargetOf } from '@/domain/policies/kinds';
import { loadPolicies } from '@/services/policies';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updatePolicyDetails } from '@/state/slices/policies';
import { useTexts } from '@/state/translation';
import { usePopup } from '@/presentation/hooks/usePopup';

const noticeRoutes = {
  travel: 'ExceedFundsNotice',
  life: 'CancellationNoticeLife',
  pandemic: 'CancellationNoticePandemic',
  property: 'CancellationNoticeProperty',
} as const;

/** The selected policy. Closing empties it in the store while the modal still slides away: then the opened one serves. */
const useShownPolicy = () => {
  const selected = useAppSelector((state) => state.policies.policyDetails);
  const [opened] = useState(selected);
  return (selected.id === opened.id ? selected : opened) as Policy;
};

/** Everything about one bought policy: its document, cover and payment, and the ways to claim and to cancel. */
export const PolicyDetails = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const navigation = useFlowNavigation<PolicyRoutes>();
  const modal = usePolicyModal();
  const popup = usePopup();
  const policy = useShownPolicy();
  const residence = useAppSelector((state) => state.settings.countryResidence);
  const name = strings(policy.app_description ?? {}) || strings(policy.app_data?.description ?? {});
  // A product without a heading of its own keeps the name that the server gives it.
  const title =
    titleKeysOf(policy, name, residence)
      .map((key) => strings(key))
      .join(', ') || name;

  const close = () => {
    dispatch(updatePolicyDetails({}));
    modal.closeModalAndResetCancelRequestHandler();
  };
  const askForHelp = (text?: TranslationKey) => {
    const contact = () => {
      popup.close();
      modal.closeAndNavigateToContact();
    };
    popup.open(<ContactHelpModal text={text} onAction={contact} onClose={popup.close} />);
  };
  const changeCard = () =>
    popup.open(
      <PolicyPaymentMethodModal
        policy={policy}
        reloadPolicyDetail={() => void loadPolicies(true)}
        onClose={popup.close}
      />,
    );
  const startClaim = () => {
    const target = claimTargetOf(policy, residence);
    if (target === 'travel-lines') navigation.goTo('ContactWallet');
    else if (target === 'agent') askForHelp('visitors_insurance:description');
    else if (target) modal.closeAndNavigateToClaim(target);
  };
  const cancel = () => {
    const { notice, policyType } = cancellationOf(policy);
    navigation.goTo(noticeRoutes[notice], { policyType });
  };

  return (
    <ScreenLayout
      contentScrolls
      backgroundColor={colors.whiteXLight}
      navigationBackgroundColor={colors.whiteXLight}
      backgroundBottomColor={colors.whiteXLight}
      onPressCloseButton={close}
    >
      <Card style={{ marginTop: moderateScale(10) }}>
        <View style={{ alignItems: 'center', gap: moderateScale(8) }}>
          <PolicyPicture policy={policy} size={60} />
          {title !== '' && <ScreenTitle style={{ textAlign: 'center' }}>{title}</ScreenTitle>}
          {policy.reference_number && <Note>{`#${policy.reference_number}`}</Note>}
        </View>
        <DocumentLinks policy={policy} />
        <Fact isHeading label={strings('policy:p:insured')} values={insuredOf(policy)} />
        <LineHorizontal />
        <Coverage policy={policy} onAskForHelp={() => askForHelp()} />
      </Card>
      <PaymentCard policy={policy} onChangeCard={changeCard} />
      <Card>
        <Heading>{strings('ca:my_policies:cancer_add:p:need_to_start_claim')}</Heading>
        <Note>{strings('ca:my_policies:cancer_add:p:claim_text')}</Note>
        <SmallButton
          text={strings('ca:my_policies:cancer_add:button:start_claim')}
          onClick={startClaim}
        />
      </Card>
      <Card>
        <Heading>{strings('ca:my_policies:cancer_add:p:cancellation_refund')}</Heading>
        <Note>{strings('my_policies:p:cancellation_text')}</Note>
        {insuresTripCost(policy) && <Note>{strings('my_policies:p:claim_first')}</Note>}
        <Note>{strings('ca:my_policies:my_policies:p:cease')}</Note>
        <NoThanksLink
          text={strings('policy:link:cancel_policy')}
          onClick={cancel}
          style={{ alignSelf: 'flex-end' }}
        />
      </Card>
    </ScreenLayout>
  );
};
