import { insuredName } from './insuredName';
import type { TranslationKey } from '@/config/texts';
import { groupCoverageRoute } from '@/domain/life/insuredChoice';
import type { Progress } from '@/presentation/components/flowPages/questionFrame';
import type { Next, Wording } from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { priceWithoutHealthCheck } from '@/services/life/healthCheck';
import { selectInsuredPerson, updateInsuredHealth } from '@/state/rules/lifePurchase';
import type { RootState } from '@/state/store';

type Country<Route extends string> = {
  genderTitle: Wording;
  smokingTitle: Wording;
  smokingText: Wording;
  /** `page` is 1 on the gender question and 2 on the smoking question. */
  progress: (state: RootState, page: 1 | 2) => Progress;
  afterSmoking: Next<Route | 'GenderQuestion' | 'SmokingQuestion'>;
};

const genderAndSmoking = <Route extends string>(country: Country<Route>) => {
  const frame = (page: 1 | 2) => ({
    caption: insuredName,
    progress: (state: RootState) => country.progress(state, page),
  });
  const gender = (value: 'F' | 'M') => ({
    store: ({ state }: { state: RootState }) => updateInsuredHealth(state).gender(value),
    next: 'SmokingQuestion' as const,
  });
  const smoker = (value: boolean) => ({
    store: ({ state }: { state: RootState }) => updateInsuredHealth(state).isSmoker(value),
    next: country.afterSmoking,
  });
  return questionScreens<Route>()({
    GenderQuestion: {
      ...frame(1),
      title: country.genderTitle,
      answers: [
        { label: 'p:female', picture: 'femalebutton', ...gender('F') },
        { label: 'p:male', picture: 'malebutton', ...gender('M') },
      ],
    },
    SmokingQuestion: {
      ...frame(2),
      title: country.smokingTitle,
      text: country.smokingText,
      answers: [
        { label: 'yes', picture: 'smokerbutton', ...smoker(true) },
        { label: 'no', picture: 'nonsmokerbutton', ...smoker(false) },
      ],
    },
  });
};

/** The routes `GenderQuestion` and `SmokingQuestion` of the US life stack. */
export const genderAndSmokingUS = genderAndSmoking<'FitnessQuestion'>({
  genderTitle: 'life:questionnaires:p:gender',
  smokingTitle: 'life:questionnaires:p:smoking_title',
  smokingText: 'life:questionnaires:p:smoking_text',
  progress: (_state, page) => ({ step: page + 1, of: 4 }),
  afterSmoking: 'FitnessQuestion',
});

const isTerm = (state: RootState) => state.newPolicy.flowType === 'term-life-insurance';
const asksHealthQuestions = (state: RootState) => state.questionnaire.life.isHealthQuesionsRequired;

const withFirstName =
  (key: TranslationKey): Wording =>
  ({ state, strings }) =>
    strings(key, false, { insurer: selectInsuredPerson(state)?.firstName ?? '' });

/** The same routes of the Canadian life stack, where the insured person can be the spouse. */
export const genderAndSmokingCA = genderAndSmoking<
  'FitnessQuestion' | 'Q12' | 'LifeCoverage' | 'CICoverage'
>({
  genderTitle: withFirstName('life:questionnaires:p:spouse_gender'),
  smokingTitle: withFirstName('life:questionnaires:p:spouse_smoking_title'),
  smokingText: ({ state, strings }) =>
    strings(
      isTerm(state)
        ? 'ca:termlife:questionnaires:p:smoking_text'
        : 'life:questionnaires:p:smoking_text',
    ),
  progress: (state, step) => {
    if (isTerm(state)) return { step, of: 3 };
    return asksHealthQuestions(state) ? { step, of: 6 } : { step, of: 2, look: 'bars' };
  },
  afterSmoking: {
    if: ({ state }) => isTerm(state),
    to: 'FitnessQuestion',
    else: {
      if: ({ state }) => asksHealthQuestions(state),
      to: 'Q12',
      else: {
        run: async ({ goTo }, { state }) => {
          if (await priceWithoutHealthCheck()) goTo(groupCoverageRoute(state.newPolicy.flowType));
        },
      },
    },
  },
});
