/** A question of the medical quiz. Both texts have markup. */
export type QuizQuestion = { id: number; code: string; question: string; bullets: string[] };

/** `text` is stored as it stands here, in every language. */
export type QuizChoice = { text: string; answerCode: string; onlyAfter?: string };

const yesNo = (question: string): QuizChoice[] => [
  { text: 'Yes', answerCode: `${question}a1` },
  { text: 'No', answerCode: `${question}a2` },
];

/** The quiz's questions in order, with their text keys and answers. */
export const quiz = [
  {
    code: 'QT-NOM-1',
    textKey: 'mhq_q1:p:app_data',
    choices: ['0', '1', '2', '3+'].map((text, place) => ({ text, answerCode: `q1a${place + 1}` })),
  },
  { code: 'QT-2MS', textKey: 'mhq_q2:p:app_data', choices: yesNo('q2') },
  {
    code: 'QT-NOM',
    textKey: 'mhq_q3:p:app_data',
    choices: [
      // Who takes medication for one of the first question's conditions takes at least one in all.
      { text: '0', answerCode: 'q3a1', onlyAfter: 'q1a1' },
      { text: '1', answerCode: 'q3a2' },
      { text: '2+', answerCode: 'q3a3' },
    ],
  },
  { code: 'QT-CMT', textKey: 'mhq_q4:p:app_data', choices: yesNo('q4') },
  { code: 'QT-TU', textKey: 'mhq_q5:p:app_data', choices: yesNo('q5') },
] as const;

/** The answers that a question offers after those given so far. */
export const quizChoices = (code: string, given: readonly { answerCode: string }[]) => {
  const choices: readonly QuizChoice[] = quiz.find((entry) => entry.code === code)?.choices ?? [];
  return choices.filter(
    ({ onlyAfter }) => !onlyAfter || given.some(({ answerCode }) => answerCode === onlyAfter),
  );
};

/** A quiz text is the question on its first line, and its bullets on the lines after it. */
export const readQuizText = (text: string) => {
  const [question = '', ...bullets] = text.split(/\r?\n/).filter(Boolean);
  return { question, bullets };
};
