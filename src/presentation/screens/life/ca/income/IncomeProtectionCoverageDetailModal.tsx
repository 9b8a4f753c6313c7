import { useWording } from './useWording';
import { incomeProtectionPlan } from '@/domain/life/incomeProtection';
import { NoteWithLink } from '@/presentation/components/flowPages/CoveragePage';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { useTexts } from '@/state/translation';

const keys = 'ca:incomeprotection_insurance:coverage_detail:p';
const rows = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18] as const;

/** The benefits of income protection and their limits. */
export const IncomeProtectionCoverageDetailModal = ({ onClose }: { onClose: () => void }) => {
  const { strings } = useTexts();
  const openWording = useWording(incomeProtectionPlan);
  return (
    <BenefitsPopup
      title={strings('add_coverage_detail:p:title')}
      subTitle={strings('ca:incomeprotection_insurance:introduction:p:title')}
      onClose={onClose}
      sections={[
        {
          heading: strings('life_coverage_detail:p:column_heading_1'),
          limitHeading: strings('covid_coverage_detail:p:column_heading_2'),
          rows: rows.map((row) => ({
            benefit: strings(`${keys}:row${row}_column_1`),
            limit: strings(`${keys}:row${row}_column_2`),
            ...((row === 17 || row === 18) && {
              benefitDetail: strings(`${keys}:row${row}_column_1_subtext`),
              limitDetail: strings(`${keys}:row${row}_column_2_subtext`),
            }),
          })),
          notes: (
            <NoteWithLink
              text="life_coverage_detail:p:notes_1"
              link="link:policy_wording"
              onPress={openWording}
            />
          ),
        },
      ]}
    />
  );
};
