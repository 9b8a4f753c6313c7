import { DataSecureNote } from './DataSecureNote';
import { lifeQuestionFrame, noneOnly, questionIn, saveUnder } from './questionParts';
import { digitsOf } from '@/domain/phoneNumbers';
import type { ProviderQuestion } from '@/domain/questionnaires';
import { maskSNN } from '@/domain/socialSecurityNumber';
import { fromQuestion, questionText } from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { authorizeRecordsCheck } from '@/services/life/medicalRecords';
import type { RootState } from '@/state/store';

const store = saveUnder('info');

const info = (name: string) => questionIn('info', `OCCIDENTAL-INFO-${name}`);
const page = (step: number, name: string) => ({ ...lifeQuestionFrame(step), question: info(name) });
const checklist = (step: number, name: string) => ({
  ...lifeQuestionFrame(step),
  questions: (state: RootState) => [info(name)(state)],
  subText: fromQuestion('subContent'),
});

const textField = ({ options }: ProviderQuestion) => ({ maxLength: options?.maxLength });
const oneField = (question: ProviderQuestion) => [textField(question)];
const searchLabel = fromQuestion('subContent');

/** The health questions open at once; the insurer checks the medical records meanwhile. */
const toHealthQuestions = {
  store,
  next: 'Q1_health_02',
  afterwards: authorizeRecordsCheck,
} as const;

/** The first half of the term-life application: identity, driving licence and existing insurance. */
export const applicantQuestions = questionScreens<
  'Q1_health_02' | 'BindingStop' | 'ContactAgent'
>()({
  Occupation: { ...page(1, 'OCCUPATION'), fields: oneField, store, next: 'SalaryRange' },
  SalaryRange: {
    ...checklist(2, 'SALARY'),
    text: questionText,
    choose: 'oneOrNothing',
    cards: true,
    store,
    next: 'WereBorn',
  },
  WereBorn: {
    ...page(3, 'BORN'),
    answers: [
      { store, next: 'WhichState' },
      { outlined: true, store, next: 'DoYouDrivesLicense' },
    ],
  },
  WhichState: { ...page(4, 'STATE'), searchLabel, store, next: 'DoYouDrivesLicense' },

  DoYouDrivesLicense: {
    ...page(5, 'VALID-DL'),
    answers: [
      { label: 'yes', store, next: 'DrivesLicenseNumberWhichState' },
      { label: 'no', outlined: true, store, next: 'ReasonNotHavingDrivesLicense' },
    ],
  },
  DrivesLicenseNumberWhichState: {
    ...page(4, 'DL-STATE'),
    searchLabel,
    store,
    next: 'DrivesLicenseNumber',
  },
  DrivesLicenseNumber: {
    ...page(6, 'DL'),
    fields: oneField,
    footer: () => <DataSecureNote />,
    store,
    next: 'SocialSecurityNumber',
  },
  ReasonNotHavingDrivesLicense: {
    ...checklist(7, 'DL-REASON'),
    ...noneOnly('q8a3'),
    store,
    next: 'SocialSecurityNumber',
  },

  SocialSecurityNumber: {
    ...page(8, 'SSN'),
    fields: ({ options }) => {
      const withDashes = (options?.maxLength ?? 9) + 2;
      return [
        {
          minLength: withDashes,
          maxLength: withDashes,
          keyboardType: options?.type,
          mask: maskSNN,
          unmask: digitsOf,
        },
      ];
    },
    footer: ({ footer }) => (footer?.type === 'dataSecure' ? <DataSecureNote /> : undefined),
    store,
    next: 'HaveTermLifeInsurance',
  },

  HaveTermLifeInsurance: {
    ...page(9, 'EXISTING'),
    picture: { name: 'termlifepolicy' },
    answers: [
      { label: 'yes', store, next: 'ReplaceTermLifeInsurance' },
      { label: 'no', outlined: true, ...toHealthQuestions },
    ],
  },
  ReplaceTermLifeInsurance: {
    ...page(10, 'REPLACEMENT'),
    picture: { name: 'policyreplacement' },
    answers: [
      { label: 'yes', next: { decline: 'ContactAgent' } },
      { label: 'no', outlined: true, store, next: 'ShareDetailsYourPolicy' },
    ],
  },
  ShareDetailsYourPolicy: {
    ...page(11, 'POLICY'),
    fields: (question) => {
      const field = textField(question);
      return [field, field, { ...field, keyboardType: 'numeric' }];
    },
    note: ({ question }) => question?.footer?.content,
    ...toHealthQuestions,
  },
});
