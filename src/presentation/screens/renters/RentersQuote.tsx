import { useRentersCoverage } from './useRentersCoverage';
import { GetCoverages, priceWithTax } from '@/domain/pricedPlans';
import { contentsOf } from '@/domain/renters/coverage';
import { IconRegistry } from '@/presentation/assets/icons';
import { Html } from '@/presentation/components/basics/Html';
import { IconCardList } from '@/presentation/components/basics/IconCardList';
import {
  CoveragePage,
  CoveredTabs,
  Exclusions,
  Note,
  PricedRows,
  Section,
} from '@/presentation/components/flowPages/CoveragePage';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { usePopup } from '@/presentation/hooks/usePopup';
import type { PropertyUSRoutes } from '@/presentation/navigation/propertyUSRoutes';
import { AddressLines } from '@/presentation/shared/address/AddressLines';
import { colors } from '@/presentation/theme';
import { CleverTapService, EventName, trackPurchaseStep } from '@/services/analytics';
import { useAppSelector } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import { getRenterPolicyPdfSource } from '@/state/rules/policyDocuments';
import { selectAnswerByCode } from '@/state/slices/answers';
import { selectAllPlans } from '@/state/slices/apiResponse';
import { useTexts } from '@/state/translation';

const description = [
  'renters_insurance_description_1:p:text',
  'renters:p:deductible',
  'renters_insurance_description_2:p:text',
] as const;

const benefits = [
  { icon: IconRegistry.planfirelightning, title: 'i18n:renters_insurance_fire_coverage:p:title' },
  {
    icon: IconRegistry.plantheftvandalism,
    title: 'i18n:renters_insurance_vandalism_coverage:p:title',
  },
  {
    icon: IconRegistry.planpersonalliability,
    title: 'i18n:renters_insurance_liability_coverage:p:title',
  },
] as const;

const exclusions = ([1, 2, 3, 4, 5] as const).map(
  (number) => `renters_insurance_tab_coverage:p:text${number}` as const,
);

/** The contents amounts on offer. Choosing another drops the optional coverages. */
const ContentsCoverageOptions = () => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const { pricing, coverage, choose } = useRentersCoverage();
  const popular = GetCoverages.execute(useAppSelector(selectAllPlans).filter(contentsOf))[1];
  const rows = GetCoverages.execute(pricing).map((plan, index) => ({
    id: index,
    plan,
    label: convertToCurrency(contentsOf(plan) ?? 0, { maximumFractionDigits: 0 }),
    price: priceWithTax(plan),
    isTicked: plan.planCode === coverage?.planCode && contentsOf(plan) === contentsOf(coverage),
    badge: plan === popular ? strings('p:popular') : undefined,
  }));
  return <PricedRows rows={rows} onTick={({ plan }) => choose(plan)} />;
};

/** Presents renters insurance, with the choice of the contents amount. */
export const RentersQuote = () => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<PropertyUSRoutes>();
  const popup = usePopup();
  const openDocument = useDocument({ opensEmpty: true });
  const { page } = useRentersCoverage();
  const address = useAppSelector(selectAnswerByCode('address_renters'));
  const wording = strings('link:policy_wording');

  useOnDisplay(() => {
    CleverTapService(EventName.GOT_PRICING);
    trackPurchaseStep('af_got_pricing');
  });

  const explainContents = () =>
    popup.open(
      <InfoPopup
        title={strings('us:renter_insurance:coverage:modal:contents_coverage_title')}
        body={strings('renters_insurance_contents_coverage_description:p:text')}
        onClose={popup.close}
      />,
    );

  return (
    <CoveragePage
      {...page}
      title="renters_insurance:p:title"
      lead={
        <Html
          text={description.map((key) => strings(key)).join(' ')}
          fontSize={16}
          lineHeight={22}
          color={colors.greyXDark}
        />
      }
      onContinue={() => {
        goTo('optional-renters');
        trackPurchaseStep('af_quote_received');
      }}
    >
      <Section title="renters_insurance_coverage_card:p:title" onInfo={explainContents}>
        <ContentsCoverageOptions />
      </Section>
      <Section title="profile:p:address">
        {address && <AddressLines address={address} afterUnit=" " />}
      </Section>
      <CoveredTabs
        coveredTitle="travel_medical:p:whats_covered"
        covered={<IconCardList arrayContent={benefits} />}
        notCoveredTitle="travel_medical:p:whats_not_covered"
        notCovered={
          <>
            <Exclusions items={exclusions} />
            <Note
              text={`${strings('renters_insurance_tab_coverage_footer:p:text')} <u>${wording}</u>`}
              links={{ u: () => openDocument(getRenterPolicyPdfSource(), wording) }}
            />
          </>
        }
      />
    </CoveragePage>
  );
};
