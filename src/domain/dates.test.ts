import { dayjs, formatDay, formatToShortDate } from './dates';

test.each([
  ['en-ca', '1990-03-05', 'March 05, 1990', 'Mar 05/90'],
  ['fr-ca', '1990-03-15', '15 mars 1990', '15 mars 90'],
  ['fr-ca', '1990-03-01', '1er mars 1990', '1er mars 90'],
])('In %s, %s is %s', (locale, day, long, short) => {
  dayjs.locale(locale);
  expect([formatDay(day, 'MMMM'), formatToShortDate(day)]).toEqual([long, short]);
});
