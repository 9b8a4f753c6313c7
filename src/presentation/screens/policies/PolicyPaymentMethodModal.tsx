import { useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewStyle } from 'react-native';
import { Panel, panelMargin } from './Panel';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { layers } from '@/presentation/components/basics/layers';
import { shadow } from '@/presentation/components/basics/shadow';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { CardBrandLogo } from '@/presentation/shared/cards/CardBrandLogo';
import { CardForm } from '@/presentation/shared/cards/CardForm';
import { CardFormHeader } from '@/presentation/shared/cards/CardFormHeader';
import { FlipCard, type CardSide } from '@/presentation/shared/cards/FlipCard';
import { moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import type { Policy } from '@/domain/policies';
import { addPolicyCard, changePolicyCard } from '@/services/policies';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetCardInputs } from '@/state/slices/payment';
import { useTexts } from '@/state/translation';

const styles = StyleSheet.create({
  title: { marginHorizontal: panelMargin },
  row: {
    height: moderateScale(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: moderateScale(5),
    marginHorizontal: panelMargin / 2,
    paddingHorizontal: moderateScale(15),
    borderRadius: moderateScale(6),
    backgroundColor: LegacyColors.white,
    ...shadow(2, 0.12, moderateScale(8)),
  },
  current: { borderWidth: 2, borderColor: LegacyColors.pink },
  addRow: { justifyContent: 'center', gap: moderateScale(10) },
  confirm: {
    margin: moderateScale(16),
    marginTop: moderateScale(40),
    marginBottom: moderateScale(22),
  },
  form: { padding: (isTablet ? 2 : 1) * panelMargin },
});

type RowProps = {
  onPress: () => void;
  isCurrent?: boolean;
  style?: ViewStyle;
  children: ReactNode;
};

const Row = ({ isCurrent, style, ...rest }: RowProps) => (
  <Touchable
    {...rest}
    aria-current={isCurrent}
    style={[styles.row, isCurrent && styles.current, style]}
  />
);

type PolicyPaymentMethodModalProps = {
  /** Passed in rather than read from the store, so that a slow request can't land on a policy opened later. */
  policy: Policy;
  /** Reloads what the opener shows, after a change. Nobody has to wait for it. */
  reloadPolicyDetail: () => void;
  onClose: () => void;
};

/** Changes the card that pays a policy: the saved cards on the front, the form for a new one on the back. */
export const PolicyPaymentMethodModal = ({
  policy,
  reloadPolicyDetail,
  onClose,
}: PolicyPaymentMethodModalProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const cards = useAppSelector((state) => state.payment.creditCards);
  const [side, setSide] = useState<CardSide>('front');

  const applyCard = useSubmit(async (cardId: number) => {
    await changePolicyCard(policy.id, cardId);
    reloadPolicyDetail();
    onClose();
  });
  const addCard = async (token: string) => {
    onClose();
    if (await addPolicyCard(policy.id, token)) reloadPolicyDetail();
  };
  const close = () => {
    dispatch(resetCardInputs());
    onClose();
  };

  const title = strings('ca:my_policies:my_policies:modal:payment_method');
  const savedCards = (
    <Panel name={title} onClose={close}>
      <Spacer height={50} />
      <AppText
        role="heading"
        fontSize={20}
        lineHeight={27}
        mediumWeight
        textAlign="center"
        style={styles.title}
      >
        {title}
      </AppText>
      <Spacer height={24} />
      {cards.map(({ id, last4, brand }) => (
        <Row
          key={id}
          isCurrent={id === policy.active_recurring_profile?.method?.id}
          onPress={() => void applyCard(id)}
        >
          <AppText fontSize={14} mediumWeight>
            {strings('quote_payment:p:ending_text') + last4}
          </AppText>
          <CardBrandLogo brand={brand} variant="major" hideGeneric width={42} height={28} />
        </Row>
      ))}
      <AppText
        fontSize={16}
        mediumWeight
        textAlign="center"
        style={{ paddingVertical: moderateScale(19) }}
      >
        {strings('p:or')}
      </AppText>
      <Row style={styles.addRow} onPress={() => setSide('back')}>
        <Icon name="pluspink" width={25} height={25} resizeMode="contain" />
        <AppText fontSize={14} mediumWeight>
          {strings('quote_payment:p:add_new_card_text')}
        </AppText>
      </Row>
      <View style={styles.confirm}>
        {/* Never enabled: pressing a card applies it at once. */}
        <AppButton text={strings('button:confirm')} height={moderateScale(52)} disabled />
      </View>
    </Panel>
  );
  const newCard = (
    <Panel name={strings('quote_payment:p:cc_details_text')}>
      <CardFormHeader
        height={48}
        fontSize={16}
        arrowSize={{ width: 24, height: 24 }}
        onBack={() => setSide('front')}
      />
      <View style={styles.form}>
        <CardForm onToken={addCard} />
      </View>
    </Panel>
  );

  return (
    <KeyboardAvoidingView behavior="padding" style={layers.fill}>
      <FlipCard
        activeSide={side}
        setActiveSide={setSide}
        frontCard={savedCards}
        backCard={newCard}
      />
    </KeyboardAvoidingView>
  );
};
