import { shownPersons, stateOfPerson } from './eligiblePersons';
import type { EligibilityResponse } from '@/domain/eligibility';

type Entry = [isCovered: boolean, isEligible?: boolean, isHidden?: boolean];

const personsOf = (entries: Entry[]): EligibilityResponse['persons'] =>
  entries.map(([is_already_covered, is_eligible, is_hidden = false]) => ({
    ...{ id: 7, display_name: 'Ana Lima', age: 40, province: 'ON', relationship: null },
    ...{ is_already_covered, is_eligible, is_hidden, questionnaires: [], messages: [] },
  }));

test.each<[name: string, entries: Entry[], state: string]>([
  [
    'covered once and not once',
    [
      [true, false],
      [false, true],
    ],
    'selectable',
  ],
  [
    'covered by every entry',
    [
      [true, true],
      [true, false],
    ],
    'covered',
  ],
  [
    'eligible for nothing',
    [
      [true, false],
      [false, false],
    ],
    'ineligible',
  ],
  [
    'eligible with one entry',
    [
      [false, false],
      [false, true],
    ],
    'selectable',
  ],
  ['of whom nobody says whether they are eligible', [[false]], 'selectable'],
])('Somebody %s', (_, entries, state) => {
  expect(stateOfPerson(personsOf(entries), 7)).toBe(state);
});

test('Hidden entries have no row, and a person has one', () => {
  expect(shownPersons(personsOf([[false, true, true]]))).toEqual([]);
  expect(
    shownPersons(
      personsOf([
        [true, false],
        [false, true],
      ]),
    ),
  ).toHaveLength(1);
});
