import {
  afterCancellation,
  afterEmergencyMedical,
  afterInterruption,
  beforeCancellation,
  beforeInterruption,
  canPayForAnyReason,
  type CoveredTrip,
} from './coverageSteps';
import { dayjs } from '@/domain/dates';
import type { FlowType } from '@/domain/flowTypes';
import { daysAfter } from '@/domain/quoteBodies/days';
import { aged, today } from '@/domain/travellers/fixtures';

beforeAll(() => jest.useFakeTimers({ now: today }));

type Details = { days?: number; age?: number; topupDays?: number; start?: string };

const trip = (flowType: FlowType, details: Details = {}): CoveredTrip => {
  const { days = 20, age = 59, topupDays, start = '2027-03-18' } = details;
  return {
    flowType,
    travellers: [aged(30), aged(age)],
    departureStartDate: start,
    departureEndDate: daysAfter(start, flowType.startsWith('multitrip') ? 364 : days),
    topUp: { topupDays },
    multiTrip: { activeTrip: `${days}-days` },
  };
};

test.each<[FlowType, Details, string]>([
  ['pre-departure', { days: 34 }, 'quote'],
  ['pre-departure', { days: 35, start: '2027-03-01' }, 'UnstableCondition'], // across a clock change
  ['pre-departure', { days: 0, age: 60 }, 'UnstableCondition'],
  ['topup-pre-departure', { days: 50, topupDays: 16 }, 'quote'],
  ['topup-pre-departure', { days: 50, topupDays: 15 }, 'UnstableCondition'],
  ['post-departure', { days: 50, topupDays: 16 }, 'UnstableCondition'],
  ['multitrip-pre-departure', { days: 20 }, 'quote'],
  ['multitrip-post-departure', { days: 35 }, 'MultiTripUnstableCondition'],
])('medical cover of %s %j leads to %s', (flowType, details, step) => {
  expect(afterEmergencyMedical(trip(flowType, details))).toBe(step);
});

test.each<[FlowType, string, string, string]>([
  ['pre-departure', 'TripInt', 'Baggage', 'Baggage'],
  ['post-departure', 'Baggage', 'Baggage', 'Baggage'],
  ['multitrip-pre-departure', 'MultiTripTripInt', 'quote', 'quote'],
  ['multitrip-post-departure', 'quote', 'quote', 'Baggage'],
  ['topup-pre-departure', 'quote', 'quote', 'quote'],
])(
  'in %s, declining cancellation leads to %s, taking it to %s, interruption to %s',
  (flowType, ...steps) => {
    const bought = trip(flowType);
    expect([
      afterCancellation(bought, false),
      afterCancellation(bought, true),
      afterInterruption(bought),
    ]).toEqual(steps);
  },
);

test.each<[FlowType, Details, string, string]>([
  ['pre-departure', { days: 35 }, 'UnstableCondition', 'EmergencyMedical'],
  ['pre-departure', { age: 60 }, 'UnstableCondition', 'UnstableCondition'],
  ['multitrip-pre-departure', {}, 'MultiTripEmergencyMedical', 'MultiTripEmergencyMedical'],
  [
    'multitrip-pre-departure',
    { start: '2027-03-25' },
    'MultiTripEmergencyMedical',
    'MultiTripTripCanInt',
  ],
])(
  'in %s %j, back from cancellation is %s and from interruption %s',
  (flowType, details, ...routes) => {
    const bought = trip(flowType, details);
    expect([beforeCancellation(bought), beforeInterruption(bought)]).toEqual(routes);
  },
);

test.each<[FlowType, number, boolean]>([
  ['tripcanint', 10, false],
  ['tripcanint', 11, true],
  ['multitrip-pre-departure', 1, true],
])(
  'in %s, %i days before the departure, cancel for any reason can pay: %s',
  (flowType, days, can) => {
    const start = daysAfter(dayjs().format('YYYY-MM-DD'), days);
    expect(canPayForAnyReason(trip(flowType, { start }))).toBe(can);
  },
);
