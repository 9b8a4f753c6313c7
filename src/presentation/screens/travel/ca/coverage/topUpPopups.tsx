import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { LegalDocumentModal } from '@/presentation/shared/legal/LegalDocumentModal';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const terms = [
  { marker: '1.', text: 'top_up:modal:p:terms_1', isNested: false },
  { marker: 'a)', text: 'top_up:modal:p:terms_2', isNested: true },
  { marker: 'b)', text: 'top_up:modal:p:terms_3', isNested: true },
  { marker: '2.', text: 'top_up:modal:p:terms_4', isNested: false },
  { marker: '3.', text: 'top_up:modal:p:terms_5', isNested: false },
] as const;

const TermsBulletItem = ({ marker, text, isNested }: (typeof terms)[number]) => {
  const { strings } = useTexts();
  const look = { fontSize: 12, lineHeight: 20, color: colors.greyMidDarkMedium };
  return (
    <View
      style={{
        flexDirection: 'row',
        gap: moderateScale(8),
        marginLeft: moderateScale(isNested ? 20 : 0),
        marginBottom: moderateScale(8),
      }}
    >
      <AppText {...look}>{marker}</AppText>
      <AppText {...look} style={{ flex: 1 }}>
        {strings(text)}
      </AppText>
    </View>
  );
};

/** When a top-up starts and what it pays. */
export const TopUpTermsModal = ({ onClose }: { onClose: () => void }) => {
  const { strings } = useTexts();
  return (
    <LegalDocumentModal
      title={strings('top_up:modal:p:terms_title')}
      termIcon="topup"
      bottomContent={terms.map((term) => (
        <TermsBulletItem key={term.marker} {...term} />
      ))}
      buttonText={strings('button:got_it')}
      onClose={onClose}
    />
  );
};

type TopUpExpiredModalProps = { onContinue: () => void; onClose: () => void };

/** Offers a single trip when the plan to top up has already ended. */
export const TopUpExpiredModal = ({ onContinue, onClose }: TopUpExpiredModalProps) => {
  const { strings } = useTexts();
  return (
    <PopupCard
      icon="topup"
      title={strings('top_up_expired:p:title')}
      body={strings('top_up_expired:p:text')}
      onClose={onClose}
      footer={
        <AnswerButtons
          answers={[
            {
              label: strings('top_up_expired:button:buy_single_trip'),
              noHaptic: true,
              onPress: onContinue,
            },
            {
              label: strings('button:no_thanks'),
              noHaptic: true,
              outlined: true,
              onPress: onClose,
            },
          ]}
        />
      }
    />
  );
};
