import { dayIn, dayjs } from '@/domain/dates';

const written = 'YYYY-MM-DD';

/** The date where the insurers are. */
export const insurersToday = () => dayIn('America/Vancouver');
export const daysAfter = (day: string, days = 0) => dayjs(day).add(days, 'day').format(written);
export const insurersTomorrow = () => daysAfter(insurersToday(), 1);
/** The date where the customer is. */
export const customersToday = () => dayjs().format(written);

/** Some screens keep a day with a time; the day is the customer's own and stays as it is. */
export const dayOf = (text: string) => text.slice(0, written.length);
