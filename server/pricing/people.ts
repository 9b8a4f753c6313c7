import { dayIn, dayjs } from '../../src/domain/dates';
import type { PricingRequest, QuoteRequest } from '../../src/domain/quotes';
import { listOf, personIn, type Account, type Owned } from '../accounts';
import { Refusal } from '../refusal';

/** A pricing call or a quote: both name people and dates in much the same way. */
export type Asked = PricingRequest & QuoteRequest;

export type Insured = {
  /** The holder is null. */
  id: number | null;
  /** In years, the months as a fraction. */
  age: number;
  province: string;
  smokes: boolean;
  /** 1, or 0 for whom the family price includes. */
  share: number;
  /** Travel medical insurance bought after the trip has begun costs more, once for all. */
  surcharge: number;
};

const lateSurcharge = 15;

/** A family pays for its two eldest. */
export const insured = (account: Account, { insured_persons = [], price_group }: Asked) => {
  if (!insured_persons.length) throw new Refusal(400, 'Please choose who is to be insured.');
  const people = insured_persons.map(({ traveller_id, in_home_province }, place): Insured => {
    const { id, first_name, birthday, province } = personIn(account, traveller_id);
    if (!birthday) throw new Refusal(400, `Please add the birthday of ${first_name} first.`);
    return {
      id: id || null,
      age: dayjs().diff(birthday, 'months') / 12,
      province: province || account.user.province,
      smokes: listOf<Owned>(account, 'health').some((each) => each.id === id && each.is_smoker),
      share: 1,
      surcharge: in_home_province === false && !place ? lateSurcharge : 0,
    };
  });
  if (price_group !== 'FAMILY') return people;
  const payers = [...people].sort((one, other) => other.age - one.age).slice(0, 2);
  return people.map((person) => (payers.includes(person) ? person : { ...person, share: 0 }));
};

const day = (text = '') => {
  const date = dayjs(text, 'YYYY-MM-DD', true);
  if (!date.isValid()) throw new Refusal(400, 'Please choose the dates again.');
  return date;
};

/** The first day of cover. Where it is left out, cover starts at once. */
export const startOf = ({ effective_date, start_date }: Asked) => {
  const start = effective_date ?? start_date;
  if (!start) return dayIn('America/Vancouver');
  // Today lasts longest in Hawaii.
  if (day(start).format('YYYY-MM-DD') < dayIn('Pacific/Honolulu')) {
    throw new Refusal(400, 'This date has passed. Please choose another one.');
  }
  return start;
};

/** The covered days, the first and the last included. */
export const daysOf = (asked: Asked) => {
  const first = day(asked.start_date ?? asked.trip_start_date ?? asked.effective_date);
  const last = day(asked.end_date ?? asked.trip_end_date ?? asked.expiry_date);
  if (last.isBefore(first)) throw new Refusal(400, 'The last day can’t be before the first.');
  return last.diff(first, 'days') + 1;
};
