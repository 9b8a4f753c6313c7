import { useState } from 'react';
import { Animated, KeyboardAvoidingView } from 'react-native';
import { AddCard } from './AddCard';
import type { FaceProps } from './faces';
import { SelectPayment } from './SelectPayment';
import { FlipCard, type CardSide } from '@/presentation/shared/cards/FlipCard';
import { layers } from '@/presentation/components/basics/layers';
import type { StepProps } from '@/presentation/screens/checkout/steps';
import { useEntrySpring } from '@/presentation/components/basics/motion';
import { isIOS } from '@/presentation/theme/device';

type PaymentModalProps = Pick<StepProps<'payment_method'>, 'closeModal'> &
  Partial<Pick<StepProps<'payment_method'>, 'actionButtonCallback'>>;

/** How the customer wants to pay. A card is only chosen here, a wallet pays at once. */
export const PaymentModal = ({ closeModal, actionButtonCallback }: PaymentModalProps) => {
  const [activeSide, setActiveSide] = useState<CardSide>('front');
  const scale = useEntrySpring();
  const face: FaceProps = {
    closeModal,
    setActiveSide,
    actionButtonCallback: () => actionButtonCallback?.(),
  };
  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={layers.fill}>
      <Animated.View style={[layers.fill, { transform: [{ scale }] }]}>
        <FlipCard
          activeSide={activeSide}
          setActiveSide={setActiveSide}
          frontCard={<SelectPayment {...face} />}
          backCard={<AddCard {...face} />}
        />
      </Animated.View>
    </KeyboardAvoidingView>
  );
};
