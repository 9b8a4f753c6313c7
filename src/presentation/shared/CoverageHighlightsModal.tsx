import { Html } from '@/presentation/components/basics/Html';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { useTexts } from '@/state/translation';

const keys = 'add_coverage_detail:p';

type CoverageHighlightsModalProps = { onClose: () => void; onWording: () => void };

/** The benefits of Canadian accidental death and dismemberment cover, and the share paid for each loss. */
export const CoverageHighlightsModal = ({ onClose, onWording }: CoverageHighlightsModalProps) => {
  const { strings } = useTexts();

  // Each column is one text with a line for each loss. As rows they stay side by side when a long line wraps.
  const losses = strings(`${keys}:section2_row1_column_1`).split(/\r?\n/);
  const shares = strings(`${keys}:section2_row1_column_2`).split(/\r?\n/);

  return (
    <BenefitsPopup
      title={strings(`${keys}:title`)}
      subTitle={strings(`${keys}:sub_title`)}
      onClose={onClose}
      sections={[
        {
          heading: strings(`${keys}:section1_column_heading_1`),
          limitHeading: strings(`${keys}:section1_column_heading_2`),
          rows: ([1, 2, 3, 4, 5, 6] as const).map((row) => ({
            benefit: strings(`${keys}:section1_row${row}_column_1`),
            limit: strings(`${keys}:section1_row${row}_column_2`),
            hasTick: row > 1,
          })),
          notes: (
            <Html
              text={`${strings(`${keys}:section1_note`)} <u>${strings(`${keys}:section1_wording`)}</u>`}
              fontSize={9}
              links={{ u: onWording }}
            />
          ),
        },
        {
          heading: strings(`${keys}:section2_column_heading_1`),
          limitHeading: strings(`${keys}:section2_column_heading_2`),
          rows: losses.map((benefit, line) => ({
            benefit,
            limit: shares[line] ?? '',
            hasTick: false,
          })),
        },
      ]}
    />
  );
};
