import { readdirSync } from 'node:fs';
import { builtInTranslations } from '@/config/texts';
import { isConfidential } from '@/presentation/navigation/confidential';
import { branchesOf, type QuestionRow } from '@/presentation/components/flowPages/questionRows';
import type { QuestionScreen } from '@/presentation/components/flowPages/questionScreens';

type Stack = { screens?: Record<string, () => Partial<QuestionScreen>> };

const stacks = readdirSync(__dirname)
  .filter((file) => !file.includes('.test.'))
  .flatMap((file) => Object.entries(require(`./${file}`) as Record<string, Stack>));

/** The route of the surrounding stack that a stack's questions may lead to. */
const outerRouteOf = (stack: string) =>
  stack === 'TravellerQuestionnaireStack' ? 'TripTravellers' : 'quote-summary';

const pages = stacks.flatMap(([stack, { screens = {} }]) =>
  Object.entries(screens).flatMap(([route, load]) => {
    const { row } = load();
    return row ? { stack, route, row, routes: [...Object.keys(screens), outerRouteOf(stack)] } : [];
  }),
);

const targetsOf = (row: QuestionRow<string>) =>
  [
    ...('answers' in row ? row.answers : [row]),
    'questions' in row ? { next: row.knockOut?.to } : undefined,
    row.back,
    row.leave,
  ]
    .flatMap((step) => (step?.next ? branchesOf(step.next) : []))
    .map(({ to }) => to);

const nextRoutesOf = (row: QuestionRow<string>) =>
  targetsOf(row)
    .flatMap((to) => (typeof to === 'string' ? to : Object.values(to)))
    .filter((target) => typeof target === 'string');

const textKeysOf = (row: QuestionRow<string>) =>
  [
    ...[row.title, row.caption],
    ...('answers' in row || 'questions' in row ? [row.text, row.subText] : []),
    ...('answers' in row ? [row.details, ...row.answers.map(({ label }) => label)] : []),
  ].filter((wording) => typeof wording === 'string');

test('every question page leads to routes of its stack and has its texts in its country’s languages', () => {
  const mistakes = pages.flatMap(({ stack, route, row, routes }) => {
    const locales = stack.includes('US') ? ['en-US'] : ['en-CA', 'fr-CA'];
    const lacksLabel = 'answers' in row && !row.question && row.answers.some(({ label }) => !label);
    return [
      ...nextRoutesOf(row)
        .filter((next) => !routes.includes(next))
        .map((next) => `leads to ${next}, which the stack doesn't have`),
      ...locales.flatMap((locale) =>
        textKeysOf(row)
          .filter((key) => !builtInTranslations[locale]?.translations[key])
          .map((key) => `lacks ${key} in ${locale}`),
      ),
      ...(lacksLabel ? ['has an answer without a label'] : []),
    ].map((mistake) => `${stack} ${route} ${mistake}`);
  });
  expect(pages.length).toBeGreaterThan(0);
  expect(mistakes).toEqual([]);
});

test('analytics is told of no question that can refuse a customer, and of no stop page', () => {
  const refusing = pages.flatMap(({ route, row }) =>
    targetsOf(row).flatMap((to) =>
      typeof to === 'object' && 'decline' in to ? [route, to.decline] : [],
    ),
  );
  expect(refusing).toEqual(expect.arrayContaining(['TermQ4', 'CovidQ1', 'Q9_health_02']));
  expect(refusing.filter((route) => !isConfidential(route))).toEqual([]);
});
