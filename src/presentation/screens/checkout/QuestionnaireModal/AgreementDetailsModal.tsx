import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoticeCard } from '@/presentation/screens/checkout/parts/NoticeCard';
import { AppText } from '@/presentation/components/basics/AppText';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';
import { useTexts } from '@/state/translation';

/** The Confirm button lies below: for so long after closing, the second tap of a double tap must not reach it. */
const doubleTapTime = 500;

/** Explains that ticking the box is an electronic signature. */
export const AgreementDetailsModal = ({ closeModal }: { closeModal: () => void }) => {
  const { strings } = useTexts();
  const [isClosing, setClosing] = useState(false);
  const remove = useEffectEvent(closeModal);
  useEffect(() => {
    if (!isClosing) return;
    const timer = setTimeout(() => remove(), doubleTapTime);
    return () => clearTimeout(timer);
  }, [isClosing]);
  const close = () => setClosing(true);
  useSystemBack(backPriority.popup, isClosing ? undefined : close);

  if (isClosing) return <View collapsable={false} style={StyleSheet.absoluteFill} />;
  return (
    <View
      style={[StyleSheet.absoluteFill, { zIndex: 2, backgroundColor: 'rgba(255, 255, 255, 0.9)' }]}
    >
      <NoticeCard
        title={strings('life:confirmation_agreement_title')}
        closeModal={close}
        buttons={[{ text: strings('button:got_it'), onClick: close }]}
      >
        <AppText fontSize={14} lineHeight={20}>
          {strings('life:modal_confirmation_agreement_details')}
        </AppText>
      </NoticeCard>
    </View>
  );
};
