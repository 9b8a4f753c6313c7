import {
  questionHeading,
  type Answered,
  type Target,
} from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { insuredName } from '@/presentation/screens/life/shared/insuredName';
import { questionIn, saveUnder } from '@/presentation/screens/life/us/questionParts';
import { quoteUSAccident } from '@/services/life/usQuotes';
import { QuoteSummaryInterceptor } from '@/services/quotes/quoteSummaryInterceptor';
import { selectUSAnswers } from '@/state/rules/questionnaires';

const store = saveUnder('usADDreplacement');
const savedAnswers = ({ state }: Answered) => selectUSAnswers(state).usADDreplacement ?? [];

const page = (name: string) => ({
  title: questionHeading,
  semiboldTitle: true,
  caption: insuredName,
  question: questionIn('usADDreplacement', `AIG-USA-INFO-${name}`),
});

const quoteWith = (answersOf: (page: Answered) => string[]): Target<'quote-summary'> => ({
  run: async ({ goTo }, answered) => {
    if (!(await quoteUSAccident(answersOf(answered)))) return;
    await QuoteSummaryInterceptor.executeLifeUSA({ navigate: () => goTo('quote-summary') });
  },
});

/** A field's answer is "code:text". */
const hasDetails = ({ codes }: Answered) => codes.some((entry) => /:./.test(entry));

/** The insurer takes a replacement without any details as "no". */
const replacesNothing = ['q1a2'];

/** The two questions between US accidental death cover and its quote. */
export const replacementQuestions = questionScreens<'quote-summary'>()({
  InfoReplacement: {
    ...page('REPLACEMENT'),
    picture: { name: 'productaccidentinsurancepolicy', width: 92, height: 110, gap: 80 },
    answers: [
      { label: 'yes', store, next: 'InfoPolicy' },
      { label: 'no', store, next: quoteWith(savedAnswers) },
    ],
  },
  InfoPolicy: {
    ...page('POLICY'),
    text: ({ strings }) =>
      `<bold>${strings('us:accidental_insurance:replacement:p:notice_title')}</bold> ${strings('us:accidental_insurance:replacement:p:notice_text')}`,
    fields: ({ answers, options }) =>
      answers.slice(0, 3).map(() => ({ minLength: 0, maxLength: options?.maxLength })),
    note: ({ question }) => question?.footer?.content,
    store: (answered) => (hasDetails(answered) ? store(answered) : []),
    next: quoteWith((answered) =>
      hasDetails(answered) ? savedAnswers(answered) : replacesNothing,
    ),
  },
});
