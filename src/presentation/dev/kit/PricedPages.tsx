import { AsScreen } from './AsScreen';
import { Example, Frame, Remembering, Section as KitSection } from './Example';
import { nothing } from './samples';
import type { OfferRow } from '@/domain/offerRows';
import { sumPrices } from '@/domain/shownPrices';
import {
  Benefits,
  CoveragePage,
  CoveredTabs,
  Exclusions,
  InsuredPeople,
  LeadText,
  NoteWithLink,
  PricedRows,
  ReferenceNotes,
  Section,
  SeeAllLink,
} from '@/presentation/components/flowPages/CoveragePage';
import { OfferPage } from '@/presentation/components/flowPages/OfferPage';

const actions = { onContinue: nothing, onBack: nothing, onClose: nothing };

const amounts = [
  { id: 250_000, label: '$250,000', price: 12.5 },
  { id: 200_000, label: '$200,000', price: 10, remark: '(Recommended)' },
  { id: 100_000, label: '$100,000', price: 5, badge: 'Popular' },
  { id: 50_000, label: '$50,000', price: 2.5 },
];
const people = [
  { id: 0, label: 'Marie-Ève Tremblay-Desrosiers', price: 1042.1, remark: '(Recommended)' },
  { id: 1, label: 'John Doe', price: 18.35 },
];

const ticking = (rows: Omit<OfferRow, 'isTicked'>[], ids: OfferRow['id'][]) =>
  rows.map((row) => ({ ...row, isTicked: ids.includes(row.id) }));
const totalOf = (rows: OfferRow[]) =>
  sumPrices(rows.filter((row) => row.isTicked).map((row) => row.price));

type Choice = { ids: OfferRow['id'][]; choose: (ids: OfferRow['id'][]) => void };

const Coverage = ({ ids, choose }: Choice) => (
  <CoveragePage
    {...actions}
    title="ca:emergency_medical:p:title"
    lead={<LeadText text="ca:emergency_medical:p:text" />}
    total={totalOf(ticking(amounts, ids))}
    period="month"
  >
    <InsuredPeople
      title="ca:emergency_medical:p:traveller_title"
      onInfo={nothing}
      people={[
        { id: 0, name: 'Marie-Ève Tremblay-Desrosiers', price: 1042.1 },
        { id: 1, name: 'John Doe', price: 'Included' },
      ]}
    />
    <Section title="p:coverage_amount">
      <PricedRows rows={ticking(amounts, ids)} period="month" onTick={({ id }) => choose([id])} />
    </Section>
    <CoveredTabs
      coveredTitle="ca:emergency_medical:p:whats_covered"
      covered={
        <Benefits
          cards={[
            { icon: 'hospitalservices', title: 'ca:emergency_medical_plan:p:hospital_service' },
            { icon: 'emergencyair', title: 'ca:emergency_medical_plan:p:emergency_air' },
          ]}
          seeAllText="ca:emergency_medical:p:see_full_list"
          onSeeAll={nothing}
        />
      }
      notCoveredTitle="ca:emergency_medical:p:whats_not_covered"
      notCovered={
        <>
          <Exclusions items={['ca:emergency_medical:p:not_covered_content_1']} />
          <NoteWithLink
            text="ca:emergency_medical:p:exclusion_note"
            link="ca:emergency_medical:p:exclusion_wording"
            onPress={nothing}
          />
        </>
      }
    />
    <ReferenceNotes notes={['ca:emergency_medical:p:notes_1', 'ca:emergency_medical:p:notes_2']} />
  </CoveragePage>
);

const OfferForPeople = ({ ids, choose }: Choice) => (
  <OfferPage
    {...actions}
    icon="addonbaggage"
    title="ca:travel_baggage:p:title"
    lead={<LeadText text="ca:travel_baggage:p:subtext" onLearnMore={nothing} />}
    total={totalOf(ticking(people, ids))}
    offer={{
      title: 'ca:p:add_coverage',
      isSquare: true,
      rows: ticking(people, ids),
      onTick: ({ id }) => choose([...ids, id]),
      onUntick: (row) => choose(ids.filter((id) => id !== row.id)),
    }}
  />
);

const OfferOfAmounts = ({ ids, choose }: Choice) => (
  <OfferPage
    {...actions}
    title="add_upsell:p:title"
    ribbon="p:limited_time_offer"
    lead={
      <>
        <LeadText text="add_upsell:p:text" />
        <SeeAllLink text="add_upsell:p:see_full_list_benefits" onPress={nothing} />
      </>
    }
    total={totalOf(ticking(amounts, ids))}
    period="month"
    offer={{
      title: 'life_upsell:p:add_coverage',
      titleParams: { name: 'John' },
      collapsedCount: 2,
      rows: ticking(amounts, ids),
      onTick: ({ id }) => choose([id]),
      onUntick: () => choose([]),
    }}
    notes={<ReferenceNotes notes={['add_upsell:p:note']} />}
  />
);

const pages = [
  { title: 'CoveragePage', about: 'every section', height: 1060, Page: Coverage },
  {
    title: 'OfferPage for people',
    about: 'any number of ticks',
    height: 640,
    Page: OfferForPeople,
  },
  { title: 'OfferPage of amounts', about: 'one tick at most', height: 840, Page: OfferOfAmounts },
];

/** The pages that show a product's price. */
export const PricedPages = () =>
  pages.map(({ title, about, height, Page }) => (
    <KitSection key={title} title={title}>
      <Example title={about}>
        <Frame height={height}>
          <AsScreen>
            <Remembering<Choice['ids']> initial={[]}>
              {(ids, choose) => <Page ids={ids} choose={choose} />}
            </Remembering>
          </AsScreen>
        </Frame>
      </Example>
    </KitSection>
  ));
