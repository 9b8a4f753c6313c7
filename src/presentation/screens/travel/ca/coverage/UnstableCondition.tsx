import { TravellersHeading } from './headings';
import { UnstableConditionInfoModal } from './popups';
import { useTravelCover } from './useTravelCover';
import { fullName, type PolicyTraveller } from '@/domain/people';
import { twinRoute } from '@/domain/travel/coverageSteps';
import {
  conditionCoverPrice,
  hasConditionCover,
  withConditionCover,
} from '@/domain/travel/medicalCover';
import {
  afterPress,
  familyRow,
  travellerRows,
  type TravellerRow,
} from '@/domain/travel/travellerRows';
import { hasOver59 } from '@/domain/travellers/tripDates';
import { LeadText, SectionTitle } from '@/presentation/components/flowPages/CoveragePage';
import { OfferPage } from '@/presentation/components/flowPages/OfferPage';
import { usePopup } from '@/presentation/hooks/usePopup';
import { changeCover } from '@/state/rules/travelCover';
import { useTexts } from '@/state/translation';

/** Offers cover for unstable pre-existing conditions, to each traveller or to the family. */
export const UnstableCondition = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const { trip, total, goTo, goOn } = useTravelCover();

  const rows = travellerRows(trip.travellers, (traveller) => ({
    label: fullName(traveller),
    remark: hasOver59([traveller]) ? strings('ca:travel_unstable:p:recommended') : undefined,
    price: conditionCoverPrice(traveller),
    isTicked: hasConditionCover(traveller),
  }));

  const cover = (isCovered: (traveller: PolicyTraveller) => boolean) =>
    changeCover((travellers) => withConditionCover(travellers, isCovered));
  const toggle = (row: TravellerRow) => cover(afterPress(row, hasConditionCover));

  return (
    <OfferPage
      icon="shadowheart"
      title="travel_unstable:p:title"
      caption="add_upsell:p:optional_coverage"
      pinned="heading"
      lead={
        <LeadText
          text="ca:travel_unstable:p:content_1"
          fontSize={18}
          lineHeight={24}
          links={{ pink: () => popup.open(<UnstableConditionInfoModal onClose={popup.close} />) }}
        />
      }
      offer={{
        heading: (
          <TravellersHeading>
            <SectionTitle text={strings('ca:p:add_coverage')} />
          </TravellersHeading>
        ),
        rows: trip.familyPlan ? [familyRow(rows, strings('travel_baggage:p:family'))] : rows,
        isSquare: true,
        onTick: toggle,
        onUntick: toggle,
      }}
      total={total}
      onContinue={() => goOn('quote')}
      onBack={() => {
        cover(() => false);
        goTo(twinRoute('EmergencyMedical', trip));
      }}
    />
  );
};
