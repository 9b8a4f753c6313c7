import { AnswerText } from './AnswerText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { useAppDispatch } from '@/state/hooks';
import { insertAnswer, removeAnswer } from '@/state/slices/answers';

type AnswerCheckboxProps = { question: string; answer: string; text: string; fontSize?: number };

/** One answer of several that can all be true. */
export const AnswerCheckbox = ({ question, answer, text, fontSize = 14 }: AnswerCheckboxProps) => {
  const dispatch = useAppDispatch();
  const given = { code: question, answer };
  return (
    <CheckButton
      vibration
      isSquare
      onClickCheck={() => dispatch(insertAnswer(given))}
      onClickUncheck={() => dispatch(removeAnswer(given))}
    >
      <AnswerText fontSize={fontSize}>{text}</AnswerText>
    </CheckButton>
  );
};
