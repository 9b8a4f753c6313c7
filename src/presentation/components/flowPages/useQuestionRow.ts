import type { QuestionFrame } from './questionFrame';
import {
  branchesOf,
  type Answered,
  type Page,
  type QuestionRow,
  type Step,
  type Target,
  type Wording,
} from './questionRows';
import type { ProviderQuestion } from '@/domain/questionnaires';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { useAppSelector } from '@/state/hooks';
import { store, type RootState } from '@/state/store';
import { useTexts } from '@/state/translation';

/** A row's text in the active language; empty if there is none. */
export const textOf = (wording: Wording | undefined, page: Page) => {
  if (typeof wording === 'string') return page.strings(wording);
  const text = wording?.(page) ?? '';
  return typeof text === 'string' ? text : page.strings(text);
};

/** The insurer's questions on a page. None if one is missing or has no answers: "none of these" would answer it unseen. */
const questionsOf = (row: QuestionRow<string>, state: RootState) => {
  const questions = 'questions' in row ? row.questions(state) : [row.question?.(state)];
  const complete = questions.flatMap((question) => (question?.answers.length ? question : []));
  return complete.length === questions.length ? complete : [];
};

const isSameData = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * What all question rows share. Returns the navigation bar and title, what `selectContent` reads from the store and from
 * the insurer's questions, and `take`, which carries out a step.
 */
export const useQuestionRow = <Content extends object>(
  row: QuestionRow<string>,
  selectContent: (page: Page, questions: readonly ProviderQuestion[]) => Content,
) => {
  const { strings } = useTexts();
  const flow = useFlowNavigation<Record<string, undefined>>();
  const popup = usePopup();
  const closeFlow = useCloseFlow();
  const submit = useSubmit((send: () => Promise<unknown>) => send());

  const pageOf = (state: RootState): Page => ({
    state,
    strings,
    question: questionsOf(row, state)[0],
  });
  const answered = (codes: readonly string[]): Answered => ({ ...pageOf(store.getState()), codes });

  const go = (target: Target<string>, codes: readonly string[]): unknown => {
    if (typeof target === 'string') return flow.goTo(target);
    if ('replaceWith' in target) return flow.replace(target.replaceWith);
    if ('decline' in target) return flow.decline(target.decline);
    if ('popup' in target) return popup.open(target.popup(popup.close, (next) => go(next, codes)));
    return submit(() => target.run(flow, answered(codes)));
  };

  const take = async (
    step: Partial<Step<string>>,
    codes: readonly string[] = [],
    withoutNext?: () => void,
  ) => {
    for (const action of [step.store?.(answered(codes)) ?? []].flat()) store.dispatch(action);
    if (step.submit) {
      let isDone: boolean | undefined;
      await submit(async () => (isDone = await step.submit?.(answered(codes))));
      if (!isDone) return;
    }
    const branch = step.next && branchesOf(step.next).find(({ if: fits }) => fits(answered(codes)));
    await (branch ? go(branch.to, codes) : withoutNext?.());
    step.afterwards?.();
  };

  useOnFocus(() => {
    void take({ store: row.onFocus });
    if (row.load && !answered([]).question) void submit(row.load);
  });

  const { back, leave = {} } = row;
  const goBack = useBackAction(back && (() => void take(back, [], flow.goBack)));
  const onClose = useLeaveFlow(() => void take(leave, [], closeFlow));

  const { content, isMissing, ...shown } = useAppSelector((state) => {
    const page = pageOf(state);
    const isMissing = row.load !== undefined && !page.question;
    return {
      title: isMissing ? strings('error:p:questions_missing') : textOf(row.title, page),
      caption: textOf(row.caption, page) || undefined,
      progress: typeof row.progress === 'function' ? row.progress(state) : row.progress,
      content: selectContent(page, questionsOf(row, state)),
      isMissing,
    };
  }, isSameData);

  const frame: QuestionFrame & { title: string } = {
    ...shown,
    hasLogo: row.hasLogo,
    onBack: back?.hidden ? undefined : goBack,
    onClose,
    onRetry: isMissing ? () => submit(row.load!) : undefined,
  };
  return { frame, content, take, answered };
};
