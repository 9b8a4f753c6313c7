import type { InsuredAddress } from '@/domain/people';
import type { PriceItem } from '@/domain/pricing';
import { insurersTomorrow } from '@/domain/quoteBodies/days';
import { answerBlock } from '@/domain/quoteBodies/persons';

/** The request body that prices pets. */
export const petsPricing = (pets: readonly { id: number }[], answers: string[]) => {
  const [code, friendly_id] =
    pets.length > 1 ? ['BOOST-MPET-1', 'pet_multi'] : ['BOOST-PET-1', 'pet'];
  return {
    effective_date: insurersTomorrow(),
    insured_property: pets.map(({ id }) => ({ id })),
    questionnaires: [answerBlock(code, answers, { friendly_id })],
  };
};

/** The request body that prices a rented home with the insurer Boost. `code` is the questionnaire's. */
export const renterPricing = (
  address: InsuredAddress,
  effective_date: string,
  { code, answers }: { code: string; answers: string[] },
) => ({
  effective_date,
  insured_property: [{ id: null, address }],
  questionnaires: [answerBlock(code, answers, { friendly_id: 'renter' })],
});

/** What a quote adds to its pricing request: the chosen plan, with the option that modifies its price. */
export const chosenPlan = (
  { planCode, deductable, options }: PriceItem,
  modifier: 'coinsurance' | 'contents_coverage',
) => ({
  insured_persons: [
    {
      plans: [
        {
          plan_code: planCode,
          deductable_buyout: options?.deductible ?? deductable,
          price_modifiers: { [modifier]: options?.[modifier] },
        },
      ],
    },
  ],
});
