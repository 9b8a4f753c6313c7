/*
 * Prices a year of pandemic cover for each person by age, under a plan code that depends on the
 * country.
 */
import { forAge, item, type ByAge, type Prices } from './items';

/** A year of trips. */
const yearly: ByAge = [
  [21, 49],
  [60, 99],
  [70, 189],
  [Infinity, 289],
];
const smoker = 1.25;

export const pandemic: Prices = (people, { questionnaires = [] }, country) => {
  // One questionnaire speaks for the whole party: if it says so, everyone pays a quarter more,
  // such as 236.25 instead of 189 at 65.
  const smoking = questionnaires.find(({ friendly_id }) => friendly_id?.startsWith('smoking'));
  // The first answer is that someone smokes.
  const factor = smoking?.data.answers.includes('q1a1') ? smoker : 1;
  return people.map((person) => ({
    personId: person.id,
    pricing: [
      item(
        country === 'US' ? 'MSHUS_PAN_1' : 'MSHCA_PAN_1',
        person,
        forAge(person, yearly) * factor * person.share,
        [{ category: 'PANDEMIC', limit: 500_000 }],
      ),
    ],
  }));
};
