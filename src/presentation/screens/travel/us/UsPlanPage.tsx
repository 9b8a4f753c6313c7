/*
 * Draws the page shared by the US travel plans: the price for each person and in total, what is
 * covered and what is not, and the policy wording. The differences between plans come in through
 * `UsPlan`, `Table` and `children`, while travellers, costs and plan code are read from the store.
 * Continue runs `quoteUsTrip` by way of `useQuoteStep`, which also navigates onwards.
 */
import type { ComponentType, ReactNode } from 'react';
import type { CoverageTableProps } from './coverageTables';
import type { TranslationKey } from '@/config/texts';
import { fullName } from '@/domain/people';
import { priceOrShare } from '@/domain/shownPrices';
import { travelTotal } from '@/domain/travel/travelTotal';
import { chosenLine } from '@/domain/travel/usPlans';
import { Html } from '@/presentation/components/basics/Html';
import { TextBody } from '@/presentation/components/basics/TextBody';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import {
  Benefits,
  CoveragePage,
  CoveredTabs,
  Exclusions,
  InsuredPeople,
  Note,
  ReferenceNotes,
  Row,
  type BenefitCard,
  type CoveragePageProps,
} from '@/presentation/components/flowPages/CoveragePage';
import { useProviderDocument } from '@/presentation/components/overlays/DocumentPopup';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { usePopup } from '@/presentation/hooks/usePopup';
import type { TravelUSRoutes } from '@/presentation/navigation/travelRoutes';
import { useQuoteStep } from '@/presentation/screens/travel/shared/useQuoteStep';
import { quoteUsTrip } from '@/services/quotes/travelQuotes';
import { useAppSelector } from '@/state/hooks';
import { getPolicyPdfSource } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

/** What tells one US travel plan from another on its page. */
export type UsPlan = {
  /**
   * A card may bring its own `limit`, as those of trip protection do.
   */
  benefits: readonly BenefitCard[];
  /** Which of the texts `travel_medical:p:not_covered_content_…` apply. */
  exclusions: readonly (1 | 2 | 3 | 4 | 5 | 6 | 7)[];
  /** For a plan that is priced by the trip cost: the line that repeats it. */
  tripCostText?: TranslationKey;
  /**
   * Without notes the whole section at the foot of the page is left out.
   */
  notes?: readonly TranslationKey[];
};

/** The trip cost as entered, with a pencil that leads back to it. */
const TripCost = ({ text, cost }: { text: TranslationKey; cost: number }) => {
  const { strings } = useTexts();
  // Going back from TotalCost resets the policy dates, so a customer who uses the pencil and then
  // returns that way has to choose them again.
  const { goTo } = useFlowNavigation<TravelUSRoutes>();
  // Whole amounts go without decimals, others get two: 1500 stays 1500, and 1500.5 becomes
  // "1500.50".
  const tripCost = Number.isInteger(cost) ? cost : cost.toFixed(2);
  return (
    <Row>
      <Html
        text={strings(text, false, { tripCost })}
        fontSize={14}
        lineHeight={20}
        style={{ flex: 1 }}
      />
      <IconButton
        name="editpink"
        label="total_cost:button:edit"
        width={18}
        height={18}
        onPress={() => goTo('TotalCost')}
      />
    </Row>
  );
};

type UsPlanPageProps = Pick<CoveragePageProps, 'title' | 'lead'> & {
  /**
   * Read afresh at each render, so a constant or a plan chosen by state will both do.
   */
  plan: UsPlan;
  /** The popup behind the benefits. */
  Table: ComponentType<CoverageTableProps>;
  /** Sections above the travellers. */
  children?: ReactNode;
};

/** The page of travel medical cover and of trip protection: prices, benefits, exclusions, and Continue, which quotes. */
export const UsPlanPage = ({ title, lead, plan, Table, children }: UsPlanPageProps) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const openDocument = useProviderDocument();
  const quote = useQuoteStep(quoteUsTrip);
  // Takes the whole travel slice, since the total is worked out from it. `useTravellers` would not
  // do here: it ignores changes of price, and this page has to show them.
  const travel = useAppSelector((state) => state.newPolicy.travel);
  const { travellers, usFlow } = travel;
  // Also decides what each person's row shows. Prices of 1.50 and 2.40 stay below the minimum, so
  // both rows show 2.00; with 1.50 and 2.50 each row shows its own price. A traveller without a
  // chosen line counts with 0.
  const total = travelTotal(travel);
  // `tripCostText` may be missing, and the cost with its pencil is then not shown. Each exclusion
  // number becomes a text key: 2 gives `travel_medical:p:not_covered_content_2`.
  const { benefits, exclusions, tripCostText, notes } = plan;

  // The same words serve as the link under the exclusions and as an argument for opening the
  // document.
  const wording = strings('travel_medical:p:see_policy_wording');
  // Shared by the benefits popup and the link under the exclusions. The source is passed as a
  // function, so the document for the plan code is not looked up while the page renders. If no
  // setting names one, the customer sees a toast.
  const openWording = () =>
    openDocument(undefined, () => getPolicyPdfSource(usFlow.planCode), wording);

  return (
    <CoveragePage title={title} lead={lead} total={total} onContinue={quote}>
      {children}
      <InsuredPeople
        title="travel_medical:p:traveller_title"
        people={travellers.map((traveller) => ({
          id: traveller.id,
          name: fullName(traveller),
          price: priceOrShare(chosenLine(traveller)?.price ?? 0, total, travellers.length),
        }))}
      />
      <CoveredTabs
        coveredTitle="travel_medical:p:whats_covered"
        covered={
          <>
            <TextBody>{strings('travel_medical:p:covered_content_title')}</TextBody>
            {tripCostText && <TripCost text={tripCostText} cost={usFlow.totalCost} />}
            <Benefits
              cards={benefits}
              seeAllText="travel_medical:p:see_full_list"
              onSeeAll={() => popup.open(<Table onClose={popup.close} onWording={openWording} />)}
            />
          </>
        }
        notCoveredTitle="travel_medical:p:whats_not_covered"
        notCovered={
          <>
            <TextBody>{strings('travel_medical:p:not_covered_content_title')}</TextBody>
            <Exclusions
              mediumWeight
              items={exclusions.map(
                (number) => `travel_medical:p:not_covered_content_${number}` as const,
              )}
            />
            <Note
              text={`${strings('travel_medical:p:see_full_text')} <u>${wording}</u>`}
              links={{ u: openWording }}
              textAlign="center"
            />
          </>
        }
      />
      {notes && <ReferenceNotes titlesOf="travel_medical" notes={notes} />}
    </CoveragePage>
  );
};
