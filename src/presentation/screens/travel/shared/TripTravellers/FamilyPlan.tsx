/*
 * Asks whether the travellers are a family and explains what the plan means by that. The link
 * inside the question opens the definition as a further popup, and continuing there closes only
 * the definition, so the question still waits for its answer. Both popups look up the same `plans`
 * entry by name, which keeps a question and its definition together.
 */
import { InlineLink } from '@/presentation/components/basics/InlineLink';
import { AppText } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { usePopup } from '@/presentation/hooks/usePopup';
import type { TranslationKey } from '@/config/texts';
import { useTexts } from '@/state/translation';

/**
 * The question is one sentence in pieces: `text`, then `link` as the pressable part, then
 * `afterLink`.
 */
type Plan = {
  question: {
    title: TranslationKey;
    text: TranslationKey;
    link: TranslationKey;
    /**
     * Present where the sentence goes on after the link, as in `family`. In `pandemicFamily` the
     * link ends it, and no trailing space is added.
     */
    afterLink?: TranslationKey;
    yes: TranslationKey;
    no: TranslationKey;
  };
  /**
   * Each point becomes a bullet with its translation key as React key, so a list can't hold the
   * same key twice.
   */
  definition: { title: TranslationKey; text: TranslationKey; points: TranslationKey[] };
};

/** A family pays less, and each plan has an idea of its own of what a family is. */
const plans = {
  family: {
    question: {
      title: 'travel_family:modal:p:title',
      text: 'travel_family:modal:p:subtext_1',
      link: 'travel_family:modal:p:subtext_2',
      afterLink: 'travel_family:modal:p:subtext_3',
      yes: 'travel_family:modal:button:yes',
      no: 'travel_family:modal:button:no',
    },
    definition: {
      title: 'family_definition:p:title_1',
      text: 'family_definition:p:text_1',
      points: [
        'family_definition:p:text_2',
        'family_definition:p:text_3',
        'family_definition:p:text_4',
      ],
    },
  },
  pandemicFamily: {
    question: {
      title: 'covid_family:modal:p:title',
      text: 'covid_family:modal:p:text_1',
      link: 'covid_family:modal:p:text_2',
      yes: 'yes',
      no: 'no',
    },
    definition: {
      title: 'covid:family_definition:p:title',
      text: 'covid:family_definition:p:text_1',
      points: [
        'covid:family_definition:p:text_2',
        'covid:family_definition:p:text_3',
        'covid:family_definition:p:text_4',
        'covid:family_definition:p:text_5',
      ],
    },
  },
} satisfies Record<string, Plan>;

/**
 * Taken from the table, so a new entry in `plans` is accepted as a name at once.
 */
export type FamilyPlanName = keyof typeof plans;

type FamilyPlanQuestionProps = {
  plan: FamilyPlanName;
  /**
   * Gets true for yes and false for no. The popup doesn't close itself, so the caller has to take
   * it away.
   */
  onAnswer: (isFamily: boolean) => void;
};

/** Has no close mark: without an answer there is no price. */
export const FamilyPlanQuestion = ({ plan, onAnswer }: FamilyPlanQuestionProps) => {
  const { strings } = useTexts();
  const popup = usePopup();
  // The annotation is needed: `satisfies` keeps the exact type of each entry, and `pandemicFamily`
  // has no `afterLink` to destructure. As a `Plan['question']` it is simply optional.
  const { title, text, link, afterLink, yes, no }: Plan['question'] = plans[plan].question;
  return (
    <PopupCard
      title={strings(title)}
      buttons={[
        { text: strings(yes), onClick: () => onAnswer(true) },
        { text: strings(no), variant: 'light', onClick: () => onAnswer(false) },
      ]}
    >
      <AppText fontSize={14} lineHeight={22}>
        {strings(text)}{' '}
        <InlineLink
          onPress={() => popup.open(<FamilyPlanDefinition plan={plan} onContinue={popup.close} />)}
        >
          {strings(link)}
        </InlineLink>
        {afterLink && ` ${strings(afterLink)}`}
      </AppText>
    </PopupCard>
  );
};

type FamilyPlanDefinitionProps = { plan: FamilyPlanName; onContinue: () => void };

/**
 * Knows nothing of the question that opens it: its one button calls `onContinue`, which
 * `FamilyPlanQuestion` fills with `popup.close`.
 */
export const FamilyPlanDefinition = ({ plan, onContinue }: FamilyPlanDefinitionProps) => {
  const { strings } = useTexts();
  const { title, text, points } = plans[plan].definition;
  return (
    <PopupCard
      title={strings(title)}
      buttons={[{ text: strings('button:got_it'), onClick: onContinue }]}
    >
      <AppText fontSize={14} lineHeight={20}>
        {strings(text)}
      </AppText>
      <Spacer height={10} />
      {points.map((point) => (
        <BulletText key={point} fontSize={14}>
          {strings(point)}
        </BulletText>
      ))}
    </PopupCard>
  );
};
