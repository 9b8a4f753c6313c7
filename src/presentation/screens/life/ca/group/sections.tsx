import type { ComponentType } from 'react';
import { WordingNote } from './benefits';
import type { TranslationKey } from '@/config/texts';
import {
  Benefits,
  CoveredTabs,
  Exclusions,
  Note,
  Section,
  type BenefitCard,
} from '@/presentation/components/flowPages/CoveragePage';
import { usePopup } from '@/presentation/hooks/usePopup';
import { PreExistingInfoModal } from '@/presentation/screens/life/shared/criticalIllnessPopups';
import { useTexts } from '@/state/translation';

type BenefitTabsProps = {
  /** The product's prefix among the text keys. */
  texts: 'life_coverage' | 'ci_coverage' | 'add_coverage';
  cards: readonly BenefitCard[];
  /** The popup with the full list of benefits. */
  DetailModal: ComponentType<{ onClose: () => void }>;
  exclusionsTitle: TranslationKey;
  exclusions: readonly TranslationKey[];
};

/** The benefits and exclusions of one of the group insurer's products. */
export const BenefitTabs = ({
  texts,
  cards,
  DetailModal,
  exclusionsTitle,
  exclusions,
}: BenefitTabsProps) => {
  const popup = usePopup();
  return (
    <CoveredTabs
      coveredTitle={`${texts}:p:benefit_title`}
      covered={
        <Benefits
          cards={cards}
          seeAllText={`${texts}:p:see_full_list`}
          onSeeAll={() => popup.open(<DetailModal onClose={popup.close} />)}
        />
      }
      notCoveredTitle={exclusionsTitle}
      notCovered={
        <>
          <Exclusions items={exclusions} />
          <WordingNote text={`${texts}:p:exclusion_note`} link={`${texts}:p:exclusion_wording`} />
        </>
      }
    />
  );
};

/** "Please note: A Pre-existing Condition Exclusion applies…", whose underlined words open the explanation. */
export const PreExistingNote = ({
  texts,
}: {
  texts: 'ci_coverage:p:foot_notes' | 'ci_upsell:p:note';
}) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const piece = (number: 1 | 2 | 3 | 4) => strings(`${texts}_${number}`);
  return (
    <Section>
      <Note
        text={`<bold>${piece(1)}</bold> ${piece(2)} <u>${piece(3)}</u> ${piece(4)}`}
        links={{ u: () => popup.open(<PreExistingInfoModal onClose={popup.close} />) }}
      />
    </Section>
  );
};
