import { quotesOf } from '../../server/quotes';
import { dayIn, dayjs } from '../../src/domain/dates';
import type { Customer } from './journey';
import type { BoughtPolicy } from './policies';

const insurersToday = () => dayIn('America/Vancouver');
const firstDayOfRun = insurersToday();

/** `findPolicy` for life and health cover, which starts today where the insurers are. Midnight may pass during a run. */
export const findLifePolicy = (
  { account, findPolicy }: Customer,
  policy: Omit<BoughtPolicy, 'from'>,
) => {
  const { effective_date } = quotesOf(account).at(-1)!;
  expect([firstDayOfRun, insurersToday()]).toContain(effective_date);
  return findPolicy({ ...policy, from: dayjs(effective_date) });
};
