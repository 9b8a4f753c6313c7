/*
 * Supplies the Canadian French wording for a customer's policies: the policy list and renewal
 * notices, a single policy's details, cancellation requests, the screens after a purchase, and
 * claims. Each entry pairs a text key with a finished string, so nothing is computed here beyond
 * copying values from contacts and putting a star before one telephone number. The English table
 * is imported as a type only: it lends its keys to the compiler, and its texts are not loaded at
 * run time. Claims telephone numbers and e-mail addresses come from contacts when the module
 * loads, which keeps them the same in both languages wherever the English table reads the same
 * fields.
 */
import type en from '@/config/texts/en-CA/policies';
import { contacts } from '@/config/contacts';

/**
 * The Record type demands exactly the English keys: leaving one out, or adding one the English
 * table lacks, fails type checking. A new text therefore starts in English and is then added here.
 * Refund terms are repeated in separate strings and must be changed together. The 25 $ minimum
 * premium stands in four entries, two of them cancel_policy pieces; the 10-day limit covers kids
 * and pandemic policies; the 30-day limit covers life, critical illness, cancer, accident,
 * hospital cash and income protection. The 30 days in the auto-renewal text is a separate promise,
 * about advance notice by e-mail.
 */
const texts: Record<keyof typeof en, string> = {
  // The list of policies
  'my_policies:p:active_policies': 'Polices en vigueur',
  'my_policies:p:expires_policies': 'Polices expirées',
  'my_policies:p:no_policies': 'Vous n’avez pas encore de police.',
  'policies:screen:description':
    'Vous n’avez aucune police en vigueur.\r\nProtégez-vous dès aujourd’hui!',
  'policies:screen:unavailable':
    'Impossible de charger vos polices.\r\nVérifiez votre connexion et réessayez.',
  'ca:my_policies:my_policies:p:active': 'En vigueur',
  'policy:p:status:expired': 'Expirée',
  'ca:my_policies:my_policies:p:ongoing': 'En cours',
  'ca:my_policies:my_policies:p:auto_renew': 'Renouvellement automatique',
  'ca:my_policies:my_policies:p:more': '{{number}} de plus',
  // followed by "dans 12 jours"
  'ca:my_policies:my_policies:p:expires': 'Expire',
  'ca:my_policies:my_policies:p:renew_now': 'RENOUVELER',
  'ca:my_policies:my_policies:p:payment_error': 'Erreur de paiement',
  'ca:my_policies:my_policies:p:update_payment': 'METTRE À JOUR LE PAIEMENT',

  // The notice that a policy is about to expire
  'expiry_panel:p:title': 'Expire dans {{day}} jours',
  'expiry_panel:p:text_1': 'Votre police expire bientôt.',
  'expiry_panel:p:text_2': 'Renouvelez-la maintenant pour garder votre couverture.',

  // Auto-renewal, explained
  'auto_renewal:modal:p:title': 'Renouvellement automatique',
  'auto_renewal:modal:p:text':
    'Avec le renouvellement automatique, votre police se renouvelle d’elle-même à l’échéance, et nous débitons une carte de paiement de votre compte.\r\n\r\nNous vous écrivons par courriel au moins 30 jours avant, pour que vous puissiez changer d’avis.',

  // Another payment card for a policy
  'ca:my_policies:my_policies:modal:payment_method': 'Choisissez un mode de paiement',
  'ca:my_policies:my_policies:p:payment_method_update_success': 'Mode de paiement mis à jour',

  // One policy: the document
  'policy:button:view_pdf': 'Voir la police (PDF)',
  'policy:button:download': 'Télécharger',
  'policy:button:generating_pdf': 'Préparation de votre police…',
  'policy:link:share_policy': 'Partager la police',
  'policy:p:share_title': 'Voici la police Velko',
  'policy:p:share_email_subject': 'Voici la police Velko',
  'policy:p:share_message': 'Voici ma police Velko. Gardez-la en cas d’urgence.',

  // One policy: who and what is covered
  'policy:p:insured': 'Personne(s) assurée(s)',
  'policy:p:policy': 'Police',
  'policy:p:policy_number': 'Numéro de police',
  'policy:p:phone_number': 'Numéro de téléphone',
  'policy:p:status': 'État',
  'policy:p:status:approved': 'Approuvée',
  'policy:p:traveller': 'Voyageur',
  'policy:p:traveller_covered_text': 'Voyageurs couverts par cette police :',
  'policy:link:request_change': 'Demander une modification',
  'ca:my_policies:my_policies:p:coverage': 'Couverture',
  'ca:my_policies:ci:p:coverage': 'Couverture maladies graves',
  'ca:my_policies:my_policies:p:pet_insurance_title': 'Assurance pour animaux',
  'ca:my_policies:cancer_add:p:need_to_update': 'Quelque chose à modifier?',

  // One policy: travel dates and extensions
  'ca:my_policies:single_trip_medical:p:from': 'Du :',
  'ca:my_policies:single_trip_medical:p:to': 'Au :',
  'ca:my_policies:single_trip_medical:p:need_to_extend': 'Besoin d’une prolongation?',
  // the next three are followed by the date
  'ca:my_policies:multiple_trip_medical:p:auto_renew':
    'Renouvellement automatique de votre police :',
  'ca:my_policies:multiple_trip_medical:p:will_expire_on': 'Échéance de votre police :',
  'ca:my_policies:multi_trip_medical:p:will_expire_on': 'Échéance de votre police :',
  'ca:my_policies:multiple_trip_medical:p:extensions': 'Prolongations',
  'ca:my_policies:multiple_trip_medical:p:make_trip_longer':
    'Un de vos voyages dure plus de {{number}} jours?',
  'ca:my_policies:multiple_trip_medical:p:request_to_extend': 'Demander une prolongation',

  // One policy: how it is paid
  'ca:my_policies:velko_credits': 'Crédits Velko utilisés',
  'ca:my_policies:covid:p:made_payment': 'Paiement effectué :',
  'ca:my_policies:life:p:credit_card_expire':
    'Votre carte de crédit expire bientôt. Veuillez mettre à jour votre mode de paiement.',
  'ca:my_policies:life:p:payment_fail':
    'Votre dernier paiement n’a pas été accepté. Veuillez mettre à jour votre mode de paiement.',
  'ca:my_policies:life:button:update_payment_info': 'Mettre à jour le paiement',

  // One policy: claims, and help from an agent
  'ca:my_policies:cancer_add:p:need_to_start_claim': 'Une demande de règlement à présenter?',
  'ca:my_policies:cancer_add:p:claim_text':
    'Nous vous indiquons à qui vous adresser et quels numéros avoir sous la main.',
  'ca:my_policies:cancer_add:button:start_claim': 'Présenter une demande',
  'ca:my_policies:life:modal:help_title': 'Nous sommes là pour vous aider!',
  'ca:my_policies:life:modal:help_text':
    'Pour donner suite à votre demande, communiquez avec l’un de nos agents autorisés.',

  // One policy: cancellation and refunds
  'ca:my_policies:cancer_add:p:cancellation_refund': 'Résiliation et remboursement',
  'my_policies:p:cancellation_text':
    'Vous pourriez avoir droit à un remboursement.\r\nContinuez pour en savoir plus.',
  'my_policies:p:claim_first':
    'Vous annulez ou écourtez votre voyage? Si cette police couvre cette situation, présentez plutôt une demande de règlement : résilier la police ne rembourse pas votre voyage.',
  'ca:my_policies:my_policies:p:cease':
    'Votre couverture prend fin à la date de résiliation que vous choisissez. Pour arrêter seulement un renouvellement annuel, communiquez avec nous.',
  'policy:link:cancel_policy': 'Résilier la police',
  'ca:my_policies:cancer_add:p:cancellation_refund_text':
    'Vous recevez un remboursement complet si vous demandez la résiliation de votre couverture ({{coverages}}) dans les 30 jours suivant sa date d’effet. Par la suite, il n’y a aucun remboursement.',
  'ca:my_policies:covid:p:cancellation_refund_text':
    'Vous recevez un remboursement complet si vous résiliez la police dans les 10 jours suivant l’achat et n’avez pas voyagé. Par la suite, il n’y a aucun remboursement.',
  'ca:my_policies:single_trip_medical:p:travel_cancellation_refund_text':
    'Vous recevez un remboursement complet si vous résiliez la police avant qu’elle prenne effet. Par la suite, vous pourriez recevoir un remboursement partiel si vous n’avez présenté aucune demande de règlement. Une prime minimale de 25 $ est retenue.',
  'ca:my_policies:trip_can_int:p:cancellation_refund_text':
    'Vous pouvez recevoir un remboursement si vous résiliez la police avant votre date de départ et n’avez présenté aucune demande de règlement. Si votre police est déjà en vigueur, une prime minimale de 25 $ est retenue.',
  'ca:my_policies:my_policies:p:cancellation': 'Résiliation',
  'ca:my_policies:my_policies:p:life_cancellation': 'Résiliation de l’assurance vie',
  'ca:my_policies:my_policies:p:kids_cancellation': 'Résiliation de l’assurance enfants',
  'ca:my_policies:my_policies:p:pandemic_cancellation': 'Résiliation de l’assurance COVID-19',
  'ca:access_life_cancel:p:text':
    'Pour résilier votre assurance vie, communiquez avec l’un de nos agents autorisés.',
  'ca:my_policies:kids_cancellation:p:text':
    'Vous recevez un remboursement complet si vous résiliez la police dans les 10 jours suivant l’achat. Par la suite, il n’y a aucun remboursement.',
  'ca:my_policies:kids_cancellation_date:p:effective_date':
    'À partir de quelle date souhaitez-vous résilier votre assurance enfants?',
  'ca:my_policies:kids_cancellation_reason:p:text1': 'Nous n’avons plus besoin de la couverture',
  'ca:my_policies:kids_cancellation_reason:p:text2': 'Nous avons acheté une couverture ailleurs',
  'ca:my_policies:kids_cancellation_reason:p:text3': 'Autre',

  // Cancellation request: what it means for a refund
  'cancel:p:title': 'Demande de résiliation',
  'cancel_policy:p:title': 'Demande de résiliation',
  // one sentence in three pieces, the second in bold
  'cancel_policy:p:text_1': 'Veuillez noter qu’une',
  'cancel_policy:p:text_2': 'prime minimale de 25 $',
  'cancel_policy:p:text_3':
    'est retenue si votre police a pris effet. Vous recevez donc un remboursement seulement s’il dépasse 25 $.',
  'cancel_life:p:text':
    'Veuillez noter que si vous résiliez votre assurance vie, maladies graves, cancer ou décès et mutilation par accident, vous n’avez pas droit à un remboursement si votre demande nous parvient après la période de garantie de remboursement de 30 jours, qui commence à la date d’effet de votre couverture.',
  'cancel_term_life:p:text':
    'Veuillez noter que si vous résiliez votre police d’assurance vie temporaire Velko, vous pourriez ne pas avoir droit à un remboursement. Nous pourrions aussi vous appeler pour vérifier votre demande.',
  'cancel_kids:p:text':
    'Vous avez droit au remboursement complet de votre police d’assurance enfants si vous demandez sa résiliation dans les 10 jours suivant l’achat. Les demandes reçues après ce délai de 10 jours ne donnent droit à aucun remboursement.',
  'cancel_hospitalcash:p:text':
    'Veuillez noter que si vous résiliez votre couverture de prestation hospitalière, vous n’avez pas droit à un remboursement si votre demande nous parvient après la période de garantie de remboursement de 30 jours, qui commence à la date d’effet de votre couverture.',
  'cancel_incomeprotection:p:text':
    'Veuillez noter que si vous résiliez votre couverture de protection du revenu, vous n’avez pas droit à un remboursement si votre demande nous parvient après la période de garantie de remboursement de 30 jours, qui commence à la date d’effet de votre couverture.',
  'cancel_covid:p:text':
    'Vous avez droit à un remboursement seulement si vous résiliez votre police COVID-19 (pandémie) pendant la période d’examen de 10 jours et n’avez pas voyagé. Autrement, la police COVID-19 (pandémie) n’est pas remboursable.',

  // Cancellation request: the date
  'request_cancel:p:effective_date_title':
    'À partir de quelle date souhaitez-vous résilier la police?',
  'cancel_life:p:effective_date_title':
    'À partir de quelle date souhaitez-vous résilier votre couverture?',
  'calendar:button:previous_month': 'Mois précédent',
  'calendar:button:next_month': 'Mois suivant',
  'request_cancel:p:is_that_correct': 'Cette date est-elle exacte?',
  'request_cancel:p:no_go_back': 'Non, revenir en arrière',

  // Cancellation request: the reason
  'cancel_reason:p:title': 'Pourquoi souhaitez-vous résilier la police?',
  'cancel_reason:p:text_1': 'Le voyage n’a pas lieu (ou n’a pas eu lieu)',
  'cancel_reason:p:text_2': 'Le voyage s’est terminé plus tôt que prévu',
  'cancel_reason:p:text_3': 'Autre',
  'cancel_life_reason:p:text_1': 'La couverture n’est plus nécessaire',
  'cancel_life_reason:p:text_2': 'Une autre couverture a été achetée ailleurs',
  'cancel_life_reason:p:text_3': 'Autre',
  'cancel_reason:button:submit_request': 'Envoyer la demande',

  // Cancellation request: received
  'cancel_received:p:title': 'Demande de résiliation envoyée',
  'cancel_received:p:text':
    'Merci d’avoir envoyé votre demande. L’un de nos agents autorisés l’examinera et communiquera avec vous d’ici un jour ouvrable. Si vous avez droit à un remboursement, d’autres documents pourraient être nécessaires. Merci de votre patience.',
  'cancel_failed:p:title': 'Demande non envoyée',
  'cancel_failed:p:text':
    'Désolés, nous ne pouvons pas traiter votre demande pour le moment. Veuillez réessayer plus tard ou communiquer avec Velko.',

  // Leaving the health questions of a trip
  'cancel_quiz:p:title': 'Quitter le questionnaire?',
  'cancel_quiz:p:text': 'Vos réponses ne seront pas enregistrées.',

  // A bought policy, and the offer below it
  'policy:link:my_policies': 'Mes polices',
  'policy:p:congrats': 'Félicitations!',
  'policy:p:subtitle': 'Votre couverture est en place!',
  'policy:p:sub_text':
    'Nous vous avons envoyé votre police par courriel. Vous pouvez aussi la consulter ici en tout temps.',
  'policy_invite:p:build_group_text': 'Invitez vos amis :',
  'policy_invite:p:invite_text':
    'Invitez vos amis et courez la chance de gagner une carte-cadeau Amazon de 100 $.',
  'policy_invite:p:life_invite_text': 'Une assurance vie à un prix mensuel abordable.',
  'policy_invite:p:term_life_invite_text':
    'Une assurance vie temporaire à un prix mensuel abordable.',
  'policy_invite:p:finetext':
    'Les amis qui ouvrent un compte Velko à partir de votre lien de parrainage reçoivent un crédit de 10 $ applicable à une police Velko. Ce crédit ne peut pas être versé en argent.',
  'policy_invite:p:_kids_finetext':
    'Les amis qui ouvrent un compte Velko à partir de votre lien de parrainage reçoivent un crédit de 10 $, applicable aussi à l’assurance enfants. Ce crédit ne peut pas être versé en argent.',

  // Claims tab
  'claims:button:life_title': 'Vie et santé',
  'claims:button:travel_title': 'Voyage',
  'claims:button:covid_title': 'COVID-19',

  // Whom to contact for a claim
  'report_claim:p:sub_title': 'Présenter une demande de règlement pour :',
  'report_claim:p:phone': 'Téléphone',
  'report_claim:p:email': 'Courriel',
  'report_claim:p:certificate_num': 'Numéro de certificat :',
  'report_claim:p:master_policy_num': 'Numéro de la police collective :',
  'report_claim_3:p:policy_number': 'Numéro de police :',
  'report_claim:p:term_life_title': 'Assurance vie temporaire',
  'report_claim:p:term_life_toll_free': contacts.termLifeClaimsPhoneTollFree,
  'report_claim:p:term_life_phone': contacts.termLifeClaimsPhone,
  'report_claim:p:teachers_life_email': contacts.termLifeClaimsEmail,
  'report_claim:p:teachers_life_note':
    'Les demandes de règlement d’assurance vie temporaire sont traitées par Teachers Life.',
  'report_claim:p:group_life_title': 'Assurance collective',
  'report_claim:p:group_life_subtitle': 'Vie, maladies graves, D&MA, cancer',
  'report_claim:p:life_phone': contacts.groupLifeClaimsPhone,
  'report_claim:p:life_email': contacts.groupLifeClaimsEmail,
  'report_claim:p:footer_life_note':
    'Les demandes de règlement d’assurance vie, maladies graves, cancer et décès et mutilation par accident sont traitées par iA Groupe financier.',
  'report_claim:p:kids_insurance_title': 'Assurance enfants',
  'report_claim:p:covid_ca_phone': contacts.kidsAndPandemicClaimsPhoneNorthAmerica,
  'report_claim:p:covid_int_phone': contacts.kidsAndPandemicClaimsPhoneCollect,
  'report_claim:p:footer_kids_prefix_email_note': 'Ou écrivez à',
  'report_claim:p:footer_kids_email_note': contacts.kidsAndPandemicClaimsEmail,
  'report_claim:p:footer_kids_note':
    'Les demandes de règlement d’assurance enfants sont traitées par MSH INTERNATIONAL (CANADA) LTD, mandataire agréé du Lloyd’s.',
  'report_claim:p:hospital_income_insurance_title':
    'Protection du revenu\r\net prestation hospitalière',
  'report_claim:p:aig_phone': contacts.incomeAndHospitalClaimsPhone,
  'report_claim:p:aig_email': contacts.incomeAndHospitalClaimsEmail,
  'report_claim:p:travel_title': 'Assurance médicale de voyage',
  'report_claim:p:travel_subtitle':
    'Voyage unique, voyages multiples, annulation / interruption de voyage, complément',
  'report_claim:p:footer_travel_note':
    'Les demandes de règlement pour soins médicaux en voyage, annulation et interruption de voyage, complément et bagages sont traitées par TuGo.',
  'report_claim:p:covid_title': 'Assurance COVID-19 annuelle',
  'report_covid_claim:p:master_policy_num': 'Numéro de la police collective :',
  'report_covid_claim:p:ca_phone_title': 'Au Canada et aux États-Unis',
  'report_covid_claim:p:int_phone_title': 'International (frais virés acceptés)',
  'report_covid_claim:p:email_title': 'Ou écrivez à',
  'report_covid_claim:p:email': contacts.kidsAndPandemicClaimsEmail,
  'report_covid_claim:p:footer_note':
    'Les demandes de règlement d’assurance COVID-19 (pandémie) sont traitées par MSH INTERNATIONAL (CANADA) LTD, mandataire agréé du Lloyd’s.',

  // Travel claims by telephone
  'report_claim_3:p:title': 'Demande de règlement',
  'report_claim_3:p:within_canada': 'Au Canada et aux États-Unis',
  'report_claim_3:p:travel_within_canada_phone': contacts.travelClaimsPhoneNorthAmerica,
  'report_claim_3:p:from_mexico': 'Au Mexique',
  'report_claim_3:p:travel_from_mexico_phone': contacts.travelClaimsPhoneMexico,
  'report_claim_3:p:international': 'International (frais virés acceptés)',
  'report_claim_3:p:travel_international_phone': contacts.travelClaimsPhoneCollect,
  'report_claim_3:p:outside': 'À l’extérieur de l’Amérique du Nord',
  'report_claim_3:p:travel_outside_phone': `*${contacts.travelClaimsPhoneElsewhere}`,
  // one line: "Consultez", the address, "pour la liste des codes d’accès"
  'report_claim_3:p:visit': 'Consultez',
  'report_claim_3:p:tugo_claim_link': '{{page}}',
  'report_claim_3:p:list_access_code': 'pour la liste des codes d’accès',
  'report_claim_3:p:visit_tugo': 'Consulter la page des demandes de règlement de TuGo',

  // Before a travel claim: getting care
  'report_claim_1:p:title': 'Avez-vous besoin de soins médicaux maintenant?',
  'report_claim_2:p:title': 'Trouver un hôpital ou une clinique près de vous',
  'report_claim_2:p:text1': 'En cas d’urgence, appelez d’abord le numéro d’urgence local.',
  'report_claim_2:p:text2':
    'Appelez ensuite la ligne des demandes de règlement, si possible avant de recevoir des soins.',
  'report_claim_2:button:open_map': 'Ouvrir la carte',
};

/**
 * Placeholders leave here unfilled, so whoever shows a text must replace them by the exact name
 * between the braces. With 12 for day, expiry_panel:p:title becomes "Expire dans 12 jours";
 * renaming day to days in the string alone would break that match. Some entries are only
 * fragments: the three cancel_policy pieces form one sentence in the order text_1, text_2, text_3,
 * and report_claim_3:p:visit needs the address and then list_access_code after it. Rewording one
 * fragment means rereading the whole sentence. The \r\n pairs are line breaks within a text and
 * belong to its layout.
 */
export default texts;
