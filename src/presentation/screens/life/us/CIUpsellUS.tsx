import { useOpenSummary } from './useOpenSummary';
import { riderCode } from '@/domain/life/rider';
import { Html } from '@/presentation/components/basics/Html';
import { Note, Section } from '@/presentation/components/flowPages/CoveragePage';
import { OfferPage } from '@/presentation/components/flowPages/OfferPage';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import {
  CICoverageInfoModal,
  PreExistingInfoModal,
} from '@/presentation/screens/life/shared/criticalIllnessPopups';
import { useAmountRows } from '@/presentation/screens/life/shared/useAmountRows';
import { colors } from '@/presentation/theme';
import { selectCheckout } from '@/services/checkout/checkout';
import { passesRecordsCheck, updateRider } from '@/services/life/usQuotes';
import { useAppSelector } from '@/state/hooks';
import { chooseLifeAmount, selectInsuredPerson, selectLifeTotal } from '@/state/rules/lifePurchase';
import { useTexts } from '@/state/translation';

/** Offers the critical illness rider of US term life. "No thanks" updates the quote too, so a declined rider comes off it. */
export const CIUpsellUS = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const flow = useFlowNavigation<LifeUSRoutes>();
  const openSummary = useOpenSummary();
  const person = useAppSelector(selectInsuredPerson);
  const total = useAppSelector(selectLifeTotal);
  const amounts = person?.pricing?.filter(({ code }) => code === riderCode) ?? [];
  const rows = useAmountRows(
    riderCode,
    amounts.map(({ coverage }) => coverage),
  );

  const clear = () => chooseLifeAmount(riderCode, null);
  const isSummaryLoaded = useAppSelector((state) => selectCheckout(state) !== undefined);
  useOnDisplay(clear);
  // A summary that can't load returns here by itself. The tick stays, so that trying again buys the same cover.
  useOnFocus(() => isSummaryLoaded && clear());
  const goOn = useSubmit(async () => {
    if ((await passesRecordsCheck(flow)) && (await updateRider())) await openSummary();
  });

  const amount = rows[0]?.label ?? '';
  const lead = strings('ci_upsell:p:text').replace('<sup>coverage_amount</sup>', () => amount);
  const note = (piece: 1 | 2 | 3) => strings(`ci_upsell:p:note_${piece}`);
  return (
    <OfferPage
      title="ci_upsell:p:title"
      caption="add_upsell:p:optional_coverage"
      lead={<Html text={lead} fontSize={16} lineHeight={22} color={colors.greyXDark} />}
      hasGreyEnd
      total={total}
      period="month"
      onContinue={goOn}
      offer={{
        title: 'ci_upsell:p:add_coverage_for',
        titleParams: { name: person?.firstName ?? '' },
        onInfo: () => popup.open(<CICoverageInfoModal onClose={popup.close} />),
        rows,
        onTick: ({ id }) => chooseLifeAmount(riderCode, id),
        onUntick: clear,
      }}
      notes={
        <Section>
          <Note
            role="link"
            text={`<bold>${note(1)}</bold> ${note(2)} <u>${note(3)}</u>`}
            onPress={() => popup.open(<PreExistingInfoModal onClose={popup.close} />)}
          />
        </Section>
      }
    />
  );
};
