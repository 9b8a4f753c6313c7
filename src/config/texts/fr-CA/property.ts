/*
 * Supplies the Canadian French wording for renters insurance and pet insurance: their
 * introductions, the renters quote with its exclusions and optional coverages, and a badge for a
 * recommended choice. The English table serves purely as a type that fixes which keys must exist.
 * Every value is a literal string, so amounts, limits and deductibles are part of the prose and no
 * calculation feeds them. A change in coverage therefore has to be made by hand in each sentence
 * that quotes it.
 */
import type en from '@/config/texts/en-CA/property';

/**
 * Some entries depend on one another although the type checks only their keys. The raised 1 in the
 * water backup card points to the footer that begins with (1), and both quote 5 000 $; the footer
 * adds the Alaska maximum of 2 500 $. Change the limit or the note number in both. The exclusions
 * carry their numbers 1 to 5 inside the strings, so inserting or removing one means renumbering
 * the rest. The exclusions footer stops after "consultez le", which means the name of a document
 * has to follow it on screen.
 */
const texts: Record<keyof typeof en, string> = {
  // Renters insurance: introduction
  'renters_insurance:p:title': 'Assurance locataire',
  'renters_insurance:p:description':
    'Cette assurance couvre vos biens dans le logement que vous louez et vous protège si l’on vous tient responsable d’une blessure ou d’un dommage.',
  'renters_insurance:p:notes':
    '<checkicon>Vos biens, couverts contre l’incendie, la foudre, le vol et le vandalisme</checkicon>\r\n<checkicon>Jusqu’à 100 000 $ de couverture en responsabilité civile</checkicon>\r\n<checkicon>Une franchise de seulement 500 $</checkicon>',

  // Renters insurance: another address
  'renters:address:confirm:p:title': 'Modifier votre adresse principale?',
  'renters:modal:confirm:p:text':
    'Voulez-vous que cette adresse devienne votre adresse principale dans l’application Velko?',

  // Renters insurance: the quote
  'renters_insurance_coverage_card:p:title': 'Choisissez la couverture de vos biens :',
  'renters_insurance_fire_coverage:p:title': 'Incendie et foudre',
  'renters_insurance_vandalism_coverage:p:title': 'Vol et vandalisme',
  'renters_insurance_liability_coverage:p:title': 'Responsabilité civile',
  'renters_insurance_plumbing_coverage:p:title': 'Plomberie et chauffage',
  'renters_insurance_tab_coverage:p:text1':
    '1. Les activités illégales de la personne assurée ou de ses invités',
  'renters_insurance_tab_coverage:p:text2': '2. La moisissure (pourriture humide ou sèche)',
  'renters_insurance_tab_coverage:p:text3': '3. La guerre, l’insurrection et la révolution',
  'renters_insurance_tab_coverage:p:text4': '4. Le risque nucléaire',
  'renters_insurance_tab_coverage:p:text5': '5. Les polluants à votre domicile',
  'renters_insurance_tab_coverage_footer:p:text':
    'Pour la liste complète des exclusions et tous les détails de la couverture, consultez le',

  // Renters insurance: optional coverages
  'renters_optional_coverages:p:title': 'Couvertures facultatives',
  'renters_optional_coverages:p:card_water_title': 'Refoulement d’eau',
  'renters_optional_coverages:p:card_water_description':
    'Jusqu’à 5 000 $¹ pour les dommages à vos biens quand l’eau refoule par un drain ou qu’une pompe de puisard déborde.',
  'renters_optional_coverages:p:card_bedbug_title': 'Punaises de lit',
  'renters_optional_coverages:p:card_bedbug_description':
    'Jusqu’à 1 000 $ pour exterminer des punaises de lit vivantes et jusqu’à 500 $ pour vos frais de subsistance supplémentaires.',
  'renters_optional_coverages:p:card_pet_title': 'Dommages causés par un animal',
  'renters_optional_coverages:p:card_pet_description':
    'Jusqu’à 500 $ pour les dommages que votre animal de compagnie cause au logement que vous louez.',
  'renters_optional_coverages:p:card_earthquake_title': 'Tremblement de terre',
  'renters_optional_coverages:p:card_earthquake_description':
    'Couvre vos biens contre les dommages causés par un tremblement de terre, jusqu’au montant de couverture choisi.',
  'renters_optional_coverage_footer:p:text':
    '(1) La couverture en cas de refoulement d’eau est d’au plus 5 000 $ dans tous les États, sauf en Alaska, où la prestation maximale est de 2 500 $.',

  // Pet insurance: introduction
  'pet_insurance:p:title': 'Assurance pour animaux',
  'pet_insurance:p:description':
    'Cette assurance vous aide à payer le vétérinaire quand votre chat ou votre chien se blesse ou tombe malade, pour que vous puissiez choisir les soins qu’il lui faut.',
  'pet_insurance:p:notes':
    '<checkicon>Jusqu’à 40 000 $ par année pour les accidents et les maladies</checkicon>\r\n<checkicon>Chez tout vétérinaire autorisé aux États-Unis</checkicon>\r\n<checkicon>Examens, analyses, chirurgies et médicaments compris</checkicon>',

  // Badge on the amount or product we recommend
  'us:pet_insurance:coverage:p:recommended': 'RECOMMANDÉ',
};

/**
 * The two notes entries leave here with their markup intact: each holds three checkicon elements
 * separated by \r\n, one per selling point. The code that displays them has to understand that
 * tag, since a plain text view would show it literally. When a point is added, give it its own
 * opening and closing tag and keep the line break between neighbours. Tags are invisible to the
 * type check, which accepts any string, so an unclosed one would still compile.
 */
export default texts;
