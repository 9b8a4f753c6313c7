import { useEffect } from 'react';
import { View } from 'react-native';
import { DefinitionsPopup } from './definitions';
import { RoundAnswers } from '@/presentation/components/flowPages/RoundAnswers';
import {
  quiz,
  quizChoices,
  readQuizText,
  type QuizChoice,
  type QuizQuestion,
} from '@/domain/travel/quiz';
import { AppText } from '@/presentation/components/basics/AppText';
import { Html } from '@/presentation/components/basics/Html';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { usePopup } from '@/presentation/hooks/usePopup';
import { AnswersPage } from '@/presentation/screens/travel/ca/medicalQuestionnaire/AnswersPage';
import { SummaryScreen } from '@/presentation/screens/travel/ca/medicalQuestionnaire/SummaryScreen';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  addTravellerAnswer,
  populateQuestions,
  updateActiveQuestion,
  updateTravellerAnswer,
} from '@/state/slices/questionnaire';
import { updateIsLoading } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

const tagStyles = { pink: { textDecorationLine: 'underline' } } as const;

const QuizPage = ({ index, code, question, bullets }: QuizQuestion & { index: number }) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const given = useAppSelector((state) => state.questionnaire.travellerAnswers);
  const stepBack = index > 0 ? () => dispatch(updateActiveQuestion(index - 1)) : undefined;
  const goBack = useBackAction(stepBack);

  const answer = ({ text, answerCode }: QuizChoice) => {
    const isAnswered = given.some(({ questionCode }) => questionCode === code);
    dispatch((isAnswered ? updateTravellerAnswer : addTravellerAnswer)(text, code, answerCode));
    dispatch(updateActiveQuestion(index + 1));
  };
  const choices = quizChoices(code, given);
  const isYesNo = choices[0]?.text === 'Yes';
  const answers = choices.map((choice) => ({
    label: isYesNo ? strings(choice.text === 'Yes' ? 'yes' : 'no', true) : choice.text,
    onPress: () => answer(choice),
  }));

  return (
    <AnswersPage
      onBack={stepBack && goBack}
      buttons={isYesNo ? <AnswerButtons answers={answers} /> : <RoundAnswers answers={answers} />}
    >
      <View style={{ gap: moderateScale(10) }}>
        <Html
          role="heading"
          text={question}
          fontSize={24}
          lineHeight={32}
          color={LegacyColors.blackXXDark}
          mediumWeight
          tagStyles={tagStyles}
        />
        {bullets.map((text) => (
          <Html key={text} text={text} fontSize={14} lineHeight={20} color={LegacyColors.pink} />
        ))}
        <Touchable
          role="link"
          onPress={() => popup.open(<DefinitionsPopup onClose={popup.close} />)}
          style={{ minHeight: 44, justifyContent: 'center' }}
        >
          <AppText fontSize={14}>
            <AppText fontSize={14} textDecorationLine="underline">
              {strings('quiz:p:click_here_1')}
            </AppText>
            {` ${strings('quiz:p:click_here_2')}`}
          </AppText>
        </Touchable>
      </View>
    </AnswersPage>
  );
};

/** A medical quiz of five questions, followed by the summary. No screen leads to it. */
export const ManageQuiz = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const questions = useAppSelector((state) => state.questionnaire.questions);
  const index = useAppSelector((state) => state.questionnaire.activeQuestion);
  const isEmpty = questions.length === 0;

  useOnDisplay(() =>
    dispatch(
      populateQuestions(
        quiz.map(({ code, textKey }, place) => ({
          id: place + 1,
          code,
          ...readQuizText(strings(textKey)),
        })),
      ),
    ),
  );
  useEffect(() => {
    dispatch(updateIsLoading(isEmpty));
  }, [dispatch, isEmpty]);

  if (isEmpty) return null;
  const question = questions[index];
  return question ? <QuizPage key={index} index={index} {...question} /> : <SummaryScreen />;
};
