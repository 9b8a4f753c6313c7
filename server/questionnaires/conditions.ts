/** Conditions that insurers ask about, the ones that most of them name first. */
export const heart = [
  'Heart attack | Crise cardiaque',
  'Angina | Angine',
  'Stroke or mini-stroke | AVC ou mini-AVC',
  'Heart failure | Insuffisance cardiaque',
  'Irregular heartbeat | Arythmie',
  'Bypass or stent | Pontage ou endoprothèse',
  'Aneurysm | Anévrisme',
  'Pacemaker or defibrillator | Stimulateur ou défibrillateur cardiaque',
  'Blood clots | Caillots sanguins',
];

/**
 * The first two go into groupHealth, so a new entry above them would change that questionnaire.
 */
export const lungs = [
  'Chronic bronchitis | Bronchite chronique',
  'Emphysema | Emphysème',
  'Pulmonary fibrosis | Fibrose pulmonaire',
  'Cystic fibrosis | Fibrose kystique',
  'Oxygen at home | Oxygène à domicile',
  'Asthma treated in hospital | Asthme traité à l’hôpital',
];

/**
 * Used whole in four questionnaires; a fifth entry moves none from a5 to a6.
 */
export const cancer = [
  'Cancer or a malignant tumour | Cancer ou tumeur maligne',
  'Leukemia | Leucémie',
  'Lymphoma | Lymphome',
  'Melanoma | Mélanome',
];

/**
 * groupHealth slices off diet alone, so that has to stay third.
 */
export const diabetes = [
  'Diabetes treated with insulin | Diabète traité à l’insuline',
  'Diabetes treated with pills | Diabète traité par comprimés',
  'Diabetes treated with diet alone | Diabète traité par l’alimentation seule',
];

/**
 * With two entries, none is the third answer.
 */
export const kidneys = [
  'Chronic kidney disease | Maladie rénale chronique',
  'Dialysis or a transplant | Dialyse ou greffe',
];

/**
 * groupHealth takes four, secondHealth five, termHealth and travelHealth all seven, so the order
 * decides who is asked about epilepsy.
 */
export const nerves = [
  'Multiple sclerosis | Sclérose en plaques',
  'Parkinson’s disease | Maladie de Parkinson',
  'Alzheimer’s disease or dementia | Maladie d’Alzheimer ou démence',
  'ALS (Lou Gehrig’s disease) | SLA (maladie de Lou Gehrig)',
  'Epilepsy | Épilepsie',
  'Muscular dystrophy | Dystrophie musculaire',
  'Paralysis | Paralysie',
];

/**
 * In travelHealth these follow the seven entries of nerves, so cirrhosis is q8a8.
 */
export const digestion = [
  'Cirrhosis | Cirrhose',
  'Hepatitis B or C | Hépatite B ou C',
  'Pancreatitis | Pancréatite',
  'Crohn’s disease | Maladie de Crohn',
  'Ulcerative colitis | Colite ulcéreuse',
];

/**
 * Last of the lists joined in travelHealth: hemophilia is q8a13 and none is q8a16.
 */
export const blood = [
  'Hemophilia | Hémophilie',
  'Sickle cell disease | Drépanocytose',
  'Aplastic anemia | Anémie aplasique',
];

/**
 * Lupus is the same in both languages but is still written as a pair.
 */
export const immunity = ['HIV or AIDS | VIH ou sida', 'Lupus | Lupus'];

/**
 * Used whole by termHealth and secondHealth, where none is the seventh answer.
 */
export const mind = [
  'Bipolar disorder | Trouble bipolaire',
  'Schizophrenia | Schizophrénie',
  'Depression treated in hospital | Dépression traitée à l’hôpital',
  'An eating disorder | Trouble alimentaire',
  'Psychosis | Psychose',
  'An attempted suicide | Tentative de suicide',
];

/**
 * termHealth passes these to anyOf, which adds none as q10a4.
 */
export const drugs = [
  'Cocaine | Cocaïne',
  'Opioids without a prescription | Opioïdes sans ordonnance',
  'Amphetamines | Amphétamines',
];
