/** How the rows of a checklist affect each other. */
export type ChecklistRule = {
  /** The "none of these" answers. Ticking one unticks everything else, and the other way round. */
  noneCodes?: readonly string[];
  /** "many" (the default) is check boxes. "one" is radio buttons; with "oneOrNothing" a second press unticks them. */
  choose?: 'many' | 'one' | 'oneOrNothing';
};

/** Whether pressing this ticked row unticks it. */
export const canUntick = (code: string, { noneCodes = [], choose }: ChecklistRule) =>
  choose !== 'one' || noneCodes.includes(code);

/** The ticked codes after a press on a row, in the order they were ticked. */
export const toggleAnswer = (ticked: readonly string[], code: string, rule: ChecklistRule) => {
  const { noneCodes = [], choose = 'many' } = rule;
  if (ticked.includes(code)) {
    return ticked.filter((other) => other !== code || !canUntick(code, rule));
  }
  if (choose !== 'many' || noneCodes.includes(code)) return [code];
  return [...ticked.filter((other) => !noneCodes.includes(other)), code];
};

/** The question that an answer code belongs to: "q10" for "q10a4". */
export const questionOf = (code: string) => code.split('a')[0] ?? code;

/** Adds the "none of these" code of each question that has no answer. One such row can stand for several questions. */
export const withNoneAnswers = (answers: readonly string[], noneCodes: readonly string[]) => [
  ...answers,
  ...noneCodes.filter((none) => !answers.some((code) => questionOf(code) === questionOf(none))),
];

/**
 * Puts a page's answers at the end of the stored ones and drops the earlier answers to the same questions. `alsoReplaces`
 * takes any code of further questions on the page, whose earlier answers go even if they have no new one.
 */
export const withPageAnswers = (
  stored: readonly string[],
  answers: readonly string[],
  alsoReplaces: readonly string[] = [],
) => {
  const replaced = [...answers, ...alsoReplaces].map(questionOf);
  return [...stored.filter((code) => !replaced.includes(questionOf(code))), ...answers];
};
