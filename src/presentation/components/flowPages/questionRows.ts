import type { UnknownAction } from '@reduxjs/toolkit';
import type { ReactElement } from 'react';
import type { Progress } from './questionFrame';
import type { QuestionPictureProps } from './QuestionPicture';
import type { FieldRule } from './TypedAnswerPage';
import type { TranslationKey } from '@/config/texts';
import { wordingOf } from '@/domain/answers';
import { fullName, type Named } from '@/domain/people';
import type { ChecklistRule } from '@/domain/checklist';
import type { ProviderQuestion } from '@/domain/questionnaires';
import type { LocalizedText } from '@/domain/texts';
import type { IconName } from '@/presentation/assets/icons';
import type { FlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { RootState } from '@/state/store';
import type { useTexts } from '@/state/translation';

/** What the functions of a row are given. */
export type Page = {
  state: RootState;
  /** The insurer's question; on a checklist with several, the first (or the one whose text is asked for). */
  question?: ProviderQuestion;
  strings: ReturnType<typeof useTexts>['strings'];
};

/** The same with the chosen answer codes: those ticked, or that of the pressed answer to an insurer's question. */
export type Answered = Page & { codes: readonly string[] };

/** A text key, or a function for texts that come from the insurer or hold a name. */
export type Wording = TranslationKey | ((page: Page) => string | LocalizedText | undefined);

/** A text of the insurer's question. */
export const fromQuestion =
  (field: 'headerContent' | 'content' | 'subContent'): Wording =>
  ({ question }) =>
    question?.[field];

/** The same where the insurer may leave out the heading: then the text stands in its place. */
export const questionHeading: Wording = ({ question }) => question && wordingOf(question).heading;
export const questionText: Wording = ({ question }) => question && wordingOf(question).text;

/** The heading of the insurer's question, without the placeholder for an insured property that this product doesn't have. */
export const headingWithoutProperty: Wording = ({ question, strings }) =>
  strings(question?.headerContent ?? {}).replace('{{insured_property.name}}', '');

/** The caption of a question about somebody. It says "you", also where the customer answers for somebody else. */
export const captionFor = (
  { strings }: Pick<Page, 'strings'>,
  person: Named,
  isCustomer: boolean,
) => {
  const name = fullName(person);
  return isCustomer ? name : strings('p:answer_for', false, { name });
};

export type Target<Route extends string> =
  /** Returns to the route if it is in the stack, and pushes it otherwise. */
  | Route
  | { replaceWith: Route }
  /** Makes this stop page the stack's only route. */
  | { decline: Route }
  /** Stays on the page, under a popup. `go` moves on from the page, also after the popup has closed. */
  | { popup: (close: () => void, go: (target: Target<Route>) => unknown) => ReactElement }
  /** Hands over to code that navigates by itself, such as a quote step. Runs through `useSubmit`. */
  | {
      run: (flow: FlowNavigation<Record<Route, undefined>>, page: Answered) => Promise<unknown>;
    };

export type Branch<Route extends string> = { if: (page: Answered) => boolean; to: Target<Route> };

/** A target, or a condition with one way for when it holds and one for when it doesn't. */
export type Next<Route extends string> = Target<Route> | (Branch<Route> & { else: Next<Route> });

/** What a press does, in this order. Each function sees the store as the one before left it. */
export type Step<Route extends string> = {
  /** Where the answer goes: the actions to dispatch. */
  store?: (page: Answered) => UnknownAction | readonly UnknownAction[];
  /** Calls the server through `useSubmit`. The page stays unless this resolves with true. */
  submit?: (page: Answered) => Promise<boolean>;
  next: Next<Route>;
  /** Starts a request that nothing waits for, once the page has moved on. */
  afterwards?: () => unknown;
};

type BaseRow<Route extends string> = {
  title: Wording;
  progress?: Progress | ((state: RootState) => Progress);
  /** Under the progress: whom the question is about. */
  caption?: Wording;
  hasLogo?: boolean;
  /** Dispatched on first display and on every return to the page. */
  onFocus?: Step<Route>['store'];
  /** Requests the insurer's question if it is missing when the page shows, because an earlier request failed. */
  load?: () => Promise<unknown>;
  /** Arrow, system back and swipe; without `next` they go back one page. "hidden" also removes the arrow. */
  back?: Partial<Step<Route>> & { hidden?: boolean };
  /** "Yes" in the exit confirmation; without `next` it closes the flow, which resets the flow's state. */
  leave?: Partial<Step<Route>>;
};

export type AnswerRow<Route extends string> = Step<Route> & {
  /** By default the text of the insurer's answer. */
  label?: Wording;
  /** Which of the insurer's answers this is, counted from 0; by default its own position. */
  answer?: number;
  outlined?: boolean;
  picture?: IconName;
  noHaptic?: boolean;
};

export type TwoAnswerRow<Route extends string> = BaseRow<Route> & {
  /** For an insurer's question. While it is missing the page can't be answered. */
  question?: (state: RootState) => ProviderQuestion | undefined;
  /** Our own marked-up text under the title. */
  text?: Wording;
  /** A grey text, in which "#" starts a numbered item and "*" a bullet. */
  details?: Wording;
  /** Draws `details` in the medium font. */
  mediumDetails?: boolean;
  /** A grey text, in which "#" starts a line with a dash. */
  subText?: Wording;
  /** Draws `subText` in the medium font. */
  mediumSubText?: boolean;
  picture?: QuestionPictureProps;
  semiboldTitle?: boolean;
  plainButtons?: boolean;
  /** Counts the insurer's answers from the last one. */
  reversesAnswers?: boolean;
  /** From top to bottom, or from left to right. */
  answers: readonly [AnswerRow<Route>, AnswerRow<Route>];
  /** If the insurer's question has more than two answers, the others get a button each and do this. */
  furtherAnswers?: AnswerRow<Route>;
};

export type ChecklistRow<Route extends string> = BaseRow<Route> &
  ChecklistRule &
  Step<Route> & {
    questions: (state: RootState) => readonly (ProviderQuestion | undefined)[];
    /** These three are looked up for each question and shown above its answers. */
    text?: Wording;
    subText?: Wording;
    badge?: (question: ProviderQuestion) => number | string;
    semiboldTitle?: boolean;
    cards?: boolean;
    largeText?: boolean;
    noneDisables?: boolean;
    /** A warning about what is ticked; it stays above Continue. */
    warning?: (ticked: readonly string[]) => ReactElement | undefined;
    /** Tested on Continue before anything is stored. */
    knockOut?: Branch<Route>;
  };

/** A field for each of the first answers of an insurer's question. Its step gets them as "code:text". */
export type TypedRow<Route extends string> = BaseRow<Route> &
  Step<Route> & {
    question: (state: RootState) => ProviderQuestion | undefined;
    fields: (question: ProviderQuestion) => readonly FieldRule[];
    semiboldTitle?: boolean;
    /** A small marked-up text under the title. */
    text?: Wording;
    /** A small text under the fields. */
    note?: Wording;
    /** Stays above Continue while the fields scroll. */
    footer?: (question: ProviderQuestion) => ReactElement | undefined;
  };

/** One of the many answers of an insurer's question, found by typing. */
export type SearchRow<Route extends string> = BaseRow<Route> &
  Step<Route> & {
    question: (state: RootState) => ProviderQuestion | undefined;
    /** The caption of the search field. */
    searchLabel: Wording;
  };

/** One question page. Its kind shows in whether it has `answers`, `questions`, `fields` or a `searchLabel`. */
export type QuestionRow<Route extends string> =
  TwoAnswerRow<Route> | ChecklistRow<Route> | TypedRow<Route> | SearchRow<Route>;

/** Every way that `next` can lead, in order; the last has no condition. */
export const branchesOf = (next: Next<string>): Branch<string>[] =>
  typeof next === 'object' && 'if' in next
    ? [next, ...branchesOf(next.else)]
    : [{ if: () => true, to: next }];
