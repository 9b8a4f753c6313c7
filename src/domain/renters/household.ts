import type { PersonId } from '@/domain/people';

/** The insurer's question about who shares the home, and the answers that the app acts on. */
export const household = {
  question: 'MSI-RENTER-1-Q1',
  roommates: 'q1a1',
  partner: 'q1a2',
  nobody: 'q1a6',
};

/** The account holder, who is always insured, and the spouse if one is given. */
export const insuredPersonsOf = (spouseId?: PersonId) => [
  { traveller_id: null },
  ...(spouseId === undefined ? [] : [{ traveller_id: spouseId }]),
];
