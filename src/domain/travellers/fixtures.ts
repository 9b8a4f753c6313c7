import type { PolicyTraveller } from '@/domain/people';

/** Tables are written before the clock is set, so everybody's age is that of this day. */
export const today = new Date(2027, 2, 15, 12);

/** Somebody of an age, living in Ontario unless told otherwise. */
export const aged = (age: number, province = 'ON', id = age): PolicyTraveller => ({
  id,
  birthday: `${today.getFullYear() - age}-01-01`,
  firstName: 'Ana',
  lastName: 'Roy',
  province,
});

export const canada = { key: 'CA', overAge: 59, covidMaxAge: 75 } as const;
export const usa = {
  key: 'US',
  overAge: 79,
  covidMaxAge: 75,
  internationalRestrictedStates: ['NY'],
} as const;
