import type { ComponentType } from 'react';
import { View } from 'react-native';
import { AgreementDetailsModal } from './AgreementDetailsModal';
import { CheckboxTemplate } from './CheckboxTemplate';
import { ConfirmTemplate } from './ConfirmTemplate';
import { RadioTemplate } from './RadioTemplate';
import type { TemplateProps } from './template';
import { YesNoTemplate } from './YesNoTemplate';
import { StepCard } from '@/presentation/screens/checkout/parts/StepCard';
import type { StepProps } from '@/presentation/screens/checkout/steps';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { MissingQuestion } from '@/presentation/components/flowPages/MissingQuestion';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { moderateScale } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import { ValidateAnswersUseCase } from '@/domain/flow/validateAnswers';
import type { ProviderQuestion } from '@/domain/questionnaires';
import { QuestionnaireService } from '@/services/api/questionnaireService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetAnswerbyCode, selectAnswerByCode } from '@/state/slices/answers';
import { getActiveLanguage, useTexts } from '@/state/translation';

const templates: Record<ProviderQuestion['type'], ComponentType<TemplateProps>> = {
  radio: RadioTemplate,
  checkbox: CheckboxTemplate,
  confirm: ConfirmTemplate,
  yesNo: YesNoTemplate,
};

/** An insurer's question before the purchase. The answer goes to the policy that it was asked for. */
export const QuestionnaireModal = ({
  closeModal,
  actionButtonCallback,
  content,
}: StepProps<'questionnaire'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const [question] = content.questions;
  const code = question?.code ?? '';
  const answers = useAppSelector(selectAnswerByCode(code)) ?? [];
  const agreement = usePopup();
  const forget = () => dispatch(resetAnswerbyCode({ code }));

  const post = useSubmit(async (given: string[]) => {
    if (!content.requestSource) return;
    const { policy_id, traveller_id, meta } = content.requestSource;
    try {
      await QuestionnaireService.updateQuestionnaire(policy_id, [
        {
          code: content.code,
          language: getActiveLanguage(),
          version: content.version,
          answers: given,
          traveller_id,
          meta,
        },
      ]);
    } catch (error) {
      forget();
      throw error;
    }
    actionButtonCallback(true);
  });
  const submit = (given: string[]) => {
    closeModal();
    void post(given);
  };

  const isComplete =
    !code ||
    !content.validation ||
    new ValidateAnswersUseCase(answers, content.validation).execute();
  const Template = question && templates[question.type];
  const footer = question?.footerContent;
  // The question says "you", also for somebody else's policy.
  const relative = useAppSelector((state) =>
    state.travellers.travellersOnAccount.find(
      ({ id }) => id === content.requestSource?.traveller_id,
    ),
  );
  return (
    <StepCard
      name={strings(question?.headerContent ?? {}) || strings('button:confirm')}
      onClose={() => {
        closeModal();
        forget();
      }}
    >
      {relative && question?.type !== 'confirm' && (
        <AppText fontSize={12} lineHeight={16} style={{ paddingRight: moderateScale(30) }}>
          {strings('p:answer_for', false, {
            name: `${relative.first_name} ${relative.last_name}`,
          })}
        </AppText>
      )}
      {Template ? (
        <Template
          question={question}
          content={content}
          submit={submit}
          showAgreement={() =>
            agreement.open(<AgreementDetailsModal closeModal={agreement.close} />)
          }
        />
      ) : (
        <View style={{ flex: 1 }} />
      )}
      {question?.answers.length === 0 && !isComplete && <MissingQuestion />}
      {question?.type === 'radio' && answers.length > 0 && !isComplete && (
        <AppText
          role="alert"
          fontSize={14}
          lineHeight={20}
          style={{ paddingVertical: moderateScale(10) }}
        >
          {strings('error:p:ruled_out')}
        </AppText>
      )}
      {question?.type !== 'yesNo' && (
        <AppButton
          text={strings('button:confirm')}
          disabled={!isComplete}
          onClick={() => submit(answers)}
        />
      )}
      {footer && (
        <>
          <Spacer height={10} />
          <AppText fontSize={10} lineHeight={13} textAlign="center">
            {strings(footer as TranslationKey)}
          </AppText>
        </>
      )}
    </StepCard>
  );
};
