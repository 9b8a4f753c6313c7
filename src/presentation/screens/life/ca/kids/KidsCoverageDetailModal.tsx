import { KidsWordingNote } from './KidsWordingNote';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { useTexts } from '@/state/translation';

const keys = 'ca:kids_insurance:coverage_detail:p';

const sectionOf = <Section extends number, Row extends number>(
  section: Section,
  rows: readonly Row[],
) => ({
  heading: `${keys}:sub_title_${section}` as const,
  rows: rows.map((row) => `${keys}:section${section}_row${row}` as const),
});

const sections = [
  sectionOf(1, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]),
  sectionOf(2, [1, 2, 3, 4, 5]),
  sectionOf(3, [1, 2, 3]),
  sectionOf(4, [1, 2, 3]),
  sectionOf(5, [1, 2, 3]),
];

/** The benefits of the kids plan and their limits. */
export const KidsCoverageDetailModal = ({ onClose }: { onClose: () => void }) => {
  const { strings } = useTexts();
  return (
    <BenefitsPopup
      title={strings('add_coverage_detail:p:title')}
      subTitle={strings('ca:kids_insurance:introduction:p:title')}
      onClose={onClose}
      sections={sections.map(({ heading, rows }, place) => ({
        heading: strings(heading),
        limitHeading: strings('covid_coverage_detail:p:column_heading_2'),
        rows: rows.map((row) => ({
          benefit: strings(`${row}_text1`),
          limit: strings(`${row}_text2`),
        })),
        notes: place === sections.length - 1 && <KidsWordingNote text={`${keys}:note`} />,
      }))}
    />
  );
};
