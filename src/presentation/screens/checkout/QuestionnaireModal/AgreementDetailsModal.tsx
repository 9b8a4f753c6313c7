import { StyleSheet, View } from 'react-native';
import { NoticeCard } from '@/presentation/screens/checkout/parts/NoticeCard';
import { AppText } from '@/presentation/components/basics/AppText';
import { useTexts } from '@/state/translation';
import { colors, translucent } from '@/presentation/theme';

const veil = { backgroundColor: translucent(colors.white, 0.9) };

/** Explains that ticking the box is an electronic signature. */
export const AgreementDetailsModal = ({ closeModal }: { closeModal: () => void }) => {
  const { strings } = useTexts();
  return (
    <View style={[StyleSheet.absoluteFill, veil]}>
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
