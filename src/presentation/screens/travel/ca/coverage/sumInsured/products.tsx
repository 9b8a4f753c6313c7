import { View } from 'react-native';
import { cancellation, interruption, type SumInsuredCover } from './covers';
import { AmountRow, CancellationSteps, CoverLead, useAmountPicker, useAnyReason } from './sections';
import { useTravelCover } from '@/presentation/screens/travel/ca/coverage/useTravelCover';
import { shortName } from '@/domain/people';
import { sumPrices } from '@/domain/shownPrices';
import { addOnPrice, chosenAmount, isSoldToAll, withAddOn } from '@/domain/travel/addOns';
import {
  CoveragePage,
  InsuredPeople,
  Section,
} from '@/presentation/components/flowPages/CoveragePage';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useAppDispatch } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import { changeCover } from '@/state/rules/travelCover';
import { updateCFARActive } from '@/state/slices/newPolicy';

/** Sells a cover on its own: every traveller gets it, at one of the sums insured that all have a price for. */
const SumInsuredProduct = ({ cover }: { cover: SumInsuredCover }) => {
  const { convertToCurrency } = useMoney();
  const dispatch = useAppDispatch();
  const { trip, goOn } = useTravelCover();
  const { kind } = cover;
  const amountsSold = (cfarActive: boolean) =>
    cover.amounts.filter((sum) => isSoldToAll(trip.travellers, { kind, amount: sum }, cfarActive));
  const amounts = amountsSold(trip.cfarActive);
  const [first = cover.amounts[0]] = amounts.length ? amounts : amountsSold(false);
  const amount = chosenAmount(trip.travellers, kind, amounts) ?? first;

  const insureEverybody = (sum: number) =>
    changeCover((travellers) => withAddOn(travellers, { kind, amount: sum }, () => true));
  useOnDisplay(() => {
    // Cancel for any reason may have been chosen for other dates.
    if (!amounts.length) dispatch(updateCFARActive(false));
    insureEverybody(amount);
  });

  const { shownAmount, openPicker, picker } = useAmountPicker(
    { ...cover, amounts },
    amount,
    insureEverybody,
  );
  const amountRow = { cover, amount: shownAmount, onPress: openPicker };
  const hasAnyReason = useAnyReason(cover, shownAmount);

  return (
    <View style={{ flex: 1 }}>
      <CoveragePage
        icon={cover.icon}
        title={cover.title}
        pinned="heading"
        lead={<CoverLead cover={cover} />}
        total={sumPrices(
          trip.travellers.map((one) => addOnPrice(one, { kind, amount }, trip.cfarActive)),
        )}
        isContinueDisabled={Boolean(picker)}
        onContinue={() => goOn('quote')}
      >
        {cover === cancellation ? (
          <CancellationSteps
            {...amountRow}
            hasAnyReason={hasAnyReason}
            onSwitch={() => insureEverybody(amount)}
          />
        ) : (
          <Section>
            <AmountRow {...amountRow} />
          </Section>
        )}
        <InsuredPeople
          title="ca:p:add_coverage"
          people={trip.travellers.map((traveller) => {
            const price = addOnPrice(traveller, { kind, amount: shownAmount }, trip.cfarActive);
            return {
              id: traveller.id,
              name: shortName(traveller),
              price: `+ ${convertToCurrency(price)}`,
            };
          })}
        />
      </CoveragePage>
      {picker}
    </View>
  );
};

export const TripCanIntCoverage = () => <SumInsuredProduct cover={cancellation} />;
export const TripIntCoverage = () => <SumInsuredProduct cover={interruption} />;
