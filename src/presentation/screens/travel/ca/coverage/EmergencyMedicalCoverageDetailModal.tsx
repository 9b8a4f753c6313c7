import { Html } from '@/presentation/components/basics/Html';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const keys = 'ca:emergency_medical_detail:p';
const dentalRow = 5;

type Props = { onClose: () => void; onWording: () => void };

/** The benefits of the emergency medical plan and their limits. */
export const EmergencyMedicalCoverageDetailModal = ({ onClose, onWording }: Props) => {
  const { strings } = useTexts();
  const isUsaPlus = useAppSelector((state) => state.newPolicy.flowType === 'velko-usa-plus');

  const dentalLines = (column: 1 | 2) =>
    ([1, 2, 3] as const)
      .map((line) => strings(`${keys}:section1_row5_text_${column}${line}`))
      .join('\n');
  const rows = ([1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const).map((row) =>
    row === dentalRow
      ? { benefit: dentalLines(1), limit: dentalLines(2) }
      : {
          benefit: strings(`${keys}:section1_row${row}_text_1`),
          limit: strings(`${keys}:section1_row${row}_text_2`),
        },
  );

  return (
    <BenefitsPopup
      title={strings(`${keys}:title`)}
      subTitle={strings(isUsaPlus ? 'coverage_detail_usa_plus:p:sub_title' : `${keys}:sub_title`)}
      onClose={onClose}
      sections={[
        {
          heading: strings(`${keys}:section1_column_heading_1`),
          limitHeading: strings(`${keys}:column_heading_2`),
          rows,
          notes: (
            <>
              <Html text={strings(`${keys}:section1_notes_1`)} fontSize={9} />
              <Html text={strings(`${keys}:section1_notes_2`)} fontSize={9} />
              <Touchable onPress={onWording} style={{ minHeight: 44, justifyContent: 'center' }}>
                <Html text={strings(`${keys}:section1_notes_wording`)} fontSize={10} />
              </Touchable>
            </>
          ),
        },
      ]}
    />
  );
};
