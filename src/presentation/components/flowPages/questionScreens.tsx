import { useState, type ReactNode } from 'react';
import { ChecklistPage } from './ChecklistPage';
import type { ChecklistRow, QuestionRow, SearchRow, TwoAnswerRow, TypedRow } from './questionRows';
import { QuestionText } from './QuestionText';
import { SearchAnswerPage } from './SearchAnswerPage';
import { TwoAnswerPage } from './TwoAnswerPage';
import { TypedAnswerPage } from './TypedAnswerPage';
import { textOf, useQuestionRow } from './useQuestionRow';
import type { ProviderQuestion } from '@/domain/questionnaires';
import { useTexts } from '@/state/translation';

const answersOf = (
  { answers, furtherAnswers }: TwoAnswerRow<string>,
  question?: ProviderQuestion,
) => [
  ...answers,
  ...(question?.answers.slice(answers.length).flatMap(() => furtherAnswers ?? []) ?? []),
];

const TwoAnswerScreen = ({ row }: { row: TwoAnswerRow<string> }) => {
  const { strings } = useTexts();
  const { frame, content, take } = useQuestionRow(row, (page) => ({
    text: textOf(row.text, page),
    details: textOf(row.details, page),
    subText: textOf(row.subText, page),
    choices: answersOf(row, page.question).map(({ label, answer }, place) => {
      const position = answer ?? place;
      const offered = page.question?.answers.at(row.reversesAnswers ? -1 - position : position);
      if (row.question && !offered) return undefined;
      return {
        label: textOf(label ?? (() => offered?.text), page),
        codes: offered ? [offered.code] : [],
      };
    }),
  }));
  const answers = content.choices.flatMap((choice, place) => {
    const answer = row.answers[place] ?? row.furtherAnswers;
    if (!choice || !answer) return [];
    const { outlined, picture, noHaptic } = answer;
    return {
      label: choice.label,
      outlined,
      picture,
      noHaptic,
      onPress: () => take(answer, choice.codes),
    };
  });
  return (
    <TwoAnswerPage
      {...frame}
      text={content.text}
      picture={row.picture}
      semiboldTitle={row.semiboldTitle}
      plainButtons={row.plainButtons}
      answers={
        frame.onRetry ? [{ label: strings('p:try_again'), onPress: frame.onRetry }] : answers
      }
    >
      {Boolean(content.details) && (
        <QuestionText text={content.details} mediumWeight={row.mediumDetails} />
      )}
      {Boolean(content.subText) && (
        <QuestionText text={content.subText} hashes="dashes" mediumWeight={row.mediumSubText} />
      )}
    </TwoAnswerPage>
  );
};

const ChecklistScreen = ({ row }: { row: ChecklistRow<string> }) => {
  const [ticked, setTicked] = useState<string[]>([]);
  const { frame, content, take, answered } = useQuestionRow(row, (page, questions) =>
    questions.map((question) => ({
      text: textOf(row.text, { ...page, question }),
      subText: textOf(row.subText, { ...page, question }),
      badge: row.badge?.(question),
      choices: question.answers.map(({ code, text }) => ({ code, label: page.strings(text) })),
    })),
  );
  const { knockOut } = row;
  return (
    <ChecklistPage
      {...frame}
      sections={content}
      noneCodes={row.noneCodes}
      choose={row.choose}
      semiboldTitle={row.semiboldTitle}
      cards={row.cards}
      largeText={row.largeText}
      noneDisables={row.noneDisables}
      ticked={ticked}
      onChange={setTicked}
      footer={row.warning?.(ticked)}
      onContinue={() => take(knockOut?.if(answered(ticked)) ? { next: knockOut.to } : row, ticked)}
    />
  );
};

const TypedScreen = ({ row }: { row: TypedRow<string> }) => {
  const { frame, content, take } = useQuestionRow(row, (page) => ({
    question: page.question,
    text: textOf(row.text, page),
    note: textOf(row.note, page),
    labels: page.question?.answers.map(({ text }) => page.strings(text)) ?? [],
  }));
  const { question, text, note, labels } = content;
  const fields = (question ? row.fields(question) : []).flatMap((rule, place) => {
    const code = question?.answers[place]?.code;
    return code ? { ...rule, code, label: labels[place] ?? '' } : [];
  });
  return (
    <TypedAnswerPage
      {...frame}
      semiboldTitle={row.semiboldTitle}
      fields={fields}
      text={text}
      note={note}
      footer={question && row.footer?.(question)}
      onContinue={(entries) => take(row, entries)}
    />
  );
};

const SearchScreen = ({ row }: { row: SearchRow<string> }) => {
  const { frame, content, take } = useQuestionRow(row, (page) => ({
    label: textOf(row.searchLabel, page),
    choices: page.question?.answers.map(({ code, text }) => ({ code, label: text.en ?? '' })) ?? [],
  }));
  return <SearchAnswerPage {...frame} {...content} onContinue={(code) => take(row, [code])} />;
};

/** The screen keeps its row, so that a test can check the rows of every stack. */
export type QuestionScreen = (() => ReactNode) & { row: QuestionRow<string> };

const screenOf = (row: QuestionRow<string>): QuestionScreen => {
  const Screen = () => {
    if ('answers' in row) return <TwoAnswerScreen row={row} />;
    if ('questions' in row) return <ChecklistScreen row={row} />;
    return 'fields' in row ? <TypedScreen row={row} /> : <SearchScreen row={row} />;
  };
  return Object.assign(Screen, { row });
};

/** The routes that a table of questions adds to its stack. */
export type RoutesOf<Table> = Record<keyof Table, undefined>;

/**
 * Turns a table of question rows into rows for `createFlowStack`. A row's key is its route; it can lead to the other
 * rows and to the `Other` routes.
 *
 *     export const tripQuestions = questionScreens<'TripDates'>()({
 *       AttendUsa: {
 *         title: 'travelling_to_usa:p:title',
 *         answers: [
 *           { label: 'yes', store: () => updateAttendUSA(true), next: 'TripDates' },
 *           { label: 'no', outlined: true, store: () => updateAttendUSA(false), next: 'TripDates' },
 *         ],
 *       },
 *     });
 *
 *     createFlowStack<OwnRoutes & RoutesOf<typeof tripQuestions>>({ TripDates: …, ...tripQuestions });
 *
 * A function that builds similar rows keeps their routes checked by returning `TwoAnswerRow<NoInfer<Route>>`.
 */
export const questionScreens =
  <Other extends string>() =>
  <Rows extends object>(rows: {
    [Name in keyof Rows]: QuestionRow<NoInfer<keyof Rows & string> | Other>;
  }) =>
    Object.fromEntries(
      Object.entries<QuestionRow<string>>(rows).map(([name, row]) => {
        const Screen = screenOf(row);
        return [name, () => Screen];
      }),
    ) as Record<keyof Rows & string, () => QuestionScreen>;
