/*
 * Supplies the Canadian French wording for a COVID-19 travel insurance product, from the
 * introduction and family plan through health questions, ineligibility, coverage tables and
 * automatic renewal. It is pure data: one flat object maps a text key to a string, with no logic,
 * interpolation or state. The English table contributes its type alone, so the import is erased at
 * compile time and no English string can stand in here at run time. Several strings carry inline
 * tags such as <bold>, <sup> and <checkicon>, or \r\n line breaks, so whatever displays them has
 * to interpret these for the layout to appear.
 */
import type en from '@/config/texts/en-CA/pandemic';

/**
 * The Record type ties this table to the English one. As long as the English keys are inferred as
 * literals, leaving one out here or adding one it lacks fails type checking, so a key is added,
 * renamed or removed in both files together, letter for letter, even where its spelling looks odd.
 * Values are only checked as strings: a wrong amount or a broken tag still compiles. The family
 * rule is worded twice, in the modal and in the definition list, and both must agree: 2 adults and
 * 1 child make 3 travellers and fit, while 2 adults alone do not.
 */
const texts: Record<keyof typeof en, string> = {
  // The product's introduction
  'covid_insurance:p:title': 'Assurance COVID-19',
  'covid_insurance:p:description':
    'Cette assurance vous protège si vous attrapez la COVID-19 en voyage. Elle s’ajoute à votre assurance médicale de voyage, sans la remplacer. Nos assurances voyage unique et voyages multiples couvrent déjà les urgences médicales liées à la COVID-19.',
  'covid_insurance:p:notes':
    '<checkicon>Jusqu’à 500 000 $ pour les soins médicaux d’urgence liés à la COVID-19</checkicon>\r\n<checkicon>Un nombre illimité de voyages de 30 jours ou moins pendant un an</checkicon>\r\n<checkicon>Jusqu’à 2 500 $ en cas d’annulation ou d’interruption de voyage</checkicon>\r\n<checkicon>Une couverture partout dans le monde, y compris au Canada</checkicon>\r\n<checkicon>Pour les personnes de 75 ans ou moins</checkicon>',

  // Who is insured, and the family plan
  'covid_insurance:select_travellerss:p:title': 'Pour qui est cette couverture?',
  'covid_family:modal:p:title': 'Êtes-vous une famille?',
  'covid_family:modal:p:text_1':
    'Le plan familial couvre au moins 3 voyageurs : au plus 2 adultes et au moins 1 enfant.',
  'covid_family:modal:p:text_2': 'En savoir plus',
  'covid:family_definition:p:title': 'Plan familial',
  'covid:family_definition:p:text_1':
    'Vous pourriez avoir droit au tarif du plan familial si votre famille répond à notre définition :',
  'covid:family_definition:p:text_2': 'vous êtes au moins 3 voyageurs;',
  'covid:family_definition:p:text_3': 'au plus 2 d’entre vous sont des adultes de 18 à 59 ans;',
  'covid:family_definition:p:text_4':
    'au moins un d’entre vous est un enfant de 15 jours à 20 ans;',
  'covid:family_definition:p:text_5': 'tous les membres de la famille habitent ensemble.',

  // Health questions
  'covid_insurance:questionnaires:p:family_plan': 'Plan familial',
  'covid_insurance:questionnaires:p:smoking_text':
    'Avez-vous fumé ou consommé du tabac au cours des 12 derniers mois?',

  // Not eligible
  'covid:bind_stop:p:title_1': 'Malheureusement…',
  'covid:bind_stop:p:text_1':
    'Pour le moment, vous n’êtes pas admissible à la couverture COVID-19.',
  'covid:bind_stop:p:title_2': 'Toutefois,',
  'covid:bind_stop:p:text_2':
    'Vous pourriez avoir droit à une assurance voyage qui couvre les soins médicaux d’urgence liés à la COVID-19. Consultez le libellé de la police pour en savoir plus ou communiquez avec nous.',
  'covid:bind_stop:p:title_3': 'Communiquez avec nous :',
  'covid:bind_stop:p:text_3':
    'Pour obtenir de l’aide, communiquez avec l’un de nos agents autorisés.',

  // The plan
  'covid_coverage:p:title': 'Assurance COVID-19',
  'covid_coverage:p:text_500K':
    'Jusqu’à <bold>500 000 $</bold><sup>1</sup> de couverture pour les soins médicaux d’urgence liés à la pandémie de COVID-19, partout dans le monde, y compris au Canada! Un nombre illimité de voyages de 30 jours<sup>2</sup> ou moins par année. Cette police comprend aussi jusqu’à 2 500 $ de prestations en cas d’annulation ou d’interruption de voyage.',
  'covid_coverage:p:insured_title': 'Personne(s) assurée(s)',
  'covid_coverage:p:benefit_title': 'Ce qui est couvert',
  'covid_plan:p:worldwide_coverage': 'Couverture mondiale',
  'covid_plan_us:p:worldwide_coverage': 'Couverture mondiale',
  'covid_plan:p:unlimited_trips': 'Voyages illimités',
  'covid_plan:p:trip_cancellation': 'Annulation de voyage',
  'covid_plan:p:ambulance_service': 'Services d’ambulance',
  'covid_plan:p:repatriation_benefit': 'Rapatriement',
  'covid_plan:p:return_children': 'RETOUR DES ENFANTS ET DES ANIMAUX',
  'covid_coverage:p:see_full_list': 'Voir la liste complète des couvertures',
  'covid_coverage:p:exclusions_title': 'Ce qui n’est pas couvert',
  'covid_coverage:p:exclusion_1':
    'Les soins pour une maladie ou une blessure sans lien avec la pandémie.',
  'covid_coverage:p:exclusion_2': 'Les troubles médicaux préexistants.',
  'covid_coverage:p:exclusion_3': 'Les actes de guerre et de terrorisme.',
  'covid_coverage:p:exclusion_4': 'Le suivi de grossesse.',
  'covid_coverage:p:exclusion_5': 'L’abus d’alcool ou de drogues.',
  'covid_coverage:p:exclusion_6': 'Les soins non urgents.',
  'covid_coverage:p:exclusion_7': 'Les soins continus, la réadaptation et les examens de contrôle.',
  'covid_coverage:p:exclusion_8': 'Les voyages dans un pays visé par des sanctions.',
  'covid_coverage:p:exclusion_note': 'Pour tous les détails de la couverture, consultez le',
  'covid_coverage:p:exclusion_wording': 'libellé de la police',
  'covid_coverage:link:see_notes': 'Voir les notes',
  'covid_coverage:link:hide_notes': 'Masquer les notes',
  'covid_coverage:p:notes':
    '(1) Ne couvre pas les troubles médicaux préexistants. D’autres restrictions et exclusions peuvent s’appliquer.\r\n(1B) La couverture s’applique lorsque vous voyagez a) à 200 km ou plus de votre résidence principale, ou b) à l’extérieur de votre province, ou c) à l’extérieur du Canada.\r\n(1C) Cette police ne remplace pas votre assurance médicale de voyage.\r\n\r\n(2) Des prolongations de 150 jours peuvent être offertes. Communiquez avec Velko pour en savoir plus.',

  // Coverage highlights
  'covid_coverage_detail:p:title': 'Aperçu de la couverture',
  'covid_coverage_detail:p:sub_title': 'Assurance COVID-19',
  'covid_coverage_detail:p:column_heading_1': 'Bénéfice<SUP>1</SUP>',
  'covid_coverage_detail:p:column_heading_2': 'LIMITES',
  'covid_coverage_detail:p:row1_column_1': 'Couverture en cas de pandémie',
  'covid_coverage_detail:p:row1_column_2': 'Jusqu’à 500 000 $',
  'covid_coverage_detail:p:row2_column_1': 'Durée du voyage',
  'covid_coverage_detail:p:row2_column_2': 'Jusqu’à 30 jours',
  'covid_coverage_detail:p:row3_column_1': 'Nombre de voyages par année',
  'covid_coverage_detail:p:row3_column_2': 'Illimité',
  'covid_coverage_detail:p:row4_column_1': 'Annulation et interruption de voyage',
  'covid_coverage_detail:p:row4_column_2': 'Jusqu’à 2 500 $',
  'covid_coverage_detail:p:row5_column_1': 'Services hospitaliers',
  'covid_coverage_detail:p:row5_column_2': 'Jusqu’au montant de couverture',
  'covid_coverage_detail:p:row6_column_1': 'Services médicaux',
  'covid_coverage_detail:p:row6_column_2': 'Jusqu’au montant de couverture',
  'covid_coverage_detail:p:row7_column_1': 'Transport aérien',
  'covid_coverage_detail:p:row7_column_2': 'Jusqu’à 50 000 $',
  'covid_coverage_detail:p:row8_column_1': 'Repas et hébergement',
  'covid_coverage_detail:p:row8_column_2': 'Jusqu’à 2 800 $',
  'covid_coverage_detail:p:row9_column_1': 'Prestation hospitalière',
  'covid_coverage_detail:p:row9_column_2': 'Jusqu’à 500 $',
  'covid_coverage_detail:p:notes_1':
    '(1) Toutes les prestations doivent être organisées à l’avance avec MSH Assistance. Pour tous les détails, consultez le',
  'covid_coverage_detail:p:notes_wording': 'libellé de la police',

  // Automatic renewal
  'covid_auto_renewal:modal:p:title': 'Renouvellement automatique',
  'covid_auto_renewal:modal:p:text':
    'En choisissant le renouvellement automatique, vous acceptez que nous renouvelions votre police à son expiration et débitions une carte de paiement de votre compte. Nous vous enverrons un courriel au moins 30 jours avant l’expiration de votre police.',
};

/**
 * Limits are typed into the prose, so changing one means finding every copy: 500 000 $ stands in
 * the introduction, in the plan text and in row 1 of the highlights, and 2 500 $ and 30 days are
 * repeated in the same way. Footnote marks are plain text too: superscripts 1 and 2 in the plan
 * text point to (1) and (2) in its notes, so renumbering touches both strings. Some sentences are
 * split across keys: the exclusion note ends in "consultez le" and continues with "libellé de la
 * police", so a new noun in the second part must still agree with that article.
 */
export default texts;
