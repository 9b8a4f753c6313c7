/** The explanations behind the "Learn more" links of the Canadian coverage screens. */
import type { TranslationKey } from '@/config/texts';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { InfoRows, type InfoRow } from '@/presentation/components/overlays/InfoRows';
import { useTexts } from '@/state/translation';

type Explanation = {
  title: TranslationKey;
  /** Puts the title on a pink band, with this text under it. */
  bandSubtitle?: TranslationKey;
  rows: readonly InfoRow[];
};

const explanation = ({ title, bandSubtitle, rows }: Explanation) =>
  function ExplanationPopup({ onClose }: { onClose: () => void }) {
    const { strings } = useTexts();
    const heading = bandSubtitle
      ? { band: { title: strings(title), subTitle: strings(bandSubtitle) } }
      : { title: strings(title) };
    return (
      <InfoPopup {...heading} onClose={onClose}>
        <InfoRows rows={rows} />
      </InfoPopup>
    );
  };

export const CovidInfoModal = explanation({
  title: 'ca:travel_insurance:p:covid_modal:title',
  rows: [['text', 'ca:travel_insurance:p:covid_modal:text']],
});

const unstable = 'travel_unstable:modal:p';
export const UnstableConditionInfoModal = explanation({
  title: `${unstable}:title`,
  bandSubtitle: `${unstable}:sub_title`,
  rows: [
    ['pinkTitle', `${unstable}:title_who_need_it`],
    ['text', `${unstable}:content_who_need_it_1`, `${unstable}:content_who_need_it_2`],
    ['text', `${unstable}:content_who_need_it_3`, `${unstable}:content_who_need_it_4`],
    ['pinkTitle', `${unstable}:title_benefits`],
    ['strong', `${unstable}:title_benefits_max_limit`],
    ['text', `${unstable}:content_benefits`],
    ['pinkTitle', `${unstable}:title_conditions`],
    ['text', `${unstable}:content_conditions_1`],
    ['text', `${unstable}:content_conditions_2`],
    ['text', `${unstable}:content_conditions_3`],
    ['pinkTitle', `${unstable}:title_exclusions`],
    ['text', `${unstable}:content_exclusions`],
    ['indented', `${unstable}:content_exclusions_1`],
    ['doublyIndented', `${unstable}:content_exclusions_1a`],
    ['doublyIndented', `${unstable}:content_exclusions_1b`],
    ['doublyIndented', `${unstable}:content_exclusions_1c`],
    ['strong', `${unstable}:content_exclusions_refer_definitions`],
    ['text', `${unstable}:content_exclusions_refer_definitions_text`],
  ],
});

export const MultiTripInfoModal = explanation({
  title: 'multi_trip:modal:p:with_multi_trip_title',
  rows: [
    ['bullet', 'multi_trip:modal:p:with_multi_trip_content_1'],
    ['text', 'ca:multitrip:modal:p:example'],
    ['bullet', 'multi_trip:modal:p:with_multi_trip_content_2'],
    ['bullet', 'multi_trip:modal:p:with_multi_trip_content_3'],
    ['bullet', 'multi_trip:modal:p:with_multi_trip_content_4'],
  ],
});

export const TripCanIntNotesModal = explanation({
  title: 'travel_can_int:modal:p:notes_title_1',
  rows: [
    ['text', 'p:or'],
    ['title', 'travel_can_int:modal:p:notes_title_2'],
    ['bullet', 'travel_can_int:modal:p:notes_text_1'],
    ['bullet', 'travel_can_int:modal:p:notes_text_2'],
    ['pinkTitle', 'travel_can_int:modal:p:notes_eligibility_title'],
    ['text', 'travel_can_int:modal:p:notes_eligibility_text'],
    ['pinkTitle', 'travel_can_int:modal:p:notes_max_limit_title'],
    ['text', 'travel_can_int:modal:p:notes_max_limit_text'],
  ],
});

export const CancelForAnyReasonModal = explanation({
  title: 'ca:travel_trip_can_int:p:modal_cfar_title',
  rows: [
    ['text', 'ca:travel_trip_can_int:p:modal_cfar_subtitle'],
    ['pinkTitle', 'ca:travel_trip_can_int:p:modal_cfar_benefit_title'],
    ['text', 'ca:travel_trip_can_int:p:modal_cfar_benefit_text'],
    ['pinkTitle', 'ca:travel_trip_can_int:p:modal_cfar_condition_title'],
    ['text', 'ca:travel_trip_can_int:p:modal_cfar_condition_text'],
  ],
});

export const BaggageInfoModal = explanation({
  title: 'travel_baggage:p:title',
  rows: [
    ['pink', 'travel_baggage:p:back_side_1'],
    ['title', 'travel_baggage:p:back_side_2'],
    ['pinkTitle', 'travel_baggage:p:back_side_3'],
    ['text', 'travel_baggage:p:back_side_4'],
    ['pinkTitle', 'travel_baggage:p:back_side_5'],
    ['text', 'travel_baggage:p:back_side_6'],
    ['pinkTitle', 'travel_baggage:p:back_side_7'],
    ['text', 'travel_baggage:p:back_side_8'],
    ['title', 'travel_baggage:p:back_side_9'],
    ['text', 'travel_baggage:p:back_side_10'],
    ['indented', 'travel_baggage:p:back_side_11'],
    ['indented', 'travel_baggage:p:back_side_12'],
    ['indented', 'travel_baggage:p:back_side_13'],
    ['indented', 'travel_baggage:p:back_side_14'],
    ['indented', 'travel_baggage:p:back_side_15'],
  ],
});
