import { useState } from 'react';
import { View } from 'react-native';
import { Picture } from './styles';
import { TextList } from './TextList';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { useConfiguredScreen } from '@/presentation/screens/flow/useConfiguredScreen';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useAnyNavigation } from '@/presentation/screens/flow/useFlowNavigator';
import { moderateScale } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import type { FlowScreenProps } from '@/presentation/navigation/routes';
import { nextQuestion } from '@/domain/flow/nextQuestion';
import type { ProviderQuestionnaire } from '@/domain/questionnaires';
import { ReplaceTextToGlobalVariableTextUseCase } from '@/services/flow/personPlaceholders';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { insertAnswers } from '@/state/slices/answers';
import { store } from '@/state/store';
import { useTexts } from '@/state/translation';

/** One question of an insurer. Each is a screen of its own, so that the way back leads through them. */
export const QuestionnaireScreen = ({ route }: FlowScreenProps<'questionnaire'>) => {
  const { cache_id: cacheId = '', current_question: current = 0 } = route.params ?? {};
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const navigation = useAnyNavigation();
  const { screen, run, push, stepBack, leaveFlow } = useConfiguredScreen('questionnaire');
  const questionnaire = useAppSelector((state) => state.apiResponse.code?.[cacheId]) as
    ProviderQuestionnaire | undefined;
  const question = questionnaire?.questions[current];
  const config = screen?.questionnaire_id[questionnaire?.friendly_id ?? ''];

  useOnDisplay(async () => {
    if (await run(screen?.actions)) await run(config?.actions);
  });

  // Read once: the page keeps the name of the person that it asked about.
  const [title] = useState(() =>
    ReplaceTextToGlobalVariableTextUseCase.execute(
      question?.headerContent && strings(question.headerContent),
    ),
  );

  const answer = async (code: string) => {
    if (!questionnaire) return;
    const earlier = store.getState().answers.code?.[cacheId] as string[] | undefined;
    const { answers, next } = nextQuestion(questionnaire, current, code, earlier);
    dispatch(insertAnswers({ code: cacheId, answers }));
    if (next === 'declined') {
      navigation.reset({ index: 0, routes: [{ name: 'binding_stop' }] });
    } else if (next === 'end') {
      await run(config?.main_button?.actions);
    } else {
      push('questionnaire', { cache_id: cacheId, current_question: next.question });
    }
  };

  const content = question?.content && strings(question.content);
  const icon = question?.appData?.icon;
  const isConfirmed = question?.type === 'confirm';
  const buttons = isConfirmed
    ? question.answers.slice(0, 1).filter(({ text }) => strings(text))
    : (question?.answers ?? []);
  return (
    <ScreenLayout
      contentScrolls
      onPressBackButton={stepBack}
      onPressCloseButton={leaveFlow}
      progressIndicator={{
        type: 'dot',
        length: questionnaire?.questions.length ?? 0,
        activeItem: current + 1,
      }}
      footer={
        <View style={{ paddingVertical: moderateScale(15) }}>
          <AnswerButtons
            plainButtons
            answers={buttons.map(({ code, text, preSelected }) => ({
              label: strings(text),
              outlined: !preSelected && !isConfirmed,
              onPress: () => answer(code),
            }))}
          />
        </View>
      }
    >
      <Spacer height={10} />
      <ScreenTitle>{title}</ScreenTitle>
      {content && (
        <>
          <Spacer height={15} />
          <TextList text={content} />
        </>
      )}
      {icon && (
        <Picture>
          <Icon name={icon as IconName} width={120} height={120} resizeMode="contain" />
        </Picture>
      )}
    </ScreenLayout>
  );
};
