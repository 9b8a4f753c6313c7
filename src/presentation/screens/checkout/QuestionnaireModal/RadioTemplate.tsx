import { useState } from 'react';
import { AnswerText } from './AnswerText';
import { QuestionPage, type TemplateProps } from './template';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { useAppDispatch } from '@/state/hooks';
import { resetAndInsertAnswerbyCode } from '@/state/slices/answers';
import { useTexts } from '@/state/translation';

export const RadioTemplate = ({ question }: TemplateProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<string>();
  return (
    <QuestionPage question={question}>
      {question.answers.map(({ code, text }) => (
        <CheckButton
          key={code}
          vibration
          isDisabledCheckedRadio
          isChecked={code === chosen}
          onClickCheck={() => {
            setChosen(code);
            dispatch(resetAndInsertAnswerbyCode({ code: question.code, answer: code }));
          }}
        >
          <AnswerText>{strings(text)}</AnswerText>
        </CheckButton>
      ))}
    </QuestionPage>
  );
};
