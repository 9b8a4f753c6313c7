/*
 * Defines the Canadian questionnaires for life insurance and income protection: health,
 * eligibility, replacement and work. They draw on the shared condition lists, whole, cut or
 * joined, and pass through questionnaire, which derives types and codes from the answers and their
 * places. Where a validation expression is given, it refers to those codes, so the expression and
 * the order of questions and answers have to change together.
 */
import * as conditions from './conditions';
import { anyOf, no, orNone, questionnaire, treatedFor, yesNo } from './questions';

/**
 * These arrays are shared with other questionnaires, so the code below slices or copies them into
 * new ones and doesn't sort or change them in place.
 */
const { heart, lungs, cancer, diabetes, kidneys, nerves, digestion, blood, immunity, mind } =
  conditions;

/**
 * The questions have no title, so headerContent is left out and the text becomes the content. The
 * fourth joins three groups: 2 of the lungs, 2 of diabetes and 4 of the nerves make 8 answers,
 * with insulin as q4a3, multiple sclerosis as q4a5 and none as q4a9. Taking more of the lungs
 * would shift the rest. Diabetes treated with diet alone and epilepsy fall outside the slices.
 */
export const groupHealth = questionnaire(
  'IAHQ',
  [
    { text: 'Kidney disease | Une maladie rénale', answers: orNone(kidneys) },
    { text: 'Cancer | Un cancer', answers: orNone(cancer) },
    {
      text: 'Heart or circulation | Le cœur ou la circulation',
      answers: orNone(heart.slice(0, 4)),
    },
    {
      text: 'Lungs, diabetes or nerves | Les poumons, le diabète ou les nerfs',
      answers: orNone([...lungs.slice(0, 2), ...diabetes.slice(0, 2), ...nerves.slice(0, 4)]),
    },
    {
      text: 'In the last two years, have you: | Au cours des deux dernières années, avez-vous :',
      answers: orNone([
        'Been off work for more than 10 days in a row because of your health | Été absent du travail plus de 10 jours de suite pour des raisons de santé',
        'Been in hospital for more than 2 days | Passé plus de 2 jours à l’hôpital',
        'Been advised to have tests or surgery that you haven’t had yet | Reçu le conseil de passer des examens ou une opération qui n’ont pas encore eu lieu',
      ]),
    },
    {
      text: 'Does any of the following apply to you? | L’une des situations suivantes s’applique-t-elle à vous?',
      answers: orNone([
        'I was refused life insurance | On m’a refusé une assurance vie',
        'I receive disability benefits | Je reçois des prestations d’invalidité',
        'I was treated for alcohol or drugs | J’ai été traité pour l’alcool ou les drogues',
        'I lost my driver’s licence in the last 3 years | J’ai perdu mon permis de conduire au cours des 3 dernières années',
      ]),
    },
  ],
  { is_required: true },
);

/**
 * The yesNo array would give the type yesNo, but the draft's radio is spread later and wins. In
 * the validation, q1a1 means Yes; with noYes it would mean No.
 */
export const groupEligibility = questionnaire(
  'IAEL',
  [
    {
      type: 'radio',
      title: 'Who can be insured | Qui peut être assuré',
      note: 'Do you live in Canada and are you covered by your province’s health plan? | Habitez-vous au Canada et êtes-vous couvert par le régime de santé de votre province?',
      answers: yesNo,
    },
  ],
  { validation: 'q1a1' },
);

/**
 * Fits where the title already carries the whole question. treatedFor needs the text for the group
 * of illnesses instead.
 */
const selectAll = 'Select all that apply. | Cochez tout ce qui s’applique.';

export const termHealth = questionnaire('TEACHERS-HEALTH-1', [
  treatedFor('Heart or circulation | Le cœur ou la circulation', heart.slice(0, 4)),
  treatedFor('Cancer | Un cancer', cancer),
  treatedFor('Lungs | Les poumons', lungs),
  treatedFor('Brain or nerves | Le cerveau ou les nerfs', nerves),
  treatedFor('Kidneys | Les reins', kidneys),
  treatedFor('Liver or digestion | Le foie ou la digestion', digestion),
  treatedFor('Mental health | La santé mentale', mind),
  treatedFor('Blood | Le sang', blood),
  treatedFor('Immune system | Le système immunitaire', immunity),
  anyOf(
    'In the last 5 years, have you used: | Au cours des 5 dernières années, avez-vous consommé :',
    selectAll,
    conditions.drugs,
  ),
  anyOf(
    'In the next 12 months, do you plan: | Au cours des 12 prochains mois, prévoyez-vous :',
    selectAll,
    [
      'Skydiving or paragliding | Parachutisme ou parapente',
      'Diving deeper than 40 metres | Plongée à plus de 40 mètres',
      'Motor racing | Course automobile ou motocycliste',
    ],
  ),
  no(
    'Do you have diabetes? | Êtes-vous diabétique?',
    'Diabetes during a pregnancy doesn’t count. | Le diabète de grossesse ne compte pas.',
  ),
  no(
    'Are you waiting for a test result or a diagnosis? | Attendez-vous un résultat d’examen ou un diagnostic?',
  ),
  no(
    'Do you need help with everyday tasks? | Avez-vous besoin d’aide au quotidien?',
    'This includes: * Washing or dressing * Eating * Moving around at home | Par exemple : * Vous laver ou vous habiller * Manger * Vous déplacer à la maison',
  ),
  no(
    'Have you been off work for your health for more than 30 days in the last 2 years? | Avez-vous été absent du travail plus de 30 jours pour votre santé au cours des 2 dernières années?',
  ),
  {
    type: 'radio',
    title: 'How much alcohol do you drink in a week? | Combien d’alcool buvez-vous par semaine?',
    text: 'A drink is a beer, a glass of wine or a shot. | Un verre est une bière, un verre de vin ou un petit verre d’alcool fort.',
    answers: [
      '1 to 7 drinks | 1 à 7 verres',
      '8 to 14 drinks | 8 à 14 verres',
      '15 to 21 drinks | 15 à 21 verres',
      '22 to 28 drinks | 22 à 28 verres',
      'More than 28 drinks | Plus de 28 verres',
      'I don’t drink | Je ne bois pas',
    ],
  },
  no('Has a doctor advised you to drink less? | Un médecin vous a-t-il conseillé de boire moins?'),
  no(
    'Did you lose your driver’s licence in the last 3 years? | Avez-vous perdu votre permis de conduire au cours des 3 dernières années?',
  ),
  no(
    'Have you been convicted of a crime in the last 10 years? | Avez-vous été condamné pour un crime au cours des 10 dernières années?',
  ),
  no(
    'Has an insurer refused you life insurance in the last 5 years? | Un assureur vous a-t-il refusé une assurance vie au cours des 5 dernières années?',
  ),
  no(
    'Do you fly as a pilot or crew member? | Volez-vous comme pilote ou membre d’équipage?',
    'Airline staff can answer no. | Le personnel des compagnies aériennes peut répondre non.',
  ),
  no(
    'Will you spend more than 6 months outside Canada next year? | Passerez-vous plus de 6 mois hors du Canada l’an prochain?',
  ),
  no(
    'Did two or more of your parents, brothers or sisters have heart disease or cancer before 60? | Au moins deux de vos parents, frères ou sœurs ont-ils eu une maladie du cœur ou un cancer avant 60 ans?',
  ),
]);

/**
 * Yes is q1a1. No validation is given, so the definition itself favours neither answer, and the
 * advice to keep the present insurance is only text.
 */
export const termReplacement = questionnaire('TEACHERS-REPLACEMENT-1', [
  {
    title: 'Will this policy replace another one? | Cette police en remplacera-t-elle une autre?',
    text: 'Keep your present insurance until the new policy is in force. | Gardez votre assurance actuelle jusqu’à ce que la nouvelle police soit en vigueur.',
    answers: yesNo,
  },
]);

/**
 * Attachments are passed on as they are, without words, so each language has its own path instead
 * of one text with a bar between. The policy id is still a placeholder here. The validation names
 * q1a1, the only answer.
 */
export const termEligibility = questionnaire(
  'TEACHERS-ELIGIBILITY-1',
  [
    {
      type: 'confirm',
      title: 'Please confirm | Veuillez confirmer',
      text: 'I have read the policy and my answers are true. | J’ai lu la police et mes réponses sont vraies.',
      attachments: [
        { href: { en: '/policies/pdf/en/{{policy.id}}', fr: '/policies/pdf/fr/{{policy.id}}' } },
      ],
      answers: ['I agree | J’accepte'],
    },
  ],
  { validation: 'q1a1' },
);

/**
 * Both lists of work share this title; their questions stay apart by place, as
 * INCOME-PROTECTION-1-Q2 and INCOME-PROTECTION-1-Q3.
 */
const atWork = 'Does your work include: | Votre travail comprend-il :';

/**
 * Answer numbers start again in each question: mining is q2a1 and driving is q3a1, while none is
 * q2a9 in the first list of work and q3a6 in the second. Moving an entry between the lists changes
 * codes in both. The earnings have no none answer, so typeOf makes them a radio, with the highest
 * range as q4a4.
 */
export const incomeProtection = questionnaire('INCOME-PROTECTION-1', [
  {
    title: 'Do you have a job? | Avez-vous un emploi?',
    text: '#You work at least 20 hours a week #You have worked for at least 12 months | #Vous travaillez au moins 20 heures par semaine #Vous travaillez depuis au moins 12 mois',
    answers: yesNo,
  },
  anyOf(atWork, selectAll, [
    'Mining or explosives | Mines ou explosifs',
    'Logging | Exploitation forestière',
    'Commercial fishing | Pêche commerciale',
    'Oil or gas drilling | Forage pétrolier ou gazier',
    'Work above 10 metres | Travail à plus de 10 mètres de hauteur',
    'Firefighting or police work | Lutte contre les incendies ou travail policier',
    'Diving | Plongée',
    'Professional sports | Sport professionnel',
  ]),
  anyOf(atWork, selectAll, [
    'Driving a truck or taxi | Conduite d’un camion ou d’un taxi',
    'Flying | Pilotage',
    'Carrying a weapon | Port d’une arme',
    'Work with high voltage | Travail sous haute tension',
    'Stunts | Cascades',
  ]),
  {
    title: 'What do you earn in a year? | Combien gagnez-vous par année?',
    text: 'Before taxes | Avant impôts',
    answers: [
      'Less than $30,000 | Moins de 30 000 $',
      '$30,000 to $50,000 | De 30 000 $ à 50 000 $',
      '$50,000 to $80,000 | De 50 000 $ à 80 000 $',
      'More than $80,000 | Plus de 80 000 $',
    ],
  },
]);
