import { BaggageInfoModal } from './popups';
import { useTravelCover } from './useTravelCover';
import { fullName } from '@/domain/people';
import { addOnRow, hasAddOn, withAddOn, withoutAddOn, type AddOn } from '@/domain/travel/addOns';
import {
  afterPress,
  familyRow,
  travellerRows,
  type TravellerRow,
} from '@/domain/travel/travellerRows';
import { LeadText } from '@/presentation/components/flowPages/CoveragePage';
import { OfferPage } from '@/presentation/components/flowPages/OfferPage';
import { usePopup } from '@/presentation/hooks/usePopup';
import { changeCover } from '@/state/rules/travelCover';
import { useTexts } from '@/state/translation';

const baggage: AddOn = { kind: 'Baggage' };

const toggle = (row: TravellerRow) =>
  changeCover((travellers) =>
    withAddOn(
      travellers,
      baggage,
      afterPress(row, (traveller) => hasAddOn(traveller, baggage)),
    ),
  );

/** Offers baggage protection, to each traveller or to the family. */
export const Baggage = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const { trip, total, goBack, goOn } = useTravelCover();

  const rows = travellerRows(trip.travellers, (traveller) => ({
    label: fullName(traveller),
    ...addOnRow(traveller, baggage, trip.cfarActive),
  }));

  return (
    <OfferPage
      icon="addonbaggage"
      title="ca:travel_baggage:p:title"
      pinned="heading"
      lead={
        <LeadText
          text="ca:travel_baggage:p:subtext"
          fontSize={18}
          lineHeight={24}
          onLearnMore={() => popup.open(<BaggageInfoModal onClose={popup.close} />)}
        />
      }
      offer={{
        title: 'ca:p:add_coverage',
        rows: trip.familyPlan ? [familyRow(rows, strings('travel_baggage:p:family'))] : rows,
        isSquare: true,
        onTick: toggle,
        onUntick: toggle,
      }}
      total={total}
      onContinue={() => goOn('quote')}
      onBack={() => {
        changeCover((travellers) => withoutAddOn(travellers, baggage.kind));
        goBack();
      }}
    />
  );
};
