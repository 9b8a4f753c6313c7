/**
 * Provides the en-CA wording for renters and pet insurance, from the introduction through the
 * renters quote and its optional coverages. It is a flat map of fixed strings with no imports and
 * no placeholders, so amounts are changed directly in the sentences. Introductions hold their
 * bullet points in a single string, each point wrapped in its own checkicon tag and parted from
 * the next by a line break.
 */
const texts = {
  // Renters insurance: introduction
  'renters_insurance:p:title': 'Renters Insurance',
  'renters_insurance:p:description':
    'Covers what you own in your rented home, and protects you if someone holds you responsible for an injury or damage.',
  'renters_insurance:p:notes':
    '<checkicon>Your belongings, covered against fire, lightning, theft and vandalism</checkicon>\r\n<checkicon>Up to $100,000 of personal liability coverage</checkicon>\r\n<checkicon>A deductible of only $500</checkicon>',

  // Renters insurance: another address
  'renters:address:confirm:p:title': 'Update primary address?',
  'renters:modal:confirm:p:text':
    'Would you like to make this your primary home address on the Velko app?',

  // Renters insurance: the quote
  'renters_insurance_coverage_card:p:title': 'Select Contents Coverage:',
  'renters_insurance_fire_coverage:p:title': 'Fire & Lighting',
  'renters_insurance_vandalism_coverage:p:title': 'Theft & Vandalism',
  'renters_insurance_liability_coverage:p:title': 'Personal Liability',
  'renters_insurance_plumbing_coverage:p:title': 'Plumbing & Heating',
  'renters_insurance_tab_coverage:p:text1': '1. Illegal activity by the insured, or their guests',
  'renters_insurance_tab_coverage:p:text2': '2. Mold (wet or dry rot)',
  'renters_insurance_tab_coverage:p:text3': '3. War, insurrection, revolution',
  'renters_insurance_tab_coverage:p:text4': '4. Nuclear hazard',
  'renters_insurance_tab_coverage:p:text5': '5. Pollutants at your residence',
  'renters_insurance_tab_coverage_footer:p:text':
    'For a complete list of exclusions and coverage details, please refer to the',

  // Renters insurance: optional coverages
  'renters_optional_coverages:p:title': 'Optional Coverages',
  'renters_optional_coverages:p:card_water_title': 'Water Backup Damage',
  'renters_optional_coverages:p:card_water_description':
    'Up to $5,000¹ for damage to your belongings when water backs up through a drain or a sump pump overflows.',
  'renters_optional_coverages:p:card_bedbug_title': 'Bed Bug Coverage',
  'renters_optional_coverages:p:card_bedbug_description':
    'Up to $1,000 coverage to exterminate live bed bugs, and up to $500 reimbursed for additional living expenses.',
  'renters_optional_coverages:p:card_pet_title': 'Pet Damage',
  'renters_optional_coverages:p:card_pet_description':
    'Up to $500 for damage your pet does to the home you rent.',
  'renters_optional_coverages:p:card_earthquake_title': 'Earthquake Coverage',
  'renters_optional_coverages:p:card_earthquake_description':
    'Covers your belongings against earthquake damage, up to the contents coverage you selected.',
  'renters_optional_coverage_footer:p:text':
    '(1) The Water Backup coverage covers up to $5,000 in all states except Alaska where the maximum benefit is $2,500.',

  // Pet insurance: introduction
  'pet_insurance:p:title': 'Pet Insurance',
  'pet_insurance:p:description':
    'Helps you pay the vet when your cat or dog gets hurt or sick, so you can choose the care your pet needs.',
  'pet_insurance:p:notes':
    '<checkicon>Up to $40,000 a year for accidents and illnesses</checkicon>\r\n<checkicon>Any licensed vet in the USA</checkicon>\r\n<checkicon>Exams, tests, surgery and medication included</checkicon>',

  // Badge on the amount or product we recommend
  'us:pet_insurance:coverage:p:recommended': 'RECOMMENDED',
};

/**
 * The key is the only link between a text and the place that shows it. Rewording a value is a
 * local change, but a renamed key leaves a lookup that still uses the old string without its text.
 * Prefixes aren't uniform either: the badge key starts with "us:" while the other pet insurance
 * keys don't, so a search by prefix alone misses it.
 */
export default texts;
