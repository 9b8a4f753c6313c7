import type { ImageName } from '@/presentation/assets/images';
import { isClaimType } from '@/presentation/screens/claims/claimTypes';
import type { TranslationKey as Key } from '@/config/texts';
import type { DialRule } from '@/domain/policies/dialling';

type Line = { label: Key; number: Key };

/** Every label, number and address is a text key. */
export type ClaimContactRow =
  | ({ kind: 'phone'; rule: DialRule } & Line)
  | { kind: 'email'; label: Key; address: Key }
  /** A sentence that ends in the address. */
  | { kind: 'inlineEmail'; label: Key; address: Key }
  /** Tells the caller which number to have ready. */
  | { kind: 'reminder'; label: Key }
  | { kind: 'plan'; label: Key; lines: Line[] }
  | { kind: 'note'; label: Key }
  | { kind: 'logo'; name: ImageName; width: number }
  | { kind: 'funeral' };

export type ClaimContactSection = { title: Key; subtitle?: Key; rows: ClaimContactRow[] };

type Row = ClaimContactRow;

const phone = (label: Key, number: Key, rule: DialRule = 'firstHyphenRemoved'): Row => ({
  kind: 'phone',
  label,
  number,
  rule,
});
const email = (address: Key, label: Key = 'report_claim:p:email'): Row => ({
  kind: 'email',
  label,
  address,
});
const inlineEmail = (label: Key, address: Key): Row => ({ kind: 'inlineEmail', label, address });
const reminder = (label: Key): Row => ({ kind: 'reminder', label });
const note = (label: Key): Row => ({ kind: 'note', label });
const logo = (name: ImageName, width = 90): Row => ({ kind: 'logo', name, width });

const usPlan = (
  label: Key,
  prefix: 'usaplus' | 'protection' | 'int' | 'covid',
  ...more: Line[]
): Row => ({
  kind: 'plan',
  label,
  lines: [
    {
      label: 'report_claim_usa:p:within_north_america',
      number: `report_claim_usa:p:${prefix}_inside_northamerica_phone`,
    },
    {
      label: 'report_claim_usa:p:outside_north_america',
      number: `report_claim_usa:p:${prefix}_outside_northamerica_phone`,
    },
    ...more,
  ],
});

const usLife: ClaimContactSection[] = [
  {
    title: 'report_claim:p:life_usa_title',
    rows: [
      phone('report_claim:p:phone', 'report_claim:p:life_usa_phone'),
      email('report_claim:p:life_usa_email'),
      logo('logooccidentallife', 160),
    ],
  },
  {
    title: 'add_coverage:p:title',
    rows: [
      phone('report_claim:p:phone', 'report_claim:p:life_add_usa_phone'),
      email('report_claim:p:life_add_usa_email'),
      logo('aiglogo'),
      { kind: 'funeral' },
    ],
  },
];

const canadianLife: ClaimContactSection[] = [
  {
    title: 'report_claim:p:term_life_title',
    rows: [
      reminder('report_claim:p:certificate_num'),
      phone('p:toll_free', 'report_claim:p:term_life_toll_free'),
      phone('report_claim:p:phone', 'report_claim:p:term_life_phone'),
      email('report_claim:p:teachers_life_email'),
      note('report_claim:p:teachers_life_note'),
      logo('iconsteacherslifelogo'),
    ],
  },
  {
    title: 'report_claim:p:group_life_title',
    subtitle: 'report_claim:p:group_life_subtitle',
    rows: [
      reminder('report_claim:p:master_policy_num'),
      reminder('report_claim:p:certificate_num'),
      phone('report_claim:p:phone', 'report_claim:p:life_phone'),
      email('report_claim:p:life_email'),
      note('report_claim:p:footer_life_note'),
      logo('logoIA'),
    ],
  },
  {
    title: 'report_claim:p:kids_insurance_title',
    rows: [
      reminder('report_claim_3:p:policy_number'),
      phone('report_claim_3:p:within_canada', 'report_claim:p:covid_ca_phone'),
      phone('report_claim_3:p:international', 'report_claim:p:covid_int_phone'),
      inlineEmail(
        'report_claim:p:footer_kids_prefix_email_note',
        'report_claim:p:footer_kids_email_note',
      ),
      note('report_claim:p:footer_kids_note'),
      logo('logomshclaims'),
    ],
  },
  {
    title: 'report_claim:p:hospital_income_insurance_title',
    rows: [
      phone('report_claim:p:phone', 'report_claim:p:aig_phone'),
      email('report_claim:p:aig_email'),
      logo('aiglogo'),
    ],
  },
];

const property: ClaimContactSection[] = [
  {
    title: 'report_claim:p:pet_title',
    rows: [
      phone('report_claim_3:p:phone', 'report_claim_3:p:property_us_phone', 'unchanged'),
      email('report_claim:p:property_pet_email', 'report_claim:p:property_email'),
      note('report_claim:p:footer_pets_note'),
    ],
  },
  {
    title: 'report_claim:p:renter_title',
    rows: [
      phone('report_claim_3:p:phone', 'report_claim_3:p:property_renter_phone', 'unchanged'),
      email('report_claim:p:property_renters_email', 'report_claim:p:property_email'),
      note('report_claim:p:footer_renters_note'),
    ],
  },
];

const canadianTravelRows: Row[] = [
  phone(
    'report_claim_3:p:within_canada',
    'report_claim_3:p:travel_within_canada_phone',
    'unchanged',
  ),
  phone('report_claim_3:p:from_mexico', 'report_claim_3:p:travel_from_mexico_phone', 'unchanged'),
  phone(
    'report_claim_3:p:international',
    'report_claim_3:p:travel_international_phone',
    'unchanged',
  ),
  phone('report_claim_3:p:outside', 'report_claim_3:p:travel_outside_phone', 'unchanged'),
  note('report_claim:p:footer_travel_note'),
  logo('logotugoclaims'),
];

const usTravelRows: Row[] = [
  usPlan('report_claim_usa:p:plan_usa', 'usaplus'),
  usPlan('report_claim_usa:p:plan_trip_protection', 'protection'),
  usPlan(
    'report_claim_usa:p:plan_international',
    'int',
    {
      label: 'report_claim_usa:p:from_bahamas',
      number: 'report_claim_usa:p:int_from_bahamas_phone',
    },
    { label: 'report_claim_usa:p:from_uk', number: 'report_claim_usa:p:int_from_uk_phone' },
  ),
  usPlan('report_claim_usa:p:plan_covid', 'covid'),
  email('report_claim:p:travel_usa_email'),
];

/** Their numbers stand only in the policies. */
const visitors: ClaimContactSection = {
  title: 'vtc:title',
  rows: [note('visitors_insurance:description')],
};

const travel = (residence: string): ClaimContactSection[] => [
  {
    title: 'report_claim:p:travel_title',
    subtitle: 'report_claim:p:travel_subtitle',
    rows: residence === 'US' ? usTravelRows : canadianTravelRows,
  },
  {
    title: 'report_claim:p:covid_title',
    rows: [
      phone('report_covid_claim:p:ca_phone_title', 'report_claim:p:covid_ca_phone'),
      phone('report_covid_claim:p:int_phone_title', 'report_claim:p:covid_int_phone'),
      inlineEmail('report_covid_claim:p:email_title', 'report_covid_claim:p:email'),
      note('report_covid_claim:p:footer_note'),
    ],
  },
  ...(residence === 'CA' ? [visitors] : []),
];

/** The insurers to contact for a type of claim, in the order shown. None for an unknown type. */
export const sectionsOf = (claimType: string, residence: string) => {
  const byType = {
    alllife: canadianLife,
    'alllife-usa': usLife,
    property,
    travel: travel(residence),
  };
  return isClaimType(claimType) ? byType[claimType] : [];
};
