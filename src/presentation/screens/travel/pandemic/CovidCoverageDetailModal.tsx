/*
 * Shows a popup with one two-column table, nine rows of a benefit and its limit, and a note whose
 * link leads to the wording. What closing and the link do is left to the caller's two callbacks.
 */
import { NoteWithLink } from '@/presentation/components/flowPages/CoveragePage';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { useTexts } from '@/state/translation';

/**
 * Row 3, for instance, reads `covid_coverage_detail:p:row3_column_1` and
 * `covid_coverage_detail:p:row3_column_2`. `NoteWithLink` is handed bare keys, while the other
 * texts are translated here.
 */
const keys = 'covid_coverage_detail:p';

type Props = { onClose: () => void; onWording: () => void };

/** The benefits of pandemic cover and their limits. */
export const CovidCoverageDetailModal = ({ onClose, onWording }: Props) => {
  const { strings } = useTexts();
  return (
    <BenefitsPopup
      title={strings(`${keys}:title`)}
      subTitle={strings(`${keys}:sub_title`)}
      onClose={onClose}
      sections={[
        {
          heading: strings(`${keys}:column_heading_1`, true),
          limitHeading: strings(`${keys}:column_heading_2`),
          rows: ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).map((row) => ({
            benefit: strings(`${keys}:row${row}_column_1`),
            limit: strings(`${keys}:row${row}_column_2`),
          })),
          notes: (
            <NoteWithLink
              text={`${keys}:notes_1`}
              link={`${keys}:notes_wording`}
              onPress={onWording}
            />
          ),
        },
      ]}
    />
  );
};
