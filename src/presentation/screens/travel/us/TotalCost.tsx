/*
 * Asks for the trip cost and keeps it in the store before opening the dates. What is typed lives
 * in local state as text without the dollar sign, and each change passes through `editTripCost`.
 * The store is written only on leaving, forwards or backwards.
 */
import { useState } from 'react';
import { Keyboard, ScrollView } from 'react-native';
import { editTripCost, isInsurableTripCost, lowestTripCost } from '@/domain/travel/tripCost';
import { AppText } from '@/presentation/components/basics/AppText';
import { Callout } from '@/presentation/components/basics/Callout';
import { Html } from '@/presentation/components/basics/Html';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { ConfirmPage } from '@/presentation/components/flowPages/ConfirmPage';
import { QuestionPicture } from '@/presentation/components/flowPages/QuestionPicture';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { TravelUSRoutes } from '@/presentation/navigation/travelRoutes';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetPolicyDates, updateUSTotalCost } from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

/** Asks what the trip costs, for the plans that include cancellation and interruption. */
export const TotalCost = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const flow = useFlowNavigation<TravelUSRoutes>();
  const entered = useAppSelector((state) => state.newPolicy.travel.usFlow.totalCost);
  // A stored cost of 0 counts as none, so the field then starts at the lowest cost.
  const [amount, setAmount] = useState(String(entered || lowestTripCost));
  // Always two decimals: 12.5 is handed over as "12.50".
  const keep = () => dispatch(updateUSTotalCost(Number(amount).toFixed(2)));
  // Empty text, 0 or something that is no number is not kept, so the cost stored earlier survives.
  const goBack = () => {
    if (Number(amount)) keep();
    // The plan's pencil leads here with dates already chosen, and they may not fit another plan.
    dispatch(resetPolicyDates());
    flow.goBack();
  };
  const [hasRefused, setRefused] = useState(false);
  // Receives the whole field, dollar sign included. If "$ 12a" leaves the amount at "12", the
  // input was refused and the field is marked. Focus sends a bare "$", which counts as 0 and so
  // marks nothing.
  const type = (text: string) => {
    const typed = editTripCost(amount, text);
    // Nothing, or 0, only brings the hint to enter $1.
    setRefused(typed === amount && Number(text.replace('$', '')) !== 0);
    setAmount(typed);
  };

  // Needs no check like the one in `goBack`, since the button is disabled for a cost that cannot
  // be insured. The cost is kept first, so that it is in the store when TripDates opens.
  const confirm = () => {
    Keyboard.dismiss();
    keep();
    flow.goTo('TripDates');
  };

  const title = strings('total_cost:p:title');
  // Shown while the amount is not at least the lowest cost. The condition below is a negated `>=`
  // because that also holds for NaN, where a plain `<` would be false.
  const warning = strings('total_cost:p:warning_text');
  return (
    <ConfirmPage
      onBack={goBack}
      onConfirm={confirm}
      isConfirmDisabled={!isInsurableTripCost(amount)}
    >
      <ScrollView tabIndex={0} contentContainerStyle={{ flexGrow: 1 }}>
        <ScreenTitle>{title}</ScreenTitle>
        <Spacer height={15} />
        <Html
          text={strings('total_cost:p:text')}
          fontSize={16}
          lineHeight={22}
          color={LegacyColors.greyMedium}
        />
        <QuestionPicture name="tripcostpiggybank" gap={30} />
      </ScrollView>
      {!(Number(amount) >= lowestTripCost) && (
        <Callout announcement={warning}>
          <AppText fontSize={13} lineHeight={19} textAlign="center" color={LegacyColors.darkBrown}>
            {warning}
          </AppText>
        </Callout>
      )}
      <LabeledTextInput
        aria-label={title}
        text={`$ ${amount}`}
        onFocus={() => type('$')}
        onUpdate={type}
        isInvalid={hasRefused}
        errorMessage={strings('birthday:p:only_numbers_accepted')}
        keyboardType="numeric"
        fontSize={24}
        textAlign="center"
      />
    </ConfirmPage>
  );
};
