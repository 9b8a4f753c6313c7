import type { PlanOptions } from '../../src/domain/pricing';
import { isServed, states } from '../places';
import { Refusal } from '../refusal';
import { item, taxOn, type Prices } from './items';

/** Dollars a month by the value of the contents, and for what can be added. */
const contents = Object.entries({ 10000: 9.5, 20000: 12.25, 30000: 15, 50000: 20.75, 100000: 34 });
const extras = Object.entries({
  water_backup: 1.75,
  bed_bugs: 1.5,
  pet_damage: 2.5,
  earthquake: 4,
});

type Choice = { options: PlanOptions; extra: number };

/** Every combination, the one without extras first. */
const choices = extras.reduce<Choice[]>(
  (before, [name, price]) =>
    [false, true].flatMap((chosen) =>
      before.map(({ options, extra }) => ({
        options: { ...options, [name]: chosen },
        extra: chosen ? extra + price : extra,
      })),
    ),
  [{ options: {}, extra: 0 }],
);

/** One price for the home, whoever lives there: the first person carries it. */
export const renters: Prices = (people, { insured_property }) => {
  const state = insured_property?.[0]?.address?.province;
  if (state && !(state in states && isServed(state))) {
    throw new Refusal(400, 'We don’t insure homes in this state yet.');
  }
  return people.map((person, place) => ({
    personId: person.id,
    pricing: contents.flatMap(([amount, price]) =>
      choices.map(({ options, extra }) =>
        item(
          'MSI_RENTER_1',
          person,
          place ? 0 : price + extra,
          [
            { category: 'CONTENTS', limit: Number(amount) },
            { category: 'LIABILITY', limit: 100_000 },
          ],
          {
            options: { contents_coverage: Number(amount), ...options },
            // Extras are free of tax.
            tax: place ? 0 : taxOn(price, person),
          },
        ),
      ),
    ),
  }));
};
