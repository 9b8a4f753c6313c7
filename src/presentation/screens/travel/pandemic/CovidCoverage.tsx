import { CovidCoverageDetailModal } from './CovidCoverageDetailModal';
import { fullName, type PolicyTraveller } from '@/domain/people';
import { priceOrShare } from '@/domain/shownPrices';
import { pandemicPrice } from '@/domain/travel/pandemic';
import { travelTotal } from '@/domain/travel/travelTotal';
import {
  Benefits,
  CoveragePage,
  CoveredTabs,
  Exclusions,
  InsuredPeople,
  LeadText,
  NoteWithLink,
  ReferenceNotes,
  type BenefitCard,
} from '@/presentation/components/flowPages/CoveragePage';
import { useProviderDocument } from '@/presentation/components/overlays/DocumentPopup';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useQuoteStep } from '@/presentation/screens/travel/shared/useQuoteStep';
import { quotePandemicCover } from '@/services/quotes/travelQuotes';
import { useAppSelector } from '@/state/hooks';
import { getCovidPolicyPdfSource } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

const benefits: BenefitCard[] = [
  { icon: 'worldwidecoverage', title: 'covid_plan:p:worldwide_coverage' },
  { icon: 'unlimitedtrips', title: 'covid_plan:p:unlimited_trips' },
  { icon: 'iconplantripcancellation', title: 'covid_plan:p:trip_cancellation' },
  { icon: 'ambulanceservices', title: 'covid_plan:p:ambulance_service' },
  { icon: 'repatriationbenefit', title: 'covid_plan:p:repatriation_benefit' },
  { icon: 'returnchildrenpets', title: 'covid_plan:p:return_children' },
];

const exclusions = ([1, 2, 3, 4, 5, 6, 7, 8] as const).map(
  (number) => `covid_coverage:p:exclusion_${number}` as const,
);

/** The pandemic plan of both countries, with its price for each traveller. */
export const CovidCoverage = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const openDocument = useProviderDocument();
  const quote = useQuoteStep(quotePandemicCover);
  const travel = useAppSelector((state) => state.newPolicy.travel);
  const { travellers } = travel;
  const total = travelTotal(travel);

  const openWording = () =>
    openDocument(undefined, getCovidPolicyPdfSource, strings('covid_coverage:p:exclusion_wording'));
  const priceOf = (traveller: PolicyTraveller) => {
    const price = pandemicPrice(traveller);
    return price > 0 ? priceOrShare(price, total, travellers.length) : strings('p:included');
  };

  return (
    <CoveragePage
      title="covid_coverage:p:title"
      lead={<LeadText text="covid_coverage:p:text_500K" />}
      total={total}
      isContinueDisabled={!total}
      onContinue={quote}
    >
      <InsuredPeople
        title="covid_coverage:p:insured_title"
        people={travellers.map((traveller) => ({
          id: traveller.id,
          name: fullName(traveller),
          price: priceOf(traveller),
        }))}
      />
      <CoveredTabs
        coveredTitle="covid_coverage:p:benefit_title"
        covered={
          <Benefits
            cards={benefits}
            seeAllText="covid_coverage:p:see_full_list"
            onSeeAll={() =>
              popup.open(<CovidCoverageDetailModal onClose={popup.close} onWording={openWording} />)
            }
          />
        }
        notCoveredTitle="covid_coverage:p:exclusions_title"
        notCovered={
          <>
            <Exclusions items={exclusions} />
            <NoteWithLink
              text="covid_coverage:p:exclusion_note"
              link="covid_coverage:p:exclusion_wording"
              onPress={openWording}
            />
          </>
        }
      />
      <ReferenceNotes titlesOf="covid_coverage" notes={['covid_coverage:p:notes']} />
    </CoveragePage>
  );
};
