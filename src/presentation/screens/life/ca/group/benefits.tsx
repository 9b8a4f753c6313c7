import { useGroupPurchase } from './useGroupPurchase';
import type { TranslationKey } from '@/config/texts';
import { guaranteedAmount } from '@/domain/life/groupAmounts';
import { toPlainText } from '@/domain/markup';
import { Note, NoteWithLink } from '@/presentation/components/flowPages/CoveragePage';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { useAmountRows } from '@/presentation/screens/life/shared/useAmountRows';
import { useMoney } from '@/state/rules/money';
import { getLifePolicyPdfSource } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

type Props = { onClose: () => void };

const inCapitals = (heading: string) => toPlainText(heading).toUpperCase();

/** Small print whose link opens the group insurer's policy wording, above any open popup. */
export const WordingNote = ({ text, link }: { text: TranslationKey; link: TranslationKey }) => {
  const { strings } = useTexts();
  const showDocument = useDocument({ opensEmpty: true });
  const openWording = () => showDocument(getLifePolicyPdfSource(), toPlainText(strings(link)));
  return <NoteWithLink text={text} link={link} onPress={openWording} />;
};

export const LifeCoverageDetailModal = ({ onClose }: Props) => {
  const { strings, i18n } = useTexts();
  const { convertToCurrency } = useMoney();
  const { isOver55 } = useGroupPurchase().standing;
  const ticked = useAmountRows('IA_LIFE').find(({ isTicked }) => isTicked);
  const value = convertToCurrency(ticked?.id ?? guaranteedAmount(isOver55), {
    maximumFractionDigits: 0,
    noDollarSign: true,
  }).trim();
  return (
    <BenefitsPopup
      title={strings('life_coverage_detail:p:title')}
      subTitle={strings('life_coverage_detail:p:sub_title')}
      onClose={onClose}
      sections={[
        {
          heading: inCapitals(strings('life_coverage_detail:p:column_heading_1')),
          limitHeading: strings('life_coverage_detail:p:column_heading_2'),
          rows: ([1, 2, 3, 4, 5, 6] as const).map((row) => ({
            benefit: strings(`life_coverage_detail:p:row${row}_column_1`),
            limit: strings(`life_coverage_detail:p:row${row}_column_2`, false, { value }),
          })),
          notes: (
            <>
              <WordingNote
                text="life_coverage_detail:p:notes_1"
                link="life_coverage_detail:p:notes_wording"
              />
              {/* Only the agency's own texts have it. */}
              <Note text={i18n('i18n:life_coverage_detail:p:notes_2')} />
            </>
          ),
        },
      ]}
    />
  );
};

export const CICoverageDetailModal = ({ onClose }: Props) => {
  const { strings } = useTexts();
  return (
    <BenefitsPopup
      title={strings('ci_coverage_detail:p:title')}
      subTitle={strings('ci_coverage_detail:p:sub_title')}
      onClose={onClose}
      sections={[
        {
          heading: inCapitals(strings('ci_coverage_detail:p:column_heading_1')),
          limitHeading: strings('ci_coverage_detail:p:column_heading_2'),
          rows: ([1, 2, 3] as const).map((row) => ({
            benefit: strings(`ci_coverage_detail:p:row${row}_column_1`),
            limit: strings(`ci_coverage_detail:p:row${row}_column_2`),
            benefitDetail: row === 3 ? strings('ci_coverage_detail:p:row3_subtext') : undefined,
          })),
          notes: (
            <WordingNote
              text="ci_coverage_detail:p:notes_1"
              link="ci_coverage_detail:p:notes_wording"
            />
          ),
        },
      ]}
    />
  );
};

/** Opened from an offer, it has fewer ticks and no capitals in its headings. */
export const AccidentCoverageDetailModal = ({
  onClose,
  isOffer = false,
}: Props & { isOffer?: boolean }) => {
  const { strings } = useTexts();
  const headingsOf = (section: 1 | 2) => {
    const heading = strings(`add_coverage_detail:p:section${section}_column_heading_1`);
    return {
      heading: isOffer ? heading : inCapitals(heading),
      limitHeading: strings(`add_coverage_detail:p:section${section}_column_heading_2`),
    };
  };
  // The texts have one line for each loss. As rows, a loss that wraps stays beside its percentage.
  const linesOf = (column: 1 | 2) =>
    strings(`add_coverage_detail:p:section2_row1_column_${column}`).split(/\r?\n/);
  const percentages = linesOf(2);
  return (
    <BenefitsPopup
      title={strings('add_coverage_detail:p:title')}
      subTitle={strings('add_coverage_detail:p:sub_title')}
      onClose={onClose}
      sections={[
        {
          ...headingsOf(1),
          rows: ([1, 2, 3, 4, 5, 6] as const).map((row) => ({
            benefit: strings(`add_coverage_detail:p:section1_row${row}_column_1`),
            limit: strings(`add_coverage_detail:p:section1_row${row}_column_2`),
            hasTick: !isOffer || row > 1,
          })),
          notes: (
            <WordingNote
              text="add_coverage_detail:p:section1_note"
              link="add_coverage_detail:p:section1_wording"
            />
          ),
        },
        {
          ...headingsOf(2),
          rows: linesOf(1).map((benefit, line) => ({
            benefit,
            limit: percentages[line] ?? '',
            hasTick: !isOffer,
          })),
        },
      ]}
    />
  );
};
