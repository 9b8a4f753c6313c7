import { useDocumentLinks } from './useDocumentLinks';
import { toPlainText } from '@/domain/markup';
import { Note } from '@/presentation/components/flowPages/CoveragePage';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

const texts = 'us:accidental_insurance:coverage_detail:p';

/** The full list of benefits of US accidental death cover. For `usePopup`. */
export const ADDCoverageDetailModal = ({ onClose }: { onClose: () => void }) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const { summary, funeral, mail } = useDocumentLinks({ noButton: true });

  const headingsOf = (section: 1 | 2) => ({
    heading: toPlainText(strings(`${texts}:section${section}_column_heading_1`)).toUpperCase(),
    limitHeading: strings(`${texts}:section${section}_column_heading_2`),
  });
  const rowOf = (key: `section1_row${1 | 2 | 3 | 4 | 5 | 6}` | 'section2_row1') => {
    const limit = strings(`${texts}:${key}_column_2`);
    const amount = Number(limit);
    return {
      benefit: strings(`${texts}:${key}_column_1`),
      limit: amount ? convertToCurrency(amount, { maximumFractionDigits: 0 }) : limit,
    };
  };
  return (
    <BenefitsPopup
      title={strings('covid_coverage_detail:p:title')}
      subTitle={strings('accident_insurance_us:p:title')}
      onClose={onClose}
      sections={[
        {
          ...headingsOf(1),
          rows: ([1, 2, 3, 4, 5, 6] as const).map((row) => rowOf(`section1_row${row}`)),
        },
        {
          ...headingsOf(2),
          rows: [rowOf('section2_row1')],
          notes: (
            <Note
              text={strings('us:accidental_insurance:p:notes_1')}
              fontSize={9}
              lineHeight={14}
              links={{ link1: summary, link2: mail, link3: summary, link4: funeral }}
            />
          ),
        },
      ]}
    />
  );
};
