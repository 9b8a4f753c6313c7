import { useState } from 'react';
import { AnswerList } from './AnswerList';
import { AnswersPage } from './AnswersPage';
import { TravellerName } from './TravellerName';
import { useMedicalTraveller } from './useMedicalTraveller';
import type { AnsweredQuestion } from '@/domain/answers';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { MedicalAnswers } from '@/services/travellers/medicalAnswers';
import { useTexts } from '@/state/translation';

/**
 * Shows one traveller's saved answers to be confirmed or given again. The next traveller gets a new instance of this
 * screen, so a name never stands over somebody else's answers.
 */
export const TripViewAnswered = () => {
  const { strings } = useTexts();
  const { traveller: current, startQuestions, finish, cancel } = useMedicalTraveller();
  const [traveller] = useState(current);
  const [review, setReview] = useState<AnsweredQuestion[]>([]);
  const leave = useBackAction(cancel);

  const load = useSubmit(async () => {
    const saved = traveller && (await MedicalAnswers.load(traveller));
    if (saved) setReview(saved);
  });
  useOnDisplay(load);

  const hasAnswers = review.some(({ answers }) => answers.length > 0);
  const confirm = useSubmit(async () => {
    if (traveller && (await MedicalAnswers.confirm(traveller)))
      finish(traveller, { emptiesAtEnd: true });
  });

  return (
    <AnswersPage
      onClose={leave}
      buttons={
        <AnswerButtons
          // New buttons ignore taps at first: a double tap on "Try Again" must not confirm the answers.
          key={String(hasAnswers)}
          answers={[
            // Nobody confirms answers that they can't see.
            hasAnswers
              ? {
                  label: strings('traveller_mhq:button:yes_correct'),
                  noHaptic: true,
                  onPress: confirm,
                }
              : { label: strings('p:try_again'), noHaptic: true, onPress: load },
            {
              label: strings('traveller_mhq:button:no_need_update'),
              outlined: true,
              onPress: () => startQuestions('push'),
            },
          ]}
        />
      }
    >
      <TravellerName traveller={traveller} />
      <Spacer height={20} />
      <AppText role="heading" fontSize={18} mediumWeight>
        {strings('traveller_mhq:p:title_confirm_for')}
      </AppText>
      <Spacer height={15} />
      <AnswerList
        questions={review.map((entry) => ({ ...entry, questionText: `${entry.questionText}?` }))}
      />
    </AnswersPage>
  );
};
