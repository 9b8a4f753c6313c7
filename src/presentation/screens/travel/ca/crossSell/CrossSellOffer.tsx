import { useState } from 'react';
import { View } from 'react-native';
import { offerContents } from './offers';
import type { EligiblePerson } from '@/domain/eligibility';
import type { CrossSellMeta } from '@/domain/payments';
import {
  crossSellRows,
  pricesOf,
  stillOffered,
  withChoice,
  type KnownCrossSell,
} from '@/domain/travel/crossSells';
import { AppText } from '@/presentation/components/basics/AppText';
import { NoThanksLink } from '@/presentation/components/buttons/NoThanksLink';
import {
  LeadText,
  ReferenceNotes,
  SeeAllLink,
} from '@/presentation/components/flowPages/CoveragePage';
import { OfferPage } from '@/presentation/components/flowPages/OfferPage';
import { useProviderDocument } from '@/presentation/components/overlays/DocumentPopup';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { CoverageHighlightsModal } from '@/presentation/shared/CoverageHighlightsModal';
import { CrossSellService } from '@/services/api/crossSellService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { removeCrossSellPurchase, updateCrossSellPurchaseList } from '@/state/slices/policy';
import { useTexts } from '@/state/translation';

type CrossSellOfferProps = {
  offer: KnownCrossSell;
  /** The trip and everything that is ticked, on all offers. */
  total: number;
  onUntick: (choice: CrossSellMeta) => void;
  onNext: () => void;
  onPrevious: () => void;
};

/** One product that can be bought with a trip, with a row for each person who can get it. */
export const CrossSellOffer = ({
  offer,
  total,
  onUntick,
  onNext,
  onPrevious,
}: CrossSellOfferProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const openDocument = useProviderDocument();
  const chosen = useAppSelector((state) => state.policy.crossSellPurchase);
  // All travellers of a trip share one.
  const province = useAppSelector(
    ({ newPolicy, user }) => newPolicy.travel.travellers[0]?.province ?? user.province,
  );
  const content = offerContents[offer.friendlyId];

  const [people, setPeople] = useState<EligiblePerson[]>();
  const loadPeople = useSubmit(async () =>
    setPeople(
      await CrossSellService.userEligibilityCrossSell(content.provider, content.productGroup),
    ),
  );
  useOnDisplay(() => void loadPeople());

  const openWording = () =>
    openDocument(content.provider, () => content.wording(province), strings('link:policy_wording'));

  return (
    <OfferPage
      icon={content.icon}
      title={content.title}
      pinned="icon"
      lead={
        <>
          <LeadText
            text={content.text}
            lineHeight={20}
            params={{ coveragePrice: pricesOf(offer)[0]?.coverage }}
          />
          {content.hasBenefitsTable && (
            <SeeAllLink
              text="add_upsell:p:see_full_list_benefits"
              onPress={() =>
                popup.open(
                  <CoverageHighlightsModal onClose={popup.close} onWording={openWording} />,
                )
              }
            />
          )}
        </>
      }
      offer={{
        title: 'ca:p:add_coverage',
        rows: crossSellRows(offer, people ?? [], chosen),
        isSquare: true,
        labelSize: 14,
        period: 'month',
        onTick: ({ meta }) => dispatch(updateCrossSellPurchaseList(withChoice(chosen, meta))),
        onUntick: ({ meta }) => onUntick(meta),
      }}
      hasGreyEnd
      notes={
        <>
          {!people && (
            <NoThanksLink text={strings('p:try_again')} onClick={() => void loadPeople()} />
          )}
          <ReferenceNotes notes={content.notes} links={{ u: openWording }} />
        </>
      }
      footer={
        <View>
          <AppText fontSize={14} lineHeight={19} boldWeight>
            {strings('cross_sell:p:please_note')}
          </AppText>
          <AppText fontSize={14} lineHeight={19}>
            {strings('cross_sell:p:charged_monthly')}
          </AppText>
        </View>
      }
      total={total}
      onContinue={onNext}
      onDecline={() => {
        // When the people couldn't be loaded, earlier ticks have no row to show them.
        for (const choice of stillOffered([offer], chosen))
          dispatch(removeCrossSellPurchase(choice));
        onNext();
      }}
      onBack={onPrevious}
    />
  );
};
