import { View } from 'react-native';
import { QuestionPage, type TemplateProps } from './template';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { moderateScale } from '@/presentation/theme';
import { useAppDispatch } from '@/state/hooks';
import { resetAndInsertAnswerbyCode } from '@/state/slices/answers';
import { useTexts } from '@/state/translation';

/** The answer itself goes on. */
export const YesNoTemplate = ({ question, submit }: TemplateProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  return (
    <QuestionPage question={question} titleSize={20}>
      <View style={{ rowGap: moderateScale(10) }}>
        {question.answers.map(({ code, text }) => (
          <AppButton
            key={code}
            text={strings(text)}
            onClick={() => {
              dispatch(resetAndInsertAnswerbyCode({ code: question.code, answer: code }));
              submit([code]);
            }}
          />
        ))}
      </View>
    </QuestionPage>
  );
};
