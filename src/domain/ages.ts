import { dayjs, localDay, type Day } from './dates';

/** Full months since birth. All age rules derive from it. */
export const ageInMonths = (birth: Day) => {
  const born = localDay(birth);
  const today = dayjs();
  const months = (today.year() - born.year()) * 12 + today.month() - born.month();
  return today.date() < born.date() ? months - 1 : months;
};

/** Whole years; the birthday counts. Not a number while a birthday is only half typed. */
export const calculateAge = (birth: Day) => Math.floor(ageInMonths(birth) / 12);

/** Some insurers go by the nearest birthday: somebody is 55 from 54 years and 6 months. */
export const ageAtNearestBirthday = (birth: Day) => Math.round(ageInMonths(birth) / 12);

export const isOverEighteen = (birth: Day) => calculateAge(birth) > 17;
export const isOverSixtyFive = (birth: Day) => calculateAge(birth) > 65;
export const isOverSixtyNine = (birth: Day) => calculateAge(birth) > 69;
export const isOverSeventyNine = (birth: Day) => calculateAge(birth) > 79;
export const isUnderSixty = (birth: Day) => calculateAge(birth) < 60;
/** In these three the age in the name still counts as under. */
export const isUnder20 = (birth: Day) => calculateAge(birth) <= 20;
export const isUnder26 = (birth: Day) => calculateAge(birth) <= 26;
export const isUnderFiftyNine = (birth: Day) => calculateAge(birth) <= 59;

export const isAgeBetween = (birth: Day, min: number, max: number) => {
  const age = calculateAge(birth);
  return age >= min && age <= max;
};
export const isBetweenRange = isAgeBetween;

/** The limit is written as years and months: 64.6 lets people in until they are 64 years and 6 months old. */
export const isValidAge = (birth: Day, min: number, limit: number) => {
  const [years = 0, months = 0] = String(limit).split('.').map(Number);
  return calculateAge(birth) >= min && ageInMonths(birth) < years * 12 + months;
};
