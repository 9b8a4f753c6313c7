import { canDecline, collapsedRows } from './offerRows';

const rowsOf = (...ticks: boolean[]) => ticks.map((isTicked, id) => ({ id, label: '', isTicked }));

test.each([
  [[], true],
  [[false, false], true],
  [[true, false], false],
  [[false, true], false],
])('with the ticks %j, "No thanks" works: %s', (ticks, expected) => {
  expect(canDecline(rowsOf(...ticks))).toBe(expected);
});

test('a collapsed list never hides a row that is being paid for', () => {
  const shown = collapsedRows(rowsOf(false, false, false, true), 2);
  expect(shown.map((row) => row.id)).toEqual([0, 1, 3]);
});
