import { StyleSheet, View } from 'react-native';
import { NoticeCard } from '@/presentation/screens/checkout/parts/NoticeCard';
import { AppText } from '@/presentation/components/basics/AppText';
import { useTexts } from '@/state/translation';

/** What a tick stands for in law. */
export const AgreementDetailsModal = ({ closeModal }: { closeModal: () => void }) => {
  const { strings } = useTexts();
  return (
    <View
      style={[StyleSheet.absoluteFill, { zIndex: 2, backgroundColor: 'rgba(255, 255, 255, 0.9)' }]}
    >
      <NoticeCard
        title={strings('life:confirmation_agreement_title')}
        closeModal={closeModal}
        buttons={[{ text: strings('button:got_it'), onClick: closeModal }]}
      >
        <AppText fontSize={14} lineHeight={20}>
          {strings('life:modal_confirmation_agreement_details')}
        </AppText>
      </NoticeCard>
    </View>
  );
};
