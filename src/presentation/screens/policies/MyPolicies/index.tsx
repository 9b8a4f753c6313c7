import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PolicyListCard } from './PolicyListCard';
import { usePolicyList } from './usePolicyList';
import { AppText } from '@/presentation/components/basics/AppText';
import { Image } from '@/presentation/components/basics/Image';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { Navigation } from '@/presentation/components/layouts/Navigation';
import { SafeAreaWrapper } from '@/presentation/components/layouts/SafeAreaWrapper';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { allModalsGone } from '@/presentation/components/overlays/FullScreenModal/useDismissal';
import { useIsInFront } from '@/presentation/hooks/useIsInFront';
import type { TabRoutes } from '@/presentation/navigation/routes';
import { ModalRequestCancelStack } from '@/presentation/navigation/stacks/ModalRequestCancelStack';
import { PolicyPaymentMethodModal } from '@/presentation/screens/policies/PolicyPaymentMethodModal';
import { colors, moderateScale, spaces } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import type { Policy } from '@/domain/policies';
import type { ClaimType } from '@/domain/policies/kinds';
import { selectPolicy } from '@/services/policies';
import { useAppDispatch } from '@/state/hooks';
import { resetCancelRequest } from '@/state/slices/policies';
import { updateShowModalClaims } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';
import { usePopup } from '@/presentation/hooks/usePopup';

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: moderateScale(15) },
  empty: {
    flex: 1,
    maxHeight: moderateScale(500),
    justifyContent: 'center',
    gap: moderateScale(32),
    marginHorizontal: spaces.margin,
  },
});

type NoCardsProps = { text: TranslationKey; button: TranslationKey; onClick: () => void };

const NoCards = ({ text, button, onClick }: NoCardsProps) => {
  const { strings } = useTexts();
  return (
    <View style={styles.empty}>
      <Image
        name="umbrella"
        width={114}
        height={132}
        resizeMode="contain"
        style={{ alignSelf: 'center' }}
      />
      <AppText fontSize={16} lineHeight={24} textAlign="center">
        {strings(text)}
      </AppText>
      <AppButton text={strings(button)} onClick={onClick} />
    </View>
  );
};

/** The policies tab: everything the customer has bought, and the modal of the policy that is open. */
export const MyPoliciesScreen = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const tabs = useNavigation<NavigationProp<TabRoutes>>();
  const popup = usePopup();
  const isInFront = useIsInFront();
  const { cards, lastLoad, reload, tryAgain } = usePolicyList();
  const [isModalOpen, setModalOpen] = useState(false);
  // iOS keeps a modal mounted while it slides away; the next policy must get a new stack.
  const [openings, setOpenings] = useState(0);

  const openDetails = (policy: Policy) => {
    selectPolicy(policy);
    setOpenings(openings + 1);
    setModalOpen(true);
  };
  const updatePayment = (policy: Policy) => {
    selectPolicy(policy);
    popup.open(
      <PolicyPaymentMethodModal
        policy={policy}
        reloadPolicyDetail={() => void reload()}
        onClose={popup.close}
      />,
    );
  };
  const closeModal = () => {
    dispatch(resetCancelRequest());
    setModalOpen(false);
  };
  const closeAndNavigateToContact = () => {
    setModalOpen(false);
    tabs.navigate('tab-contact');
  };
  const closeAndNavigateToClaim = async (claimType: ClaimType) => {
    setModalOpen(false);
    // The claims tab opens a modal of its own.
    await allModalsGone();
    if (!isInFront()) return;
    tabs.navigate('tab-claims');
    dispatch(updateShowModalClaims(claimType));
  };

  const loading = (
    <View style={{ flex: 1 }}>
      <LoadingIndicator transparent />
    </View>
  );
  const noCards = {
    loaded: (
      <NoCards
        text="policies:screen:description"
        button="invite_friends:button:get_quote"
        onClick={() => tabs.navigate('tab-home')}
      />
    ),
    // Without a reply nobody knows whether the customer has policies.
    failed: <NoCards text="policies:screen:unavailable" button="p:try_again" onClick={tryAgain} />,
  };

  return (
    <SafeAreaWrapper backgroundColor={colors.whiteLight} backgroundBottomColor={colors.whiteLight}>
      <FlatList
        data={cards}
        keyExtractor={({ policy, status }) => `${policy.id} ${status}`}
        initialNumToRender={4}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Navigation
            title={strings('bottomtab:p:my_policies')}
            titlePosition="left"
            backgroundColor={colors.whiteLight}
          />
        }
        ListHeaderComponentStyle={{ marginBottom: moderateScale(15) }}
        ListEmptyComponent={lastLoad ? noCards[lastLoad] : loading}
        renderItem={({ item: { policy, status } }) => (
          <PolicyListCard
            policy={policy}
            status={status}
            onPress={() => openDetails(policy)}
            buttonAction={() =>
              status === 'expiring' ? tabs.navigate('tab-contact') : updatePayment(policy)
            }
          />
        )}
      />
      <FullScreenModal visible={isModalOpen} animationType="slide" onRequestClose={closeModal}>
        <ModalRequestCancelStack
          key={openings}
          closeModalAndResetCancelRequestHandler={closeModal}
          closeAndNavigateToClaim={(type) => void closeAndNavigateToClaim(type)}
          closeAndNavigateToContact={closeAndNavigateToContact}
        />
      </FullScreenModal>
    </SafeAreaWrapper>
  );
};
