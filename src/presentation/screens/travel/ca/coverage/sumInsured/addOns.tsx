import { useState } from 'react';
import { View } from 'react-native';
import { cancellation, interruption, type SumInsuredCover } from './covers';
import { AmountRow, CancellationSteps, CoverLead, useAmountPicker, useAnyReason } from './sections';
import {
  NumberBadge,
  StepLabel,
  TravellersHeading,
} from '@/presentation/screens/travel/ca/coverage/headings';
import { useTravelCover } from '@/presentation/screens/travel/ca/coverage/useTravelCover';
import { shortName } from '@/domain/people';
import { addOnRow, chosenAmount, hasAddOn, withAddOn, withoutAddOn } from '@/domain/travel/addOns';
import {
  afterCancellation,
  afterInterruption,
  beforeCancellation,
  beforeInterruption,
  type CoverageRoute,
  type CoverageStep,
  type CoveredTrip,
} from '@/domain/travel/coverageSteps';
import { afterPress, travellerRows, type TravellerRow } from '@/domain/travel/travellerRows';
import { Row, Section, SectionTitle } from '@/presentation/components/flowPages/CoveragePage';
import { OfferPage } from '@/presentation/components/flowPages/OfferPage';
import { changeCover } from '@/state/rules/travelCover';
import { useTexts } from '@/state/translation';

type SumInsuredAddOnProps = {
  cover: SumInsuredCover;
  next: (trip: CoveredTrip, isChosen: boolean) => CoverageStep;
  previous: (trip: CoveredTrip) => CoverageRoute;
};

/** Offers a cover on top of a medical plan: one sum insured, and a tick for each traveller. */
const SumInsuredAddOn = ({ cover, next, previous }: SumInsuredAddOnProps) => {
  const { strings } = useTexts();
  const { trip, total, goTo, goOn } = useTravelCover();
  const { kind, amounts } = cover;
  const tickedAmount = chosenAmount(trip.travellers, kind, amounts);
  const [confirmedAmount, setConfirmedAmount] = useState(tickedAmount ?? amounts[0]);

  // A tick was made at one price, so whatever changes the prices clears the ticks.
  const clearTicks = () => changeCover((travellers) => withoutAddOn(travellers, kind));
  const confirmAmount = (amount: number) => {
    setConfirmedAmount(amount);
    clearTicks();
  };
  const { shownAmount, openPicker, picker } = useAmountPicker(
    cover,
    confirmedAmount,
    confirmAmount,
    { showsDigitsOnly: cover === interruption },
  );

  const addOn = { kind, amount: shownAmount };
  const amountRow = { cover, amount: shownAmount, onPress: openPicker };
  const hasAnyReason = useAnyReason(cover, shownAmount);
  const toggle = (row: TravellerRow) =>
    changeCover((travellers) =>
      withAddOn(
        travellers,
        addOn,
        afterPress(row, (traveller) => hasAddOn(traveller, addOn)),
      ),
    );

  return (
    <View style={{ flex: 1 }}>
      <OfferPage
        icon={cover.icon}
        title={cover.title}
        pinned="heading"
        lead={
          <CoverLead
            cover={cover}
            {...(cover === interruption && { fontSize: 18, lineHeight: 24 })}
          />
        }
        offer={{
          heading: (
            <TravellersHeading>
              {cover === cancellation ? (
                <>
                  <StepLabel number={hasAnyReason ? 3 : 2} />
                  <SectionTitle text={strings('ca:travel_trip_can_int:p:add_coverage')} />
                </>
              ) : (
                <Row>
                  <NumberBadge number={2} />
                  <SectionTitle text={strings('ca:p:add_coverage')} />
                </Row>
              )}
            </TravellersHeading>
          ),
          rows: travellerRows(trip.travellers, (traveller) => ({
            label: shortName(traveller),
            ...addOnRow(traveller, addOn, trip.cfarActive),
          })),
          isSquare: true,
          onTick: toggle,
          onUntick: toggle,
        }}
        total={total}
        isContinueDisabled={Boolean(picker)}
        onContinue={() => goOn(next(trip, tickedAmount !== undefined))}
        onDecline={() => {
          // While the picker shows another amount, the ticks of the old one are out of sight.
          clearTicks();
          goOn(next(trip, false));
        }}
        onBack={() => {
          clearTicks();
          goTo(previous(trip));
        }}
      >
        {cover === cancellation ? (
          <CancellationSteps {...amountRow} hasAnyReason={hasAnyReason} onSwitch={clearTicks} />
        ) : (
          <Section>
            <AmountRow {...amountRow} badge={<NumberBadge number={1} />} />
          </Section>
        )}
      </OfferPage>
      {picker}
    </View>
  );
};

export const TripCanInt = () => (
  <SumInsuredAddOn cover={cancellation} next={afterCancellation} previous={beforeCancellation} />
);
export const TripInt = () => (
  <SumInsuredAddOn cover={interruption} next={afterInterruption} previous={beforeInterruption} />
);
