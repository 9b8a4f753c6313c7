import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors, moderateScale } from '@/presentation/theme';
import type { ProviderQuestion, ProviderQuestionnaire } from '@/domain/questionnaires';
import { useTexts } from '@/state/translation';

export type TemplateProps = {
  question: ProviderQuestion;
  /** The questionnaire that it belongs to. */
  content: ProviderQuestionnaire;
  /** For answers that need no confirmation. */
  submit: (answers: string[]) => void;
  /** Opens the explanation of the electronic signature over the whole step. */
  showAgreement: () => void;
};

const room = moderateScale(15);

type QuestionPageProps = { question: ProviderQuestion; titleSize?: number; children: ReactNode };

/** The question with its answers below. */
export const QuestionPage = ({ question, titleSize = 18, children }: QuestionPageProps) => {
  const { strings } = useTexts();
  const subtitle = strings(question.subContent ?? {});
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      // A row swells when it is pressed.
      style={{ flex: 1, marginHorizontal: -room }}
      contentContainerStyle={{ paddingHorizontal: room }}
    >
      <Spacer height={25} />
      <AppText role="heading" fontSize={titleSize} mediumWeight>
        {strings(question.headerContent ?? {})}
      </AppText>
      {subtitle ? (
        <>
          <Spacer height={10} />
          <AppText fontSize={14} lineHeight={20} color={colors.greyMidDarkMedium}>
            {subtitle}
          </AppText>
        </>
      ) : null}
      <Spacer height={15} />
      {children}
      <Spacer height={15} />
    </ScrollView>
  );
};
