import { confidential } from '@/presentation/navigation/confidential';
import { createFlowStack, type Screens } from '@/presentation/navigation/createFlowStack';
import type { MedicalQuestionnaireRoutes } from '@/presentation/navigation/travelRoutes';
import { medicalQuestions } from '@/presentation/screens/travel/ca/medicalQuestionnaire/medicalQuestions';
import { ManageQuiz } from '@/presentation/screens/travel/ca/ManageQuiz';
import { FirstMedicalPage } from '@/presentation/screens/travel/ca/medicalQuestionnaire/FirstMedicalPage';
import { ModalOveragePrompt } from '@/presentation/screens/travel/ca/medicalQuestionnaire/ModalOveragePrompt';
import { SummaryScreen } from '@/presentation/screens/travel/ca/medicalQuestionnaire/SummaryScreen';
import { TripViewAnswered } from '@/presentation/screens/travel/ca/medicalQuestionnaire/TripViewAnswered';

/** The medical questionnaire of travellers over 59. The Canadian travel stack includes these screens. */
export const medicalQuestionnaireScreens = confidential({
  ModalOveragePrompt: () => ModalOveragePrompt,
  Q1: () => FirstMedicalPage,
  ...medicalQuestions,
  SummaryScreen: () => SummaryScreen,
  ManageQuiz: () => ManageQuiz,
  TripViewAnswered: () => TripViewAnswered,
} satisfies Screens<MedicalQuestionnaireRoutes>);

/** The same screens as a stack of their own. No flow opens it; it would need the travel stack around it. */
export const TravellerQuestionnaireStack = createFlowStack<MedicalQuestionnaireRoutes>(
  medicalQuestionnaireScreens,
);
