import { AnswerCheckbox } from './AnswerCheckbox';
import { QuestionPage, type TemplateProps } from './template';
import { useTexts } from '@/state/translation';

export const CheckboxTemplate = ({ question }: TemplateProps) => {
  const { strings } = useTexts();
  return (
    <QuestionPage question={question}>
      {question.answers.map(({ code, text }) => (
        <AnswerCheckbox key={code} question={question.code} answer={code} text={strings(text)} />
      ))}
    </QuestionPage>
  );
};
