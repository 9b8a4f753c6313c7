/*
 * Builds the American questionnaires as bilingual data, once, when the module loads: the
 * applicant's details, health, signature, replacement of a policy and household. Each draft goes
 * through questionnaire, which numbers questions and answers by position and picks a type from the
 * answers array unless the draft names one. The order of drafts and answers is therefore part of
 * the data, because moving one changes codes such as q3a1. The condition lists are shared with the
 * Canadian and travel questionnaires, and some are cut to their first entries here.
 */
import { states } from '../places';
import * as conditions from './conditions';
import { no, noYes, orNone, questionnaire, treatedFor, yesNo } from './questions';

/**
 * The order of states decides the answer codes, counted from 1: the third value is q4a3 as the
 * state of birth and q6a3 as the state that issued the license. A state added anywhere but at the
 * end renumbers those after it in both questions.
 */
const stateNames = Object.values(states);
/**
 * Labels of fields to type in, not choices, so both users pair them with typed. Typed answers
 * count from 0: the policy number is q12a1 in applicant and q2a1 in accidentReplacement.
 */
const otherPolicy = [
  'Insurance company | Compagnie d’assurance',
  'Policy number | Numéro de police',
  'Amount of coverage | Montant de la couverture',
];

/**
 * Each draft has its own code, which replaces the numbered one, but answer codes still follow the
 * position: a new question above OCCIDENTAL-INFO-BORN would turn its Yes from q3a1 into q4a1.
 * OCCIDENTAL-INFO-DL-REASON ends in the none answer, so it becomes a checkbox with none as q8a3.
 * The social security number takes 9 characters, which leaves no room for dashes.
 */
export const applicant = questionnaire('OCCIDENTAL-INFO-1', [
  {
    code: 'OCCIDENTAL-INFO-OCCUPATION',
    title: 'What is your occupation? | Quelle est votre profession?',
    typed: { maxLength: 40 },
    answers: ['Occupation | Profession'],
  },
  {
    code: 'OCCIDENTAL-INFO-SALARY',
    title: 'What is your salary range? | Quel est votre salaire?',
    text: 'A year, before taxes | Par année, avant impôts',
    answers: [
      'Less than $25,000 | Moins de 25 000 $',
      '$25,000 to $50,000 | De 25 000 $ à 50 000 $',
      '$50,000 to $100,000 | De 50 000 $ à 100 000 $',
      'More than $100,000 | Plus de 100 000 $',
    ],
  },
  {
    code: 'OCCIDENTAL-INFO-BORN',
    title: 'Were you born in the USA? | Êtes-vous né aux États-Unis?',
    answers: yesNo,
  },
  {
    code: 'OCCIDENTAL-INFO-STATE',
    title: 'In which state were you born? | Dans quel État êtes-vous né?',
    note: 'State | État',
    answers: stateNames,
  },
  {
    code: 'OCCIDENTAL-INFO-VALID-DL',
    title: 'Do you have a valid driver’s license? | Avez-vous un permis de conduire valide?',
    answers: yesNo,
  },
  {
    code: 'OCCIDENTAL-INFO-DL-STATE',
    title: 'Which state issued your license? | Quel État a délivré votre permis?',
    note: 'State | État',
    answers: stateNames,
  },
  {
    code: 'OCCIDENTAL-INFO-DL',
    title: 'What is your driver’s license number? | Quel est le numéro de votre permis?',
    typed: { maxLength: 20 },
    answers: ['License number | Numéro de permis'],
  },
  {
    code: 'OCCIDENTAL-INFO-DL-REASON',
    title: 'Why don’t you have a license? | Pourquoi n’avez-vous pas de permis?',
    answers: orNone([
      'It was suspended | Il a été suspendu',
      'I was refused one for my health | On me l’a refusé pour ma santé',
    ]),
  },
  {
    code: 'OCCIDENTAL-INFO-SSN',
    title: 'What is your social security number? | Quel est votre numéro de sécurité sociale?',
    typed: { maxLength: 9, type: 'numeric' },
    footer: { type: 'dataSecure', text: 'Your data is safe. | Vos données sont protégées.' },
    answers: ['Social security number | Numéro de sécurité sociale'],
  },
  {
    code: 'OCCIDENTAL-INFO-EXISTING',
    title:
      'Do you already have term life insurance? | Avez-vous déjà une assurance vie temporaire?',
    answers: yesNo,
  },
  {
    code: 'OCCIDENTAL-INFO-REPLACEMENT',
    title: 'Will this policy replace it? | Cette police la remplacera-t-elle?',
    answers: yesNo,
  },
  {
    code: 'OCCIDENTAL-INFO-POLICY',
    title: 'Tell us about your policy | Parlez-nous de votre police',
    typed: { maxLength: 30 },
    footer: { text: 'You’ll find it on your policy. | Vous trouverez cela sur votre police.' },
    answers: otherPolicy,
  },
]);

/**
 * noYes puts No first, so a recent infection is q1a2, the reverse of the yesNo questions in
 * applicant. The shared array itself must be passed, because typeOf compares by identity and would
 * make a copy a radio.
 */
export const firstHealth = questionnaire('OCCIDENTAL-HEALTH-1', [
  {
    title:
      'Have you had COVID-19 in the last 30 days? | Avez-vous eu la COVID-19 au cours des 30 derniers jours?',
    text: 'A positive test counts, with or without symptoms. | Un test positif compte, avec ou sans symptômes.',
    answers: noYes,
  },
]);

/**
 * Goes in as the text under a title, so it suits only titles that name no period. Questions about
 * the last year or 2 years carry the period in the title instead.
 */
const lastYears = 'In the last 5 years | Au cours des 5 dernières années';

/**
 * Without codes of their own, the questions are named by place: diabetes is the 13th, so it is
 * OCCIDENTAL-HEALTH-2-Q13 and its Yes is q13a2. A question inserted above moves both. The slices
 * keep seven heart conditions, up to aneurysm, and five of the nerves, up to epilepsy, so none
 * follows as q1a8 and q6a6. The diabetes treatments name checkbox themselves, because without the
 * none answer typeOf would make them a radio.
 */
export const secondHealth = questionnaire('OCCIDENTAL-HEALTH-2', [
  treatedFor('Heart or circulation | Le cœur ou la circulation', conditions.heart.slice(0, 7)),
  treatedFor('Blood | Le sang', conditions.blood),
  treatedFor('Kidneys | Les reins', conditions.kidneys),
  treatedFor('Liver or digestion | Le foie ou la digestion', conditions.digestion),
  treatedFor('Cancer | Un cancer', conditions.cancer),
  treatedFor('Brain or nerves | Le cerveau ou les nerfs', conditions.nerves.slice(0, 5)),
  no('Do you have asthma? | Faites-vous de l’asthme?', lastYears),
  no(
    'Were you in hospital for asthma in the last 2 years? | Avez-vous été à l’hôpital pour de l’asthme au cours des 2 dernières années?',
  ),
  no(
    'Do you take steroid pills for asthma? | Prenez-vous des comprimés de stéroïdes pour l’asthme?',
  ),
  no('Do you use oxygen at home? | Utilisez-vous de l’oxygène à domicile?'),
  no('Do you have attacks more than once a week? | Avez-vous plus d’une crise par semaine?'),
  no(
    'Have you missed work for asthma in the last year? | L’asthme vous a-t-il fait manquer le travail au cours de la dernière année?',
  ),
  no(
    'Do you have diabetes? | Êtes-vous diabétique?',
    'Diabetes during a pregnancy doesn’t count. | Le diabète de grossesse ne compte pas.',
  ),
  no('Did it start before you were 40? | A-t-il commencé avant vos 40 ans?'),
  {
    type: 'checkbox',
    title: 'How do you treat your diabetes? | Comment traitez-vous votre diabète?',
    answers: [
      'Diet and exercise | Alimentation et exercice',
      'Pills | Comprimés',
      'Insulin | Insuline',
    ],
  },
  {
    title: 'What was your last A1C result? | Quel était votre dernier résultat d’HbA1c?',
    answers: [
      'Below 8% | Moins de 8 %',
      '8% or higher | 8 % ou plus',
      'I don’t know | Je ne sais pas',
    ],
  },
  no('Has diabetes affected your eyes? | Le diabète a-t-il touché vos yeux?'),
  no(
    'Has diabetes affected your feet or legs? | Le diabète a-t-il touché vos pieds ou vos jambes?',
  ),
  no(
    'Were you in hospital for diabetes in the last 2 years? | Avez-vous été à l’hôpital pour le diabète au cours des 2 dernières années?',
  ),
  no('Do you also have high blood pressure? | Faites-vous aussi de l’hypertension?'),
  no(
    'Do you need help with everyday tasks? | Avez-vous besoin d’aide au quotidien?',
    'Washing, dressing, eating or moving around | Vous laver, vous habiller, manger ou vous déplacer',
  ),
  no(
    'Are you waiting for a test, a result or surgery? | Attendez-vous un examen, un résultat ou une opération?',
    'Routine check-ups don’t count. | Les contrôles de routine ne comptent pas.',
  ),
  treatedFor('Mental health | La santé mentale', conditions.mind),
  no(
    'Do you have HIV or AIDS? | Avez-vous le VIH ou le sida?',
    'Or a positive test | Ou un test positif',
  ),
  no(
    'Have you used drugs without a prescription? | Avez-vous consommé des drogues sans ordonnance?',
    lastYears,
  ),
  no('Were you treated for alcohol? | Avez-vous été traité pour l’alcool?', lastYears),
  no(
    'Were you convicted of driving while impaired? | Avez-vous été condamné pour conduite avec facultés affaiblies?',
    lastYears,
  ),
  no('Were you convicted of a felony? | Avez-vous été condamné pour un crime?', lastYears),
  no(
    'Have you received disability benefits? | Avez-vous reçu des prestations d’invalidité?',
    lastYears,
  ),
  no(
    'Do you skydive, race or climb? | Faites-vous du parachutisme, de la course ou de l’escalade?',
    'Or plan to in the next 12 months | Ou prévoyez-vous en faire au cours des 12 prochains mois',
  ),
  no(
    'Did a parent, brother or sister have heart disease or cancer before 60? | Un parent, un frère ou une sœur a-t-il eu une maladie du cœur ou un cancer avant 60 ans?',
    'You can be insured either way. | Vous pouvez être assuré dans les deux cas.',
  ),
]);

/**
 * A single answer would come out as a radio, hence the explicit confirm. The validation names
 * q1a1, so it must change if another question is put first. The name placeholders pass through
 * here unfilled and have to stand in both the English and the French half.
 */
export const signature = questionnaire(
  'OCCIDENTAL-SIGNATURE-1',
  [
    {
      type: 'confirm',
      title: 'Sign your application | Signez votre demande',
      text: 'My answers are true and complete. | Mes réponses sont vraies et complètes.',
      answers: [
        'I, {{person.first_name}} {{person.last_name}}, agree and sign | Je, {{person.first_name}} {{person.last_name}}, accepte et signe',
      ],
    },
  ],
  { validation: 'q1a1' },
);

/**
 * The question codes don't begin with the questionnaire's own code, so they have to be written
 * out. Yes to replacement is q1a1, and the insurance company of the other policy is q2a0.
 */
export const accidentReplacement = questionnaire('AIG-USA-REPLACEMENT-1', [
  {
    code: 'AIG-USA-INFO-REPLACEMENT',
    title: 'Will this policy replace another one? | Cette police en remplacera-t-elle une autre?',
    answers: yesNo,
  },
  {
    code: 'AIG-USA-INFO-POLICY',
    title: 'Tell us about that policy | Parlez-nous de cette police',
    typed: { maxLength: 30 },
    footer: { text: 'You can leave these empty. | Vous pouvez laisser ces champs vides.' },
    answers: otherPolicy,
  },
]);

/**
 * orNone makes this a checkbox, so several answers can be chosen together. None comes sixth, as
 * q1a6, and moves if an entry is added.
 */
export const renter = questionnaire('MSI-RENTER-1', [
  {
    title: 'Who lives with you? | Qui habite avec vous?',
    text: 'Select all that apply. | Cochez tout ce qui s’applique.',
    answers: orNone([
      'Roommates | Des colocataires',
      'My partner | Mon conjoint ou ma conjointe',
      'My children | Mes enfants',
      'My parents | Mes parents',
      'Other relatives | D’autres membres de ma famille',
    ]),
  },
]);
