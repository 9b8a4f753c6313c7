/*
 * Supplies the Canadian French wording for the visitors' insurance and super visa screens, from
 * the introduction and the choice between the two products to the quote, the payment plans and the
 * terms. It is plain data: one flat object that maps a text key to a string, with no logic of its
 * own. The English table is imported as a type only, so it sets which keys must exist here, but
 * the import is erased on compilation and loads no English text at run time. Tags such as <bold>
 * and names in braces stay ordinary characters in these strings until other code interprets them.
 */
import type en from '@/config/texts/en-CA/visitors';

/**
 * The Record type makes the compiler reject this literal if a key of the English table is missing
 * or an unknown one is added, so add or rename keys in both languages together. It checks values
 * only as strings: a lost closing tag or misspelt placeholder still compiles. {amount} is the
 * whole price in the one-time text but one instalment in the monthly text: 200 $ down, 10
 * instalments and an amount of 90 $ read as 200 $ today, then 10 payments of 90 $. Limits such as
 * 180 days, 48 hours and 100 000 $ occur in several strings, which must agree.
 */
const texts: Record<keyof typeof en, string> = {
  // Introduction
  'vtc:title': 'Visiteurs au Canada',
  'vtc:introduction:description':
    'Une assurance médicale d’urgence pour les personnes en visite au Canada, et pour les parents et grands-parents qui viennent avec un super visa.',
  'vtc:introduction:notes':
    '<checkicon>Hôpital, médecins, ambulance et médicaments sur ordonnance</checkicon>\r\n<checkicon>Pour les visiteurs de 15 jours à 84 ans</checkicon>\r\n<checkicon>Conforme aux exigences d’assurance du super visa</checkicon>\r\n<checkicon>Remboursement complet si vous résiliez avant le début de la couverture</checkicon>',

  // Which of the two insurances
  'vtc:multi_providers:title': 'De quelle assurance avez-vous besoin?',
  'vtc:multi_providers:who_is_for': 'Pour qui?',
  'visitors_insurance:title': 'Assurance visiteurs au Canada',
  'visitors_insurance:multi_providers:description':
    'Couverture des urgences médicales pendant un séjour de 365 jours au plus.',
  'visitors_insurance:multi_providers:footer:description':
    'Les visiteurs, et les nouveaux arrivants qui ne sont pas encore couverts par un régime d’assurance maladie provincial',
  'super_visa:title': 'Assurance super visa',
  'super_visa:multi_providers:description':
    'Couverture des urgences médicales pendant une année complète, comme l’exige le super visa.',
  'super_visa:multi_providers:footer:description':
    'Les parents et grands-parents qui viennent au Canada avec un super visa',

  // Who is to be insured, and the question about the family price
  'text:add_visitor': 'Ajouter un visiteur',
  'vtc:insured_selection:popup:title': 'Forment-ils une famille?',
  'vtc:insured_selection:popup:subtitle': 'Une famille paie moins cher ensemble.',
  'vtc:insured_selection:popup:description_1':
    'Une famille, c’est deux adultes avec leurs enfants ou petits-enfants.',
  'vtc:insured_selection:popup:description_2':
    'Les adultes ont de 18 à 69 ans. Les enfants ont 20 ans ou moins.',
  'vtc:insured_selection:popup:description_3':
    'S’ils ne forment pas une famille, appuyez sur « Non » et choisissez une ou deux personnes à la fois.',

  // The health questions rule the insurance out
  'screen:binding_stop:title': 'Nous ne pouvons pas offrir cette assurance',
  'screen:binding_stop:description':
    'Cette assurance comporte des limites liées à l’état de santé, et nous ne pouvons pas l’offrir dans ce cas. L’un de nos agents autorisés peut chercher une autre assurance avec vous.',

  // Quote: the coverage amount
  'visitors_insurance:quote:description':
    'Couverture des <bold>urgences médicales</bold> au Canada, aux dates que vous avez choisies.',
  'super_visa:quote:description':
    '<bold>Un an</bold> de couverture des urgences médicales au Canada. Le super visa exige un montant de couverture d’au moins <bold>100 000 $</bold>.',
  'text:select_coverage': 'Choisissez un montant de couverture',
  'text:recommended': 'Recommandé',
  'vtc:selection_coverage:details':
    'Le montant de couverture est le maximum que l’assureur paie pour les urgences médicales d’une personne assurée.\r\n\r\nUn super visa exige l’assurance super visa, avec au moins 100 000 $.',

  // Quote: benefits
  'text:benefits': 'Prestations',
  'text:medical_service': 'Soins médicaux',
  'text:prescription_drugs': 'Médicaments sur ordonnance',
  'text:accidental_dental2': 'Accidents dentaires',
  'text:emergency_transportation2': 'Transport d’urgence',

  // Quote: the full list of benefits, in order, and their limits
  'text:coverage_highlights': 'Aperçu de la couverture',
  'text:benefits_1': 'Prestations',
  'text:limits': 'Limites',
  'text:emergency_medical': 'Soins médicaux d’urgence',
  'text:hospital_accommodation': 'Chambre d’hôpital',
  'text:medical_services': 'Médecins et chirurgiens',
  'text:diagnostic_services': 'Analyses et radiographies',
  'text:prescriptions': 'Médicaments sur ordonnance',
  'text:private_duty_nurse': 'Soins infirmiers privés',
  'text:paramedical_services': 'Physiothérapie et soins semblables',
  'text:accidental_dental': 'Accidents dentaires',
  'text:non-injury_dental_pain': 'Soulagement des maux de dents',
  'text:medical_appliances': 'Béquilles, plâtres et orthèses',
  'text:emergency_transportation': 'Transport d’urgence',
  'text:repatriation_of_remains': 'Rapatriement de la dépouille',
  'text:cremation_and_or_burial': 'Crémation ou inhumation au Canada',
  'text:hospital_allowance': 'Allocation d’hospitalisation',
  'text:follow_up_visits': 'Visites de suivi',
  'text:return_and_escort_of_children': 'Retour et accompagnement des enfants',
  'text:excess_baggage_return': 'Retour des bagages excédentaires',
  'text:accidental_death_dismemberment': 'Décès et mutilation par accident',
  'text:up_to_sum_insured': 'Jusqu’au montant de couverture',
  'text:included': 'Inclus',
  'text:30_days_up_to_500': 'Pour 30 jours, jusqu’à 500 $',
  'text:300_per_insured': '300 $ par personne',
  'text:up_to_250': 'Jusqu’à 250 $',
  'text:up_to_300': 'Jusqu’à 300 $',
  'text:up_to_2500': 'Jusqu’à 2 500 $',
  'text:up_to_3000': 'Jusqu’à 3 000 $',
  'text:up_to_5000': 'Jusqu’à 5 000 $',
  'text:up_to_7500': 'Jusqu’à 7 500 $',
  'text:up_to_25000': 'Jusqu’à 25 000 $',
  'text:up_to_50_per_day': 'Jusqu’à 50 $ par jour',
  'text:up_to_3_visits': 'Jusqu’à 3 visites',
  'text:for_complete_details_please_refer_to_policy_wording':
    'Pour tous les détails, consultez le <u>libellé de la police</u>.',

  // Quote: exclusions
  'text:exclusions': 'Exclusions',
  'vtc:text:exclusions':
    'Cette assurance ne couvre pas :\r\n\r\n• les troubles médicaux préexistants qui n’étaient pas stables dans les 180 jours précédant le début de la couverture\r\n• les maladies qui débutent dans les 48 premières heures de la couverture, si vous achetez l’assurance après l’arrivée du visiteur au Canada\r\n• les soins non urgents, comme les examens de contrôle, les vaccins et les chirurgies planifiées\r\n• les soins qui peuvent attendre sans danger le retour du visiteur chez lui\r\n• le suivi de grossesse et l’accouchement\r\n• les blessures dues à l’alcool ou à la drogue, ou à un crime commis par la personne assurée\r\n• les blessures subies en pratiquant un sport professionnel, la course automobile ou une autre activité à haut risque',
  'text:open_modal:pdf:policy_wordings':
    'Consultez toutes les exclusions dans le <u>libellé de la police</u>.',

  // How to pay for a Super Visa policy. The server's figures replace the names in single braces.
  'text:choose_your_payment_plan': 'Comment voulez-vous payer?',
  'text:one_time': 'Un seul paiement',
  'text:monthly': 'Versements mensuels',
  'screen:choose_your_payment_plan:text:one_time':
    'Vous payez {amount} en une seule fois, aujourd’hui.',
  'screen:choose_your_payment_plan:text:all_attributes':
    'Vous payez {down_payment} aujourd’hui, puis {instalments} versements mensuels de {amount}. Chaque versement comprend des frais de {instalment_fee}.',

  // Terms and conditions
  'text:terms:lloyd-vtc:point-1':
    'Chaque personne assurée a de 15 jours à 84 ans au début de la couverture et n’est pas couverte par un régime d’assurance maladie provincial ou territorial.',
  'text:terms:lloyd-vtc:point-2':
    'Vous avez répondu aux questions sur la santé de façon exacte et complète pour chaque personne assurée. Si une réponse est fausse, l’assureur peut refuser une demande de règlement ou résilier la police.',
  'text:terms:lloyd-vtc:point-3':
    'L’assurance couvre les urgences qui surviennent pendant que la police est en vigueur. Elle couvre un trouble médical préexistant seulement s’il était stable dans les 180 jours précédant le début de la couverture.',
  'text:terms:lloyd-vtc:point-4':
    'Si vous achetez l’assurance après l’arrivée de la personne assurée au Canada, un délai de carence de 48 heures s’applique aux maladies. Les blessures sont couvertes dès le début.',
  'text:terms:lloyd-vtc:point-5':
    'En cas d’urgence, la personne assurée ou quelqu’un qui l’accompagne appelle le numéro d’assistance indiqué dans la police avant les soins ou, si c’est impossible, dans les 24 heures. Sinon, l’assureur pourrait payer moins.',
  'text:terms:lloyd-vtc:point-6':
    'Si vous résiliez la police avant le début de la couverture, par exemple parce qu’un super visa a été refusé, vous recevez un remboursement complet.',
  'text:terms:lloyd-vtc:point-7':
    'Si vous résiliez la police après le début de la couverture, vous recevez un remboursement pour les jours qui restent si personne n’a présenté de demande de règlement. Une prime minimale de 25 $ est retenue.',
  'text:terms:lloyd-vtc:point-8':
    'Le libellé de la police contient toutes les prestations, limites, conditions et exclusions. Vous l’avez lu et vous l’acceptez pour chaque personne assurée.',

  // Provider, below the policy in the quote summary
  'visitors_insurance:description':
    'Assurance offerte par des souscripteurs du Lloyd’s. En cas d’urgence ou pour présenter une demande de règlement, appelez le numéro d’assistance indiqué dans votre police.',
  'super_visa:description':
    'Assurance offerte par des souscripteurs du Lloyd’s. En cas d’urgence ou pour présenter une demande de règlement, appelez le numéro d’assistance indiqué dans votre police.',
};

/**
 * Importers see the annotated type, so each key yields a string rather than its literal text. Keys
 * need care because builtInText in index.ts searches the account texts before a locale's full
 * table: a key present in both resolves to the account wording. For fr-CA it has no English
 * fallback, so a key found in neither table gives an empty string on screen instead of the English
 * sentence. An empty value also counts as found, since ?? moves on only for null or undefined.
 * Spreading this table into a larger object lets the last spread win for a shared key such as
 * 'text:monthly'.
 */
export default texts;
