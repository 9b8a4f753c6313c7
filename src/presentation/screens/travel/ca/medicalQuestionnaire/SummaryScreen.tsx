import { useState } from 'react';
import { AnswerList } from './AnswerList';
import { AnswersPage } from './AnswersPage';
import { TravellerName } from './TravellerName';
import { useMedicalTraveller } from './useMedicalTraveller';
import { groupAnsweredPages } from '@/domain/travel/medicalQuestionnaire';
import { AppText } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { LegalDocumentModal } from '@/presentation/shared/legal/LegalDocumentModal';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { MedicalAnswers } from '@/services/travellers/medicalAnswers';
import { loadTravelParty } from '@/services/travellers/persons';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** Shows the current traveller's new answers, and sends them once the declaration is accepted. */
export const SummaryScreen = () => {
  const { strings } = useTexts();
  const goBack = useBackAction();
  const { traveller, finish } = useMedicalTraveller();
  const { answeredContent, travellerAnswers } = useAppSelector(
    (state) => state.questionnaire.travel,
  );
  const [shown] = useState(traveller);
  const [isDeclaring, setDeclaring] = useState(false);

  const send = useSubmit(async () => {
    if (!traveller || !(await MedicalAnswers.send(traveller, travellerAnswers))) return;
    await loadTravelParty();
    finish(traveller);
  });
  const accept = () => {
    setDeclaring(false);
    void send();
  };

  return (
    <>
      <AnswersPage
        onBack={goBack}
        background={LegacyColors.whiteDark}
        buttons={
          <AnswerButtons
            plainButtons
            answers={[
              {
                label: strings('traveller_mhq:button:yes_correct'),
                disabled: !traveller || travellerAnswers.length === 0,
                onPress: () => setDeclaring(true),
              },
            ]}
          />
        }
      >
        <TravellerName traveller={shown} />
        <Spacer height={20} />
        <AppText role="heading" fontSize={20} mediumWeight>
          {strings('traveller_mhq:p:title_confirm_questionnaire')}
        </AppText>
        <Spacer height={20} />
        <AnswerList isSummary questions={groupAnsweredPages(answeredContent)} />
      </AnswersPage>
      {isDeclaring && (
        <LegalDocumentModal
          topContent={
            <AppText fontSize={14} lineHeight={20}>
              {strings('traveller_mhq:modal:p:text_1')}
            </AppText>
          }
          bottomContent={<BulletText>{strings('traveller_mhq:modal:p:text_2')}</BulletText>}
          buttonText={strings('button:accept_continue')}
          buttonAction={accept}
          onClose={() => setDeclaring(false)}
        />
      )}
    </>
  );
};
