import { RentersWarningBox } from './RentersWarningBox';
import { household, insuredPersonsOf } from '@/domain/renters/household';
import { fromQuestion } from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { removeLandlord, saveRentersPolicy } from '@/services/renters/rentersQuote';
import { insertAnswers } from '@/state/slices/answers';

const insureHolderAlone = () =>
  insertAnswers({ code: 'insured_persons', answers: insuredPersonsOf() });

export const rentersQuestions = questionScreens<
  'select-insured-screen' | 'trip-dates-screen' | 'add-landlord' | 'quote-summary'
>()({
  'share-residence-screen': {
    questions: ({ questionnaire }) => [
      questionnaire.renter.questions.questions?.find(({ code }) => code === household.question),
    ],
    title: fromQuestion('headerContent'),
    text: fromQuestion('content'),
    hasLogo: true,
    progress: { step: 2, of: 2 },
    noneCodes: [household.nobody],
    warning: (ticked) =>
      ticked.includes(household.roommates) ? (
        <RentersWarningBox text="renters_roommates_warning:p:text" />
      ) : undefined,
    store: ({ codes }) => [
      insertAnswers({ code: 'questionnaire_renters', answers: codes }),
      insureHolderAlone(),
    ],
    next: {
      if: ({ codes }) => codes.includes(household.partner),
      to: 'select-partner',
      else: 'trip-dates-screen',
    },
  },

  'select-partner': {
    title: 'us:renter_insurance:partner:p:title',
    hasLogo: true,
    picture: { name: 'addspouse', width: 136, height: 140 },
    answers: [
      { label: 'yes', next: 'select-insured-screen' },
      { label: 'no', outlined: true, store: insureHolderAlone, next: 'trip-dates-screen' },
    ],
  },

  // Either answer saves the policy: a landlord can only be added to one that exists.
  landlord: {
    title: 'us:renter_insurance:landlord:p:title',
    text: 'us:renter_insurance:landlord:p:text',
    hasLogo: true,
    picture: { name: 'landlord', width: 130, gap: 25 },
    answers: [
      {
        label: 'yes',
        submit: async () => {
          await saveRentersPolicy();
          return true;
        },
        next: 'add-landlord',
      },
      {
        label: 'no',
        outlined: true,
        submit: async () => {
          await saveRentersPolicy();
          await removeLandlord();
          return true;
        },
        next: 'quote-summary',
      },
    ],
  },
});
