import { buildQuery } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { showFailure } from '@/services/http/httpClient';
import {
  americanTravelQuote,
  type AmericanTravelQuoteInput,
} from '@/domain/quoteBodies/americanTravel';
import {
  canadianTravelQuote,
  type CanadaTravelQuoteInput,
} from '@/domain/quoteBodies/canadianTravel';
import * as life from '@/domain/quoteBodies/life';
import { pandemicQuote, type PandemicInput } from '@/domain/quoteBodies/pandemic';
import type { QuoteRequest, QuoteResponse } from '@/domain/quotes';

/** What a quote of each product is made from. */
type Inputs = {
  canadianTravel: CanadaTravelQuoteInput;
  americanTravel: AmericanTravelQuoteInput;
  pandemic: PandemicInput;
  life: life.LifeQuoteInput;
  lifeUpsell: Omit<life.LifeQuoteInput, 'coverage'>;
  canadianTermLife: life.TermLifeQuoteInput;
  americanTermLife: life.AmericanTermLifeQuoteInput;
  kids: life.KidsQuoteInput;
  hospitalCash: Pick<life.LifeQuoteInput, 'insurers'>;
  incomeProtection: life.IncomeProtectionInput;
  americanAccident: life.AmericanAccidentQuoteInput;
};
export type QuotedProduct = keyof Inputs;
export type QuoteInput<Product extends QuotedProduct> = Inputs[Product];

type Quoting<Input> = {
  create: string;
  update: (quoteId: number) => string;
  bodyOf: (input: Input) => QuoteRequest;
  /** What only a new quote says. */
  onCreate?: (input: Input) => Partial<QuoteRequest>;
};

const products: { [Product in QuotedProduct]: Quoting<Inputs[Product]> } = {
  canadianTravel: {
    create: API.CREATE_QUOTE,
    update: API.UPDATE_QUOTE,
    bodyOf: canadianTravelQuote,
  },
  americanTravel: {
    create: API.CREATE_QUOTE,
    update: API.UPDATE_QUOTE,
    bodyOf: americanTravelQuote,
  },
  pandemic: {
    create: API.CREATE_COVID_QUOTE,
    update: API.UPDATE_COVID_QUOTE,
    bodyOf: pandemicQuote,
    onCreate: () => ({ auto_renew: true }),
  },
  life: {
    create: API.CREATE_LIFE_QUOTE,
    update: API.UPDATE_LIFE_QUOTE,
    bodyOf: life.lifeQuote,
  },
  lifeUpsell: {
    create: API.CREATE_LIFE_QUOTE,
    update: API.UPDATE_LIFE_QUOTE,
    bodyOf: life.lifeUpsellQuote,
  },
  canadianTermLife: {
    create: API.CREATE_TERM_LIFE_QUOTE,
    update: API.UPDATE_TERM_LIFE_QUOTE,
    bodyOf: life.termLifeQuote,
  },
  americanTermLife: {
    create: API.CREATE_US_TERM_LIFE_QUOTE,
    update: API.UPDATE_US_TERM_LIFE_QUOTE,
    bodyOf: life.americanTermLifeQuote,
    onCreate: ({ transactionId }) => ({ mib_rx_transaction_id: transactionId }),
  },
  kids: {
    create: API.CREATE_KIDS_QUOTE,
    update: API.UPDATE_KIDS_QUOTE,
    bodyOf: life.kidsQuote,
  },
  hospitalCash: {
    create: API.CREATE_HOSPITAL_CASH_QUOTE,
    update: API.UPDATE_HOSPITAL_CASH_QUOTE,
    bodyOf: life.hospitalCashQuote,
  },
  incomeProtection: {
    create: API.CREATE_INCOME_PROTECTION_QUOTE,
    update: API.UPDATE_INCOME_PROTECTION_QUOTE,
    bodyOf: life.incomeProtectionQuote,
  },
  americanAccident: {
    create: API.CREATE_US_ADD_QUOTE,
    update: API.UPDATE_US_ADD_QUOTE,
    bodyOf: life.americanAccidentQuote,
  },
};

/**
 * Quotes what was chosen, or changes the quote with this id. Gives nothing when the server refuses, after telling the
 * customer why; rejects when something that must be quoted has no price.
 */
export const saveQuote = async <Product extends QuotedProduct>(
  product: Product,
  input: QuoteInput<Product>,
  quoteId?: number | null,
) => {
  const { create, update, bodyOf, onCreate }: Quoting<Inputs[Product]> = products[product];
  const body = bodyOf(input);
  const reply = await (quoteId
    ? buildQuery<QuoteResponse>(update(quoteId), 'PUT', body)
    : buildQuery<QuoteResponse>(create, 'POST', { ...body, ...onCreate?.(input) }));
  if (!reply || (reply.id && reply.reference_number)) return reply;
  showFailure();
  return undefined;
};
