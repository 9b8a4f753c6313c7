/*
 * Holds the Canadian French wording shared by the whole app, along with that of the welcome and
 * sign-up steps, family members, home, claims, contact and profile screens. The English Canadian
 * module is imported as a type, which disappears at run time, so it lends its list of keys without
 * its texts being loaded from here. Contact details come from contacts as real values and are
 * copied into the strings when the module loads. The finished object is then merged with the other
 * French groups under the same flat keys.
 */
import type en from '@/config/texts/en-CA/account';
import { contacts } from '@/config/contacts';

/**
 * The Record type ties this object to the English keys: a key missing here, or one that English
 * lacks, stops the type check, so add or remove keys in both languages together. It checks keys
 * alone, not wording. A placeholder must keep its exact name: {{share}} filled with 50 gives "50
 * %", but a translated name would compile and stay unfilled. Keep the <subtitle> tags paired, and
 * leave sentence pieces such as fineprint_1 to fineprint_4 in order. Ages and password lengths are
 * merely stated here, so changing a number does not change what is accepted.
 */
const texts: Record<keyof typeof en, string> = {
  // Buttons of the whole app
  yes: 'Oui',
  no: 'Non',
  'button:continue': 'Continuer',
  'button:next': 'Suivant',
  'button:confirm': 'Confirmer',
  'button:accept_continue': 'Accepter et continuer',
  'button:complete': 'Terminer',
  'button:done': 'Terminé',
  'button:finish': 'Terminer',
  'button:ok': 'OK',
  'button:got_it': 'J’ai compris',
  'link_failed:dial': 'Cet appareil ne peut pas faire l’appel',
  'link_failed:mail': 'Impossible d’ouvrir une application de courriel',
  'link_failed:page': 'Impossible d’ouvrir la page',
  'link_failed:settings': 'Impossible d’ouvrir les paramètres',
  'button:get_started': 'Commencer',
  'button:let_go': 'Allons-y',
  'button:calculate': 'Calculer',
  'button:cancel': 'Annuler',
  'button:delete': 'Supprimer',
  'button:go_back': 'Retour',
  'button:hide': 'Cacher',
  'button:close': 'Fermer',
  'button:do_it_later': 'Plus tard',
  'button:settings': 'Paramètres',
  'button:no_thanks': 'Non, merci',
  'button:buy_now': 'Souscrire',
  'button:contact_now': 'Nous joindre',
  'link:learn_more': 'En savoir plus',
  'link:policy_wording': 'libellé de la police',
  'p:no_thanks': 'Non, merci',
  'p:save': 'Enregistrer',
  'p:try_again': 'Réessayer',

  // Words of the whole app
  'p:answer_for': 'Répondez pour {{name}}',
  'p:home': 'Accueil',
  'p:or': 'Ou',
  'p:to': 'à',
  'p:note': 'Remarque',
  'p:step': 'Étape',
  'p:optional': 'Facultatif',
  'p:others': 'Autres',
  'p:trip': 'Voyage',
  'p:contact_us': 'Communiquez avec nous',
  'p:toll_free': 'Sans frais',
  'p:percent': '{{share}} %',
  'p:coming_soon': 'Bientôt',
  'p:unavailable': 'Non disponible',
  'i18n:not_eligible_region': 'Non disponible dans votre région',
  general: 'Généralités',
  purchased: 'Achat effectué',

  // Lists to choose from
  'p:type_to_search': 'Tapez pour rechercher',
  'p:no_results': 'Aucun résultat',
  // one line: "Vous ne trouvez pas?", "Choisissez", and a link that names the choice
  'p:cant_find': 'Vous ne trouvez pas?',
  'p:select': 'Choisissez',
  'p:more_options': 'Plus de choix',
  'p:view_more_options': 'Voir plus de choix',
  'p:view_less_options': 'Voir moins de choix',

  // Dates and periods
  'p:month': 'Mois',
  'p:month_short': 'mm',
  // also counts days: the screen adds the "s"
  'p:date': 'Date',
  'p:day': 'jour',
  'p:day_short': 'jj',
  'p:days': 'jours',
  'p:year': 'Année',
  'p:year_short': 'aaaa',
  'p:years': 'ans',
  'p:yr': 'année',
  'p:per_month': '/ mois',
  'p:per_year': '/ an',

  // About a person
  'p:age': 'Âge',
  'p:male': 'Masculin',
  'p:female': 'Féminin',
  'p:height': 'Taille',
  'p:ft': 'Pi',
  'p:in': 'Po',
  'p:weight': 'Poids',
  'p:lbs': 'Lb',

  // Coverage and price
  'p:coverage_amount': 'Montant de couverture',
  'p:coverage_upto': 'Couverture jusqu’à',
  'p:annual_coverage': 'Couverture annuelle',
  'p:coverage_start_date': 'Début de la couverture',
  'p:coverage_end_date': 'Fin de la couverture',
  'p:term_length': 'Durée',
  'p:see_full_list_benefits': 'Voir toutes les prestations',
  'p:sample_wording': 'Exemple de libellé de police',
  'p:recommended': 'Recommandé',
  'p:popular': 'POPULAIRE',
  'p:limited_time_offer': 'OFFRE À DURÉE LIMITÉE',
  'p:included': 'Inclus',
  'p:premium': 'Prime',
  'p:cost': 'Coût',
  'p:discount': 'Rabais',
  instalment_fee_included: 'Frais de versement mensuels (inclus)',
  'cc:p:ending_in': 'se terminant par',
  'p:policy_purchase_text': 'Félicitations, votre couverture est en place!',

  // An offer that comes with a mobile phone plan
  'p:fido_offer:title': 'Une offre pour vous',
  'p:fido:campaign:text': 'Vous paierez {{value}} $ par mois à compter du {{date}}.',

  // Who sells and who insures
  velko_disclaimer:
    'Velko Assurance est une agence d’assurance autorisée. Votre couverture vient de l’assureur nommé dans votre police.',
  'p:life_insurance_underwriter': 'L’assurance vie est établie par iA.',
  'p:life_insurance_underwriter_addupsell': 'L’assurance D&MA est établie par iA.',
  'p:teacher_life_contact': `Pour présenter une demande de règlement, appelez Teachers Life au ${contacts.termLifeClaimsPhoneTollFree} ou écrivez à ${contacts.termLifeClaimsEmail}.`,

  // While something loads
  'loading:p:loading': 'Chargement…',
  'loading:p:slow': 'C’est plus long que d’habitude.',
  'loading:button:leave': 'Ne plus attendre',
  'loading:p:gathering_data': 'Nous rassemblons vos renseignements…',
  'loading:p:saving_data': 'Nous enregistrons vos renseignements…',
  'loading:p:loading_traveller': 'Nous préparons la liste de vos voyageurs…',
  'loading:p:loading_map': 'Nous chargeons la carte…',
  'loading:p:creating_quote': 'Nous préparons votre soumission…',
  'loading:p:generating_quote': 'Nous calculons votre prix…',
  'loading:p:summarizing_quote': 'Nous résumons votre soumission…',
  'loading:p:adding_card': 'Nous ajoutons votre carte…',
  'loading:p:finishing_purchase': 'Nous terminons votre achat…',
  'loading:p:updating_policy': 'Nous mettons votre police à jour…',
  'loading:p:setting_language': 'Nous changeons la langue…',

  // No connection
  'connection:modal:p:title': 'Pas de connexion Internet',
  'connection:modal:p:main_text': 'Votre téléphone n’arrive pas à joindre Velko.',
  'connection:modal:p:sub_text_1': 'Vérifiez le Wi-Fi ou vos données mobiles.',
  'connection:modal:p:sub_text_2': 'Puis réessayez.',

  // Something went wrong
  'error:modal:p:title': 'Un problème est survenu',
  'error:modal:p:main_text_1': 'Nous n’avons pas pu faire ce que vous demandiez.',
  'error:modal:p:main_text_2': 'Veuillez réessayer dans quelques minutes.',
  'error:modal:p:sub_text': `Si le problème persiste, appelez-nous au ${contacts.supportPhoneTollFree}.`,
  'error:login:p:text':
    'Cette adresse courriel et ce mot de passe ne correspondent pas. Veuillez réessayer.',
  'error:p:field_invalid': 'Non valide : {{field}}',
  'error:p:too_long': 'Utilisez au plus {{count}} caractères.',
  'error:p:questions_missing':
    'Nous n’avons pas pu charger toutes les questions de l’assureur. Veuillez réessayer plus tard.',
  'error:p:ruled_out':
    'Avec cette réponse, nous ne pouvons pas offrir cette couverture. Pour acheter le reste, revenez en arrière et retirez-la.',
  'error:p:network': 'La connexion au réseau a échoué',
  'error:p:session_expired': 'Votre session a expiré. Veuillez vous reconnecter.',

  // A new version of the app is needed
  'app_upgrade:modal:p:title': 'Une mise à jour s’impose',
  'app_upgrade:modal:p:text_1': 'Une nouvelle version de Velko est disponible.',
  'app_upgrade:modal:p:text_2': 'Veuillez l’installer pour continuer à utiliser l’application.',
  'app_upgrade:modal:button:update': 'Mettre à jour',

  // Welcome: country and language
  'intro:p:title': 'Vos assurances, une application',
  'signup_country_residence:p:title': 'Où habitez-vous?',
  'signup_country_residence:p:canada': 'Canada',
  'signup_country_residence:p:united_states': 'États-Unis',
  'p:english': 'Anglais',
  'p:french': 'Français',
  'language:p:title': 'Choisissez votre langue',
  'language:p:text': 'Vous pourrez la changer plus tard dans votre profil.',
  'language_pick:p:en': 'Anglais',
  'language_pick:p:fr': 'Français',
  // the same names for readers of the other language
  'language_pick:p:reverse_en': 'English',
  'language_pick:p:reverse_fr': 'French',

  // Welcome: ways to sign in
  'intro:button:facebook': 'Continuer avec Facebook',
  'intro:button:google': 'Continuer avec Google',
  'intro:button:apple': 'Continuer avec Apple',
  'intro:button:email': 'S’inscrire par courriel',
  'intro:facebook:p:title': 'Facebook ne peut pas vous connecter',
  'intro:facebook:p:text':
    'Facebook connecte seulement les personnes qui autorisent le suivi. Veuillez continuer avec Apple, Google ou votre adresse courriel.',
  'intro:p:already_have_account': 'Vous avez déjà un compte?',
  'intro:p:login': 'Se connecter',
  'intro:link:take_tour': 'Faire la visite',

  // Welcome: small print
  'intro:p:terms_service': 'Conditions d’utilisation',
  'intro:p:privacy_policy': 'Politique de confidentialité',
  'intro:p:fineprint':
    'L’assurance est vendue par Velko Assurance et établie par divers assureurs.',

  // Tour, page 1: what the app does
  'tour_1:p:title': 'L’assurance en quelques minutes',
  'tour_1:b:1': 'Une soumission rapide',
  'tour_1:b:2': 'Un achat sur votre téléphone',
  'tour_1:b:3': 'Vos polices toujours avec vous',

  // Tour, page 2: what can be insured
  'tour_2:p:title': 'Protégez ce qui compte',
  'tour_2:p:sub_title': 'Une seule application pour :',
  'tour_2:b:1': 'Vos voyages',
  'tour_2:b:2': 'Votre vie',
  'tour_2:b:3': 'Votre santé',
  'tour_2:b:4': 'Votre famille',

  // Tour, page 3: notifications
  'tour_3:p:title': 'Ne laissez pas une police expirer',
  'tour_3:p:sub_title': 'Activez les notifications et nous vous préviendrons à temps.',
  'tour_3:button:enable_push': 'Activer les notifications',

  // Tour, page 4: location
  'tour_4:p:title': 'De l’aide près de vous',
  'tour_4:p:sub_title_1':
    'Partagez votre position et nous vous montrerons les hôpitaux les plus proches, où que vous soyez.',
  'tour_4:p:sub_title_2':
    'Vous pouvez changer d’avis en tout temps dans les paramètres de votre téléphone.',
  'tour_4:button:enable_geo': 'Partager ma position',
  'tour_4:p:push_enabled': 'Les notifications sont activées',
  'tour_4:p:location_enabled': 'La localisation est activée',

  // Log in
  'signup:p:text_login': 'Se connecter',
  'signup:p:label_email': 'Entrez votre adresse courriel',
  'signup:p:label_login_password': 'Mot de passe',
  'signup:p:text_show_password': 'Afficher le mot de passe',
  'signup:p:text_hide_password': 'Masquer le mot de passe',
  'signup:p:login_forgot_password': 'Mot de passe oublié?',
  'signup:p:donot_have_account': 'Vous n’avez pas de compte?',
  'signup:p:no_account': 'Vous n’avez pas encore de compte?',
  'signup:p:login_signup': 'S’inscrire',

  // Forgotten password
  'signup:p:forgot_password': 'Mot de passe oublié',
  'signup:p:forgot_password_subtext':
    'Nous enverrons un lien de réinitialisation à l’adresse courriel ci-dessous',
  'signup:button:send_email': 'Envoyer le courriel',
  'profile:p:password_reset_title': 'Courriel de réinitialisation envoyé',
  'profile:p:password_reset_text':
    'Ouvrez le lien que vous avez reçu par courriel pour réinitialiser votre mot de passe',

  // Sign-up: e-mail and password
  'signup:p:title': 'Inscription',
  'signup:p:label_password': 'Choisissez un mot de passe',
  'signup:p:text_password_length':
    'Le mot de passe doit contenir au moins 8 caractères, des lettres et des chiffres.',
  'signup:p:text_have_account': 'Vous avez déjà un compte?',
  'signup:link:why_signup': 'Pourquoi dois-je m’inscrire?',

  // Sign-up: why
  'signup:modal:p:why_signup_title': 'Inscrivez-vous, tout sera plus simple!',
  // the link to the policy ends the paragraph
  'signup:modal:p:why_signup_text_1':
    'Votre âge, votre adresse et votre famille déterminent les assurances que vous pouvez acheter et leur prix. Dites-le-nous une seule fois, et nous vous montrerons des soumissions faites pour vous sans tout vous redemander. Comment nous protégeons vos renseignements :',
  'signup:modal:p:why_signup_text_privacy': 'Politique de confidentialité',
  'signup:modal:p:why_signup_text_2':
    'C’est aussi dans votre compte que vous trouvez vos polices et de l’aide pour une demande de règlement. Il est gratuit et ne vous oblige à aucun achat.',

  // Sign-up: name
  'signup_name:p:title': 'Comment vous appelez-vous?',
  'signup_name:p:label_firstname': 'Prénom',
  'signup_name:p:label_lastname': 'Nom de famille',

  // Sign-up: date of birth
  'signup:p:title_birthday': 'Quelle est votre date de naissance?',
  'signup:p:subtitle_birthday':
    'Entrez la date de naissance exacte : le prix et la couverture en dépendent.',
  'signup:p:label_birthday': 'Date de naissance',
  'signup:p:birthday_error': 'Le titulaire du compte doit avoir 18 ans ou plus.',
  'signup:p:birthday_newborn_error': 'Un enfant doit avoir au moins 15 jours pour être assuré.',
  'birthday:p:only_numbers_accepted': 'Entrez seulement des chiffres.',
  'birthday:p:impossible_date': 'Vérifiez la date de naissance.',
  'confirm:p:birthday_title': 'Date de naissance',

  // Sign-up: phone number
  'signup:p:title_phone': 'Quel est votre numéro de téléphone?',
  'phone:p:ten_digits': 'Entrez un numéro à 10 chiffres.',

  // Sign-up: check and confirm
  'signup_confirmation:p:title': 'Confirmation',
  'signup_confirmation:p:subtitle': 'Veuillez vérifier et confirmer ces renseignements',
  'signup_confirmation:p:first_name': 'Prénom',
  'signup_confirmation:p:last_name': 'Nom de famille',
  'signup_confirmation:p:email': 'Courriel',
  'signup_confirmation:p:phone': 'Téléphone',
  'signup_confirmation:p:address': 'Adresse',
  'signup_confirmation:p:birthday': 'Date de naissance',
  // one sentence: 1 and 3 are text, 2 and 4 are links
  'signup_confirmation:p:fineprint_1': 'En appuyant sur « Continuer », j’accepte les',
  'signup_confirmation:p:fineprint_2': 'conditions d’utilisation',
  'signup_confirmation:p:fineprint_3': 'et la',
  'signup_confirmation:p:fineprint_4': 'politique de confidentialité de Velko',
  'signup_confirmation:p:subscription':
    'J’accepte de recevoir les offres de Velko sur l’assurance voyage, vie et santé et sur d’autres produits. Je peux me désabonner en tout temps.',

  // After the sign-up: invite friends
  'welcome:p:title': 'Bienvenue chez Velko!',
  'welcome:p:subtitle': 'Votre compte est prêt.',
  'welcome:p:invite_friends_title': 'Vous connaissez quelqu’un à qui Velko plairait?',
  'welcome:p:invite_friends_text':
    'Un ami qui s’inscrit avec votre lien reçoit un crédit de 10 $, et vous courez la chance de gagner une carte-cadeau Amazon de 100 $.',
  'welcome:button:invite_friends': 'Inviter des amis',
  'welcome:button:skip': 'Passer',
  'welcome:p:fineprint': 'Les modalités du programme de parrainage s’appliquent.',

  // Address
  'address:p:title': 'Quelle est l’adresse de votre domicile?',
  'address:p:placeholder': 'p. ex. 21, rue Jump',
  'address:link:label_manual_input': 'Entrer l’adresse moi-même',
  'address:p:error_review_address': 'Veuillez vérifier l’adresse. Elle doit être au Canada.',
  'profile:p:apt_number': 'APPARTEMENT (FACULTATIF)',
  'address:p:label_home_address': 'Adresse du domicile',
  'address:p:label_street': 'Numéro et rue',
  'address:p:label_city': 'Ville',
  'address:p:city': 'Ville',
  'address:p:city_placeholder': 'Ville',
  'address:p:province': 'Province',
  'address:p:province_placeholder': 'LL',
  'address:p:postal': 'Code postal',
  'address:p:postal_placeholder': 'Code postal',
  'address:p:country': 'Pays',
  'address:p:country_placeholder': 'Pays',
  'warning_address:p:text':
    'Nous n’avons pas trouvé cette adresse. Veuillez la vérifier : votre couverture et votre prix en dépendent.',

  // Address of a spouse or another family member
  'traveller_address:p:title': 'Où habite {{firstName}}?',
  'traveller_profile:p:address_title': 'Adresse du domicile',
  'traveller_profile:p:enter_address_placeholder': 'Entrez une adresse',
  'traveller_profile:p:example_address_placeholder': 'p. ex. 21, rue Jump',
  'traveller_profile:p:same_address': 'La même adresse que moi',
  'traveller_profile:p:spouse_cohabiting':
    'Les conjoints mariés ou de fait doivent habiter ensemble pour avoir droit à la couverture.',

  // Adding a family member
  'travellers:p:add_traveller_name': 'Comment s’appelle cette personne?',
  'traveller:p:relationship': 'Lien avec vous',
  'traveller:p:relationship_title': '{{firstName}} est votre',
  'traveller:p:birthday_title': '{{firstName}} : date de naissance',
  'traveller:p:title_birthday': 'Date de naissance',
  'traveller_profile:p:birthday_subtext':
    'Entrez la date de naissance exacte : le prix et la couverture en dépendent.',
  'add_member:birthdate:p:title': '{{firstName}} : date de naissance',
  'add_member:address:p:title': 'Où habite {{firstName}}?',
  'add_member:email_phone:p:title': 'Comment joindre {{firstName}}?',
  'traveller:p:too_old':
    'Pour souscrire une assurance, les voyageurs doivent avoir moins de 99 ans.',
  'travellers:p:traveller_add': 'Membre de la famille ajouté!',

  // Changing or deleting a family member
  'travellers:p:traveller_updated': 'Membre de la famille mis à jour',
  'travellers:p:delete_traveller': 'Supprimer ce membre de la famille',
  'travellers:p:delete_title': 'Supprimer {{firstName}}?',
  'travellers:p:delete_traveller_confirmation':
    'Voulez-vous vraiment retirer {{firstName}} {{lastName}} de vos voyageurs?',
  'travellers:p:traveller_deleted': 'Membre de la famille supprimé!',
  'traveller:p:family_member_deleted_success': 'Membre de la famille supprimé!',

  // Adding someone to insure
  'add_insurer:name:p:title': 'Qui voulez-vous assurer?',
  'text:whats_their_name': 'Comment s’appelle cette personne?',
  'birthday:input:title': '{{firstName}} : date de naissance',
  'birthday:input:description':
    'Entrez la date de naissance exacte : le prix et la couverture en dépendent.',
  'birthday:error:message': 'Les personnes assurées doivent avoir de 15 jours à 84 ans.',
  'text:citizenship:country:question': 'Quelle citoyenneté a {{firstName}}?',
  'text:residency:country:question': 'Dans quel pays habite {{firstName}}?',

  // Travellers
  'travellers:p:title': 'Voyageurs',
  'travellers:p:no_travellers': 'Aucun voyageur pour l’instant',
  'travellers:p:no_traveller_text':
    'Ajoutez les gens avec qui vous voyagez pour les assurer plus vite.',
  'travellers:button:add_traveller': 'Ajouter un voyageur',
  'travellers:add_traveller_title': 'Ajouter un voyageur',
  'travellers:p:add_traveller_title': 'Ajouter un voyageur',
  'travellers:p:over_59':
    'Les voyageurs de 60 ans ou plus remplissent d’abord un questionnaire de santé.',
  'travellers:p:medical_question_incomplete': 'Questionnaire de santé non terminé',
  'traveller:p:title_invalid_province': 'Province non valide',
  'traveller:p:text_invalid_province':
    'Une police ne peut pas couvrir des voyageurs de provinces différentes. Vous devrez acheter des polices distinctes pour ces personnes.',

  // Tabs at the bottom
  'bottomtab:p:home': 'Accueil',
  'bottomtab:p:claims': 'Demandes',
  'bottomtab:p:my_policies': 'Mes polices',
  'bottomtab:p:contact': 'Contact',
  'bottomtab:p:profile': 'Profil',

  // Home: kinds of insurance and products
  'home:p:welcome': 'Bonjour {{first_name}}, que voulez-vous protéger?',
  'home:p:title': 'Que voulez-vous faire?',
  'toptab:p:life': 'Vie et santé',
  'toptab:p:travel': 'Voyage',
  'toptab:p:property': 'Propriété',
  'toptab:p:mobility': 'Mobilité',
  'home:button:single_trip': 'Assurance médicale – voyage unique',
  'home:button:multi_trip': 'Assurance médicale – voyages multiples',
  'home:button:trip_can_int': 'Annulation / interruption de voyage',
  'home:button:top_up': 'Complément – voyage unique',
  'home:button:covid_insurance': 'Assurance COVID-19',
  'home:button:passport_protect': 'Protection du passeport',
  'home:button:rental_car': 'Assurance voiture de location',
  'property_home:button:renters_insurance': 'Assurance locataire',
  'property_home:button:pet_insurance': 'Assurance pour animaux',
  'property_home:button:jewelry_insurance': 'Assurance bijoux',
  'home:button:get_quote': 'Obtenir une soumission',
  'home:button:my_policies': 'Mes polices',
  'home:button:emergencies': 'Urgences',
  'home:button:contact': 'Nous joindre',
  'home:p:fineprint': 'L’assurance est vendue par Velko Assurance et établie par divers assureurs.',
  'home_travel:link:reach_us': 'Besoin d’aide? Parlez à un agent autorisé.',
  'life_home:p:title': 'Vie et santé',
  'life_home:p:subtext': 'Prenez soin de vous et de ceux qui comptent sur vous.',
  'travel_home:p:subtext':
    'Couvrez vos soins médicaux en voyage, et le coût du voyage si vous devez l’annuler.',
  'property_home:p:subtext': 'Protégez ce que contient votre logement.',

  // Home: notifications and location
  'home_push:modal:p:title': 'Nous vous tiendrons au courant',
  'home_push:modal:p:sub_title': 'Les notifications et la localisation de Velko.',
  'home_push:modal:p:text':
    'Velko vous enverra des notifications personnalisées sur vos polices, vous rappellera d’acheter une assurance voyage et vous aidera à trouver des soins médicaux d’urgence près de vous.',
  'home_push:modal:button:enable_push': 'Continuer',

  // Names of products in lists
  'product:p:life_insurance': 'Assurance vie',
  'product:p:ci_insurance': 'Assurance maladies graves',
  'product:p:cancer_insurance': 'Assurance cancer',
  'product:p:add_insurance': 'Assurance D&MA',
  'product:p:covid_insurance': 'Assurance COVID-19',
  'product:p:single_trip': 'Assurance médicale – voyage unique',
  'product:p:single_trip_topup': 'Complément – voyage unique',
  'product:p:multi_trip_annual': 'Assurance annuelle voyages multiples',
  'product:p:post_departure': 'Assurance médicale – voyage unique (après le départ)',
  'product:p:trip_cancellation': 'Annulation de voyage',
  'product:p:trip_interruption': 'Interruption de voyage',

  // Overview of the kinds of insurance; the claims tab shows the same product names
  'dashboard:p:title': 'Que voulez-vous protéger?',
  'dashboard:button:life': 'Vie et santé',
  'dashboard:p:life_subtitle_col1':
    '<subtitle>Assurance vie</subtitle><subtitle>Assurance D&MA</subtitle><subtitle>Protection du revenu</subtitle><subtitle>Assurance cancer</subtitle>',
  'dashboard:p:life_subtitle_col2':
    '<subtitle>Maladies graves</subtitle><subtitle>Assurance enfants</subtitle><subtitle>Prestation hospitalière</subtitle>',
  'dashboard:button:travel': 'Voyage',
  'dashboard:p:travel_subtitle_col1':
    '<subtitle>Voyage unique</subtitle><subtitle>Assurance COVID-19</subtitle><subtitle>Complément</subtitle>',
  'dashboard:p:travel_subtitle_col2':
    '<subtitle>Voyages multiples</subtitle><subtitle>Annulation de voyage</subtitle>',
  'dashboard:button:property': 'Propriété',
  'dashboard:p:property_subtitle': '<subtitle>Bientôt</subtitle>',
  'dashboard:button:mobility': 'Mobilité',
  'dashboard:p:mobility_subtitle': '<subtitle>Bientôt</subtitle>',
  'dashboard:link:my_policies': 'Mes polices',
  'dashboard:link:claims': 'Demande de règlement',
  'dashboard:link:education': 'L’assurance expliquée',
  'dashboard:link:reach_us': 'Nous joindre',

  // Menu
  'sidemenu:button:buy': 'Acheter une assurance',
  'sidemenu:p:my_policies': 'Mes polices',
  'sidemenu:p:emergency_claims': 'Urgences et demandes de règlement',
  'sidemenu:p:contact': 'Contact',
  'sidemenu:p:faq': 'FAQ',
  'sidemenu:p:gifts_and_rewards': 'Cadeaux et récompenses',
  'sidemenu:p:gifts_and_rewards:gift_card': 'Carte-cadeau',
  'sidemenu:p:gifts_and_rewards:invite_friends': 'Inviter des amis',
  'sidemenu:p:settings': 'Paramètres',
  'sidemenu:p:settings:profile': 'Profil',
  'sidemenu:p:settings:travellers': 'Voyageurs',
  'sidemenu:p:settings:payment_cards': 'Cartes de paiement',
  'sidemenu:p:logout': 'Se déconnecter',

  // Rewards
  'rewards:title': 'Récompenses Velko',
  'invite_friends:p:credit_balance': 'Solde de carte-cadeau :',
  'redeem:gift:card': 'Ajouter une carte-cadeau',
  'redeem:button:text': 'Ajouter',
  'rewards:invite-friends-and-get-rewarded': 'Invitez vos amis et courez la chance de gagner!',
  'amazon:card:title': 'CARTE-CADEAU AMAZON',
  'amazon:card:description':
    'Des restrictions s’appliquent. Consultez les modalités des cartes-cadeaux d’Amazon.',
  'rewards:description':
    'Chaque ami qui s’inscrit avec votre lien vous donne une participation à notre tirage mensuel d’une carte-cadeau Amazon de 100 $.',
  'invite_friends:button:invite_friends': 'Inviter des amis',
  'button:link:text': 'Copier le lien',
  'invite_friends:link:copy': 'Copier le lien',
  'invite_friends:p:link_copied': 'Lien copié!',
  'intro:p:terms_referral': 'Modalités du programme de parrainage',

  // Inviting friends
  'invite_friends:p:title': 'Invitez vos amis',
  'invite_friends:p:text': 'Un ami qui s’inscrit avec votre lien reçoit un crédit de 10 $.',
  // the sender's name comes before it
  'invite_friends:p:share_title': 'vous a envoyé un crédit de 10 $',
  // the link comes after it
  'invite_friends:p:share_message':
    'J’achète mes assurances avec l’application Velko. Un crédit de 10 $ à l’inscription avec mon lien :',
  'invite_friends:p:image': contacts.logoPicture,
  'invite_friends:p:unable_fb_title': 'Impossible d’ouvrir Facebook',
  'invite_friends:p:unable_fb_text':
    'L’application est-elle installée sur votre téléphone? Vous pouvez aussi copier votre lien.',
  'invite_friends:p:unable_messenger_title': 'Impossible d’ouvrir Messenger',
  'invite_friends:p:unable_messenger_text':
    'L’application est-elle installée sur votre téléphone? Vous pouvez aussi copier votre lien.',
  'invite_friends:p:unable_twitter_title': 'Impossible d’ouvrir Twitter',
  'invite_friends:p:unable_twitter_text':
    'L’application est-elle installée sur votre téléphone? Vous pouvez aussi copier votre lien.',
  'invite_friends:button:get_quote': 'Obtenir une soumission',

  // Claims tab
  'help_emergency:p:title': 'Aide d’urgence',
  'help_and_claims:button:911': 'Équivalent 911',
  'claims_assistant:p:title': 'Une demande de règlement à présenter?',
  'p:claims': 'Demandes de règlement',
  'help_and_claims:button:report_a_claim': 'Demande de règlement',
  'help_and_claims:button:talk_to_doctor': 'Parler à un médecin',
  'help_and_claims:button:country_map': 'Numéros d’urgence par pays',

  // Emergency numbers
  '911_equivalent:p:title': 'Équivalent 911',
  '911_equivalent:button:ambulance': 'Ambulance',
  '911_equivalent:button:fire': 'Pompiers',
  '911_equivalent:button:police': 'Police',

  // Map of the hospitals nearby
  'emergency_map:p:enable_location_text': 'Où êtes-vous?',
  'emergency_map:p:alert_text':
    'Nous avons besoin de votre position pour vous montrer les hôpitaux les plus proches.',
  'emergency_map:p:location_details_text':
    'Ouvrez les paramètres de votre téléphone et permettez à Velko d’utiliser votre position.',
  'emergency_map:button:settings': 'Ouvrir les paramètres',
  'location_permission:p:title': 'Trouvez les hôpitaux près de vous',
  'location_permission:p:subtext':
    'Permettez à Velko d’utiliser votre position. Elle nous sert à vous montrer les hôpitaux les plus proches.',
  'location_permission:p:denied':
    'Velko n’a pas la permission d’utiliser votre position. Vous pouvez la lui donner dans les paramètres de votre téléphone.',
  'location_service:p:title': 'La localisation est désactivée',
  'location_service:p:text':
    'Activez-la dans les paramètres de votre téléphone pour voir les hôpitaux près de vous.',

  // Contact tab
  'contact:p:title': 'Joindre Velko',
  'contact:we_d_love_to_hear_from_you': 'Au plaisir de vous parler!',
  'contact:p:chat': 'Clavardage',
  'contact:with_a_velko_agent': 'Avec un sympathique agent de Velko!',
  'contact:p:replied': '{{name}} a répondu : {{text}}',
  'contact:p:email': 'Courriel',
  'support:email': contacts.supportEmail,
  'contact:call': 'Appeler',
  north_america: 'Amérique du Nord',
  'contact:p:north_america': 'Amérique du Nord',
  'contact:p:north_america_phone': contacts.supportPhoneTollFree,
  'contact:p:international': 'International',
  'contact:p:international_phone': contacts.supportPhoneInternational,
  'contact:customer-service': 'Service à la clientèle',
  // subject of an e-mail to the agency
  'contact:customer_service_inquiry': 'Question pour le service à la clientèle',
  got_a_question: 'Une question?',
  'contact:we_have_answers':
    'Nous avons des réponses! Consultez la foire aux questions de notre site communautaire.',
  'contact:view_faq': 'Voir la FAQ',
  'faq:short_title': 'FAQ',
  'faq:title': 'Foire aux questions',

  // Profile: family and pets
  'manage_family:p:title': 'Ma famille',
  'manage_family:p:no_traveller_text': 'Vous n’avez pas encore ajouté de membre de votre famille.',
  'manage_family:button:add': 'Ajouter un membre de la famille',
  'profile:my_pets': 'Mes animaux',
  'profile:add_pets': 'Ajouter un animal',

  // Profile: payment cards
  'profile:payment_methods': 'Modes de paiement',
  'profile:add_payment_method': 'Ajouter un mode de paiement',
  'payment_cards:p:title': 'Cartes de paiement',
  'payment_cards:p:expires': 'Expiration',
  'payment_cards:p:added':
    'Carte ajoutée. Pour payer une police avec cette carte, ouvrez la police.',
  'payment_cards:p:removed': 'Carte supprimée',
  'payment_cards:button:add_payment_method': 'Ajouter un mode de paiement',
  'payment_cards:button:delete': 'Supprimer la carte',
  'payment_cards:modal:p:delete_title': 'Supprimer la carte se terminant par {{number}}?',
  'payment_cards:modal:p:delete_text':
    'Cette carte sera supprimée de votre compte Velko. Elle restera toutefois liée à vos polices en vigueur, à moins que vous ne choisissiez un autre mode de paiement.',

  // Profile: language, messages and account
  'profile:p:change_language': 'Langue',
  'profile:communication_permissions': 'Communications et autorisations',
  'profile:app_permissions': 'Autorisations de l’application',
  'profile:change': 'Modifier',
  'profile:marketing_emails': 'Courriels promotionnels',
  'profile:delete_my_account': 'Supprimer mon compte',

  // Profile: changing the language
  'profile:p:change_language_title': 'Passer à l’anglais?',
  'profile:p:change_language_text':
    'L’application se rechargera dans la langue que vous avez choisie.',

  // Profile: logging out
  'profile:logout:confirm': 'Vous déconnecter de votre compte Velko?',

  // Profile: deleting the account
  'profile:p:delete_account_title': 'Supprimer votre compte?',
  'profile:p:delete_account_text_1':
    'Bonjour {{firstName}}, nous sommes désolés de vous voir partir! Veuillez lire ce qui suit avant de continuer :',
  'profile:p:delete_account_text_2':
    '• Si vous continuez, votre session prendra fin et un agent traitera la suppression de votre compte.\r\n• Si vous avez déjà acheté une police Velko, nous conserverons vos renseignements pendant 7 ans après la fin de la police, comme l’exige la réglementation de l’assurance.\r\n• Si vous avez des polices en vigueur, nous ne pourrons pas supprimer votre compte.',
  'profile:delete_account_button': 'Demander la suppression',
  'profile:p:request_sent_message': 'Votre demande a été envoyée.',

  // My profile
  'profile:p:title': 'Mon profil',
  'profile:p:first_name': 'PRÉNOM',
  'profile:p:last_name': 'NOM DE FAMILLE',
  'profile:p:email': 'COURRIEL',
  'profile:p:phone': 'TÉLÉPHONE',
  'profile:p:email_phone_title': 'Courriel et téléphone',
  'profile:p:address': 'Adresse',
  'profile:p:birthday': 'DATE DE NAISSANCE',
  'profile:p:traveller_birthday': 'Date de naissance',
  'profile:button:save': 'Enregistrer',
  'profile:p:age_limits': 'Le titulaire du compte doit avoir de 18 à 98 ans.',
  'profile:p:profile_updated': 'Profil mis à jour',
  'profile:p:address_updated': 'Adresse mise à jour',

  // My profile: photo
  'profile:photo:title': 'Photo de profil',
  'profile:photo:description': 'Ajoutez une photo de vous à votre compte.',
  'profile:photo:select:image': 'Choisir une photo',

  // My profile: new password
  'profile:p:change_password': 'Changer le mot de passe',
  'profile:p:change_your_password': 'Changez votre mot de passe',
  'profile:p:change_password_text': 'Veuillez entrer et confirmer votre nouveau mot de passe',
  'profile:p:new_password': 'Nouveau mot de passe',
  'profile:p:confirm_new_password': 'Confirmez le nouveau mot de passe',
  'profile:p:password_updated': 'Mot de passe mis à jour.',
  'profile:p:password_effective':
    'Utilisez votre nouveau mot de passe à votre prochaine connexion.',
  'profile:p:password_invalid': 'Votre mot de passe doit contenir au moins 8 caractères.',
  'profile:p:please_try_again': 'Veuillez réessayer.',
  'profile:p:reset_password_title': 'Réinitialisez votre mot de passe',
  'profile:p:reset_password_text':
    'Nous vous enverrons un lien par courriel. Ouvrez-le pour choisir un nouveau mot de passe.',
  'profile:modal:p:reset_password_title': 'Réinitialiser votre mot de passe?',
  'profile:modal:p:forget_username':
    'On n’oublie jamais un ami, ni une adresse courriel. La vôtre est {{email}}',

  // Canadian life insurance: the province is not served
  'no_service:p:title': 'Désolés, nous ne sommes pas encore présents dans votre région.',
  'no_service:p:subtext_1':
    'Vous pouvez acheter cette assurance si vous habitez en Colombie-Britannique, en Alberta, en Saskatchewan, au Manitoba, en Nouvelle-Écosse, en Ontario ou au Québec. Nous vous préviendrons dès que nous arriverons dans votre région. Cette assurance ne s’adresse pas aux personnes qui habitent dans un autre pays : pour leur séjour au Canada, choisissez Visiteurs au Canada.',
  'no_service:p:subtext_2':
    'Si vous habitez dans l’une de ces provinces, mettez votre adresse à jour à l’aide du bouton ci-dessous.',
  'no_service:button:edit_profile': 'Modifier mon profil',

  // Sample of a list
  'test:bullet': 'Un élément de liste',
};

/**
 * The merged French object copies these entries in before the other groups, so a key repeated in a
 * later group hides the value given here. Several keys carry identical wording, such as the two
 * messages for a deleted family member and the three hints asking for the exact date of birth.
 * Each is a separate string, so a change of wording has to be made under every one of those keys.
 * The toll-free support number appears in both the error text and the contact tab, and they agree
 * because both read the same contacts field.
 */
export default texts;
