import { createFlowStack, type Screens } from '@/presentation/navigation/createFlowStack';
import type { MedicalQuestionnaireRoutes } from '@/presentation/navigation/travelRoutes';
import { medicalQuestions } from '@/presentation/screens/travel/ca/medicalQuestionnaire/medicalQuestions';

/** The medical questionnaire of travellers over 59. The Canadian travel stack includes these screens. */
export const medicalQuestionnaireScreens = {
  ModalOveragePrompt: () =>
    (
      require('@/presentation/screens/travel/ca/medicalQuestionnaire/ModalOveragePrompt') as typeof import('@/presentation/screens/travel/ca/medicalQuestionnaire/ModalOveragePrompt')
    ).ModalOveragePrompt,
  Q1: () =>
    (
      require('@/presentation/screens/travel/ca/medicalQuestionnaire/FirstMedicalPage') as typeof import('@/presentation/screens/travel/ca/medicalQuestionnaire/FirstMedicalPage')
    ).FirstMedicalPage,
  ...medicalQuestions,
  SummaryScreen: () =>
    (
      require('@/presentation/screens/travel/ca/medicalQuestionnaire/SummaryScreen') as typeof import('@/presentation/screens/travel/ca/medicalQuestionnaire/SummaryScreen')
    ).SummaryScreen,
  ManageQuiz: () =>
    (
      require('@/presentation/screens/travel/ca/ManageQuiz') as typeof import('@/presentation/screens/travel/ca/ManageQuiz')
    ).ManageQuiz,
  TripViewAnswered: () =>
    (
      require('@/presentation/screens/travel/ca/medicalQuestionnaire/TripViewAnswered') as typeof import('@/presentation/screens/travel/ca/medicalQuestionnaire/TripViewAnswered')
    ).TripViewAnswered,
} satisfies Screens<MedicalQuestionnaireRoutes>;

/** The same screens as a stack of their own. No flow opens it; it would need the travel stack around it. */
export const TravellerQuestionnaireStack = createFlowStack<MedicalQuestionnaireRoutes>(
  medicalQuestionnaireScreens,
);
