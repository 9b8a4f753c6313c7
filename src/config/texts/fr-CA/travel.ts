/*
 * Supplies the Canadian French wording for buying travel insurance, from the product introductions
 * through travellers, health questions, dates and coverages to the quote summary and payment;
 * names for other priced plans, such as life and kids insurance, are here too. Keys are held to
 * the English table through a type-only import, while contacts is a real import whose values are
 * placed in the claims-handler descriptions and postal details. Those template strings are built
 * once, when the module loads, and stay as they were built. Rules about ages, trip lengths and
 * amounts appear only as prose: these strings inform the traveller and enforce nothing.
 */
import type en from '@/config/texts/en-CA/travel';
import { contacts } from '@/config/contacts';

/**
 * Several figures recur across entries and have to agree. Multi-trip lengths of 10, 20, 35 or 60
 * days appear in the product notes and in the longest-trip explanation. For unstable conditions,
 * age 60 or a trip of 35 days is the threshold, with stability windows of 180 days from age 60 and
 * 90 days below it: a traveller of 59 leaving for 34 days does not need the extra coverage, but
 * does at 35. Coverage table notes run from 1 to 11 across three sections, so adding one early
 * shifts every later sup mark and its note.
 */
const texts: Record<keyof typeof en, string> = {
  // Introductions of the travel products
  'singletrip_medical_insurance:p:title': 'Assurance médicale – voyage unique',
  'singletrip_medical_insurance:p:description':
    'Pour les personnes qui habitent au Canada : un voyage, couvert du jour de votre départ jusqu’à votre retour. Si vous tombez malade ou si vous vous blessez loin de chez vous, votre police paie vos soins médicaux d’urgence admissibles. N’ajoutez pas les personnes dont une assurance voyage couvre déjà les soins médicaux pendant tout le voyage. Une police voyages multiples couvre chaque voyage jusqu’à la durée choisie; pour un voyage plus long, choisissez Complément – voyage unique.',
  'singletrip_medical_insurance:p:notes':
    '<checkicon>Jusqu’à 10 000 000 $ de couverture pour soins médicaux d’urgence par voyageur</checkicon>\r\n<checkicon>Urgences médicales liées à la COVID-19 incluses</checkicon>\r\n<checkicon>Franchise au choix, de 0 $ à 5 000 $</checkicon>\r\n<checkicon>Déjà en voyage? Vous pouvez encore vous assurer si votre départ date de moins de 7 jours</checkicon>',
  'multitrip_medical_insurance:p:title': 'Assurance annuelle voyages multiples',
  'multitrip_medical_insurance:p:description':
    'Une seule police pour tous vos voyages de l’année. Choisissez la durée de votre plus long voyage, puis partez aussi souvent que vous le voulez. Si vous en avez déjà une, elle vous couvre jusqu’à son expiration.',
  'multitrip_medical_insurance:p:notes':
    '<checkicon>Autant de voyages que vous voulez pendant un an, d’au plus 10, 20, 35 ou 60 jours chacun</checkicon>\r\n<checkicon>Jusqu’à 10 000 000 $ de couverture pour soins médicaux d’urgence par voyageur</checkicon>\r\n<checkicon>Urgences médicales liées à la COVID-19 incluses</checkicon>\r\n<checkicon>Franchise au choix, de 0 $ à 5 000 $</checkicon>',
  'singletrip_top_up:p:title': 'Complément – voyage unique',
  'singletrip_top_up:p:description':
    'Votre carte de crédit, votre assurance au travail ou votre police voyages multiples ne couvre qu’une partie de votre voyage? Un complément couvre les jours qui restent.',
  'singletrip_top_up:p:notes':
    '<checkicon>Vous payez seulement les jours que votre autre assurance ne couvre pas</checkicon>\r\n<checkicon>Jusqu’à 10 000 000 $ de couverture pour soins médicaux d’urgence par voyageur</checkicon>\r\n<checkicon>Commence le lendemain de la fin de votre autre assurance</checkicon>',
  'trip_cancellation:p:title': 'Annulation / interruption de voyage',
  'trip_cancellation:p:description':
    'Récupérez ce que vous avez payé si un imprévu vous oblige à annuler votre voyage ou à rentrer plus tôt.',
  'trip_cancellation:p:notes':
    '<checkicon>Jusqu’à 5 000 $ par voyageur en cas d’annulation de voyage</checkicon>\r\n<checkicon>Jusqu’à 25 000 $ par voyageur en cas d’interruption de voyage</checkicon>\r\n<checkicon>Option d’annulation pour toute raison, si vous partez dans plus de 10 jours</checkicon>',

  // Choice between trip cancellation and trip interruption
  'ca:travel_trip_can_int:p:coverage_needed_title': 'De quelle couverture avez-vous besoin?',
  'ca:travel_trip_can_int:p:title_canint': 'Annulation et interruption de voyage',
  'ca:travel_trip_can_int:p:text_canint':
    'Pour un voyage qui commence dans au moins 7 jours. Vous couvre si vous devez annuler avant le départ ou rentrer plus tôt.',
  'ca:travel_trip_can_int:p:title_int': 'Interruption de voyage seulement',
  'ca:travel_trip_can_int:p:text_int':
    'Vous couvre à partir de votre départ, si un imprévu interrompt ou retarde votre voyage. Vous pouvez l’acheter jusqu’au jour du départ.',

  // Who is travelling
  'select_travellers:p:title': 'Qui part en voyage?',
  'select_travellers:button:add_traveller': 'Ajouter un membre de la famille',
  'select_travellers:button:add_family_member': 'Ajouter un membre de la famille',
  'select_travellers:link:manage_travellers': 'Gérer ma famille',
  'select_travellers:button:manage_family_member': 'Gérer ma famille',
  yrs: 'ans',
  'select_travellers_covid:p:hi_text': 'Bonjour {{firstName}},',
  'select_travellers_covid:p:warning_text':
    'Cette assurance s’achète pour une personne à la fois, ou pour une famille de trois personnes ou plus.\r\n\r\nPour savoir si votre famille y a droit, consultez notre',
  'select_travellers_covid:p:familyplan_text': 'plan familial',
  'select_travellers:modal:p:title': 'Voulez-vous vraiment quitter la soumission?',

  // Family & Friends Plan question
  'travel_family:modal:p:title': 'Voyagez-vous tous en famille ou entre amis?',
  'travel_family:modal:p:subtext_1': 'Vous pourriez avoir droit au plan Famille et amis.',
  'travel_family:modal:p:subtext_2': 'Appuyez ici',
  'travel_family:modal:p:subtext_3': 'pour en savoir plus.',
  'travel_family:modal:button:yes': 'Oui',
  'travel_family:modal:button:no': 'Non',

  // A family member's details
  'travel:p:edit_traveller': '{{firstName}} : modifier les renseignements',
  'travel:p:edit_traveller_agreement_1':
    'En appuyant sur « Enregistrer », je confirme avoir l’autorisation de représenter la personne assurée. Je comprends aussi que les polices d’assurance comportent des exclusions, des conditions, des restrictions et des critères d’admissibilité. Il m’appartient de lire le libellé de la police et le sommaire des prestations pour en savoir plus.',
  'travel:p:edit_traveller_agreement_2':
    'Je confirme aussi que les renseignements que j’ai entrés sont complets et exacts.',
  'travel:p:medical_questionnaire': 'Questionnaire de santé',
  'travel:p:fillout_questionnaire': 'Remplir le questionnaire',
  'travel:p:view_questionnaire': 'Voir le questionnaire',

  // Health questionnaire for travellers over 59
  'select_questionnaire:p:title': 'Pour qui voulez-vous remplir le questionnaire de santé?',
  'traveller_mhq:p:over59_title': 'Questionnaire de santé',
  'traveller_mhq:p:over59_subtitle':
    'Comme vous avez plus de 59 ans, nous devons vous poser quelques questions.',
  'traveller_mhq:p:over59_text_1':
    'Veuillez répondre correctement à toutes les questions. Si une réponse qui influe sur votre tarif est inexacte, une <bold>franchise de 15 000 $ US</bold> s’appliquera à toute demande de règlement, en plus de la franchise que vous choisissez.\r\n\r\nSi l’assureur trouve une réponse incomplète ou inexacte lorsque vous présentez une demande de règlement, votre couverture ne s’appliquera qu’une fois la réponse corrigée et toute prime supplémentaire payée.',
  'traveller_mhq:p:over59_text_2':
    'Si vous avez un doute sur une réponse, consultez votre médecin avant de continuer.',
  'traveller_mhq:button:over59_fill_question': 'Remplir le questionnaire',
  'traveller_mhq:p:title_confirm_questionnaire': 'Confirmer le questionnaire de santé',
  'traveller_mhq:p:title_confirm_for': 'Confirmer le questionnaire de santé',
  'traveller_mhq:p:you_answered': 'Vous avez répondu :',
  'traveller_mhq:button:yes_correct': 'Oui, c’est exact',
  'traveller_mhq:button:no_need_update': 'Non, je dois modifier mes réponses',
  'traveller_mhq:modal:p:title_your_questionnaire': 'Votre questionnaire de santé',
  'traveller_mhq:modal:p:title_traveller_questionnaire': 'Questionnaire de santé du voyageur',
  'traveller_mhq:modal:p:text_1':
    'En appuyant sur « Accepter et continuer », vous acceptez et confirmez ce qui suit :',
  'traveller_mhq:modal:p:text_2':
    'Je confirme, en mon nom et au nom de tous les voyageurs assurés par cette police, que les réponses au questionnaire de santé sont vraies et exactes. Si elles ne le sont pas, j’accepte qu’une franchise additionnelle de 15 000 $ US s’applique à toute demande de règlement, en plus de toute autre franchise, et qu’aucune autre couverture ne soit accordée tant que la prime supplémentaire correspondant aux vraies réponses n’aura pas été payée.',

  // The five short medical questions
  'mhq_q1:p:app_data':
    'Combien de <pink>médicaments</pink> sur ordonnance prenez-vous pour les troubles suivants?\r\n<ul><li>Trouble cardiaque</li><li>Trouble pulmonaire</li><li>AVC ou mini-AVC</li><li>Diabète</li></ul>',
  'mhq_q2:p:app_data':
    'Au cours des 2 derniers mois, avez-vous eu un nouveau trouble médical ou un changement de <pink>traitement</pink>?',
  'mhq_q3:p:app_data':
    'Combien de <pink>médicaments</pink> sur ordonnance prenez-vous en tout?\r\n<ul><li><bull>&bull;</bull><bulltext>Comptez chaque médicament <black>une fois</black>, peu importe la dose.</bulltext></li><li><bull>&bull;</bull><bulltext><black>Ne comptez pas</black> les vitamines ni les médicaments en vente libre.</bulltext></li></ul>',
  'mhq_q4:p:app_data':
    'Attendez-vous des résultats d’examen, une opération ou un autre <pink>traitement</pink> pour un trouble médical?',
  'mhq_q5:p:app_data': 'Avez-vous consommé du <pink>tabac</pink> au cours des 12 derniers mois?',

  // Medical definitions
  'ca:medical_definition:p:title': 'Définitions médicales',
  'ca:medical_definition:p:sub_title': 'Ce que ces mots veulent dire dans votre police',
  'ca:medical_definition:p:question': 'Un terme médical n’est pas clair?',
  'ca:medical_definition:p:instruction':
    'Lisez ces définitions avant de répondre. Si vous avez encore un doute, consultez votre médecin.',
  'ca:medical_definition:p:heading_1': 'Modification',
  'ca:medical_definition:p:heading_1_content':
    'Le fait de commencer ou d’arrêter un médicament, ou d’en changer le type, la dose ou la fréquence. Il n’y a pas de modification lorsque :\r\n• vous passez d’un médicament de marque à un générique de même dose, ou l’inverse;\r\n• vous faites les ajustements habituels de votre insuline ou de votre anticoagulant.',
  'ca:medical_definition:p:heading_2': 'Urgence',
  'ca:medical_definition:p:heading_2_content':
    'Une maladie ou une blessure soudaine et imprévue qui demande des soins médicaux immédiats et ne peut pas attendre votre retour à la maison.',
  'ca:medical_definition:p:heading_3': 'Trouble cardiaque',
  'ca:medical_definition:p:heading_3_content':
    'Toute maladie ou tout trouble du cœur ou de ses artères, comme une crise cardiaque, l’angine de poitrine, un rythme cardiaque irrégulier, l’insuffisance cardiaque ou un problème de valve. Cela comprend un pontage, une endoprothèse (stent) ou un stimulateur cardiaque.',
  'ca:medical_definition:p:heading_4': 'Hospitalisation',
  'ca:medical_definition:p:heading_4_content':
    'Un séjour d’au moins une nuit à l’hôpital à titre de patient. Une visite à l’urgence qui ne mène pas à un séjour n’est pas une hospitalisation.',
  'ca:medical_definition:p:heading_5': 'Trouble pulmonaire',
  'ca:medical_definition:p:heading_5_content':
    'Toute maladie ou tout trouble des poumons ou des voies respiratoires, comme l’asthme, la bronchite chronique, l’emphysème, la maladie pulmonaire obstructive chronique (MPOC) ou la fibrose pulmonaire.',
  'ca:medical_definition:p:heading_6': 'Trouble médical',
  'ca:medical_definition:p:heading_6_content':
    'Toute maladie, toute blessure ou tout symptôme, qu’un médecin ait posé un diagnostic ou non.',
  'ca:medical_definition:p:heading_7': 'Affection mineure',
  'ca:medical_definition:p:heading_7_content':
    'Un trouble médical qui ne nécessite :\r\n• ni la prise de médicaments pendant plus de 15 jours;\r\n• ni plus d’une visite de suivi chez un médecin;\r\n• ni une hospitalisation, une opération ou une consultation chez un spécialiste.',
  'ca:medical_definition:p:heading_8': 'Trouble médical préexistant',
  'ca:medical_definition:p:heading_8_content':
    'Tout trouble médical que vous aviez avant votre départ. Une affection mineure n’est pas un trouble médical préexistant.',
  'ca:medical_definition:p:heading_9': 'Stable',
  'ca:medical_definition:p:heading_9_content':
    'Un trouble médical préexistant est stable si, dans les 90 jours avant votre départ (180 jours si vous avez 60 ans ou plus), il n’y a eu :\r\n• aucun nouveau symptôme, et aucun symptôme devenu plus grave ou plus fréquent;\r\n• aucun nouveau traitement et aucune modification;\r\n• aucune hospitalisation et aucune demande de consultation d’un spécialiste;\r\n• aucun examen ni aucune opération que vous attendez encore.',
  'ca:medical_definition:p:heading_10': 'Maladie en phase terminale',
  'ca:medical_definition:p:heading_10_content':
    'Un trouble médical pour lequel un médecin a dit qu’il vous reste moins de 12 mois à vivre, ou pour lequel vous recevez des soins palliatifs.',
  'ca:medical_definition:p:heading_11': 'Traitement',
  'ca:medical_definition:p:heading_11_content':
    'Tout ce qu’un professionnel de la santé fait, prescrit ou recommande pour un trouble médical, comme un médicament, un examen, une thérapie ou une opération.',

  // Has the trip begun, does it include the USA
  'travelling_left_canada:p:title': 'Un des voyageurs a-t-il déjà quitté le Canada pour ce voyage?',
  'travelling_to_usa:p:title': 'Irez-vous aux États-Unis pendant ce voyage?',
  'travelling_to_usa:p:text':
    'Velko offre deux assurances : monde entier, avec ou sans les États-Unis.\r\n\r\nSi vous allez aux États-Unis, même pour une fin de semaine, répondez <bold>OUI.</bold>\r\n\r\nEscale de moins de 5 jours en route vers un autre pays? Répondez <bold>NON.</bold>',

  // Coverage bought after departure
  'travel_departure:p:duration_title': 'Êtes-vous à l’extérieur du pays depuis plus de 7 jours?',
  'travel_waiting_period:p:subtext':
    'Un supplément de 15 $ pour achat après le départ s’ajoutera au prix de cette police.',

  // An agent has to help
  'binding_stop:p:title': 'Désolés, cette demande nécessite l’aide d’un agent.',
  'multi_trip:p:agent_request_text':
    'Désolés, les autres options pour voyages multiples nécessitent l’aide d’un agent.',
  'binding_stop:p:subtext':
    'Choisissez l’une des options ci-dessous pour joindre un agent qui pourra vous aider. Nos agents répondent du lundi au vendredi, de 6 h à 18 h, heure du Pacifique.',
  'binding_stop:p:toll_north_america': 'Sans frais (Amérique du Nord)',
  'binding_stop:p:international_call': 'Appels internationaux',
  'binding_stop:p:live_chat': 'Clavardage en direct',
  'binding_stop:p:note_text':
    'Si vous appelez de l’extérieur du Canada, des frais d’interurbain pourraient s’appliquer.',

  // Trip dates
  'date_select:p:title_departing': 'Quand partez-vous?',
  'date_select:p:title_leave': 'Quand votre voyage a-t-il commencé?',
  'date_select:p:title_returning': 'Quand revenez-vous?',
  'date_select:p:title_multitrip_leaving': 'Quand partez-vous pour votre premier voyage?',
  'date_select:p:title_covid_leaving': 'Quand voulez-vous que votre couverture commence?',
  'date_select:link:reset_dates': 'Effacer les dates',
  'date_select:button:select_departure_date': 'Choisir une date de départ',
  'date_select:button:select_return_date': 'Choisir une date de retour',
  'date_select:button:select_coverage_start_date': 'Choisir le début de la couverture',
  'date_select:button:select_covid_coverage_start_date': 'Choisir le début de la couverture',
  'date_select:button:confirm': 'Confirmer',
  'date_select:p:trip_too_long':
    'Désolés, la durée maximale d’un voyage avec cette assurance est de {{days}} jours.',
  'date_select:p:same_day_warning': 'La couverture choisie prendra fin à 23 h 59 le',

  // Multi-trip: the longest trip
  'multi_trip:p:coverage_title': 'Quelle sera la durée de votre plus long voyage?',
  'multi_trip:p:coverage_text':
    'La couverture dure un an et s’applique à autant de voyages que vous voulez, chacun jusqu’au nombre de jours que vous choisissez.',
  'ca:multitrip_coverage:p:max_length_per_trip': 'Durée max. par voyage',
  'ca:multitrip_coverage:p:you_pay': 'Vous payez :',
  'ca:multitrip_coverage:p:popular': 'POPULAIRE',
  'ca:multitrip_coverage:p:need_help': 'Besoin d’aide? Parlez à un agent autorisé.',
  'multi_trip:p:coverage_subtitle_1': 'Choisissez la durée de votre plus long voyage.',
  'multi_trip:p:coverage_subtitle_2':
    'Tous vos voyages de l’année sont couverts jusqu’à cette durée.',
  'multi_trip:p:coverage_subtitle_3': 'Vous pouvez partir aussi souvent que vous le voulez.',
  'multi_trip:modal:p:with_multi_trip_title': 'Avec une police annuelle voyages multiples :',
  'multi_trip:modal:p:with_multi_trip_content_1':
    'Vous pouvez faire autant de voyages que vous voulez pendant un an, à condition qu’aucun ne dépasse la durée choisie.',
  'ca:multitrip:modal:p:example':
    '<b>Par exemple,</b> si vous prévoyez des voyages de 5, 12 et 20 jours, choisissez 20 jours. Les trois voyages sont couverts.',
  'multi_trip:modal:p:with_multi_trip_content_2':
    'La couverture commence chaque fois que vous quittez votre province. Elle prend fin à votre retour, ou à 23 h 59 à la date d’expiration de la police.',
  'multi_trip:modal:p:with_multi_trip_content_3':
    'Au Canada, hors de votre province, la couverture se poursuit au-delà de la durée choisie, jusqu’à l’expiration de la police.',
  'multi_trip:modal:p:with_multi_trip_content_4':
    'À l’extérieur du Canada, la couverture s’applique pendant la durée choisie, à compter du jour où vous quittez le Canada.',
  'multi_trip:modal:p:what_multi_trip_title': 'Qu’est-ce qu’une police annuelle voyages multiples?',
  'multi_trip:modal:p:what_multi_trip_content':
    'C’est une seule police qui couvre tous vos voyages de l’année. Vous l’achetez une fois et n’avez pas besoin d’une nouvelle police à chaque voyage.',
  'multi_trip:modal:p:longest_trip_title':
    'Pourquoi demandons-nous la durée de votre plus long voyage?',
  'multi_trip:modal:p:longest_trip_content':
    'La police couvre chaque voyage jusqu’à la durée que vous choisissez : 10, 20, 35 ou 60 jours. Une durée plus longue coûte plus cher. Choisissez donc celle qui convient à votre plus long voyage.',

  // Top-up: the existing plan
  'top_up:p:same_plan_title': 'Tous les voyageurs ont-ils la même assurance?',
  'top_up:p:same_plan_text':
    'Pour avoir droit à un complément Velko, tous les voyageurs doivent être couverts par le même assureur pendant la première partie du voyage. S’ils ont des assurances différentes, vous pouvez acheter une police distincte pour chacun.',
  'top_up:p:title': 'Votre assurance actuelle',
  'top_up:p:text':
    'Parlez-nous de votre assurance actuelle pour que nous puissions calculer le nombre de jours de couverture qu’il vous faut en plus.',
  'ca:top_up:p:learn_more': 'En savoir plus sur le complément',
  'top_up:p:length_of_trip': 'Durée totale du voyage :',
  'top_up:p:number_of_days': 'Nombre de jours couverts par votre assureur actuel :',
  'top_up:p:ex_text': 'p. ex. 5',
  'top_up:p:trip_length_error':
    'Le nombre de jours couverts par votre assureur actuel doit être d’au moins 1 et ne peut pas dépasser la durée du voyage.',
  'top_up:p:existing_provider': 'Nom de votre assureur actuel :',
  'top_up:p:ex_card_name': 'p. ex. nom de la carte de crédit',
  'top_up:p:provider_error': 'Le nom de l’assureur ne peut pas dépasser 20 caractères.',
  'top_up:p:day_needed': 'Complément requis :',
  'top_up:modal:p:what_topup_title': 'Qu’est-ce qu’un complément?',
  'top_up:modal:p:what_topup_text':
    'Un complément ajoute des jours de couverture pour soins médicaux d’urgence à une assurance que vous avez déjà, comme celle de votre carte de crédit. Il commence lorsque cette assurance prend fin.',
  'top_up:modal:p:terms_title': 'Détails du complément',
  'top_up:modal:p:terms_1': 'La couverture commence :',
  'top_up:modal:p:terms_2': 'le lendemain de la date d’expiration de l’autre assurance; ou',
  'top_up:modal:p:terms_3':
    'si l’autre assurance est annuelle, le lendemain de la fin de sa durée maximale par voyage.',
  'top_up:modal:p:terms_4':
    'Si une maladie ou une blessure survient pendant que l’autre assurance vous couvre, votre complément paie les frais admissibles dès le jour où il commence, comme si elle était survenue ce jour-là, sauf si une autre assurance les paie.',
  'top_up:modal:p:terms_5':
    'Les frais engagés avant le jour où votre complément commence ne sont pas couverts.',
  'top_up_expired:p:title': 'Complément expiré',
  'top_up_expired:p:text':
    'L’assurance que vous voulez compléter est déjà expirée. Vous pouvez couvrir le reste de votre voyage avec une police voyage unique achetée après le départ.',
  'top_up_expired:button:buy_single_trip': 'Acheter une police voyage unique',

  // Emergency medical coverage
  'ca:emergency_medical:p:title': 'Soins médicaux d’urgence en voyage',
  'ca:emergency_medical:p:text':
    'Jusqu’à <bold>10 000 000 $</bold><sup>1</sup> de couverture par voyageur pour les frais médicaux d’urgence admissibles<sup>2</sup>, y compris ceux liés à la COVID-19.',
  'ca:travel_insurance:p:covid_modal:link': 'La COVID-19 est-elle couverte?',
  'ca:travel_insurance:p:covid_modal:title': 'La COVID-19 est-elle couverte?',
  'ca:travel_insurance:p:covid_modal:text':
    'Oui. Si vous avez acheté votre police le 1er octobre 2022 ou après, elle couvre les urgences médicales liées à la COVID-19, que vous ayez reçu un vaccin ou non.',
  'ca:emergency_medical:p:deductible_title': 'Choisissez votre franchise ($ US)',
  'ca:emergency_medical:p:deductible_text':
    'Conseil : plus la <u>franchise</u> est basse, moins vous payez de votre poche.',
  'ca:deductible_modal:p:what_deductible_title': 'Franchise',
  'ca:deductible_modal:p:what_deductible_text':
    'La franchise est la part des frais admissibles que vous payez de votre poche lorsque vous présentez une demande de règlement admissible. Pour toutes les assurances médicales, elle s’applique aux frais qui restent après le paiement de votre régime d’assurance maladie provincial ou territorial. Elle s’applique par personne assurée et par trouble médical ou événement.\r\n\r\nChez Velko, toutes les demandes de règlement pour soins médicaux en voyage comportent une franchise de 300 $ US. Vous pouvez l’éliminer en payant un peu plus à l’achat de la police, ou choisir une franchise plus élevée pour réduire votre prime.',
  'ca:emergency_medical:p:traveller_title': 'Voyageurs',
  'ca:emergency_medical:p:whats_covered': 'Ce qui est couvert',
  'ca:emergency_medical_plan:p:hospital_service': 'Services hospitaliers',
  'ca:emergency_medical_plan:p:ambulance_service': 'Services d’ambulance',
  'ca:emergency_medical_plan:p:prescription_drug': 'Médicaments sur ordonnance',
  'ca:emergency_medical_plan:p:emergency_air': 'Transport aérien d’urgence',
  'ca:emergency_medical_plan:p:return_children': 'Retour des enfants et des animaux',
  'ca:emergency_medical:p:see_full_list': 'Voir la liste complète des couvertures',
  'ca:emergency_medical:p:whats_not_covered': 'Ce qui n’est pas couvert',
  'ca:emergency_medical:p:not_covered_content_1': 'Troubles médicaux préexistants instables',
  'ca:emergency_medical:p:not_covered_content_2': 'Maladie en phase terminale',
  'ca:emergency_medical:p:not_covered_content_3': 'Actes de guerre et de terrorisme',
  'ca:emergency_medical:p:not_covered_content_4': 'Suivi de grossesse',
  'ca:emergency_medical:p:not_covered_content_5': 'Abus d’alcool ou de drogues',
  'ca:emergency_medical:p:not_covered_content_6': 'Soins non urgents',
  'ca:emergency_medical:p:not_covered_content_7':
    'Soins continus, réadaptation ou examens de contrôle',
  'ca:emergency_medical:p:exclusion_note': 'Pour la liste complète des exclusions, consultez le',
  'ca:emergency_medical:p:exclusion_wording': 'libellé de la police',
  'ca:emergency_medical:link:see_notes': 'Voir les notes',
  'ca:emergency_medical:link:hide_notes': 'Masquer les notes',
  'ca:emergency_medical:p:notes_1':
    '(1) La couverture est limitée à 50 000 $ pour un voyageur qui n’a pas de régime d’assurance maladie provincial ou territorial.',
  'ca:emergency_medical:p:notes_2':
    '(2) Si un voyageur a 60 ans ou plus, ou si le voyage dure 35 jours ou plus, vous pouvez ajouter à l’écran suivant la couverture des troubles médicaux préexistants instables. Sinon, elle est incluse. Pour un Complément – voyage unique, seuls les jours qu’il couvre comptent.',

  // Coverage table of emergency medical
  'ca:emergency_medical_detail:p:title': 'Détails de la couverture',
  'ca:emergency_medical_detail:p:sub_title': 'Soins médicaux en voyage',
  'ca:emergency_medical_detail:p:section1_column_heading_1': 'Prestations médicales<sup>1</sup>',
  'ca:emergency_medical_detail:p:column_heading_2': 'Couverture max.<sup>2</sup>',
  'ca:emergency_medical_detail:p:section1_row1_text_1': 'Services hospitaliers',
  'ca:emergency_medical_detail:p:section1_row1_text_2': '10 000 000 $',
  'ca:emergency_medical_detail:p:section1_row2_text_1': 'Soins d’un médecin',
  'ca:emergency_medical_detail:p:section1_row2_text_2': '10 000 000 $',
  'ca:emergency_medical_detail:p:section1_row2_text_21': '10 000 000 $',
  'ca:emergency_medical_detail:p:section1_row2_text_22':
    'Physiothérapie et chiropratique : jusqu’à 300 $ chacune<sup>3</sup>',
  'ca:emergency_medical_detail:p:section1_row3_text_1': 'Services d’ambulance',
  'ca:emergency_medical_detail:p:section1_row3_text_2': '10 000 000 $',
  'ca:emergency_medical_detail:p:section1_row4_text_1': 'Médicaments sur ordonnance',
  'ca:emergency_medical_detail:p:section1_row4_text_2': '10 000 000 $',
  'ca:emergency_medical_detail:p:section1_row5_text_11': 'Soins dentaires :',
  'ca:emergency_medical_detail:p:section1_row5_text_12': 'Coup accidentel au visage',
  'ca:emergency_medical_detail:p:section1_row5_text_13': 'Autres',
  'ca:emergency_medical_detail:p:section1_row5_text_21': '-',
  'ca:emergency_medical_detail:p:section1_row5_text_22': '10 000 000 $',
  'ca:emergency_medical_detail:p:section1_row5_text_23': '500 $',
  'ca:emergency_medical_detail:p:section1_row6_text_1': 'Allocation d’hospitalisation',
  'ca:emergency_medical_detail:p:section1_row6_text_2': '75 $ par jour',
  'ca:emergency_medical_detail:p:section1_row7_text_1': 'Retour des enfants et des animaux',
  'ca:emergency_medical_detail:p:section1_row7_text_2': 'Inclus',
  'ca:emergency_medical_detail:p:section1_row8_text_1': 'Garde d’enfants',
  'ca:emergency_medical_detail:p:section1_row8_text_2': 'Jusqu’à 5 000 $',
  'ca:emergency_medical_detail:p:section1_row9_text_1': 'Rapatriement',
  'ca:emergency_medical_detail:p:section1_row9_text_2': 'Jusqu’à 6 000 $',
  'ca:emergency_medical_detail:p:section1_row10_text_1': 'Retard de vol',
  'ca:emergency_medical_detail:p:section1_row10_text_2': 'Jusqu’à 900 $',
  'ca:emergency_medical_detail:p:section1_notes_1':
    '(1) Sous réserve de la franchise, s’il y a lieu.',
  'ca:emergency_medical_detail:p:section1_notes_2':
    '(2) Par voyageur et par voyage. Des conditions, des exclusions et des restrictions peuvent s’appliquer.',
  'ca:emergency_medical_detail:p:section1_notes_3':
    '(3) Lorsqu’un médecin prescrit ces soins en raison d’une urgence couverte.',
  'ca:emergency_medical_detail:p:section1_notes_wording':
    'Consultez le <u>libellé de la police</u> pour en savoir plus.',
  'ca:emergency_medical_detail:p:notes_wording':
    'Consultez le <u>libellé de la police</u> pour en savoir plus.',
  'ca:emergency_medical_detail:p:section2_column_heading_1': 'Transport d’urgence<sup>4</sup>',
  'ca:emergency_medical_detail:p:section2_row1_text_1': 'Transport aérien d’urgence',
  'ca:emergency_medical_detail:p:section2_row1_text_2': '{{value}} $',
  'ca:emergency_medical_detail:p:section2_row2_text_1': 'Accompagnement médical',
  'ca:emergency_medical_detail:p:section2_row2_text_2': 'Inclus',
  'ca:emergency_medical_detail:p:section2_row3_text_1': 'Retour d’un compagnon de voyage',
  'ca:emergency_medical_detail:p:section2_row3_text_2': 'Inclus',
  'ca:emergency_medical_detail:p:section2_row4_text_1': 'Sauvetage en montagne ou en mer',
  'ca:emergency_medical_detail:p:section2_row4_text_2': '{{value}} $',
  'ca:emergency_medical_detail:p:section2_row5_text_1': 'Visite d’un proche à votre chevet',
  'ca:emergency_medical_detail:p:section2_row5_text_2': 'Jusqu’à 3 000 $',
  'ca:emergency_medical_detail:p:section2_row6_text_1': 'Repas et hébergement',
  'ca:emergency_medical_detail:p:section2_row6_text_2': 'Jusqu’à 3 500 $<sup>5</sup>',
  'ca:emergency_medical_detail:p:section2_row7_text_1': 'Retour de votre véhicule',
  'ca:emergency_medical_detail:p:section2_row7_text_2': 'Jusqu’à 2 000 $',
  'ca:emergency_medical_detail:p:section2_row8_text_1': 'Retour de vos bagages',
  'ca:emergency_medical_detail:p:section2_row8_text_2': 'Jusqu’à 500 $',
  'ca:emergency_medical_detail:p:section2_notes_4':
    '(4) La société d’assistance doit d’abord approuver et organiser le transport.',
  'ca:emergency_medical_detail:p:section2_notes_5':
    '(5) Jusqu’à 350 $ par jour, lorsqu’une urgence médicale retarde votre retour.',
  'ca:emergency_medical_detail:p:section3_column_heading_1': 'Autres prestations',
  'ca:emergency_medical_detail:p:section3_row1_text_1': 'Assistance voyage 24 heures sur 24',
  'ca:emergency_medical_detail:p:section3_row1_text_2': 'Inclus',
  'ca:emergency_medical_detail:p:section3_row2_text_1': 'Interprète au téléphone',
  'ca:emergency_medical_detail:p:section3_row2_text_2': 'Inclus',
  'ca:emergency_medical_detail:p:section3_row3_text_11': 'Remplacement :<sup>6</sup>',
  'ca:emergency_medical_detail:p:section3_row3_text_12': 'Lunettes ou lentilles cornéennes',
  'ca:emergency_medical_detail:p:section3_row3_text_13': 'Appareils auditifs',
  'ca:emergency_medical_detail:p:section3_row3_text_14': 'Médicaments sur ordonnance',
  'ca:emergency_medical_detail:p:section3_row3_text_21': '-',
  'ca:emergency_medical_detail:p:section3_row3_text_22': 'Jusqu’à 200 $',
  'ca:emergency_medical_detail:p:section3_row3_text_23': 'Jusqu’à 200 $',
  'ca:emergency_medical_detail:p:section3_row3_text_24': 'Jusqu’à 50 $',
  'ca:emergency_medical_detail:p:section3_row4_text_1':
    'Location de béquilles ou d’un fauteuil roulant',
  'ca:emergency_medical_detail:p:section3_row4_text_2': 'Inclus',
  'ca:emergency_medical_detail:p:section3_row5_text_1': 'Visites de suivi',
  'ca:emergency_medical_detail:p:section3_row5_text_2': 'Jusqu’à 3 visites<sup>7</sup>',
  'ca:emergency_medical_detail:p:section3_row6_text_1': 'Soins infirmiers privés',
  'ca:emergency_medical_detail:p:section3_row6_text_2': 'Jusqu’à 5 000 $<sup>8</sup>',
  'ca:emergency_medical_detail:p:section3_row7_text_1': 'Retour tardif',
  'ca:emergency_medical_detail:p:section3_row7_text_2': 'Jusqu’à 72 heures<sup>9</sup>',
  'ca:emergency_medical_detail:p:section3_row8_text_1': 'Hospitalisation à la date de retour',
  'ca:emergency_medical_detail:p:section3_row8_text_2': 'Inclus<sup>10</sup>',
  'ca:emergency_medical_detail:p:section3_row9_text_1': 'Urgences médicales liées à la COVID-19',
  'ca:emergency_medical_detail:p:section3_row9_text_2': 'Inclus<sup>11</sup>',
  'ca:emergency_medical_detail:p:section3_row10_text_1': 'Messages urgents à votre famille',
  'ca:emergency_medical_detail:p:section3_row10_text_2': 'Inclus',
  'ca:emergency_medical_detail:p:section3_notes_6':
    '(6) Lorsque l’article est perdu, volé ou brisé pendant votre voyage.',
  'ca:emergency_medical_detail:p:section3_notes_7':
    '(7) Dans les 14 jours suivant l’urgence, et avant votre retour à la maison.',
  'ca:emergency_medical_detail:p:section3_notes_8':
    '(8) Lorsqu’un médecin les prescrit après une hospitalisation.',
  'ca:emergency_medical_detail:p:section3_notes_9':
    '(9) Votre couverture se poursuit si un retard indépendant de votre volonté vous fait rentrer plus tard.',
  'ca:emergency_medical_detail:p:section3_notes_10':
    '(10) Votre couverture se poursuit jusqu’à votre sortie de l’hôpital, puis pendant 72 heures.',
  'ca:emergency_medical_detail:p:section3_notes_11': '(11) Que vous ayez reçu un vaccin ou non.',

  // Emergency medical coverage, short form
  'travel_medical:p:title': 'Soins médicaux d’urgence en voyage',
  'travel_medical:p:text':
    'Jusqu’à <bold>10 000 000 $</bold><sup>1</sup> de couverture par voyageur pour les frais médicaux d’urgence admissibles.',
  'travel_medical:p:multi_trip_text':
    'Pour votre <pink>police voyages multiples de {{days}} jours :</pink>',
  'travel_medical:p:traveller_title': 'Voyageurs',
  'travel_medical:p:whats_covered': 'Ce qui est couvert',
  'travel_medical:p:covered_content_title': 'Sont couverts, entre autres :',
  'travel_medical:p:covered_content_1': 'Services hospitaliers',
  'travel_medical:p:covered_content_2': 'Soins d’un médecin',
  'travel_medical:p:covered_content_3': 'Services d’ambulance',
  'travel_medical:p:covered_content_4': 'Médicaments sur ordonnance',
  'travel_medical:p:covered_content_5': 'Soins dentaires d’urgence',
  'travel_medical:p:covered_content_6': 'Transport aérien d’urgence',
  'travel_medical:p:covered_content_7': 'Retour des enfants et des animaux',
  'travel_medical:p:whats_not_covered': 'Ce qui n’est pas couvert',
  'travel_medical:p:not_covered_content_title': 'Sont exclus, entre autres :',
  'travel_medical:p:not_covered_content_1': 'Troubles médicaux préexistants instables',
  'travel_medical:p:not_covered_content_2': 'Maladie en phase terminale',
  'travel_medical:p:not_covered_content_3': 'Participation à des actes de guerre ou de terrorisme',
  'travel_medical:p:not_covered_content_4': 'Suivi de grossesse',
  'travel_medical:p:not_covered_content_5': 'Abus d’alcool ou de drogues',
  'travel_medical:p:not_covered_content_6': 'Soins non urgents',
  'travel_medical:p:not_covered_content_7': 'Soins continus, réadaptation ou examens de contrôle',
  'travel_medical:p:not_covered_content_8': 'Voyage entrepris contre l’avis d’un médecin',
  'travel_medical:link:see_notes': 'Voir les notes',
  'travel_medical:link:hide_notes': 'Masquer les notes',
  'travel_medical:p:notes_1':
    '(1) La couverture est limitée à 50 000 $ pour un voyageur qui n’a pas de régime d’assurance maladie provincial ou territorial.',
  'travel_medical:p:notes_2': '(2) Sous réserve de la franchise, s’il y a lieu.',
  'travel_medical:p:notes_3':
    '(3) Si un voyageur a 60 ans ou plus, ou si le voyage dure 35 jours ou plus, vous pouvez ajouter la couverture des troubles médicaux préexistants instables. Sinon, elle est incluse.',

  // Deductible
  'travel_deductible:modal:p:title': 'Franchise',
  'travel_deductible:modal:p:text_1':
    'La franchise est la part d’une demande de règlement admissible que vous payez vous-même. L’assureur paie le reste.',
  'travel_deductible:modal:p:text_2':
    'Votre police comporte une franchise de 300 $. Vous pouvez payer un peu plus pour ne pas en avoir.',
  'travel_deductible:modal:p:text_3':
    'Avec une franchise de 1 000 $ ou de 5 000 $, votre police coûte moins cher.',
  'travel_deductible:modal:p:choose_deductible_text': 'Choisissez votre franchise :',
  'travel_deductible:modal:p:deductible_notes':
    'Les franchises sont en dollars américains. Elles s’appliquent par personne assurée et par trouble médical ou événement.',

  // Optional coverages
  'ca:p:optional_coverage': 'Couverture facultative',
  'ca:p:add_coverage': 'Ajouter la couverture pour :',
  'travel_optional_coverages:p:title': 'Couvertures facultatives',
  'travel_optional_coverages:p:title_select_coverages': 'Voulez-vous ajouter une couverture?',
  'travel_optional_coverages:p:title_select_deductible': 'Voulez-vous changer votre franchise?',
  'travel_optional_coverages:button:can_int': 'Annulation et interruption de voyage',
  'travel_optional_coverages:button:int': 'Interruption de voyage',
  'travel_optional_coverages:button:baggage': 'Protection des bagages',
  'travel_optional_coverages:button:deductible': 'Franchise',

  // Unstable pre-existing condition
  'travel_unstable:p:title': 'Trouble médical préexistant instable',
  'ca:travel_unstable:p:optional_coverage': 'Couverture facultative',
  'ca:travel_unstable:p:content_1':
    'Nous recommandons cette couverture si un voyageur a un trouble médical préexistant instable. Elle couvre les urgences causées par ce trouble, jusqu’à <bold>10 000 000 $</bold>. Les troubles stables sont déjà couverts. Avant 60 ans, elle n’est nécessaire que pour un voyage de 35 jours ou plus. Pour un Complément – voyage unique, seuls les jours qu’il couvre comptent. <pink>En savoir plus</pink>',
  'travel_unstable:p:content_multitrip_text_1': 'Votre police',
  'travel_unstable:p:content_multitrip_text_2': 'voyages multiples de {{days}} jours',
  'travel_unstable:p:content_multitrip_text_3':
    'peut inclure cette couverture pour les voyageurs suivants :',
  'ca:travel_unstable:p:recommended': '(Recommandé)',
  'travel_unstable:p:text':
    'Couvre les urgences causées par un trouble médical préexistant qui n’est pas stable.',
  'travel_unstable:p:content_who_need_it': 'Qui en a besoin?',
  'travel_unstable:p:content_2':
    'Les voyageurs de 60 ans ou plus dont le trouble médical n’était pas stable dans les 180 jours avant le départ.',
  'travel_unstable:p:content_3':
    'Les voyageurs de 59 ans ou moins qui partent pour 35 jours ou plus et dont le trouble médical n’était pas stable dans les 90 jours avant le départ.',
  'travel_unstable:p:content_important':
    'Important : sans cette couverture, les urgences causées par un trouble instable ne sont pas couvertes.',
  'travel_unstable:modal:p:title': 'Trouble médical préexistant instable',
  'travel_unstable:modal:p:sub_title': 'Détails de la couverture',
  'travel_unstable:modal:p:title_who_need_it': 'Qui en a besoin?',
  'travel_unstable:modal:p:content_who_need_it_1': 'Si vous avez 59 ans ou moins',
  'travel_unstable:modal:p:content_who_need_it_2':
    ', et que votre voyage dure 35 jours ou plus, vous avez besoin de cette couverture pour tout trouble médical préexistant qui n’était pas stable dans les 90 jours avant votre départ. Pour un voyage plus court, vous n’en avez pas besoin. Pour un Complément – voyage unique, seuls les jours qu’il couvre comptent.',
  'travel_unstable:modal:p:content_who_need_it_3': 'Si vous avez 60 ans ou plus,',
  'travel_unstable:modal:p:content_who_need_it_4':
    'vous avez besoin de cette couverture pour tout trouble médical préexistant qui n’était pas stable dans les 180 jours avant votre départ : symptôme nouveau ou aggravé, nouveau traitement ou nouvelle dose, séjour à l’hôpital ou examen en attente. Un trouble apparu ou modifié dans les 7 jours avant votre départ n’est pas couvert.',
  'travel_unstable:modal:p:title_benefits': 'Prestations',
  'travel_unstable:modal:p:title_benefits_max_limit': 'Maximum : 10 millions de dollars',
  'travel_unstable:modal:p:content_benefits':
    'Cette couverture paie les frais admissibles d’une urgence médicale causée par votre trouble médical préexistant instable, comme votre assurance médicale d’urgence le fait pour toute autre urgence.',
  'travel_unstable:modal:p:title_conditions': 'Conditions',
  'travel_unstable:modal:p:content_conditions_1':
    '1. Vous devez acheter cette couverture en même temps que votre assurance médicale d’urgence.',
  'travel_unstable:modal:p:content_conditions_2':
    '2. Votre état de santé doit vous permettre de voyager le jour de votre départ.',
  'travel_unstable:modal:p:content_conditions_3':
    '3. La franchise choisie pour votre assurance médicale d’urgence s’applique aussi à cette couverture.',
  'travel_unstable:modal:p:title_exclusions': 'Exclusions',
  'travel_unstable:modal:p:content_exclusions':
    'Toutes les exclusions de votre assurance médicale d’urgence s’appliquent, sauf celle des troubles médicaux préexistants instables. De plus, cette couverture ne paie rien pour :',
  'travel_unstable:modal:p:content_exclusions_1':
    '1. si vous avez 60 ans ou plus, tout trouble pour lequel, dans les 7 jours avant votre départ, vous avez :',
  'travel_unstable:modal:p:content_exclusions_1a':
    'a) eu un nouveau symptôme ou un symptôme aggravé;',
  'travel_unstable:modal:p:content_exclusions_1b':
    'b) eu un nouveau traitement ou une modification; ou',
  'travel_unstable:modal:p:content_exclusions_1c': 'c) séjourné à l’hôpital.',
  'travel_unstable:modal:p:content_exclusions_refer_definitions':
    'Consultez les définitions suivantes :',
  'travel_unstable:modal:p:content_exclusions_refer_definitions_text':
    '<em>Affection mineure</em>, <em>hospitalisation</em>, <em>modification</em>, <em>stable</em>, <em>traitement</em>, <em>trouble médical</em>, <em>trouble médical préexistant</em> et <em>urgence</em>.',

  // Trip cancellation and interruption
  'ca:travel_trip_can_int:p:title': 'Annulation et interruption de voyage',
  'ca:travel_trip_can_int:p:text':
    'Protégez les voyageurs, chacun pour les montants ci-dessous, contre les imprévus qui pourraient les obliger à annuler ou à interrompre leur voyage.',
  'ca:travel_trip_can_int:p:can_coverage_text':
    'Choisissez le montant de couverture pour l’annulation de voyage :',
  'ca:travel_trip_can_int:p:int_coverage_text': '(Comprend l’interruption de voyage :',
  'ca:travel_trip_can_int:p:enable_cfar': 'Ajouter l’annulation pour toute raison? (Facultatif)',
  'ca:travel_trip_can_int:p:enable_cfar_note':
    'Récupérez jusqu’à 50 % de vos frais admissibles, peu importe la raison, si vous annulez plus de 10 jours avant votre départ.',
  'ca:travel_trip_can_int:p:add_coverage':
    'Ajouter l’annulation et l’interruption de voyage pour :',
  'ca:travel_trip_can_int:p:modal_cfar_title': 'Annulation pour toute raison',
  'ca:travel_trip_can_int:p:modal_cfar_subtitle':
    'Cette option est un avenant à l’assurance annulation et interruption de voyage. Elle ne se vend pas seule.',
  'ca:travel_trip_can_int:p:modal_cfar_benefit_title': 'Prestations',
  'ca:travel_trip_can_int:p:modal_cfar_benefit_text':
    'Si vous annulez votre voyage pour une raison que l’assurance ne couvre pas, cette option paie jusqu’à 50 % de vos frais prépayés non remboursables ou 50 % de votre montant de couverture, selon le moins élevé des deux.',
  'ca:travel_trip_can_int:p:modal_cfar_condition_title': 'Conditions',
  'ca:travel_trip_can_int:p:modal_cfar_condition_text':
    'Vous devez acheter cette option dans les 10 jours suivant votre premier paiement pour le voyage, ou avant que des frais d’annulation s’appliquent. Vous devez annuler le voyage plus de 10 jours avant votre départ.',
  'travel_trip_can_int:modal:p:select_amount_text': 'Choisissez un montant de couverture :',
  'travel_trip_can_int:modal:p:coverage_amount_text':
    'Montant de couverture, annulation de voyage :',
  'travel_trip_can_int:modal:p:coverage_travellers_text':
    'Qui voulez-vous assurer pour l’annulation et l’interruption de voyage?',
  'travel_trip_can_int_alert:p:title': 'Remplacer l’interruption de voyage?',
  'travel_trip_can_int_alert:p:text':
    'L’assurance annulation et interruption de voyage comprend déjà l’interruption de voyage. Si vous l’ajoutez, elle remplacera l’interruption de voyage que vous avez choisie.',

  // Notes on trip cancellation and interruption
  'travel_can_int:modal:p:notes_title_1': 'Assurance annulation et interruption de voyage',
  'travel_can_int:modal:p:notes_title_2':
    'Assurance interruption de voyage seulement – voyage unique',
  'travel_can_int:modal:p:notes_text_1':
    'Il y a annulation de voyage lorsqu’un événement survenu avant votre départ vous fait annuler votre voyage.',
  'travel_can_int:modal:p:notes_text_2':
    'Il y a interruption de voyage lorsqu’un événement survenu à la date de votre départ ou après interrompt ou retarde votre voyage.',
  'travel_can_int:modal:p:notes_eligibility_title': 'Admissibilité',
  'travel_can_int:modal:p:notes_eligibility_text':
    'Vous pouvez acheter cette assurance si vous habitez au Canada, ou si vous visitez le Canada et y êtes déjà. Votre voyage doit commencer au Canada.',
  'travel_can_int:modal:p:notes_max_limit_title':
    'Maximum : le montant de couverture indiqué dans la demande d’assurance',
  'travel_can_int:modal:p:notes_max_limit_text':
    'Le montant de couverture est le maximum que l’assureur paie en tout pour chaque personne assurée par la police. De ce montant, les repas et l’hébergement supplémentaires sont limités à 350 $ par jour, et le retour d’un véhicule, à 2 000 $.',

  // Trip interruption
  'ca:travel_trip_int:p:title': 'Interruption de voyage',
  'ca:travel_trip_int:p:text':
    'Protégez les voyageurs contre les imprévus qui pourraient interrompre ou perturber leur voyage après le départ.',
  'ca:travel_trip_int:p:int_coverage_text': 'Interruption de voyage :',
  'travel_trip_int:modal:p:text': 'Choisissez un montant de couverture :',
  'travel_trip_int:modal:p:coverage_amount_text': 'Montant de couverture, interruption de voyage :',
  'travel_trip_int:modal:p:coverage_travellers_text':
    'Qui voulez-vous assurer pour l’interruption de voyage?',
  'travel_trip_int_alert:p:title': 'L’interruption de voyage est déjà incluse',
  'travel_trip_int_alert:p:text':
    'Vous avez choisi l’assurance annulation et interruption de voyage, qui comprend déjà l’interruption de voyage. Vous n’avez pas besoin de l’ajouter.',

  // Baggage
  'ca:travel_baggage:p:title': 'Protection des bagages',
  'ca:travel_baggage:p:subtext':
    'Couvre vos bagages jusqu’à 1 500 $ par voyageur, ou 3 000 $ en tout avec le plan Famille et amis.',
  'travel_baggage:p:add_traveller': 'Ajouter la protection des bagages pour :',
  'travel_baggage:p:family': 'Famille',
  'travel_baggage:p:title': 'Protection des bagages',
  'travel_baggage:p:back_side_1':
    'Maximum : 1 500 $ par personne assurée, jusqu’à 3 000 $ pour la famille',
  'travel_baggage:p:back_side_2': 'Prestations',
  'travel_baggage:p:back_side_3': 'Bagages et effets personnels',
  'travel_baggage:p:back_side_4':
    'Cette couverture paie les bagages et les effets personnels perdus, endommagés, détruits ou volés pendant le transport, jusqu’à 500 $ par article.',
  'travel_baggage:p:back_side_5': 'Argent comptant',
  'travel_baggage:p:back_side_6':
    'Cette couverture remplace jusqu’à 100 $ en argent comptant perdu à la suite d’un vol.',
  'travel_baggage:p:back_side_7': 'Retard des bagages',
  'travel_baggage:p:back_side_8':
    'Si vos bagages enregistrés arrivent avec plus de 12 heures de retard, cette couverture paie jusqu’à 400 $ pour les vêtements et les articles de toilette qu’il vous faut d’ici là.',
  'travel_baggage:p:back_side_9': 'Exclusions',
  'travel_baggage:p:back_side_10': 'Cette couverture ne paie pas :',
  'travel_baggage:p:back_side_11':
    '1. l’usure, les défauts et les dommages causés par les insectes ou la moisissure;',
  'travel_baggage:p:back_side_12':
    '2. les articles laissés à la vue dans un véhicule, ou dans un véhicule non verrouillé;',
  'travel_baggage:p:back_side_13':
    '3. les véhicules, les vélos, les animaux, les billets et les documents autres qu’un passeport;',
  'travel_baggage:p:back_side_14':
    '4. les bijoux, les appareils photo et les appareils électroniques dans les bagages enregistrés;',
  'travel_baggage:p:back_side_15':
    '5. une perte ou un vol qui n’a pas été signalé à la police ou au transporteur dans les 24 heures.',

  // Names of the priced plans
  'pricing:p:life_insurance': 'Assurance vie',
  'pricing:p:critical_illness_insurance': 'Assurance maladies graves',
  'pricing:p:cancer_insurance': 'Assurance cancer',
  'pricing:p:accident_insurance': 'Assurance D&MA',
  'pricing:p:hospital_cash_insurance': 'Prestation hospitalière',
  'pricing:p:kids_insurance': 'Assurance enfants',
  'pricing:p:covid_insurance': 'Assurance COVID-19 (pandémie)',
  'pricing:p:emergency_medical_insurance': 'Assurance médicale d’urgence',
  'pricing:p:preexisting_condition': 'Troubles médicaux préexistants',
  'pricing:p:baggage': 'Bagages',
  'pricing:p:deductible_0': 'Franchise (0 $)',
  'pricing:p:deductible_300': 'Franchise (300 $)',
  'pricing:p:deductible_1000': 'Franchise (1 000 $)',
  'pricing:p:deductible_5000': 'Franchise (5 000 $)',
  'pricing:p:trip_cancellation_1000': 'Assurance annulation de voyage (1 000 $)',
  'pricing:p:trip_cancellation_3000': 'Assurance annulation de voyage (3 000 $)',
  'pricing:p:trip_cancellation_5000': 'Assurance annulation de voyage (5 000 $)',
  'pricing:p:trip_interruption_10000': 'Assurance interruption de voyage (10 000 $)',
  'pricing:p:trip_interruption_25000': 'Assurance interruption de voyage (25 000 $)',

  // Offers between the quote and its summary
  'cross_sell:p:please_note': 'Veuillez noter :',
  'cross_sell:p:charged_monthly':
    'Cette couverture est facturée chaque mois, séparément de votre police voyage. Vous pouvez la résilier en tout temps.',
  'upsell:modal:p:title': 'Un autre voyage en vue cette année?',
  'upsell:modal:p:text':
    'Passez à une police annuelle voyages multiples pour <pink>{{amount}}</pink> de plus.',
  'upsell:modal:button:upgrade': 'Passer à cette police',

  // Quote summary
  'quote_summary:p:title': 'Récapitulatif',
  'quote_summary:coverage_details': 'Détails de la couverture',
  'quote_summary:beneficiaries': 'Bénéficiaires',
  'quote_summary:p:auto_renew': 'Renouvellement automatique',
  'quote_summary:p:label': '{{title}} :',
  'quote_summary:p:save': 'Économisez {{amount}}',
  'quote_summary:p:price_changed':
    'Votre soumission a changé. Veuillez la vérifier avant de souscrire.',
  'quote_summary:unconfirmed:title': 'Nous ne pouvons pas encore confirmer votre achat',
  'quote_summary:unconfirmed:text':
    'Votre paiement a peut-être été accepté. Veuillez ne pas souscrire cette couverture une deuxième fois. Vérifiez de nouveau dans un instant, sans aucuns frais.',
  'quote_summary:unconfirmed:check': 'Vérifier de nouveau',
  'quote_summary:unconfirmed:no_new_quote':
    'Votre dernier achat n’est pas encore confirmé. Fermez cette soumission et ouvrez un produit pour le vérifier.',
  'quote_summary:p:coverage_dates': 'Dates de couverture :',
  'my_policies:p:trip_dates': 'Dates du voyage :',
  'quote_summary:due_now': 'à payer maintenant',
  'quote_summary:p:premium': 'Prime',
  'quote_summary:p:sale_tax': 'Taxe de vente',
  'quote_summary:p:sub_totals': 'Sous-total',
  'quote_summary:p:total': 'Total',
  'quote_summary:p:credit_applied': 'Crédit utilisé',
  'quote_summary:p:gift_card': 'Carte-cadeau',
  'quote_summary:p:gift_card_text': 'Votre carte-cadeau servira à payer cet achat.',
  'quote_summary:p:fido_offer': 'Offre d’un partenaire',
  'quote_summary:p:post_departure_fee': 'Supplément pour achat après le départ',
  'quote_summary:p:recurring_billing_cancel_anytime':
    'Paiement récurrent. Résiliable en tout temps.',
  'quote_summary:p:quote_number': 'Numéro de soumission',
  'quote_summary:p:type': 'Type de police',
  'quote_summary:p:4_policy': 'pour cette police',
  'quote_summary:p:travellers': 'Voyageurs',
  'quote_summary:p:destination': 'Destination',
  'quote_summary:p:destination_worldwide': 'Monde entier',
  'quote_summary:p:destination_ex_usa': 'Monde entier sauf les États-Unis',
  'quote_summary:p:travel_medical_insurance': 'Assurance médicale de voyage',
  'quote_summary:p:medical_insurance': 'Assurance médicale',
  'quote_summary:p:multitrip_title': 'Assurance annuelle voyages multiples',
  'quote_summary:p:new_multitrip_title': 'Votre nouvelle police annuelle voyages multiples',
  'quote_summary:p:new_multitrip_upgrade': 'Passer à une police annuelle voyages multiples',
  'quote_summary:p:tell_more': 'En savoir plus',
  'quote_summary:p:guaranteed_acceptance': 'Acceptation garantie',
  'quote_summary:p:need_help_text': 'Besoin d’aide? Parlez à un agent autorisé.',
  'quote_summary:p:deductible': 'Franchise',
  'quote_summary:coverage': 'Couverture',
  'quote_summary:deductible': 'Franchise',
  'quote_summary:prex_medical': 'Trouble médical préexistant',
  'quote_summary:trip_cancellation': 'Annulation de voyage',
  'quote_summary:trip_cancellation_cfar': 'Annulation de voyage, y compris pour toute raison',
  'quote_summary:trip_interruption': 'Interruption de voyage',
  'quote_summary:baggage': 'Bagages',
  'quote_summary:link:see_pricing_details': 'Voir les détails du prix',
  'quote_summary:link:hide_pricing_details': 'Masquer les détails du prix',
  'quote_summary:link:view_traveller_coverages': 'Voir la couverture de chaque voyageur',
  'quote_summary:link:hide_traveller_coverages': 'Masquer la couverture de chaque voyageur',
  'quote_summary:button:buy_policy': 'Acheter la police',
  'travel:quote_summary:p:valid_for': 'Cette soumission est valide pendant',
  'travel:quote_summary:p:valid_60_mins': 'Cette soumission est valide pendant 60 minutes.',
  'travel:quote_summary:p:rates_change': 'Les tarifs peuvent changer par la suite.',
  'travel:quote_summary:p:discount_foot_note': 'Tout rabais est déjà compris dans le prix.',
  'travel:quote_summary:p:insurance_provider': 'Offerte par',
  'travel:quote_summary:p:insurance_underwriter': 'Assureur',
  'travel:quote_summary:p:claim_administrator': 'Gestionnaire des demandes de règlement',
  'travel:quote_summary:p:lloyds_fineprint':
    'Cette assurance est administrée par MSH INTERNATIONAL (CANADA) LTD, mandataire agréé du Lloyd’s.',
  'travel:quote_summary:p:quebec_lloyd_claim_address': contacts.pandemicClaimsAddress,
  'travel:quote_summary:p:quebec_tugo_footnote':
    'Si vous habitez au Québec, vous pouvez envoyer votre demande de règlement à TuGo par la poste ou par courriel :',
  'travel:quote_summary:p:quebec_tugo_claim_address': contacts.travelClaimsAddress,
  'travel:quote_summary:p:quebec_tugo_email': contacts.travelClaimsEmail,

  // Who handles the claims of a policy
  'provider:description:tugo': `Les demandes de règlement de cette assurance sont traitées par TuGo. Au Canada ou aux États-Unis, appelez au ${contacts.travelClaimsPhoneNorthAmerica}. Ailleurs, appelez à frais virés au ${contacts.travelClaimsPhoneCollect}.`,
  'provider:description:ia': `Les demandes de règlement de cette assurance sont traitées par iA Groupe financier. Appelez au ${contacts.groupLifeClaimsPhone} ou écrivez à ${contacts.groupLifeClaimsEmail}.`,
  'provider:description:teachers_life': `Les demandes de règlement de cette assurance sont traitées par Teachers Life. Appelez au ${contacts.termLifeClaimsPhoneTollFree} ou écrivez à ${contacts.termLifeClaimsEmail}.`,
  'provider:description:aig_canada': `Les demandes de règlement de cette assurance sont traitées par AIG. Appelez au ${contacts.incomeAndHospitalClaimsPhone} ou écrivez à ${contacts.incomeAndHospitalClaimsEmail}.`,
  'provider:description:msh_canada': `Les demandes de règlement de cette assurance sont traitées par MSH INTERNATIONAL (CANADA) LTD, mandataire agréé du Lloyd’s. Au Canada ou aux États-Unis, appelez au ${contacts.kidsAndPandemicClaimsPhoneNorthAmerica}. Ailleurs, appelez à frais virés au ${contacts.kidsAndPandemicClaimsPhoneCollect}.`,
  'provider:description:msh_kids_canada': `Les demandes de règlement de cette assurance sont traitées par MSH INTERNATIONAL (CANADA) LTD, mandataire agréé du Lloyd’s. Appelez au ${contacts.kidsAndPandemicClaimsPhoneNorthAmerica} ou écrivez à ${contacts.kidsAndPandemicClaimsEmail}.`,
  'provider:description:test': `Des questions sur cette assurance? Appelez-nous au ${contacts.supportPhoneTollFree}.`,

  // Payment
  'quote_payment:p:title': 'Choisissez un mode de paiement',
  'quote_payment:p:ending_text': 'Se terminant par *',
  'quote_payment:p:add_new_card_text': 'Ajouter une nouvelle carte',
  'quote_payment:p:paying_with': 'Paiement par',
  'quote_payment:p:cc_text': 'Carte de crédit',
  'quote_payment:p:cc_details_text': 'Entrez les détails de la carte',
  'quote_payment:p:cc_number_text': 'Numéro de carte',
  'quote_payment:p:cc_expiry_text': 'Date d’expiration',
  'quote_payment:p:cc_expiry_mmyy_text': 'MM/AA',
  'quote_payment:p:cc_cvc_text': 'Code de sécurité (CVC)',
  'quote_payment:p:cc_number_invalid': 'Veuillez vérifier le numéro de la carte.',
  'quote_payment:p:cc_expiry_invalid': 'Veuillez vérifier la date d’expiration.',
  'quote_payment:p:cc_info_required': 'Veuillez entrer tous les détails de la carte.',
  'quote_payment:button:add_card': 'Ajouter la carte',
  'quote_payment:button:complete_purchase': 'Terminer l’achat',
  'quote_payment:p:applepay_not_support': 'Apple Pay n’est pas offert',
  'quote_payment:p:applepay_not_support_text':
    'Vous ne pouvez pas utiliser Apple Pay sur cet appareil. Veuillez choisir un autre mode de paiement.',
  'quote_payment:p:androidpay_not_support': 'Google Pay n’est pas offert',
  'quote_payment:p:androidpay_not_support_text':
    'Vous ne pouvez pas utiliser Google Pay sur cet appareil. Veuillez choisir un autre mode de paiement.',
  'payment:success': 'C’est fait!',
  'payment:failure': 'Échec du paiement',
  'payment:failure:notice':
    'Le paiement d’un ou de plusieurs produits n’a pas été accepté. Veuillez réessayer.',
  'payment:failure:description':
    'Votre paiement n’a pas été accepté. Voici ce que vous pouvez faire :\r\n\r\n• Vérifiez le numéro, la date d’expiration et le code de sécurité de la carte.\r\n• Essayez une autre carte.\r\n• Payez avec un portefeuille numérique, comme Apple Pay ou Google Pay.\r\n\r\nLe problème persiste? Pour obtenir de l’aide, appelez nos agents au',
};

/**
 * Amount placeholders follow two conventions. The string "{{value}} $" supplies the dollar sign,
 * so 5 000 gives "5 000 $", whereas "Économisez {{amount}}" has none and needs an amount already
 * formatted as money. The label entry supplies the French space and colon: the title "Prime"
 * becomes "Prime :", so a title must not bring its own. Tags such as bold, pink, sup and bulltext
 * also leave here uninterpreted and need a renderer that knows them. Fragments keep their joining
 * punctuation, as in content_who_need_it_2, which opens with a comma because it continues the
 * entry before it.
 */
export default texts;
