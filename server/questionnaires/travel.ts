/*
 * Builds questionnaires for travellers and visitors: health, questions after departure and
 * smoking. Some are constants with a fixed code; others are functions that take the code, so the
 * same questions can be issued under several. Validation and knockout refer to answers by place,
 * and the order differs: No is a2 in yesNo but a1 in noYes. Check which array a question uses
 * before editing either expression.
 */
import * as conditions from './conditions';
import { noYes, orNone, questionnaire, yesNo } from './questions';

/**
 * orNone adds none as the fourth answer, which by itself would make typeOf choose a checkbox.
 */
const when = orNone([
  'In the last 12 months | Au cours des 12 derniers mois',
  '1 to 3 years ago | Il y a 1 à 3 ans',
  'More than 3 years ago | Il y a plus de 3 ans',
]);

/**
 * The radio overrides that choice, so one period is picked. Without as const the type would widen
 * to string, which a draft doesn't accept.
 */
const treated = {
  title: 'Have you ever been treated in hospital? | Avez-vous déjà été traité à l’hôpital?',
  answers: when,
  type: 'radio' as const,
};
/**
 * Title of five questions with codes ending in 3A to 3E. The letter comes from the place in the
 * inner list, the answer code from the place in the whole questionnaire: diabetes is third and
 * gets TU-TMQ-4-3C, but its first answer is q6a1. The letters cover just five lists, so a sixth
 * needs another one.
 */
const lately =
  'Have you had any of these in the last 5 years? | Avez-vous eu l’un de ces problèmes au cours des 5 dernières années?';

/** Summaries put questions with the same number under one heading. */
export const travelHealth = questionnaire('TU-TMQ-4', [
  { code: 'TU-TMQ-4-1A', ...treated, text: 'For a heart condition | Pour une maladie du cœur' },
  { code: 'TU-TMQ-4-1B', ...treated, text: 'For a lung condition | Pour une maladie des poumons' },
  {
    code: 'TU-TMQ-4-2',
    type: 'radio',
    text: 'How many prescription medications do you take? | Combien de médicaments sur ordonnance prenez-vous?',
    answers: ['None | Aucun', '1 or 2 | 1 ou 2', '3 to 5 | 3 à 5', '6 or more | 6 ou plus'],
  },
  ...[
    { text: 'Heart and circulation | Cœur et circulation', answers: conditions.heart },
    { text: 'Lungs | Poumons', answers: conditions.lungs },
    { text: 'Diabetes | Diabète', answers: conditions.diabetes },
    { text: 'Cancer | Cancer', answers: conditions.cancer },
    {
      text: 'Other conditions | Autres problèmes de santé',
      answers: [...conditions.nerves, ...conditions.digestion, ...conditions.blood],
    },
  ].map(({ text, answers }, place) => ({
    code: `TU-TMQ-4-3${'ABCDE'[place]}`,
    title: lately,
    text,
    answers: orNone(answers),
  })),
  {
    code: 'TU-TMQ-4-4',
    text: 'Have you smoked in the last 2 years? | Avez-vous fumé au cours des 2 dernières années?',
    answers: yesNo,
  },
]);

/**
 * The prefix is separate because it differs from the questionnaire's code: G-PD has questions
 * GPD-Q1 to GPD-Q5, where the default would be G-PD-Q1 and so on.
 */
const departed = (prefix: string, texts: string[]) =>
  texts.map((text, place) => ({ code: `${prefix}-Q${place + 1}`, text, answers: yesNo }));

/**
 * Here Yes, a1, is the good news, unlike in needCare.
 */
const inGoodHealth =
  'Are all travellers in good health? | Tous les voyageurs sont-ils en bonne santé?';
/**
 * Fourth in the Canadian list but third in the American one, so its Yes is q4a1 or q3a1.
 */
const needCare =
  'Does any traveller need medical attention now? | Un voyageur a-t-il besoin de soins médicaux en ce moment?';

/**
 * No validation is set, so nothing in the definition marks an answer as the wanted one. Agreement
 * to the waiting period is q5a1.
 */
export const canadianPostDeparture = questionnaire(
  'G-PD',
  departed('GPD', [
    inGoodHealth,
    'Has any traveller seen a doctor since leaving their province? | Un voyageur a-t-il consulté un médecin depuis qu’il a quitté sa province?',
    'Has any traveller made a claim on this trip? | Un voyageur a-t-il fait une réclamation pendant ce voyage?',
    needCare,
    'Sickness is covered only after a waiting period of 48 hours. Do you agree? | La maladie n’est couverte qu’après un délai d’attente de 48 heures. Êtes-vous d’accord?',
  ]),
);

/**
 * Runs from IMGPD-Q1 to IMGPD-Q3, with no question about claims or a waiting period.
 */
export const americanPostDeparture = questionnaire(
  'IMG-PD',
  departed('IMGPD', [
    inGoodHealth,
    'Has any traveller seen a doctor since leaving their state? | Un voyageur a-t-il consulté un médecin depuis qu’il a quitté son État?',
    needCare,
  ]),
);

/**
 * yesNo makes No the second answer, so the validation holds when both answers are No.
 * visitorHealth uses noYes and names q1a1 and q2a1 for the same thing, with Yes, a2, as the
 * knockout.
 */
export const pandemicHealth = (code: string) =>
  questionnaire(
    code,
    [
      {
        title: 'Does any of this apply to a traveller? | Est-ce le cas d’un voyageur?',
        text: '#In hospital in the last 6 months #Waiting for tests or surgery #On oxygen at home | #À l’hôpital au cours des 6 derniers mois #En attente d’examens ou d’une opération #Sous oxygène à domicile',
        answers: yesNo,
      },
      {
        title:
          'Has any traveller had COVID-19 in the last 14 days? | Un voyageur a-t-il eu la COVID-19 au cours des 14 derniers jours?',
        answers: yesNo,
      },
    ],
    { validation: 'q1a2 && q2a2' },
  );

/**
 * The answers are sentences of their own and not the yesNo array, so this becomes a radio, with
 * the smoker as q1a1.
 */
export const smoking = (code: string) =>
  questionnaire(code, [
    {
      title: 'Do you smoke? | Fumez-vous?',
      text: 'Cigarettes, cigars, vaping or any other use of tobacco in the last 12 months. | Cigarettes, cigares, vapotage ou tout autre usage du tabac au cours des 12 derniers mois.',
      answers: ['I smoke | Je fume', 'I don’t smoke | Je ne fume pas'],
    },
  ]);

/**
 * Keeps the order of smoking, so q1a1 means tobacco use in both.
 */
export const familySmoking = (code: string) =>
  questionnaire(code, [
    {
      title: 'Does anyone in the family smoke? | Quelqu’un fume-t-il dans la famille?',
      answers: ['Someone smokes | Quelqu’un fume', 'Nobody smokes | Personne ne fume'],
    },
  ]);

/** Visitors: anything but good health needs an agent. */
export const visitorHealth = (code: string) =>
  questionnaire(
    code,
    [
      {
        title: 'Does any of this apply to a visitor? | Est-ce le cas d’un visiteur?',
        text: '* Cancer that has spread * Dialysis or a transplant * Oxygen at home * Dementia | * Cancer qui s’est propagé * Dialyse ou greffe * Oxygène à domicile * Démence',
        answers: noYes,
        knockout: 'q1a2',
      },
      {
        title:
          'Has a doctor advised a visitor not to travel? | Un médecin a-t-il déconseillé à un visiteur de voyager?',
        answers: noYes,
        knockout: 'q2a2',
      },
      {
        type: 'confirm',
        title: 'Before you go on | Avant de continuer',
        text: '* Conditions that change in the 180 days before arrival aren’t covered. * Sickness is covered after a waiting period when the policy is bought after arrival. | * Les problèmes de santé qui changent dans les 180 jours avant l’arrivée ne sont pas couverts. * La maladie est couverte après un délai d’attente si la police est achetée après l’arrivée.',
        answers: ['I understand | Je comprends'],
      },
    ],
    { validation: 'q1a1 && q2a1 && q3a1' },
  );
