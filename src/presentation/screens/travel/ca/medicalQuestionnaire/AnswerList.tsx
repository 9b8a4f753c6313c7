import { View } from 'react-native';
import type { AnsweredQuestion } from '@/domain/answers';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type Answer = AnsweredQuestion['answers'][number];

const Line = (props: AppTextProps) => <AppText fontSize={12} lineHeight={20} {...props} />;

/** Questions 4 to 8 list medical conditions. */
const isCondition = (code: string) => /^q[4-8]a/.test(code);

type AnswerLinesProps = { answer: Answer; before?: Answer; isSummary?: boolean };

const AnswerLines = ({ answer, before, isSummary }: AnswerLinesProps) => {
  const { answerText, answerSubTitle, answerCode } = answer;
  const text = <Line mediumWeight>{answerText}</Line>;
  const subTitle = Boolean(answerSubTitle) && answerSubTitle !== before?.answerSubTitle && (
    <Line mediumWeight style={{ marginTop: moderateScale(12) }}>
      {answerSubTitle}
    </Line>
  );
  if (answerText === 'Yes' || answerText === 'No') {
    return (
      <>
        {isSummary && subTitle}
        {text}
      </>
    );
  }
  if (isCondition(answerCode)) {
    return (
      <>
        {subTitle}
        <BulletText>{isSummary ? text : answerText}</BulletText>
      </>
    );
  }
  if (isSummary && answerText === 'None') return answerSubTitle ? text : null;
  return (
    <BulletText>
      <Line mediumWeight={!answerSubTitle}>{`${answerSubTitle || answerText};`}</Line>
      {Boolean(answerSubTitle) && text}
    </BulletText>
  );
};

const numberWidth = moderateScale(30);

type AnswerListProps = {
  questions: readonly AnsweredQuestion[];
  /** For answers that were just given, as opposed to the review of saved ones. */
  isSummary?: boolean;
};

/** A traveller's medical answers under their numbered questions. */
export const AnswerList = ({ questions, isSummary }: AnswerListProps) => {
  const { strings } = useTexts();
  return (
    <View role="list" style={{ gap: moderateScale(20) }}>
      {questions.map(({ questionText, answers }, place) => (
        <View key={place} role="listitem" style={{ flexDirection: 'row' }}>
          <Line fontSize={20} mediumWeight style={{ width: numberWidth }}>
            {`${place + 1})`}
          </Line>
          <View style={{ flex: 1 }}>
            <Line fontSize={14} mediumWeight>
              {questionText}
            </Line>
            <Line style={{ marginTop: moderateScale(10) }}>
              {strings('traveller_mhq:p:you_answered')}
            </Line>
            <View style={{ marginLeft: moderateScale(10) }}>
              {answers.map((answer, index) => (
                <AnswerLines
                  key={answer.answerCode}
                  answer={answer}
                  before={answers[index - 1]}
                  isSummary={isSummary}
                />
              ))}
            </View>
          </View>
        </View>
      ))}
    </View>
  );
};
