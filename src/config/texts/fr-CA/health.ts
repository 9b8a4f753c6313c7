/*
 * Supplies the Canadian French wording for the hospital cash, income protection and kids insurance
 * screens as one flat table from text key to string. The English table, imported here only as a
 * type, decides which keys must exist; that import is erased when compiled, so no English string
 * is loaded through it. Placeholders in double braces and inline tags such as checkicon, bold, sup
 * and u stay as raw text, to be filled in or rendered by whoever reads the table. The address for
 * kids claims is the one value taken from the shared contacts, so it is not repeated here.
 */
import type en from '@/config/texts/en-CA/health';
import { contacts } from '@/config/contacts';

/**
 * The type ties the keys to the English table, so a key is added, renamed or removed in both; the
 * strings themselves go unchecked. Placeholder names must match exactly: the hospital price note
 * uses firstYearAmount, the ca:kids_insurance one firstAmount. The cross-sell text adds its own
 * dollar sign after coveragePrice, while the price notes add none to their amounts. Subtexts of
 * rows 17 and 18 pair up by line: the second line of row 17, "Soins dentaires", goes with "Jusqu’à
 * 1 000 $", so a line added to one column needs its partner. The weekly 375 $ is repeated in
 * several texts that must agree.
 */
const texts: Record<keyof typeof en, string> = {
  // Hospital cash: introduction
  'ca:hospitalcash_insurance:introduction:p:title': 'Prestation hospitalière',
  'ca:hospitalcash_insurance:introduction:p:description':
    'Recevez un montant pour chaque jour d’hospitalisation et utilisez-le comme bon vous semble.',
  'ca:hospitalcash_insurance:introduction:p:notes':
    '<checkicon>Vous choisissez le montant versé par jour</checkicon>\r\n<checkicon>Pour le stationnement, les services à la chambre ou la garde des enfants et des animaux</checkicon>\r\n<checkicon>Pour les personnes de 18 à 68 ans</checkicon>\r\n<checkicon>Garantie de remboursement de 30 jours</checkicon>',

  // Hospital cash: adding a spouse
  'ca:hospitalcash_insurance:add_spouse_birthday:p:birthday':
    'Quelle est la date de naissance de votre conjoint ou conjointe?',
  'ca:hospitalcash_insurance:add_spouse_birthday:p:warning':
    'La prestation hospitalière s’adresse aux personnes de 18 à 68 ans.',

  // Hospital cash: choosing the daily benefit
  'ca:hospitalcash_insurance:coverage:p:text':
    'Avec la prestation hospitalière, vous recevez pour chaque jour d’hospitalisation le montant que vous choisissez ci-dessous. Vous pouvez vous en servir pour payer les services à la chambre, le stationnement ou la garde de vos enfants ou de vos animaux pendant votre séjour à l’hôpital.',
  'ca:hospitalcash_insurance:coverage:p:per_day': 'par jour',
  'ca:hospitalcash_insurance:coverage:p:exclusions': 'Exclusions :',
  'ca:hospitalcash_insurance:coverage:p:exclusions_details':
    '• Suicide ou tentative de suicide\r\n• Blessure que l’on s’inflige volontairement\r\n• Activité illégale\r\n• Actes de guerre (déclarée ou non)\r\n• Service actif dans les forces armées',
  'ca:hospitalcash_insurance:coverage:p:notes':
    'Pour la liste complète des exclusions et des restrictions, consultez le <u>libellé de la police</u>.',

  // Hospital cash: quote summary
  'ca:hospitalcash_insurance:quote_summary:p:price_note':
    'Seulement {{firstYearAmount}} la première année, puis {{afterAmount}}/an.\r\nPaiement récurrent. Résiliable en tout temps.',
  'ca:hospitalcash_insurance:quote_summary:p:price_nocredits_note':
    'Paiement récurrent. Résiliable en tout temps.',
  'ca:hospitalcash_insurance:quote_summary:p:insurance_underwriter': 'Assureur',
  'ca:hospitalcash_insurance:quote_summary:p:aig_info':
    'AIG assure votre prestation hospitalière et paie les demandes de règlement.',
  'ca:hospitalcash_insurance:quote_summary:modal:cancel_protection_question':
    'Retirer la prestation hospitalière?',
  'ca:hospitalcash_insurance:quote_summary:modal:cancel_protection_text':
    'Sans cette couverture, vous ne recevrez rien pour vos jours d’hospitalisation.',
  'ca:hospitalcash_insurance:quote_summary:button:agree_protection': 'Garder la couverture',
  'ca:hospitalcash_insurance:quote_summary:button:cancel_protection': 'Retirer la couverture',

  // Hospital cash offered with travel insurance
  'hospitalcash_cross_sell:p:text':
    'Ajoutez la prestation hospitalière<sup>1</sup> et recevez <bold>{{coveragePrice}} $ par jour</bold> d’hospitalisation. Vous pouvez vous en servir pour payer les services à la chambre, le stationnement ou la garde de vos enfants ou de vos animaux.',
  'hospcash_ref_notes:p:text':
    '(1) Exclusions :\r\n• Suicide ou tentative de suicide\r\n• Blessure que l’on s’inflige volontairement\r\n• Activité illégale\r\n• Actes de guerre (déclarée ou non)\r\n• Service actif dans les forces armées',

  // Income protection: introduction
  'ca:incomeprotection_insurance:introduction:p:title': 'Protection du revenu',
  'ca:incomeprotection_insurance:introduction:p:description':
    'Recevez une prestation chaque semaine si un accident vous empêche de travailler.',
  'ca:incomeprotection_insurance:introduction:p:notes':
    '<checkicon>375 $ par semaine, pendant un maximum de 26 semaines</checkicon>\r\n<checkicon>Jusqu’à 100 000 $ en cas de décès ou de mutilation par accident</checkicon>\r\n<checkicon>Pour les personnes de 18 à 65 ans qui travaillent</checkicon>\r\n<checkicon>Garantie de remboursement de 30 jours</checkicon>',

  // Income protection: adding a spouse
  'ca:incomeprotection_insurance:add_spouse_birthday:p:birthday':
    'Quelle est la date de naissance de votre conjoint ou conjointe?',
  'ca:incomeprotection_insurance:add_spouse_birthday:p:warning':
    'La protection du revenu s’adresse aux personnes de 18 à 65 ans.',

  // Income protection: questions on work and salary
  'ca:incomeprotection_insurance:questionnaire_employed:p:title':
    'Occupez-vous un emploi en ce moment?',
  'ca:incomeprotection_insurance:questionnaire_employed:p:text':
    'La protection du revenu remplace une partie de ce que vous gagnez : elle s’adresse donc aux personnes qui travaillent.',
  'ca:incomeprotection_insurance:questionnaire_salary:p:title': 'Combien gagnez-vous?',
  'ca:incomeprotection_insurance:questionnaire_salary:p:text':
    'Choisissez la tranche qui correspond à votre revenu de travail annuel, avant impôt.',

  // Income protection: decline
  'ca:incomeprotection_insurance:bind_stop:p:text_1':
    'D’après vos réponses, nous ne pouvons pas vous offrir la protection du revenu pour le moment.',
  'ca:incomeprotection_insurance:bind_stop:p:text_2':
    'Vous êtes admissible à une couverture allant jusqu’à 250 000 $ en cas de décès ou de mutilation par accident!',

  // Income protection: coverage
  'ca:incomeprotection_insurance:coverage:p:text':
    'Félicitations! Vous êtes admissible à la protection du revenu : <bold>375 $ par semaine<sup>1</sup></bold>, pendant un maximum de 26 semaines, si un accident vous empêche de travailler. Cette couverture comprend aussi jusqu’à 100 000 $ d’assurance décès et mutilation par accident.',
  'ca:incomeprotection_insurance:coverage:p:per_week': 'par semaine',
  'ca:incomeprotection_plan:income_replacement': 'REMPLACEMENT DU REVENU',
  'ca:incomeprotection_plan:accidental_death': 'DÉCÈS PAR ACCIDENT',
  'ca:incomeprotection_plan:permanent_disability': 'INVALIDITÉ PERMANENTE',
  'ca:incomeprotection_plan:accidental_medical': 'SOINS APRÈS UN ACCIDENT',
  'ca:incomeprotection_insurance:coverage:p:exclusions': 'Exclusions :',
  'ca:incomeprotection_insurance:coverage:p:exclusions_details':
    '• Causes naturelles\r\n• Suicide ou tentative de suicide\r\n• Blessure que l’on s’inflige volontairement\r\n• Actes de guerre (déclarée ou non)\r\n• Incapacité mentale\r\n• Pilotes et membres d’équipage d’un aéronef\r\n• Tout vol, sauf avec une compagnie aérienne commerciale',
  'ca:incomeprotection_insurance:coverage:p:notes':
    'Pour la liste complète des exclusions et des restrictions, consultez le <u>libellé de la police</u>.',
  'ca:incomeprotection_insurance:coverage:p:foot_notes':
    '(1) L’indemnité hebdomadaire de 375 $ en cas d’accident est un maximum qui tient compte de toutes vos sources de revenu. L’ensemble de vos revenus, y compris cette prestation, ne peut pas dépasser 80 % de votre revenu net habituel d’avant l’invalidité.',

  // Income protection: table of benefits
  'ca:incomeprotection_insurance:coverage_detail:p:row1_column_1':
    'Décès et mutilation par accident',
  'ca:incomeprotection_insurance:coverage_detail:p:row1_column_2': 'Jusqu’à 100 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row2_column_1': 'Réadaptation',
  'ca:incomeprotection_insurance:coverage_detail:p:row2_column_2': 'Jusqu’à 15 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row3_column_1':
    'Adaptation du domicile et du véhicule',
  'ca:incomeprotection_insurance:coverage_detail:p:row3_column_2': 'Jusqu’à 15 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row4_column_1':
    'Adaptation du lieu et du poste de travail',
  'ca:incomeprotection_insurance:coverage_detail:p:row4_column_2': 'Jusqu’à 5 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row5_column_1': 'Thérapie psychologique',
  'ca:incomeprotection_insurance:coverage_detail:p:row5_column_2': 'Jusqu’à 5 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row6_column_1': 'Transport de la famille',
  'ca:incomeprotection_insurance:coverage_detail:p:row6_column_2': 'Jusqu’à 15 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row7_column_1': 'Rapatriement',
  'ca:incomeprotection_insurance:coverage_detail:p:row7_column_2': 'Jusqu’à 15 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row8_column_1': 'Garderie',
  'ca:incomeprotection_insurance:coverage_detail:p:row8_column_2': 'Jusqu’à 5 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row9_column_1': 'Études des enfants à charge',
  'ca:incomeprotection_insurance:coverage_detail:p:row9_column_2': 'Jusqu’à 5 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row10_column_1': 'Études du conjoint',
  'ca:incomeprotection_insurance:coverage_detail:p:row10_column_2': 'Jusqu’à 15 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row11_column_1': 'Frais funéraires',
  'ca:incomeprotection_insurance:coverage_detail:p:row11_column_2': 'Jusqu’à 5 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row12_column_1':
    'Soutien aux personnes en deuil',
  'ca:incomeprotection_insurance:coverage_detail:p:row12_column_2': 'Jusqu’à 1 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row13_column_1':
    'Conditionnement physique après une invalidité',
  'ca:incomeprotection_insurance:coverage_detail:p:row13_column_2': 'Jusqu’à 5 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row14_column_1':
    'Invalidité permanente et totale',
  'ca:incomeprotection_insurance:coverage_detail:p:row14_column_2':
    'Jusqu’à 50 % du capital assuré',
  'ca:incomeprotection_insurance:coverage_detail:p:row15_column_1': 'Brûlures',
  'ca:incomeprotection_insurance:coverage_detail:p:row15_column_2': 'Jusqu’à 25 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row16_column_1': 'Fractures',
  'ca:incomeprotection_insurance:coverage_detail:p:row16_column_2': 'Jusqu’à 2 500 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row17_column_1': 'Soins après un accident',
  'ca:incomeprotection_insurance:coverage_detail:p:row17_column_2': 'Jusqu’à 50 000 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row17_column_1_subtext':
    'Soins paramédicaux\r\nSoins dentaires\r\nProthèses\r\nLunettes et lentilles cornéennes',
  'ca:incomeprotection_insurance:coverage_detail:p:row17_column_2_subtext':
    'Jusqu’à 5 000 $\r\nJusqu’à 1 000 $\r\nJusqu’à 1 000 $\r\nJusqu’à 500 $',
  'ca:incomeprotection_insurance:coverage_detail:p:row18_column_1':
    'Indemnité hebdomadaire en cas d’accident',
  'ca:incomeprotection_insurance:coverage_detail:p:row18_column_2': '375 $ / semaine',
  'ca:incomeprotection_insurance:coverage_detail:p:row18_column_1_subtext':
    'Durée maximale\r\nDélai de carence\r\nImposition\r\nMaximum, toutes sources',
  'ca:incomeprotection_insurance:coverage_detail:p:row18_column_2_subtext':
    '26 semaines\r\n7 jours\r\nNon imposable\r\n80 % du revenu net habituel',

  // Hospital cash offered with income protection
  'ca:incomeprotection_insurance:upsell:p:title': 'Prestation hospitalière',
  'ca:incomeprotection_insurance:upsell:p:text':
    'Ajoutez la prestation hospitalière<sup>1</sup> et recevez pour chaque jour d’hospitalisation le montant que vous choisissez ci-dessous. Vous pouvez vous en servir pour payer les services à la chambre, le stationnement ou la garde de vos enfants ou de vos animaux pendant votre séjour à l’hôpital.',
  'ca:incomeprotection_insurance:upsell:p:daily_payment': 'Choisissez le montant par jour :',
  'ca:incomeprotection_insurance:upsell:p:foot_notes':
    '(1) Exclusions :\r\n• Suicide ou tentative de suicide\r\n• Blessure que l’on s’inflige volontairement\r\n• Activité illégale\r\n• Actes de guerre (déclarée ou non)\r\n• Service actif dans les forces armées',
  'ca:incomeprotection_insurance:upsell:p:notes':
    'Pour la liste complète des exclusions et des restrictions, consultez le <u>libellé de la police</u>.',

  // Income protection: quote summary
  'ca:incomeprotection_insurance:quote_summary:modal:cancel_protection_text':
    'Sans la protection du revenu, vous ne recevrez pas de prestation hebdomadaire si un accident vous empêche de travailler.',

  // Kids insurance: introduction
  'ca:kids_insurance:introduction:p:title': 'Assurance enfants',
  'ca:kids_insurance:introduction:p:description':
    'Protégez vos enfants, et votre budget, s’ils se blessent ou reçoivent un diagnostic de maladie qui met leur vie en danger.',
  'ca:kids_insurance:introduction:p:notes':
    '<checkicon>S’ajoute à votre régime d’assurance maladie provincial</checkicon>\r\n<checkicon>Couvre les soins dentaires, les lunettes et les frais d’hôpital après un accident</checkicon>\r\n<checkicon>Pour les enfants jusqu’à 26 ans</checkicon>\r\n<checkicon>Rabais familial à partir de trois frères et sœurs</checkicon>',

  // Kids insurance: choosing the children
  'ca:kids_insurance:select_travellers:link:add_child': 'Ajouter un enfant',
  'ca:kids_insurance:select_travellers:p:note':
    'Les enfants jusqu’à 26 ans sont admissibles à cette couverture.',
  'kid_insurance:p:different_province_warning':
    'Bonjour {{firstName}},\r\n\r\nVous devez acheter des polices distinctes pour les enfants qui habitent dans des provinces différentes.',
  'ca:kids_insurance:family_modal:modal:siblings_question': 'Sont-ils frères et sœurs?',
  'ca:kids_insurance:family_modal:modal:siblings_text':
    'Les frères et sœurs d’une même famille ont droit à un rabais familial!',

  // Kids insurance: adding a child
  'ca:kids_insurance:add_child_name:p:name': 'Comment s’appelle votre enfant?',
  'ca:kids_insurance:add_child_birthday:p:birthday':
    'Quelle est la date de naissance de votre enfant?',
  'ca:kids_insurance:add_child_birthday:p:birthday_text':
    'Les enfants de 18 à 26 ans doivent étudier à temps plein.',
  'ca:kids_insurance:add_child_birthday:p:birthday_warning':
    'Les enfants de plus de 26 ans ne sont pas admissibles.',
  'ca:kids_insurance:add_child_address:link:address': 'Entrer l’adresse manuellement',
  'ca:kids_insurance:add_child_address:link:location': 'Utiliser ma position actuelle',

  // Kids insurance: school question
  'ca:kids_insurance:school_question_singular:p:school_question':
    '{{firstName}} étudie à temps plein?',
  'ca:kids_insurance:school_question_plural:p:school_question':
    'Est-ce que tous les enfants étudient à temps plein?',
  'ca:kids_insurance:school_question:p:fulltime_school_text':
    'Cela ne concerne que les enfants de 18 à 26 ans. Les études à distance ou à la maison sont aussi admissibles. Au postsecondaire, étudier à temps plein veut dire être inscrit à au moins trois cours en même temps pendant une période de quatre mois.',

  // Kids insurance: decline
  'ca:kids_insurance:no_service:p:unfortunately_text':
    'Pour avoir droit à l’assurance enfants, tous les enfants de 18 à 26 ans doivent étudier à temps plein.',
  'ca:kids_insurance:no_service:p:however': 'Toutefois,',
  'ca:kids_insurance:no_service:p:however_text':
    'Si certains de vos enfants restent admissibles, vous pouvez acheter l’assurance enfants pour eux seulement!',

  // Kids insurance: coverage
  'ca:kids_insurance:coverage:p:text':
    'Un accident est si vite arrivé! Protégez votre famille contre les dépenses imprévues<sup>1</sup> si vos enfants se blessent ou reçoivent un diagnostic de maladie qui met leur vie en danger. Cette couverture s’ajoute à votre régime d’assurance maladie provincial.',
  'ca:kids_insurance:coverage:p:plan_broken_eyeglass': 'LUNETTES BRISÉES',
  'ca:kids_insurance:coverage:p:plan_accidental_dental': 'ACCIDENTS DENTAIRES',
  'ca:kids_insurance:coverage:p:plan_critical_illness': 'MALADIES GRAVES',
  'ca:kids_insurance:coverage:p:plan_hospital_express': 'FRAIS D’HÔPITAL',
  'ca:kids_insurance:coverage:p:plan_medical_equipment': 'MATÉRIEL MÉDICAL',
  'ca:kids_insurance:coverage:p:plan_emergency_transportation': 'TRANSPORT D’URGENCE',
  'ca:kids_insurance:coverage:p:plan_tutor': 'TUTORAT',
  'ca:kids_insurance:coverage:p:not_covered_content_1':
    'Blessures subies et maladies diagnostiquées avant le début de la couverture',
  'ca:kids_insurance:coverage:p:not_covered_content_2':
    'Frais payés par votre régime d’assurance maladie provincial ou une autre assurance',
  'ca:kids_insurance:coverage:p:not_covered_content_3':
    'Soins dentaires et lunettes dont le besoin ne vient pas d’un accident',
  'ca:kids_insurance:coverage:p:not_covered_content_4':
    'Suicide, tentative de suicide ou blessure que l’on s’inflige volontairement',
  'ca:kids_insurance:coverage:p:not_covered_content_5':
    'Blessures causées par une activité illégale ou par la consommation d’alcool ou de drogues',
  'ca:kids_insurance:coverage:p:not_covered_content_6':
    'Blessures liées au sport professionnel ou à la course automobile',
  'ca:kids_insurance:coverage:p:not_covered_content_7': 'Actes de guerre (déclarée ou non)',
  'ca:kids_insurance:coverage:p:see_full_text':
    'Pour tous les détails de la couverture, consultez le',
  'ca:kids_insurance:coverage:p:notes_1':
    '(1) Chaque prestation est versée jusqu’à son maximum, par enfant assuré et par année de police.',
  'ca:kids_insurance:coverage:p:notes_2':
    'Votre régime d’assurance maladie provincial et vos autres assurances paient d’abord. L’assurance enfants paie ensuite ce qui reste, jusqu’au maximum prévu.',

  // Kids insurance: table of benefits
  'ca:kids_insurance:coverage_detail:p:sub_title_1': 'Soins médicaux et transport<SUP>1</SUP>',
  'ca:kids_insurance:coverage_detail:p:section1_row1_text1': 'Frais d’hôpital',
  'ca:kids_insurance:coverage_detail:p:section1_row1_text2': 'Jusqu’à 5 000 $',
  'ca:kids_insurance:coverage_detail:p:section1_row2_text1': 'Transport d’urgence',
  'ca:kids_insurance:coverage_detail:p:section1_row2_text2': 'Jusqu’à 5 000 $',
  'ca:kids_insurance:coverage_detail:p:section1_row3_text1': 'Soins dentaires après un accident',
  'ca:kids_insurance:coverage_detail:p:section1_row3_text2': 'Jusqu’à 5 000 $',
  'ca:kids_insurance:coverage_detail:p:section1_row4_text1':
    'Lunettes et lentilles cornéennes brisées',
  'ca:kids_insurance:coverage_detail:p:section1_row4_text2': 'Jusqu’à 200 $',
  'ca:kids_insurance:coverage_detail:p:section1_row5_text1': 'Radiographies et analyses',
  'ca:kids_insurance:coverage_detail:p:section1_row5_text2': 'Jusqu’à 1 000 $',
  'ca:kids_insurance:coverage_detail:p:section1_row6_text1': 'Médicaments sur ordonnance',
  'ca:kids_insurance:coverage_detail:p:section1_row6_text2': 'Jusqu’à 1 000 $',
  'ca:kids_insurance:coverage_detail:p:section1_row7_text1': 'Soins infirmiers privés',
  'ca:kids_insurance:coverage_detail:p:section1_row7_text2': 'Jusqu’à 5 000 $',
  'ca:kids_insurance:coverage_detail:p:section1_row8_text1': 'Physiothérapie et chiropratique',
  'ca:kids_insurance:coverage_detail:p:section1_row8_text2': 'Jusqu’à 500 $',
  'ca:kids_insurance:coverage_detail:p:section1_row9_text1': 'Thérapie psychologique',
  'ca:kids_insurance:coverage_detail:p:section1_row9_text2': 'Jusqu’à 1 000 $',
  'ca:kids_insurance:coverage_detail:p:section1_row10_text1': 'Réadaptation',
  'ca:kids_insurance:coverage_detail:p:section1_row10_text2': 'Jusqu’à 2 500 $',
  'ca:kids_insurance:coverage_detail:p:sub_title_2': 'Matériel médical',
  'ca:kids_insurance:coverage_detail:p:section2_row1_text1': 'Béquilles, attelles et orthèses',
  'ca:kids_insurance:coverage_detail:p:section2_row1_text2': 'Jusqu’à 500 $',
  'ca:kids_insurance:coverage_detail:p:section2_row2_text1': 'Location d’un fauteuil roulant',
  'ca:kids_insurance:coverage_detail:p:section2_row2_text2': 'Jusqu’à 1 000 $',
  'ca:kids_insurance:coverage_detail:p:section2_row3_text1': 'Location d’un lit d’hôpital',
  'ca:kids_insurance:coverage_detail:p:section2_row3_text2': 'Jusqu’à 1 000 $',
  'ca:kids_insurance:coverage_detail:p:section2_row4_text1': 'Appareils auditifs',
  'ca:kids_insurance:coverage_detail:p:section2_row4_text2': 'Jusqu’à 500 $',
  'ca:kids_insurance:coverage_detail:p:section2_row5_text1': 'Membres et yeux artificiels',
  'ca:kids_insurance:coverage_detail:p:section2_row5_text2': 'Jusqu’à 5 000 $',
  'ca:kids_insurance:coverage_detail:p:sub_title_3': 'Déplacements',
  'ca:kids_insurance:coverage_detail:p:section3_row1_text1': 'Transport de la famille',
  'ca:kids_insurance:coverage_detail:p:section3_row1_text2': 'Jusqu’à 2 500 $',
  'ca:kids_insurance:coverage_detail:p:section3_row2_text1': 'Repas et hébergement d’un parent',
  'ca:kids_insurance:coverage_detail:p:section3_row2_text2': 'Jusqu’à 1 500 $',
  'ca:kids_insurance:coverage_detail:p:section3_row3_text1': 'Retour à la maison après les soins',
  'ca:kids_insurance:coverage_detail:p:section3_row3_text2': 'Jusqu’à 5 000 $',
  'ca:kids_insurance:coverage_detail:p:sub_title_4': 'Maladies graves',
  'ca:kids_insurance:coverage_detail:p:section4_row1_text1': 'Cancer mettant la vie en danger',
  'ca:kids_insurance:coverage_detail:p:section4_row1_text2': '5 000 $',
  'ca:kids_insurance:coverage_detail:p:section4_row2_text1': 'Défaillance d’un organe vital',
  'ca:kids_insurance:coverage_detail:p:section4_row2_text2': '5 000 $',
  'ca:kids_insurance:coverage_detail:p:section4_row3_text1': 'Méningite bactérienne',
  'ca:kids_insurance:coverage_detail:p:section4_row3_text2': '5 000 $',
  'ca:kids_insurance:coverage_detail:p:sub_title_5': 'Autres',
  'ca:kids_insurance:coverage_detail:p:section5_row1_text1': 'Tutorat',
  'ca:kids_insurance:coverage_detail:p:section5_row1_text2': 'Jusqu’à 1 000 $',
  'ca:kids_insurance:coverage_detail:p:section5_row2_text1':
    'Perte d’un membre, de la vue ou de l’ouïe',
  'ca:kids_insurance:coverage_detail:p:section5_row2_text2': 'Jusqu’à 50 000 $',
  'ca:kids_insurance:coverage_detail:p:section5_row3_text1': 'Frais funéraires',
  'ca:kids_insurance:coverage_detail:p:section5_row3_text2': 'Jusqu’à 5 000 $',
  'ca:kids_insurance:coverage_detail:p:note':
    '(1) Toutes les prestations doivent être organisées à l’avance avec MSH Assistance. Pour tous les détails, consultez le',

  // Kids insurance: quote summary and terms
  'ca:kids_insurance:quote_summary:p:price_note':
    'Seulement {{firstAmount}} la première année, puis {{afterAmount}}/an.\r\nFacturation annuelle. Résiliable en tout temps.',
  'kids:quote_summary:p:price_note':
    'Seulement {{afterAmount}} la première année, puis {{secondAmount}}/an.\r\nFacturation annuelle. Résiliable en tout temps.',
  'kids:quote_summary:p:price_no_credit_note': 'Facturation annuelle. Résiliable en tout temps.',
  'ca:kids_insurance:quote_summary:p:rates':
    'Les prix sont en dollars canadiens et peuvent changer au renouvellement.',
  'ca:kids_insurance:quote_summary:p:lloyd_insurance_provider':
    'Assurance offerte par des souscripteurs du Lloyd’s',
  'ca:kids_insurance:quote_summary:p:lloyd_claim_address': `Envoyez vos demandes de règlement à cette adresse : ${contacts.kidsClaimsAddress}`,
  'ca:kids_insurance:quote_summary:modal:cancel_protection_question':
    'Retirer l’assurance enfants?',
  'ca:kids_insurance:quote_summary:modal:cancel_protection_text':
    'Sans cette couverture, vous paierez ce que votre régime d’assurance maladie provincial ne couvre pas si vos enfants se blessent ou tombent gravement malades.',
  'ca:kids_insurance:quote_summary:button:agree_protection': 'Garder la couverture',
  'ca:kids_insurance:quote_summary:button:cancel_protection': 'Retirer la couverture',
  'ca:kids_insurance:purchase_term:p:title': 'Modalités',
  'ca:kids_insurance:quote_terms:modal:p:text':
    'En acceptant, vous consentez aux modalités suivantes de l’assurance enfants :',
};

/**
 * Importers all receive this same object, and its type does not make it read-only, so a write in
 * one place would show everywhere. The claims address was joined into its string when the module
 * loaded, so changing contacts.kidsClaimsAddress afterwards leaves the text as it was. Values are
 * typed as plain string, which means a lookup by a known key compiles without an undefined check,
 * but the compiler cannot tell callers which placeholders a text expects. Some texts, such as the
 * kids coverage note ending in "consultez le", stop mid-sentence and need the document name placed
 * right after them.
 */
export default texts;
