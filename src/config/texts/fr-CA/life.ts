/*
 * Supplies the French (Canada) wording for the life, critical illness, accident and cancer
 * insurance screens, along with related texts such as beneficiaries, purchase terms and medical
 * definitions. It is one flat object from text key to string, with no functions. The English table
 * is imported for its type alone, so it sets which keys must exist here without being loaded at
 * run time by this import. Placeholders in double braces and tags such as bold or checkicon stay
 * inside the strings as plain text; nothing here fills or renders them. Two quote summary texts
 * are built from the shared contacts when the module loads.
 */
import type en from '@/config/texts/en-CA/life';
import { contacts } from '@/config/contacts';

const texts: Record<keyof typeof en, string> = {
  // Introductions of the life products, and the tiles that open them
  'ca:life_home:button:life_insurance': 'Assurance vie',
  'ca:life_home:button:critical_illness_insurance': 'Assurance maladies graves',
  'ca:life_home:button:cancer_insurance': 'Assurance cancer',
  'ca:life_home:button:accident_insurance': 'Assurance D&MA',
  'ca:life_home:button:kids_insurance': 'Assurance enfants',
  'ca:life_home:button:income_protection_insurance': 'Protection du revenu',
  'ca:life_home:button:hospital_cash_insurance': 'Prestation hospitalière',
  'ca:life:p:footer_life_note':
    'Ces produits s’adressent aux résidents du Canada. Les conditions, les exclusions et les limites de chaque police s’appliquent.',
  'life:button:get_quote': 'Obtenir une soumission',
  'life_insurance:p:title': 'Assurance vie',
  'life_insurance:p:description':
    'Laissez à vos proches de quoi payer l’hypothèque et les factures, et envisager l’avenir.',
  'life_insurance:p:notes':
    '<checkicon>Assurance vie temporaire : jusqu’à 1 000 000 $</checkicon>\r\n<checkicon>Assurance vie collective : jusqu’à 100 000 $ pour les membres de Velko</checkicon>\r\n<checkicon>Aucun examen médical, seulement quelques questions</checkicon>',
  'critical_illness_insurance:p:title': 'Assurance maladies graves',
  'critical_illness_insurance:p:description':
    'Recevez de l’argent si une maladie grave survient, et consacrez votre énergie à votre guérison.',
  'critical_illness_insurance:p:notes':
    '<checkicon>25 000 $ ou 50 000 $ de couverture, selon votre âge</checkicon>\r\n<checkicon>25 affections couvertes, dont le cancer, la crise cardiaque et l’AVC</checkicon>\r\n<checkicon>Un montant qui vous est versé, à utiliser comme bon vous semble</checkicon>\r\n<checkicon>Garantie de remboursement de 30 jours</checkicon>',
  'accident_insurance:p:title': 'Assurance D&MA',
  'accident_insurance:p:description':
    'Protégez-vous et protégez votre famille si un accident cause un décès ou laisse une blessure permanente.',
  'accident_insurance:p:notes':
    '<checkicon>De 50 000 $ à 250 000 $ de couverture</checkicon>\r\n<checkicon>De l’aide pour la réadaptation, la garderie et les études</checkicon>\r\n<checkicon>Pour les personnes de 18 à 84 ans</checkicon>\r\n<checkicon>Garantie de remboursement de 30 jours</checkicon>',
  'cancer_insurance:p:title': 'Assurance cancer',
  'cancer_insurance:p:description':
    'Recevez de l’argent si on vous diagnostique un cancer, et consacrez votre énergie à votre guérison.',
  'cancer_insurance:p:notes':
    '<checkicon>25 000 $ ou 50 000 $ de couverture, selon votre âge</checkicon>\r\n<checkicon>Une partie du montant versée plus tôt pour certains cancers à un stade précoce</checkicon>\r\n<checkicon>Un montant qui vous est versé, à utiliser comme bon vous semble</checkicon>\r\n<checkicon>Garantie de remboursement de 30 jours</checkicon>',

  // Choice between term life and group life
  'ca:termlife_insurance:sub_introduction:p:title': 'Choisissez votre assurance vie',
  'ca:termlife_insurance:sub_introduction:p:sub_title': 'Assurance vie temporaire',
  'ca:termlife_insurance:sub_introduction:p:description':
    'Pour les personnes de 18 à 60 ans. Votre prix reste le même pendant toute la durée choisie. Vous répondez à des questions sur votre santé pour savoir à quoi vous avez droit.',
  'ca:termlife_insurance:sub_introduction:p:coverage_amount': '1 000 000 $',
  'ca:grouplife_insurance:sub_introduction:p:sub_title': 'Assurance vie collective',
  'ca:grouplife_insurance:sub_introduction:p:description':
    'Pour les membres de Velko de 18 à 68 ans. Une couverture renouvelée chaque année, avec peu ou pas de questions sur votre santé.',
  'ca:grouplife_insurance:sub_introduction:p:coverage_amount': '100 000 $',

  // Who is insured
  'life:select_insurers:p:title': 'Pour qui est cette couverture?',
  'life:select_insurers:p:insured': 'Couverture en vigueur',
  'life:select_insurers:p:ineligible': 'Non admissible',
  'life:select_insurers:p:note':
    'Vous pouvez acheter une police d’assurance pour vous ou pour votre conjoint ou conjointe, une personne à la fois.',
  'life:select_insurers:button:add_spouse': 'Ajouter un conjoint',
  'life:select_insurers:link:manage_family': 'Gérer ma famille',
  'select_insurers:p:insured': 'Couverture en vigueur',
  'select_insurers:p:ineligible': 'Non admissible',
  'life:is_spouse:modal:title': 'Votre conjoint ou conjointe, est-ce {{insurerName}}?',
  'life:is_spouse:modal:text':
    'Vous pouvez acheter cette couverture seulement pour vous ou pour votre conjoint ou conjointe.',
  'life:is_same_spouse_address:modal:title':
    'Votre conjoint ou conjointe doit avoir la même adresse que vous.',
  'life:is_same_spouse_address:modal:text':
    'Vérifiez votre adresse dans votre profil. Ouvrez-y ensuite la page de votre conjoint ou conjointe, assurez-vous qu’elle indique la même adresse, puis appuyez sur « Enregistrer ».',

  // Adding a spouse
  'add_spouse:name:p:title': 'Comment s’appelle votre conjoint ou conjointe?',
  'add_spouse:birthdate:p:title': '{{fistName}} : quelle est sa date de naissance?',
  'add_spouse:address:p:title': 'Confirmez où habite {{firstName}} :',
  'add_spouse:contact:p:title': 'Comment joindre votre conjoint ou conjointe?',
  'add_spouse:p:warning_hi_text': 'Bonjour {{firstName}},',
  'add_spouse:p:warning_text':
    'Cette couverture s’adresse aux personnes de 18 à 68 ans. Nous ne pouvons donc pas l’offrir à votre conjoint ou conjointe.',
  'ca:termlife_insurance:add_spouse_birthday:p:warning':
    'L’assurance vie temporaire s’adresse aux personnes de 18 à 60 ans.',

  // Status in Canada
  'life:immigration_status:modal:p:title': 'Quel est votre statut au Canada?',
  'life:immigration_status:modal:p:subtext':
    'Votre statut nous indique quelle assurance nous pouvons vous offrir.',
  'life:immigration_status:modal:p:canadian_title': 'Citoyenneté canadienne',
  'life:immigration_status:modal:p:canadian_text':
    'Vous avez la citoyenneté canadienne, de naissance ou par naturalisation.',
  'life:immigration_status:modal:p:permanent_title': 'Résidence permanente',
  'life:immigration_status:modal:p:permanent_text':
    'Vous avez le droit de vivre au Canada en permanence, sans avoir la citoyenneté.',
  'life:immigration_status:modal:p:temporary_title': 'Résidence temporaire',
  'life:immigration_status:modal:p:temporary_text':
    'Vous avez un permis de travail, un permis d’études ou un visa de visiteur valide.',
  'life:immigration_status:modal:p:foot_note':
    'Vous attendez une décision sur votre statut? Choisissez celui que vous avez aujourd’hui.',
  'life:immigration_status:modal:button:confirm': 'Confirmer',

  // Gender, smoking, height and weight
  'life:questionnaires:p:account_holder_title':
    '<underline>{{accountHolder}}</underline>, nous devons vous poser quelques questions pour préparer votre soumission.',
  'life:questionnaires:p:spouse_title':
    '{{accountHolder}}, nous devons vous poser quelques questions sur <underline>{{spouse}}</underline> pour préparer votre soumission.',
  'life:questionnaires:p:gender': 'Quel sexe vous a été attribué à la naissance?',
  'life:questionnaires:p:spouse_gender': 'Quel sexe a été attribué à {{insurer}} à la naissance?',
  'life:questionnaires:p:smoking_title': 'Fumez-vous?',
  'life:questionnaires:p:spouse_smoking_title': 'La personne à assurer, {{insurer}}, fume-t-elle?',
  'life:questionnaires:p:smoking_text':
    'Fumer signifie avoir consommé du tabac ou de la nicotine sous quelque forme que ce soit, ou du cannabis mélangé à du tabac, au cours des 12 derniers mois.',
  'ca:termlife:questionnaires:p:smoking_text':
    'Une personne fume si elle consomme plus de 3 joints de marijuana par semaine ou plus de 12 cigares par année, ou si elle fait régulièrement usage de tabac sous une autre forme.',
  'life:questionnaires:p:fitness_title': 'Entrez votre taille et votre poids :',

  // Health questions
  'life:questionnaires:p:health_q12_title':
    'Avez-vous déjà reçu un diagnostic ou un traitement, quel qu’il soit, pour l’un des problèmes suivants, ou en avez-vous déjà eu des signes?',
  'life:questionnaires:p:health_q3_title':
    'Avez-vous déjà reçu un diagnostic ou un traitement, quel qu’il soit, pour l’un des problèmes suivants, ou en avez-vous déjà eu des signes?',
  'life:questionnaires:p:health_q4_title':
    'Avez-vous déjà reçu un diagnostic ou un traitement, quel qu’il soit, pour l’un des problèmes suivants, ou en avez-vous déjà eu des signes?',
  'life:questionnaires:p:health_q5_title': 'Au cours des deux dernières années, avez-vous :',
  'life:questionnaires:p:health_q6_title':
    'L’une des situations suivantes s’applique-t-elle à vous?',
  'life:questionnaires:p:selectall_text': 'Cochez tout ce qui s’applique.',

  // Offer after the health check
  'life_coverage:p:higher_offer_title': 'Votre offre d’assurance!',
  'life_coverage:p:higher_offer_text_25K':
    '{{name}}, d’après vos réponses, nous ne pouvons pas vous offrir un montant plus élevé. Vous pouvez quand même acheter 25 000 $ d’assurance vie grâce à notre offre à acceptation garantie, et jusqu’à 250 000 $ de couverture en cas d’accident.',
  'life_coverage:p:higher_offer_text_50K':
    '{{name}}, d’après vos réponses, nous ne pouvons pas vous offrir un montant plus élevé. Vous pouvez quand même acheter 50 000 $ d’assurance vie grâce à notre offre à acceptation garantie, et jusqu’à 250 000 $ de couverture en cas d’accident.',

  // Decline
  'life:bind_stop:p:title_1': 'Malheureusement…',
  'life:bind_stop:p:text_1':
    'D’après vos réponses, nous ne pouvons pas vous offrir une assurance vie ou maladies graves pour le moment. Nous proposerons bientôt des offres à acceptation garantie.',
  'life:bind_stop:p:title_2': 'Toutefois,',
  'life:bind_stop:p:text_2':
    'Vous êtes quand même admissible à une couverture allant jusqu’à 250 000 $ en cas de décès ou de mutilation par accident!',
  'life:bind_stop:p:title_3': 'Communiquez avec nous :',
  'life:bind_stop:p:text_3':
    'Pour obtenir de l’aide, communiquez avec l’un de nos agents autorisés.',
  'ca:termlife_insurance:bind_stop:p:text':
    'D’après vos réponses, nous ne pouvons pas vous offrir l’assurance vie temporaire pour le moment.',

  // Group life coverage
  'life_coverage:p:title': 'Assurance vie',
  'life_coverage:p:text_25K':
    'Félicitations, {{name}}! À titre de membre de Velko, vous avez droit à <bold>25 000 $</bold><sup>1</sup> d’assurance vie collective.',
  'life_coverage:p:text_50K':
    'Félicitations, {{name}}! À titre de membre de Velko, vous avez droit à <bold>50 000 $</bold><sup>1</sup> d’assurance vie collective.',
  'life_coverage:p:text_100K':
    'Félicitations, {{name}}! À titre de membre de Velko, vous avez droit à un maximum de <bold>100 000 $</bold><sup>1</sup> d’assurance vie collective.',
  'life_coverage:p:insured_title': 'Personnes assurées',
  'life_coverage:p:month': 'mois',
  'life_coverage:p:check_eligibility': 'Vérifier l’admissibilité',
  'life_coverage:p:coverage_note':
    'Répondez simplement à quelques questions sur votre santé, et vous pourriez avoir droit à 100 000 $ de couverture.',
  'life_coverage:p:benefit_title': 'Prestations',
  'life_plan:p:compassionate_living': 'Prestation du vivant',
  'life_plan:p:retraining_benefit': 'Recyclage professionnel',
  'life_plan:p:daycare_benefit': 'Garderie',
  'life_plan:p:education_benefit': 'Études',
  'life_plan:p:repatriation_benefit': 'Rapatriement',
  'life_coverage:p:see_full_list': 'Voir toutes les prestations',
  'life_coverage:p:exclusions_title': 'Exclusions :',
  'life_coverage:p:exclusion_1':
    'Suicide au cours des 24 premiers mois de couverture\r\n\r\nDécès de causes naturelles au cours des 24 premiers mois, sauf si vos réponses aux questions de santé vous donnent droit à cette couverture',
  'life_coverage:p:exclusion_note': 'Pour tous les détails de la couverture, consultez le',
  'life_coverage:p:exclusion_wording': 'sommaire des prestations',
  'life_coverage:link:see_notes': 'Voir les notes',
  'life_coverage:link:hide_notes': 'Masquer les notes',
  'life_coverage:p:notes_1':
    '(1A) À moins que vos réponses aux questions de santé vous aient donné droit à davantage, vous achetez notre offre à acceptation garantie : le décès de causes naturelles n’est pas couvert pendant les 24 premiers mois. S’il survient, les primes que vous avez payées sont remboursées, avec un intérêt de 5 % composé chaque année. Le décès par accident est couvert dès le premier jour.\r\n\r\n(1B) Cette couverture est offerte aux membres de Velko seulement et se renouvelle chaque année. Les primes mensuelles peuvent changer avec un préavis de 30 jours.',

  // Group life: table of benefits
  'life_coverage_detail:p:title': 'Aperçu de la couverture',
  'life_coverage_detail:p:sub_title': 'Assurance vie',
  'life_coverage_detail:p:column_heading_1': 'Prestations<sup>1</sup>',
  'life_coverage_detail:p:column_heading_2': 'Limites',
  'life_coverage_detail:p:row1_column_1': 'Assurance vie',
  'life_coverage_detail:p:row1_column_2': '{{value}} $',
  'life_coverage_detail:p:row2_column_1': 'Prestation du vivant',
  'life_coverage_detail:p:row2_column_2': 'Jusqu’à 50 %',
  'life_coverage_detail:p:row3_column_1': 'Recyclage professionnel',
  'life_coverage_detail:p:row3_column_2': 'Jusqu’à 10 000 $',
  'life_coverage_detail:p:row4_column_1': 'Garderie',
  'life_coverage_detail:p:row4_column_2': 'Jusqu’à 2 500 $/an par enfant',
  'life_coverage_detail:p:row5_column_1': 'Études',
  'life_coverage_detail:p:row5_column_2': 'Jusqu’à 2 500 $/an par enfant',
  'life_coverage_detail:p:row6_column_1': 'Rapatriement',
  'life_coverage_detail:p:row6_column_2': 'Jusqu’à 10 000 $',
  'life_coverage_detail:p:notes_1': '(1) Pour tous les détails, consultez le',
  'life_coverage_detail:p:notes_wording': 'sommaire des prestations',
  'life_coverage_detail:p:notes_3':
    'Les prestations pour le recyclage professionnel, la garderie, les études et le rapatriement sont versées après un décès par accident.',

  // Group life offered with another product
  'life_upsell:p:title': 'Assurance vie',
  'life_upsell:p:text_25K':
    'Vous avez droit à <bold>25 000 $</bold><sup>1</sup> d’assurance vie collective. Au décès de la personne assurée, sa succession reçoit ce montant en un seul versement; les 24 premiers mois, seulement après un accident.',
  'life_upsell:p:text_50K':
    'Vous avez droit à <bold>50 000 $</bold><sup>1</sup> d’assurance vie collective. Au décès de la personne assurée, sa succession reçoit ce montant en un seul versement; les 24 premiers mois, seulement après un accident.',
  'life_upsell:p:text_100K':
    'Vous avez droit à un maximum de <bold>100 000 $</bold><sup>1</sup> d’assurance vie collective. Au décès de la personne assurée, sa succession reçoit le montant choisi en un seul versement.',
  'life_upsell:p:see_full_list_benefits': 'Voir toutes les prestations',
  'life_upsell:p:add_coverage': 'Ajouter une couverture pour {{name}} :',

  // Accident coverage
  'add_coverage:p:title': 'Assurance D&MA',
  'add_coverage:p:text':
    'Félicitations, {{name}}! Vous avez droit à un maximum de <bold>250 000 $</bold><sup>1</sup> de couverture en cas d’accident. Un montant est versé en une seule fois en cas de décès par accident, ou de perte d’une partie du corps ou de son usage. En cas de décès, il revient à la succession de la personne assurée.',
  'add_coverage:p:insured_title': 'Personnes assurées',
  'add_coverage:p:benefit_title': 'Prestations',
  'add_plan:p:home_vehicle_alteration': 'Adaptation du domicile et du véhicule',
  'add_plan:p:rehabilitation': 'Réadaptation',
  'add_plan:p:retraining': 'Recyclage professionnel',
  'add_plan:p:daycare': 'Garderie',
  'add_plan:p:repatriation': 'Rapatriement',
  'add_plan:p:education': 'Études',
  'add_coverage:p:see_full_list': 'Voir toutes les prestations',
  'add_coverage:p:exclusion_title': 'Exclusions',
  'add_coverage:p:exclusion_1': 'Suicide',
  'add_coverage:p:exclusion_2': 'Blessure que l’on s’inflige volontairement',
  'add_coverage:p:exclusion_3': 'Pilotes et membres d’équipage en service à bord d’un aéronef',
  'add_coverage:p:exclusion_4': 'Service actif dans les forces armées',
  'add_coverage:p:exclusion_5': 'Actes de guerre',
  'add_coverage:p:exclusion_note': 'Pour tous les détails de la couverture, consultez le',
  'add_coverage:p:exclusion_wording': 'sommaire des prestations',
  'add_coverage:p:see_referemce_note': 'Voir les notes',
  'add_coverage:p:foot_note':
    '(1) Cette couverture est offerte aux membres de Velko seulement et se renouvelle chaque année. Les primes mensuelles peuvent changer avec un préavis de 30 jours.',

  // Accident: table of benefits
  'add_coverage_detail:p:title': 'Aperçu de la couverture',
  'add_coverage_detail:p:sub_title': 'Décès et mutilation par accident',
  'add_coverage_detail:p:section1_column_heading_1': 'Prestations<sup>1</sup>',
  'add_coverage_detail:p:section1_column_heading_2': 'Limites',
  'add_coverage_detail:p:section1_row1_column_1': 'Adaptation du domicile\r\net du véhicule',
  'add_coverage_detail:p:section1_row1_column_2': 'Jusqu’à 10 000 $',
  'add_coverage_detail:p:section1_row2_column_1': 'Réadaptation',
  'add_coverage_detail:p:section1_row2_column_2': 'Jusqu’à 10 000 $',
  'add_coverage_detail:p:section1_row3_column_1': 'Recyclage professionnel',
  'add_coverage_detail:p:section1_row3_column_2': 'Jusqu’à 10 000 $',
  'add_coverage_detail:p:section1_row4_column_1': 'Garderie',
  'add_coverage_detail:p:section1_row4_column_2': 'Jusqu’à 2 500 $/an par enfant',
  'add_coverage_detail:p:section1_row5_column_1': 'Études',
  'add_coverage_detail:p:section1_row5_column_2': 'Jusqu’à 2 500 $/an par enfant',
  'add_coverage_detail:p:section1_row6_column_1': 'Rapatriement',
  'add_coverage_detail:p:section1_row6_column_2': 'Jusqu’à 10 000 $',
  'add_coverage_detail:p:section1_note': '(1) Pour tous les détails, consultez le',
  'add_coverage_detail:p:section1_wording': 'sommaire des prestations',
  'add_coverage_detail:p:section2_column_heading_1': 'Pertes couvertes',
  'add_coverage_detail:p:section2_column_heading_2': 'PRESTATION',
  'add_coverage_detail:p:section2_row1_column_1':
    'Vie\r\nDeux mains ou deux pieds / vue des deux yeux\r\nUne main et un pied\r\nUne main ou un pied et vue d’un œil\r\nParole et ouïe des deux oreilles\r\nUn bras ou une jambe\r\nUne main ou un pied / vue d’un œil\r\nParole ou ouïe des deux oreilles\r\nPouce et index d’une même main\r\nOuïe d’une oreille\r\nQuadriplégie\r\nParaplégie\r\nHémiplégie',
  'add_coverage_detail:p:section2_row1_column_2':
    '100 %\r\n100 %\r\n100 %\r\n100 %\r\n100 %\r\n75 %\r\n66,66 %\r\n50 %\r\n33,33 %\r\n16,66 %\r\n100 %\r\n100 %\r\n100 %',

  // Accident coverage offered with another product
  'add_upsell:p:title': 'Assurance D&MA',
  'add_upsell:p:optional_coverage': 'COUVERTURE FACULTATIVE',
  'add_upsell:p:text':
    'Un accident est si vite arrivé. Augmentez votre couverture d’un montant allant jusqu’à <bold>250 000 $</bold><sup>1</sup>, versé en cas de décès par accident ou de perte d’une partie du corps ou de son usage.',
  'ca:termlife_insurance:add_upsell:p:text':
    'Un accident est si vite arrivé. Augmentez votre couverture de <bold>100 000 $</bold>, versés en cas de décès par accident ou de perte d’une partie du corps ou de son usage. C’est une police distincte : en cas de décès, ce montant est versé à la succession de la personne assurée, et non aux bénéficiaires que vous avez désignés.',
  'add_upsell:p:see_full_list_benefits': 'Voir toutes les prestations',
  'add_upsell:p:add_coverage': 'Ajouter une couverture pour {{name}} :',
  'add_upsell:p:note':
    '(1) Cette couverture est offerte aux membres de Velko seulement et se renouvelle chaque année. Les primes mensuelles peuvent changer avec un préavis de 30 jours.',
  'add_cross_sell:p:title': 'Assurance D&MA',
  'add_cross_sell:p:text':
    'Un accident est si vite arrivé. Augmentez la couverture de <bold>100 000 $</bold><sup>1</sup> par voyageur, versés en cas de décès par accident ou de perte d’une partie du corps ou de son usage. En cas de décès, ce montant revient à la succession de la personne assurée.',

  // Critical illness coverage
  'ci_coverage:p:title': 'Assurance maladies graves',
  'ci_coverage:p:text_25K':
    'Félicitations! À titre de membre de Velko, vous avez droit à <bold>25 000 $</bold><sup>1</sup> d’assurance maladies graves collective. Elle verse de l’argent à la personne assurée en cas de cancer, de crise cardiaque, d’AVC ou d’une autre maladie qui met la vie en danger.',
  'ci_coverage:p:text_50K':
    'Félicitations! À titre de membre de Velko, vous avez droit à <bold>50 000 $</bold><sup>1</sup> d’assurance maladies graves collective. Elle verse de l’argent à la personne assurée en cas de cancer, de crise cardiaque, d’AVC ou d’une autre maladie qui met la vie en danger.',
  'ci_coverage:p:insured_title': 'Personne assurée',
  'ci_coverage:modal:p:title': 'Montants de couverture',
  'ci_coverage:modal:p:text':
    'La personne assurée a droit à 50 000 $ de couverture si elle a de 18 à 54 ans, et à 25 000 $ si elle a de 55 à 68 ans. À moins de six mois de ses 55 ans, elle est considérée comme ayant 55 ans.',
  'ci_coverage:p:benefit_title': 'Prestations',
  'ci_plan:p:advance_care': 'Prestation anticipée',
  'ci_plan:p:multiple_events': 'Événements multiples',
  'ci_plan:p:conditions_covered': '25 affections couvertes',
  'ci_coverage:p:see_full_list': 'Voir toutes les prestations',
  'ci_coverage:p:exclusions_title': 'Exclusions',
  'ci_coverage:p:exclusion_1':
    'Pendant les 24 premiers mois, tout trouble médical présent dans les 24 mois précédant l’achat de la couverture',
  'ci_coverage:p:exclusion_2':
    'Une tumeur cérébrale bénigne ou un cancer diagnostiqué dans les 90 jours suivant le début de la couverture',
  'ci_coverage:p:exclusion_3':
    'Tout ce qui est causé par une tentative de suicide, l’abus d’alcool ou de drogues ou un acte criminel',
  'ci_coverage:p:exclusion_note': 'Pour tous les détails de la couverture, consultez le',
  'ci_coverage:p:exclusion_wording': 'sommaire des prestations',
  'ci_coverage:p:foot_notes_1': 'Veuillez noter :',
  'ci_coverage:p:foot_notes_2': 'une',
  'ci_coverage:p:foot_notes_3': 'exclusion des troubles médicaux préexistants',
  'ci_coverage:p:foot_notes_4': 's’applique pendant les 24 premiers mois de cette couverture.',
  'ci_coverage:p:note':
    '(1) Cette couverture est offerte aux membres de Velko seulement et se renouvelle chaque année. Les primes mensuelles peuvent changer avec un préavis de 30 jours.',

  // Critical illness: table of benefits
  'ci_coverage_detail:p:title': 'Aperçu de la couverture',
  'ci_coverage_detail:p:sub_title': 'Assurance maladies graves',
  'ci_coverage_detail:p:column_heading_1': 'Prestations<sup>1</sup>',
  'ci_coverage_detail:p:column_heading_2': 'Limites',
  'ci_coverage_detail:p:row1_column_1': 'Prestation anticipée',
  'ci_coverage_detail:p:row1_column_2': '10 %',
  'ci_coverage_detail:p:row2_column_1': 'Événements multiples',
  'ci_coverage_detail:p:row2_column_2': 'Montant de couverture',
  'ci_coverage_detail:p:row3_column_1': '25 affections couvertes',
  'ci_coverage_detail:p:row3_column_2': 'Montant de couverture',
  'ci_coverage_detail:p:row3_subtext':
    'Chirurgie de l’aorte\r\nAnémie aplasique\r\nMéningite bactérienne\r\nTumeur cérébrale bénigne\r\nCécité\r\nCancer (mettant la vie en danger)\r\nComa\r\nPontage coronarien\r\nSurdité\r\nDémence, y compris la maladie d’Alzheimer\r\nCrise cardiaque\r\nRemplacement ou réparation d’une valve cardiaque\r\nInsuffisance rénale\r\nPerte d’autonomie\r\nPerte de membres\r\nPerte de la parole\r\nDéfaillance d’un organe vital avec inscription sur une liste d’attente\r\nGreffe d’un organe vital\r\nMaladie du motoneurone\r\nSclérose en plaques\r\nInfection au VIH contractée au travail\r\nParalysie\r\nMaladie de Parkinson\r\nBrûlures graves\r\nAVC',
  'ci_coverage_detail:p:notes_1': '(1) Pour tous les détails, consultez le',
  'ci_coverage_detail:p:notes_wording': 'sommaire des prestations',

  // Critical illness offered with another product
  'ci_upsell:p:title': 'Assurance maladies graves',
  'ci_upsell:p:text_25K':
    'Vous avez droit à <bold>25 000 $</bold><sup>1</sup> d’assurance maladies graves collective. Elle verse de l’argent à la personne assurée en cas de cancer, de crise cardiaque, d’AVC ou d’une autre maladie qui met la vie en danger.',
  'ci_upsell:p:text_50K':
    'Vous avez droit à <bold>50 000 $</bold><sup>1</sup> d’assurance maladies graves collective. Elle verse de l’argent à la personne assurée en cas de cancer, de crise cardiaque, d’AVC ou d’une autre maladie qui met la vie en danger.',
  'ci_upsell:p:see_full_list_benefits': 'Voir toutes les prestations',
  'ci_upsell:p:add_coverage_for': 'Ajouter une couverture pour {{name}} :',
  'ci_upsell:modal:p:coverage_amount_title': 'Montants de couverture',
  'ci_upsell:modal:p:coverage_amount_text':
    'La personne assurée a droit à 50 000 $ de couverture si elle a de 18 à 54 ans, et à 25 000 $ si elle a de 55 à 68 ans. À moins de six mois de ses 55 ans, elle est considérée comme ayant 55 ans.',
  'ci_upsell:p:note_1': 'Veuillez noter :',
  'ci_upsell:p:note_2': 'une',
  'ci_upsell:p:note_3': 'exclusion des troubles médicaux préexistants',
  'ci_upsell:p:note_4': 's’applique pendant les 24 premiers mois de cette couverture.',
  'ci_upsell:modal:p:pre_existing_title': 'Exclusion des troubles médicaux préexistants',
  'ci_upsell:modal:p:pre_existing_text':
    'Pendant les 24 mois suivant l’achat, aucune prestation n’est versée pour un trouble médical présent dans les 24 mois précédant l’achat.',
  'ci_upsell:link:no_thanks': 'Non, merci',
  'upsell_ci:summary:text': 'Assurance maladies graves',

  // Cancer coverage
  'cancer_coverage:p:title': 'Assurance cancer',
  'cancer_coverage:p:text_25K':
    'Félicitations! À titre de membre de Velko, vous avez droit à <bold>25 000 $</bold><sup>1</sup> d’assurance cancer collective. Elle vous verse de l’argent si vous recevez un diagnostic de cancer mettant la vie en danger.',
  'cancer_coverage:p:text_50K':
    'Félicitations! À titre de membre de Velko, vous avez droit à <bold>50 000 $</bold><sup>1</sup> d’assurance cancer collective. Elle vous verse de l’argent si vous recevez un diagnostic de cancer mettant la vie en danger.',
  'cancer_coverage:p:insured_title': 'Personnes assurées',
  'cancer_coverage:modal:p:title': 'Montants de couverture',
  'cancer_coverage:modal:p:text':
    'La personne assurée a droit à 50 000 $ de couverture si elle a de 18 à 54 ans, et à 25 000 $ si elle a de 55 à 68 ans. À moins de six mois de ses 55 ans, elle est considérée comme ayant 55 ans.',
  'cancer_coverage:p:benefit_title': 'Prestations',
  'cancer_plan:p:advance_care': 'Prestation anticipée',
  'cancer_plan:p:multiple_events': 'Événements multiples',
  'cancer_plan:p:conditions_covered': 'Cancer mettant la vie en danger',
  'cancer_coverage:p:see_full_list': 'Voir toutes les prestations',
  'cancer_coverage:p:exclusions_title': 'Exclusions',
  'cancer_coverage:p:exclusion_1':
    'Pendant les 24 premiers mois, tout trouble médical présent dans les 24 mois précédant l’achat de la couverture',
  'cancer_coverage:p:exclusion_2':
    'Un cancer diagnostiqué dans les 90 jours suivant le début de la couverture',
  'cancer_coverage:p:exclusion_3':
    'Un cancer de la peau qui ne s’est pas propagé, sauf le mélanome',
  'cancer_coverage:p:exclusion_4':
    'Tout ce qui est causé par l’abus d’alcool ou de drogues ou par un acte criminel',
  'cancer_coverage:p:exclusion_note': 'Pour tous les détails de la couverture, consultez le',
  'cancer_coverage:p:exclusion_wording': 'sommaire des prestations',
  'cancer_coverage:p:note_1': 'Veuillez noter :',
  'cancer_coverage:p:note_2': 'une',
  'cancer_coverage:p:note_3': 'exclusion des troubles médicaux préexistants',
  'cancer_coverage:p:note_4': 's’applique pendant les 24 premiers mois de cette couverture.',
  'cancer_coverage:p:reference_notes': 'Voir les notes',
  'cancer_coverage:p:foot_note':
    '(1) Cette couverture est offerte aux membres de Velko seulement et se renouvelle chaque année. Les primes mensuelles peuvent changer avec un préavis de 30 jours.',

  // Cancer: table of benefits
  'cancer_coverage_detail:p:title': 'Aperçu de la couverture',
  'cancer_coverage_detail:p:sub_title': 'Assurance cancer',
  'cancer_coverage_detail:p:column_heading_1': 'Prestations<sup>1</sup>',
  'cancer_coverage_detail:p:column_heading_2': 'Limites',
  'cancer_coverage_detail:p:row1_column_1': 'Prestation anticipée',
  'cancer_coverage_detail:p:row1_column_2': '10 %',
  'cancer_coverage_detail:p:row2_column_1': 'Événements multiples',
  'cancer_coverage_detail:p:row2_column_2': 'Montant de couverture',
  'cancer_coverage_detail:p:row3_column_1': 'Cancer mettant la vie en danger',
  'cancer_coverage_detail:p:row3_column_2': 'Montant de couverture',
  'cancer_coverage_detail:p:row3_column_1_subtext':
    'Tumeurs qui grossissent et se propagent\r\nLeucémie\r\nLymphome\r\nMélanome qui s’est propagé',
  'cancer_coverage_detail:p:subtext':
    'La prestation anticipée verse une partie de votre montant de couverture pour certains cancers à un stade précoce.',
  'cancer_coverage_detail:p:note_1': '(1) Pour tous les détails, consultez le',
  'cancer_coverage_detail:p:note_wording': 'sommaire des prestations',

  // Term life: how much coverage is needed
  'ca:termlife_insurance:need_analysis_modal:p:title':
    'Voyons de quel montant de couverture vous pourriez avoir besoin.',
  'ca:termlife_insurance:need_analysis_modal:p:text':
    'Il s’agit d’une estimation fondée sur les renseignements que vous entrez ci-dessous. Entrez les montants de la personne à assurer, et 0 s’il n’y en a pas.',
  'ca:termlife_insurance:need_analysis_modal:p:annual_income_title': 'Revenu annuel',
  'ca:termlife_insurance:need_analysis_modal:p:annual_income_text':
    'Le revenu annuel comprend tout ce que vous gagnez pendant une année d’imposition : salaire, primes, commissions, pourboires, revenus de location, etc.',
  'ca:termlife_insurance:need_analysis_modal:p:outstanding_mortgages_title': 'Solde hypothécaire',
  'ca:termlife_insurance:need_analysis_modal:p:outstanding_mortgages_text':
    'Ce qu’il vous reste à payer aujourd’hui sur les hypothèques de toutes vos propriétés.',
  'ca:termlife_insurance:need_analysis_modal:p:other_debts_title': 'Autres dettes',
  'ca:termlife_insurance:need_analysis_modal:p:other_debts_text':
    'Les autres dettes comprennent tout ce que vous devez encore : cartes de crédit, prêts personnels, prêts automobiles, etc.',
  'ca:termlife_insurance:need_analysis_modal:p:total_assets_title': 'Valeur totale des biens',
  'ca:termlife_insurance:need_analysis_modal:p:total_assets_text':
    'La valeur totale des biens comprend vos propriétés, votre épargne, vos actions, vos obligations, vos comptes d’épargne libre d’impôt (CELI), vos régimes enregistrés d’épargne-retraite (REER) et tout autre bien que vous possédez.',
  'ca:termlife_insurance:need_analysis_modal:p:recommend_1':
    'Nous vous recommandons une couverture d’au moins',
  'ca:termlife_insurance:need_analysis_modal:p:recommend_2': 'd’après vos réponses.',
  'ca:termlife_insurance:need_analysis_modal:p:disclaimer':
    '<bold>Avertissement :</bold> La couverture maximale à laquelle vous avez droit dépend de votre état de santé et de votre âge. Dans l’application Velko, elle ne peut pas dépasser 1 000 000 $.',

  // Term life: estimate
  'ca:termlife_insurance:introduction:p:title': 'Assurance vie temporaire',
  'ca:termlife_insurance:term_eligible_modal:p:text':
    'Vous pourriez aussi avoir droit à l’assurance vie temporaire : jusqu’à 1 000 000 $ de couverture, à un prix qui reste le même pendant toute la durée choisie.',
  'ca:termlife_insurance:quote_estimate:p:title': 'Prix estimé',
  'ca:termlife_insurance:quote_estimate:p:text':
    '{{firstName}}, vous pourriez avoir droit à un maximum de <bold>{{coverageMax}}</bold> d’assurance vie!',
  'ca:termlife_insurance:quote_estimate:p:quote_estimate_text': 'PRIX ESTIMÉ',
  'ca:termlife_insurance:quote_estimate:p:foot_note':
    'Ce prix n’est qu’une estimation et ne garantit pas la couverture.',
  'ca:termlife_insurance:term_length_modal:p:title': 'Durée',
  'ca:termlife_insurance:term_length_modal:p:text':
    'La durée est le nombre d’années pendant lesquelles la prime de votre assurance vie est garantie. Selon votre âge, vous pourriez avoir droit à une durée de 10, 15, 20 ou 25 ans. Nous vous recommandons de choisir la plus longue possible, car une nouvelle police pourrait coûter beaucoup plus cher plus tard, selon votre âge et votre état de santé.',
  'ca:termlife_insurance:get_started:p:title': 'Commençons!',
  'ca:termlife_insurance:get_started:p:text':
    'Répondez à quelques questions pour savoir si vous êtes admissible à l’assurance vie temporaire et pour obtenir votre soumission.\r\n\r\nCela prend environ 5 minutes, pas plus.',

  // Term life: coverage
  'ca:termlife_insurance:coverage:p:title': 'Assurance vie',
  'ca:termlife_insurance:coverage:p:text':
    'Félicitations, {{firstName}}! Vous avez droit à un maximum de <bold>{{maxCoverage}}</bold> d’assurance vie.',
  'ca:termlife_insurance:coverage:p:pick_coverage_amount_text': 'Choisissez un montant',
  'ca:termlife_insurance:coverage:p:how_much_need_text': 'Combien me faut-il?',
  'ca:termlife_insurance:coverage:p:choose_term_length_text': 'Choisissez une durée',
  'ca:termlife_insurance:coverage:p:term_length_text': 'Durée :',
  'ca:termlife_insurance:coverage:p:exclusion_1':
    'Suicide au cours des deux premières années de la police',
  'ca:termlife_insurance:coverage:p:exclusion_2': 'Décès pendant la perpétration d’un crime',
  'ca:termlife_insurance:coverage:p:exclusion_3': 'Actes de guerre',
  'ca:termlife_insurance:coverage:exclusion_note_1': 'Consultez le',
  'ca:termlife_insurance:coverage:exclusion_wording': 'libellé de la police',
  'ca:termlife_insurance:coverage:exclusion_note_2': 'pour tous les détails.',
  'ca:termlife_insurance:quote_summary:p:title': 'Retirer l’assurance vie temporaire?',
  'ca:termlife_insurance:quote_summary:p:text':
    'Sans cette couverture, vos bénéficiaires ne recevront rien à votre décès.',
  'ca:termlife_insurance:quote_summary:button:agree_protection': 'Garder la couverture',
  'ca:termlife_insurance:quote_summary:button:cancel_protection': 'Retirer la couverture',

  // Beneficiaries: prompt, list and form
  'beneficiaries:p:add_title': 'Souhaitez-vous ajouter des bénéficiaires?',
  'beneficiaries:p:add_subtext':
    'Un bénéficiaire est une personne qui reçoit la prestation au décès de la personne assurée. Si vous n’en nommez pas, la prestation est versée à la succession.',
  'beneficiaries:button:yes': 'Oui, s’il vous plaît',
  'beneficiaries:button:no': 'Non, merci',
  'beneficiaries:p:select_title': 'Choisissez les bénéficiaires',
  'beneficiaries:button:add_beneficiary': 'Ajouter un bénéficiaire',
  'beneficiaries:button:edit': 'Modifier {{name}}',
  'beneficiaries:button:foot_note':
    'Tous les bénéficiaires sont révocables, sauf au Québec, où le conjoint est réputé irrévocable.',
  'beneficiaries:add:p:title': 'Renseignements sur le bénéficiaire :',
  'beneficiaries:edit:p:title': 'Modifier les renseignements sur le bénéficiaire :',
  'beneficiaries:edit:p:fullname': 'Nom complet',
  'beneficiaries:edit:p:relationship': 'Lien avec la personne assurée',
  'beneficiaries:edit:p:select_relationship': 'Choisissez le lien',
  'beneficiaries:edit:p:email': 'Courriel',
  'beneficiaries:edit:p:note':
    '<bold>Note :</bold> Si votre bénéficiaire est mineur, nous vous recommandons de nommer un fiduciaire qui recevra l’argent pour lui. S’il n’a pas d’adresse courriel, entrez la vôtre.',
  'beneficiaries:edit:p:fineprint': 'Bon à savoir :',
  'beneficiaries:edit:p:fineprint_1':
    'Vous pouvez changer un bénéficiaire révocable en tout temps.',
  'beneficiaries:edit:p:fineprint_2':
    'Pour changer un bénéficiaire irrévocable, vous avez besoin de son consentement.',
  'beneficiaries:edit:p:fineprint_3':
    'Si vous nommez plusieurs bénéficiaires, vous choisissez la part de chacun.',
  'beneficiaries:edit:p:fineprint_4':
    'Si un bénéficiaire décède avant la personne assurée, choisissez-en un autre.',
  'beneficiaries:edit:p:fineprint_5':
    'Dites à vos bénéficiaires que vous nous avez donné leur nom et leur courriel.',
  'beneficiaries:edit:button:confirm': 'Confirmer',
  'beneficiaries:edit:link:delete': 'Supprimer le bénéficiaire',
  'beneficiaries:modal:p:delete_title': 'Souhaitez-vous supprimer ce bénéficiaire?',
  'beneficiaries:modal:button:yes': 'Oui, s’il vous plaît',
  'beneficiaries:modal:button:no': 'Non, merci',
  'beneficiaries_relationship:modal:p:title': 'Choisissez le lien avec la personne assurée :',
  'beneficiaries_relationship:modal:p:child': 'Enfant',
  'beneficiaries_relationship:modal:p:spouse': 'Conjoint',
  'beneficiaries_relationship:modal:p:parent': 'Parent',
  'beneficiaries_relationship:modal:p:sibling': 'Frère ou sœur',
  'beneficiaries_relationship:modal:p:other': 'Autre',

  // Beneficiaries: shares
  'beneficiaries:confirm:p:title': 'Confirmez les bénéficiaires',
  'beneficiaries:confirm:p:disbursement': 'Répartition :',
  'beneficiaries:confirm:p:must_total': 'Le total doit être de 100 %',
  'beneficiaries:disbursement:modal:p:title': 'Répartition',
  'beneficiaries:disbursement:modal:p:text':
    'La répartition est le partage de l’argent versé à vos bénéficiaires au moment du règlement, selon les pourcentages que vous avez choisis.',

  // Quote summary
  'life:quote_summary:p:title': 'Résumé de la soumission',
  'life:quote_summary:p:30days_valid': 'Cette soumission est valide pendant 30 jours.',
  'life:quote_summary:p:insured': 'Personne(s) assurée(s)',
  'life:quote_summary:p:beneficiaries': 'Bénéficiaires',
  'life:quote_summary:p:coverage': 'Couverture',
  'life:quote_summary:p:coverage_details': 'Voir les détails de la couverture',
  'life:quote_summary:p:hide_coverage_details': 'Masquer les détails de la couverture',
  'life:quote_summary:p:ADD': 'Assurance D&MA',
  'life:quote_summary:p:accidental_dental_medical': 'Soins médicaux et dentaires après un accident',
  'life:quote_summary:p:weekly_indemnity': 'Indemnité hebdomadaire en cas d’accident',
  'life:quote_summary:p:benefit_summary': 'Sommaire des prestations',
  'life:quote_summary:p:premium': 'Prime',
  'life:quote_summary:p:credits_redeemed': 'Crédits utilisés',
  'life:quote_summary:p:due_today': 'À payer aujourd’hui',
  'life:quote_summary:p:total': 'Total',
  'life:quote_summary:p:price_details': 'Voir les détails du prix',
  'life:quote_summary:p:hide_price_details': 'Masquer les détails du prix',
  'life:quote_summary:p:price_note':
    'Seulement {{firstMonthAmount}} le premier mois, puis {{afterAmount}}/mois.\r\nPaiement récurrent. Résiliable en tout temps.',
  'life:quote_summary:p:price_note_on_us':
    'Votre premier mois est offert, puis c’est seulement {{afterAmount}}/mois.\r\nPaiement récurrent. Résiliable en tout temps.',
  'life:quote_summary:p:price_no_credit_note': 'Paiement récurrent. Résiliable en tout temps.',
  'life:quote_summary:p:rates_change':
    'Les primes mensuelles peuvent changer avec un préavis de 30 jours.',
  'life:quote_summary:p:foot_note': 'Les prix sont en dollars canadiens.',
  'life:quote_summary:p:group_insurance_policy': 'Police d’assurance collective',
  'life:quote_summary:p:insurance_provider': 'Offerte par',
  'life:quote_summary:p:insurance_underwriter': 'Assureur',
  'life:quote_summary:p:life_provider': 'Assureur vie',
  'life:quote_summary:p:ia_email': `Écrivez à l’assureur à l’adresse ${contacts.groupLifeClaimsEmail}.`,
  'life:quote_summary:p:quebec_ia_email': `Si vous habitez au Québec, vous pouvez écrire à l’assureur en français à l’adresse ${contacts.groupLifeClaimsEmail}.`,
  'life:quote_summary:modal:p:exit_title': 'Voulez-vous vraiment quitter la soumission?',
  'life:quote_summary:modal:p:exit_text':
    'Vous perdrez cette soumission si vous quittez maintenant.',
  'life:quote_summary:modal:button:yes': 'Oui',
  'life:quote_summary:modal:button:no': 'Non',

  // Terms and conditions
  'life:purchase_term:p:title': 'Modalités',
  'life:purchase_term:p:text':
    'En appuyant sur « Accepter et continuer », vous acceptez les modalités suivantes.',
  'life:purchase_term:button:accept_continue': 'Accepter et continuer',
  'life:purchase_term:modal:button:accept_continue': 'Accepter et continuer',

  // Terms of the group products: life, critical illness, accident and cancer
  'life:purchase_term:p:bullet_1':
    'Vous avez lu ce que cette couverture paie et ce qu’elle ne paie pas, et vous acceptez les conditions de la police collective.',
  'life:purchase_term:p:bullet_2':
    'Vous habitez au Canada et vous êtes membre de Velko. Cette couverture est offerte aux membres seulement.',
  'life:purchase_term:p:bullet_3':
    'Les renseignements que vous avez donnés sont vrais et complets. S’ils ne le sont pas, l’assureur peut refuser une demande de règlement ou résilier votre couverture.',
  'life:purchase_term:p:bullet_4':
    'Certaines causes et certains troubles médicaux ne sont pas couverts, ou ne le sont pas dès le premier jour. Vous les trouverez dans le sommaire des prestations.',
  'life:purchase_term:p:bullet_5':
    'Vous permettez à Velko et à l’assureur de recueillir, d’utiliser et de communiquer les renseignements personnels nécessaires pour établir et gérer votre couverture et pour traiter les demandes de règlement.',
  'life:purchase_term:p:bullet_6':
    'Votre couverture se renouvelle chaque année et votre carte de paiement est débitée chaque mois. Les primes peuvent changer avec un préavis de 30 jours.',
  'life:purchase_term:p:bullet_7':
    'Vous pouvez résilier votre couverture en tout temps. Nous vous remboursons en entier si vous nous le demandez dans les 30 jours suivant le début de la couverture. Après ce délai, il n’y a pas de remboursement.',

  // Terms of term life
  'ca:term_life:purchase_term:p:bullet_1':
    'Vous avez lu ce que cette police paie et ce qu’elle ne paie pas, et vous acceptez le libellé de la police.',
  'ca:term_life:purchase_term:p:bullet_2':
    'Les réponses que vous avez données dans votre demande d’assurance sont vraies et complètes. Si elles ne le sont pas, l’assureur peut refuser une demande de règlement ou résilier la police.',
  'ca:term_life:purchase_term:p:bullet_3':
    'Votre prime reste la même jusqu’à la fin de la durée que vous avez choisie.',
  'ca:term_life:purchase_term:p:bullet_4':
    'Si cette police en remplace une autre, gardez l’autre jusqu’à ce que la nouvelle soit en vigueur.',
  'ca:term_life:purchase_term:p:bullet_5':
    'Vous permettez à Velko et à l’assureur de recueillir, d’utiliser et de communiquer les renseignements personnels et médicaux nécessaires pour établir et gérer votre police et pour traiter les demandes de règlement.',
  'ca:term_life:purchase_term:p:bullet_6':
    'Votre carte de paiement est débitée chaque mois jusqu’à la fin de la durée choisie ou jusqu’à ce que vous résiliiez la police.',
  'ca:term_life:purchase_term:p:bullet_7':
    'Vous pouvez résilier la police en tout temps. L’un de nos agents autorisés vous dira si vous avez droit à un remboursement.',

  // Terms of hospital cash
  'ca:life:hospitalcash:purchase_term:bullet_1':
    'Vous avez lu ce que cette police paie et ce qu’elle ne paie pas, et vous acceptez le libellé de la police.',
  'ca:life:hospitalcash:purchase_term:bullet_2':
    'Les renseignements que vous avez donnés sont vrais et complets. S’ils ne le sont pas, l’assureur peut refuser une demande de règlement ou résilier la police.',
  'ca:life:hospitalcash:purchase_term:bullet_3':
    'Vous recevez le montant que vous avez choisi pour chaque jour d’hospitalisation, dans les limites prévues par le libellé de la police.',
  'ca:life:hospitalcash:purchase_term:bullet_4':
    'Vous permettez à Velko et à l’assureur de recueillir, d’utiliser et de communiquer les renseignements personnels nécessaires pour établir et gérer votre police et pour traiter les demandes de règlement.',
  'ca:life:hospitalcash:purchase_term:bullet_5':
    'Votre carte de paiement est débitée à chaque date de facturation jusqu’à ce que vous résiliiez la police.',
  'ca:life:hospitalcash:purchase_term:bullet_6':
    'Vous pouvez résilier la police en tout temps. Nous vous remboursons en entier si vous nous le demandez dans les 30 jours suivant le début de la couverture. Après ce délai, il n’y a pas de remboursement.',

  // Terms of income protection
  'ca:life:incomeprotection:purchase_term:bullet_1':
    'Vous avez lu ce que cette police paie et ce qu’elle ne paie pas, et vous acceptez le libellé de la police.',
  'ca:life:incomeprotection:purchase_term:bullet_2':
    'Les renseignements que vous avez donnés sur votre travail, votre revenu et vous-même sont vrais et complets. S’ils ne le sont pas, l’assureur peut refuser une demande de règlement ou résilier la police.',
  'ca:life:incomeprotection:purchase_term:bullet_3':
    'La prestation hebdomadaire est versée en cas d’accident, et non de maladie. Elle commence après un délai de carence de 7 jours et est versée pendant un maximum de 26 semaines.',
  'ca:life:incomeprotection:purchase_term:bullet_4':
    'Vous permettez à Velko et à l’assureur de recueillir, d’utiliser et de communiquer les renseignements personnels nécessaires pour établir et gérer votre police et pour traiter les demandes de règlement.',
  'ca:life:incomeprotection:purchase_term:bullet_5':
    'Votre carte de paiement est débitée chaque mois jusqu’à ce que vous résiliiez la police.',
  'ca:life:incomeprotection:purchase_term:bullet_6':
    'Vous pouvez résilier la police en tout temps. Nous vous remboursons en entier si vous nous le demandez dans les 30 jours suivant le début de la couverture. Après ce délai, il n’y a pas de remboursement.',

  // Signing an insurer's form
  'life:confirmation_agreement_title': 'Votre signature électronique',
  'life:modal_confirmation_agreement_details':
    'En cochant la case et en confirmant, vous signez ce document par voie électronique. Votre signature électronique a la même valeur qu’une signature sur papier.\r\n\r\nEn signant, vous confirmez :\r\n\r\n• que vous avez lu le document;\r\n• que les renseignements qu’il contient sont vrais et complets;\r\n• que vous acceptez de recevoir votre police et nos avis par voie électronique.\r\n\r\nVous pouvez nous demander une copie papier en tout temps, sans frais.',

  // Purchase completed, and payment information of a policy
  'life:finish_purchase:p:your_policy': 'Votre police',
  'life:finish_purchase:p:certificate': 'Certificat',
  'life:finish_purchase:p:insured': 'Personne(s) assurée(s)',
  'life:finish_purchase:p:payment_info': 'Paiement :',
  'life:finish_purchase:p:next_payment': 'Prochain paiement :',
  'life:finish_purchase:p:bottom_title': 'Il vous faut plus de couverture?',
  'life:finish_purchase:p:bottom_text': 'Voyez ce que vous pouvez aussi protéger avec Velko.',
  'life:finish_purchase:button:get_quote': 'Obtenir une soumission',

  // Family & Friends Plan
  'family_definition:p:title_1': 'Plan Famille et amis',
  'family_definition:p:text_1':
    'Vous pourriez avoir droit au plan Famille et amis si vous répondez à la définition suivante :',
  'family_definition:p:title_2': 'Nombre de voyageurs',
  'family_definition:p:text_2': 'vous êtes de 3 à 8 voyageurs;',
  'family_definition:p:title_3': 'Adultes',
  'family_definition:p:text_3': 'dont au plus 2 adultes de 18 à 59 ans;',
  'family_definition:p:title_4': 'Enfants et jeunes adultes',
  'family_definition:p:text_4':
    'et au moins une personne de 21 ans ou moins, jusqu’à un maximum de 6 personnes de ce groupe d’âge.',

  // Medical definitions of the travel quiz
  'quiz:p:click_here_1': 'Appuyez ici',
  'quiz:p:click_here_2': 'pour voir les définitions médicales',
  'quiz:modal:p:subtext':
    'Ces définitions sont fournies à titre d’information. Si vous ne savez pas comment l’une d’elles s’applique à vous, consultez votre médecin.',
  'quiz:modal:p:title_alteration': 'Modification',
  'quiz:modal:p:text_alteration':
    'Le fait de commencer ou d’arrêter un médicament, ou d’en changer le type, la dose ou la fréquence. Il n’y a pas de modification lorsque vous passez d’un médicament de marque à un générique de même dose, ou l’inverse, ni lorsque vous faites les ajustements habituels de l’insuline ou d’un anticoagulant.',
  'quiz:modal:p:title_bowel_obstruction': 'Occlusion intestinale',
  'quiz:modal:p:text_bowel_obstruction':
    'Un blocage partiel ou complet de l’intestin grêle ou du gros intestin.',
  'quiz:modal:p:title_cancer': 'Cancer',
  'quiz:modal:p:text_cancer':
    'Une maladie dans laquelle des cellules anormales se multiplient sans contrôle et peuvent se propager, y compris la leucémie et le lymphome.',
  'quiz:modal:p:title_diabetes': 'Diabète',
  'quiz:modal:p:text_diabetes':
    'Une maladie qui maintient un taux de sucre trop élevé dans le sang. Elle se traite par l’alimentation, des comprimés ou de l’insuline.',
  'quiz:modal:p:title_diverticulitis': 'Diverticulite',
  'quiz:modal:p:text_diverticulitis':
    'Une inflammation ou une infection de petites poches dans la paroi du gros intestin.',
  'quiz:modal:p:title_gerd': 'RGO',
  'quiz:modal:p:text_gerd':
    'Reflux gastro-œsophagien : l’acide de l’estomac remonte sans cesse dans l’œsophage.',
  'quiz:modal:p:title_heart_condition': 'Trouble ou maladie du cœur',
  'quiz:modal:p:text_heart_condition':
    'Toute maladie ou tout trouble du cœur ou de ses artères, comme une crise cardiaque, l’angine de poitrine, un rythme cardiaque irrégulier, l’insuffisance cardiaque ou un problème de valve. Cela comprend un pontage, une endoprothèse (stent) ou un stimulateur cardiaque.',
  'quiz:modal:p:title_high_cholesterol': 'Cholestérol élevé',
  'quiz:modal:p:text_high_cholesterol':
    'Un taux de gras dans le sang qu’un médecin juge trop élevé ou traite avec un médicament.',
  'quiz:modal:p:title_hypertension': 'Hypertension',
  'quiz:modal:p:text_hypertension':
    'Une tension artérielle élevée qu’un médecin a diagnostiquée ou traite avec un médicament.',
  'quiz:modal:p:title_kidney_infections': 'Infections des reins',
  'quiz:modal:p:text_kidney_infections':
    'Des infections d’un rein ou des deux qu’un médecin a diagnostiquées ou traitées.',
  'quiz:modal:p:title_lung_condition': 'Trouble ou maladie des poumons',
  'quiz:modal:p:text_lung_condition':
    'Toute maladie ou tout trouble des poumons ou des voies respiratoires, comme l’asthme, la bronchite chronique, l’emphysème, la maladie pulmonaire obstructive chronique (MPOC) ou la fibrose pulmonaire.',
  'quiz:modal:p:title_medical_condition': 'Trouble médical',
  'quiz:modal:p:text_medical_condition':
    'Toute maladie, toute blessure ou tout symptôme, qu’un médecin ait posé un diagnostic ou non.',
  'quiz:modal:p:title_medications': 'Médicament(s)',
  'quiz:modal:p:text_medications':
    'Tout médicament prescrit par un médecin, sous toutes ses formes : comprimés, inhalateurs, timbres, injections, etc. Les vitamines et les médicaments vendus sans ordonnance ne comptent pas.',
  'quiz:modal:p:title_minor_ailment': 'Affection mineure',
  'quiz:modal:p:subtitle_minor_ailment': 'un trouble médical qui ne nécessite :',
  'quiz:modal:p:text_minor_ailment_1': 'ni la prise de médicaments pendant plus de 15 jours;',
  'quiz:modal:p:text_minor_ailment_2': 'ni plus d’une visite de suivi chez un médecin;',
  'quiz:modal:p:text_minor_ailment_3':
    'ni une hospitalisation, une opération ou une consultation chez un spécialiste.',
  'quiz:modal:p:title_peptic_ulcer': 'Ulcère gastroduodénal',
  'quiz:modal:p:text_peptic_ulcer':
    'Une plaie dans la paroi de l’estomac ou du début de l’intestin grêle.',
  'quiz:modal:p:title_tobaco': 'Tabac',
  'quiz:modal:p:text_tobaco':
    'Tout produit qui contient du tabac ou de la nicotine, comme les cigarettes, les cigares, la pipe, le tabac à mâcher et les cigarettes électroniques.',
  'quiz:modal:p:title_treatment': 'Traitement',
  'quiz:modal:p:text_treatment':
    'Tout ce qu’un professionnel de la santé fait, prescrit ou recommande pour un trouble médical, comme un médicament, un examen, une thérapie ou une opération.',
  'quiz:modal:p:medications_text_1': 'Médicament(s)',
  'quiz:modal:p:medications_text_2':
    'Tout médicament prescrit par un médecin, sous toutes ses formes : comprimés, inhalateurs, timbres, injections, etc. Les vitamines et les médicaments vendus sans ordonnance ne comptent pas.',
};

/**
 * Importers all receive this same object, with the claims email already inserted into its two
 * texts, so a later change to the contacts value would not alter them. Because of the annotation,
 * each value is seen as a plain string, not as its exact wording. Some sentences are spread over
 * several keys and must still read as one after an edit: ci_coverage:p:foot_notes_1 to
 * foot_notes_4 give "Veuillez noter : une exclusion des troubles médicaux préexistants s’applique
 * pendant les 24 premiers mois de cette couverture." The numbered pieces carry no joining spaces
 * of their own.
 */
export default texts;
