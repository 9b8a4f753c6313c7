import type { ReactElement } from 'react';
import {
  AccidentCoverageDetailModal,
  CICoverageDetailModal,
  LifeCoverageDetailModal,
} from './benefits';
import { PreExistingNote } from './sections';
import { useGroupPurchase } from './useGroupPurchase';
import { useOffer } from './useOffer';
import type { TranslationKey } from '@/config/texts';
import {
  accidentAmounts,
  criticalIllnessAmounts,
  lifeOfferAmounts,
  termAccidentAmount,
  type GroupStanding,
} from '@/domain/life/groupAmounts';
import {
  LeadText,
  ReferenceNotes,
  SeeAllLink,
} from '@/presentation/components/flowPages/CoveragePage';
import { OfferPage } from '@/presentation/components/flowPages/OfferPage';
import { usePopup } from '@/presentation/hooks/usePopup';
import { CICoverageInfoModal } from '@/presentation/screens/life/shared/criticalIllnessPopups';
import {
  updateAccidentBesideTerm,
  updateGroupQuote,
  updateGroupQuoteAndCart,
} from '@/services/life/groupQuote';
import { useAppSelector } from '@/state/hooks';

type LeadProps = {
  text: TranslationKey;
  seeAllText: TranslationKey;
  renderBenefits: (close: () => void) => ReactElement;
};

const Lead = ({ text, seeAllText, renderBenefits }: LeadProps) => {
  const popup = usePopup();
  return (
    <>
      <LeadText text={text} />
      <SeeAllLink text={seeAllText} onPress={() => popup.open(renderBenefits(popup.close))} />
    </>
  );
};

const optional = { caption: 'add_upsell:p:optional_coverage' } as const;

/** Cover without health questions is offered only while the campaign lasts. */
const headingFor = ({ areQuestionsRequired }: GroupStanding) =>
  areQuestionsRequired ? optional : ({ ribbon: 'p:limited_time_offer' } as const);

/** Offers group life beside critical illness cover. */
export const LifeUpsell = () => {
  const { standing } = useGroupPurchase();
  const { page, offer } = useOffer('LifeUpsell', lifeOfferAmounts(standing), updateGroupQuote);
  const amount = standing.areQuestionsRequired ? '100K' : standing.isOver55 ? '25K' : '50K';
  return (
    <OfferPage
      {...page}
      {...headingFor(standing)}
      title="life_upsell:p:title"
      lead={
        <Lead
          text={`life_upsell:p:text_${amount}`}
          seeAllText="life_upsell:p:see_full_list_benefits"
          renderBenefits={(close) => <LifeCoverageDetailModal onClose={close} />}
        />
      }
      offer={{ ...offer, title: 'life_upsell:p:add_coverage' }}
      notes={<ReferenceNotes notes={['life_coverage:p:notes_1']} />}
    />
  );
};

/** Offers critical illness cover beside group life. */
export const CIUpsell = () => {
  const popup = usePopup();
  const { standing } = useGroupPurchase();
  const { page, offer } = useOffer('CIUpsell', criticalIllnessAmounts, updateGroupQuoteAndCart);
  return (
    <OfferPage
      {...page}
      {...headingFor(standing)}
      title="ci_upsell:p:title"
      lead={
        <Lead
          text={standing.isOver55 ? 'ci_upsell:p:text_25K' : 'ci_upsell:p:text_50K'}
          seeAllText="ci_upsell:p:see_full_list_benefits"
          renderBenefits={(close) => <CICoverageDetailModal onClose={close} />}
        />
      }
      offer={{
        ...offer,
        title: 'ci_upsell:p:add_coverage_for',
        onInfo: () => popup.open(<CICoverageInfoModal onClose={popup.close} />),
      }}
      notes={
        <>
          <PreExistingNote texts="ci_upsell:p:note" />
          <ReferenceNotes notes={['ci_coverage:p:note']} />
        </>
      }
    />
  );
};

/** Offers accident cover: as one more plan of the group insurer's quote, or beside term life as a policy of its own. */
export const ADDUpsell = () => {
  const { fullName } = useGroupPurchase();
  const isTermLife = useAppSelector((state) => state.newPolicy.flowType === 'term-life-insurance');
  const { page, offer } = useOffer(
    'ADDUpsell',
    isTermLife ? [termAccidentAmount] : accidentAmounts,
    isTermLife ? updateAccidentBesideTerm : updateGroupQuoteAndCart,
  );
  const choice = isTermLife
    ? { rows: offer.rows.map((row) => ({ ...row, label: fullName })), isSquare: true }
    : { rows: [...offer.rows].sort((one, other) => one.id - other.id), collapsedCount: 2 };
  return (
    <OfferPage
      {...page}
      {...optional}
      // The last screen before the summary always sends the lines, so that nothing declined stays in the cart.
      onDecline={page.onContinue}
      title="add_upsell:p:title"
      lead={
        <Lead
          text={isTermLife ? 'ca:termlife_insurance:add_upsell:p:text' : 'add_upsell:p:text'}
          seeAllText="add_upsell:p:see_full_list_benefits"
          renderBenefits={(close) => <AccidentCoverageDetailModal isOffer onClose={close} />}
        />
      }
      offer={{ ...offer, ...choice, title: 'add_upsell:p:add_coverage' }}
      notes={!isTermLife && <ReferenceNotes notes={['add_upsell:p:note']} />}
    />
  );
};
