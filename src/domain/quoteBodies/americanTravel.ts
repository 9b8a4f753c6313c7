/*
 * Builds the quote request of a trip sold in the USA: the shared trip fields are spread first,
 * then destination, cost, price group and one plan for each person are set over them.
 */
import { chosenLines, priceGroup } from './persons';
import { deductibleOf, quotedTrip, type Trip, tripPersons } from './trips';
import { needed } from '@/domain/planLines/lines';
import type { QuoteRequest } from '@/domain/quotes';

export type AmericanTravelQuoteInput = Trip & {
  usFlow: { planCode: string; outsideUSA: boolean; totalCost?: number };
};

export const americanTravelQuote = (trip: AmericanTravelQuoteInput): QuoteRequest => {
  const { planCode, outsideUSA, totalCost = 0 } = trip.usFlow;
  // With outsideUSA set, a cost of 1200 is sent as 0; otherwise it stays 1200. For trip-protection
  // the plan lookup is skipped, so no matching line has to exist.
  return {
    ...quotedTrip(trip),
    destination_type: outsideUSA ? 'DESTWW' : 'DESTUSONLY',
    // A cost entered for a trip inside the USA, before going back, has no part in the price of one abroad.
    trip_cost: outsideUSA ? 0 : Number(totalCost),
    price_group: priceGroup(),
    insured_persons: tripPersons(trip, (traveller) => ({
      plans: [
        {
          plan_code: planCode,
          deductable_buyout: deductibleOf(chosenLines(traveller), 'Travel Medical Insurance'),
          pre_existing_condition:
            trip.flowType !== 'trip-protection' &&
            needed(
              traveller.pricing?.find(({ prex }) => !prex),
              'a plan',
            ).enabled,
        },
      ],
    })),
  };
};
