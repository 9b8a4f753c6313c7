import { calculateAge, isOverEighteen, isOverSixtyFive } from '@/domain/ages';
import type { EligiblePerson } from '@/domain/eligibility';
import type { FlowType } from '@/domain/flowTypes';
import type { PolicyTraveller, Traveller, User } from '@/domain/people';
import type { ServerForm } from '@/domain/serverForm';

/** Somebody of the account who can come along; the account holder has the id 0. */
export type TravelPerson = PolicyTraveller & Pick<Traveller, 'eligibleProducts'>;

/** What a country's travel insurer says about travellers. */
export type TravelCountry = {
  key: 'CA' | 'US';
  overAge: number;
  covidMaxAge: number;
  internationalRestrictedStates?: readonly string[];
};

/** Everything that the rules of a selection depend on. */
export type Party = {
  country: TravelCountry;
  flowType: FlowType | '';
  /** In the order in which they were ticked. */
  travellers: readonly PolicyTraveller[];
  /** The travel insurer sells in this province or state. */
  isSold: (provinceOrState: string) => boolean;
};

export const holderOf = (
  user: Pick<
    User,
    'birthday' | 'firstName' | 'lastName' | 'province' | 'questionsIncomplete' | 'eligibleProducts'
  >,
): TravelPerson => ({
  id: 0,
  birthday: user.birthday,
  firstName: user.firstName,
  lastName: user.lastName,
  province: user.province,
  questionsIncomplete: user.questionsIncomplete,
  eligibleProducts: user.eligibleProducts,
});

export const memberOf = (traveller: Traveller): TravelPerson => ({
  id: traveller.id,
  birthday: traveller.birthday,
  firstName: traveller.first_name,
  lastName: traveller.last_name,
  province: traveller.province,
  questionsIncomplete: traveller.questionsIncomplete,
  eligibleProducts: traveller.eligibleProducts,
});

const isPandemic = ({ flowType }: Pick<Party, 'flowType'>) => flowType === 'covid-insurance';

const isOver = (limit: number) => (person: Pick<PolicyTraveller, 'birthday'>) =>
  calculateAge(person.birthday) > limit;

type Everybody = {
  party: Party;
  pandemicCode: string;
  /** What the server said about the people of the account, where the country asks it. */
  eligibility: readonly ServerForm<EligiblePerson>[];
};

const hasPandemicCover = (
  { id, eligibleProducts }: TravelPerson,
  { party, pandemicCode, eligibility }: Everybody,
) => {
  if (party.country.key === 'CA')
    return Boolean(eligibleProducts && !eligibleProducts.includes(pandemicCode));
  const entries = eligibility.filter((entry) => entry.id === id);
  return entries.length > 0 && entries.every((entry) => entry.is_already_covered);
};

/** Only pandemic cover turns people away before they are ticked. */
export const standingOf = (
  person: TravelPerson,
  everybody: Everybody,
): 'selectable' | 'ineligible' | 'insured' => {
  const { party } = everybody;
  if (!isPandemic(party)) return 'selectable';
  if (isOver(party.country.covidMaxAge)(person)) return 'ineligible';
  if (!hasPandemicCover(person, everybody)) return 'selectable';
  // Canadians count as covered if they may not buy it. The reason can also be that it isn't sold where they live.
  return party.country.key === 'CA' && !party.isSold(person.province) ? 'ineligible' : 'insured';
};

/** Whether somebody is turned away where the insurer doesn't sell. In the USA, and for the account holder, later pages do that. */
export const isJudgedByProvince = ({ id }: TravelPerson, { country }: Party) =>
  id !== 0 && country.key === 'CA';

/**
 * What ticking somebody leads to. People from several provinces need several policies; pandemic cover says so beside the
 * button instead, since a family may still change its mind about who comes along.
 */
export const judgeTick = (
  person: TravelPerson,
  party: Party,
): 'added' | 'otherProvince' | 'notServed' => {
  const { country, travellers, isSold } = party;
  const [first] = travellers;
  const isCanadian = country.key === 'CA';
  const isHolder = person.id === 0;
  const isElsewhere = first !== undefined && first.province !== person.province;

  if (isJudgedByProvince(person, party) && !isSold(person.province)) return 'notServed';
  if (!isHolder && !isCanadian && isOver(79)(person)) return 'notServed';
  if (!isElsewhere) return 'added';
  const mustAnswerHealth = isOver(country.overAge)(person) && person.questionsIncomplete;
  const isStrict = !isPandemic(party) || (isCanadian && (isHolder || mustAnswerHealth));
  return isStrict ? 'otherProvince' : 'added';
};

/** Pandemic cover is sold to one person, or to a family under one roof. */
const isPandemicFamily = (travellers: readonly PolicyTraveller[]) =>
  travellers.length >= 3 &&
  !travellers.some(isOver(59)) &&
  !travellers.every(isOver(20)) &&
  travellers.every(({ province }) => province === travellers[0]?.province);

export const hasThreeAdults = (people: readonly Pick<PolicyTraveller, 'birthday'>[]) =>
  people.filter(({ birthday }) => isOverEighteen(birthday)).length >= 3;

export type Hindrance = 'pandemicFamily' | 'threeAdults' | 'olderCompanion';

/** Why these people can't go on together, if they can't. */
export const hindranceOf = ({
  country,
  flowType,
  travellers,
}: Omit<Party, 'isSold'>): Hindrance | undefined => {
  if (isPandemic({ flowType }))
    return travellers.length > 1 && !isPandemicFamily(travellers) ? 'pandemicFamily' : undefined;
  if (country.key !== 'US') return undefined;
  if (hasThreeAdults(travellers)) return 'threeAdults';
  const isTooOldForCompany = travellers.some(({ birthday }) => isOverSixtyFive(birthday));
  return travellers.length >= 2 && isTooOldForCompany ? 'olderCompanion' : undefined;
};

/** The Family & Friends Plan: people up to the age limit, two of them over 20 at most. */
export const isTravelFamily = ({ country, travellers }: Pick<Party, 'country' | 'travellers'>) =>
  travellers.length >= 3 &&
  !travellers.some(isOver(country.overAge)) &&
  travellers.filter(isOver(20)).length <= 2;
