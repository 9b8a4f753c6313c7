import { readOutcome, request } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readQuote } from '@/services/http/replies';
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
import { insertApiResponse } from '@/state/slices/apiResponse';
import { store } from '@/state/store';

/** The input for a quote of each product. */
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
  /** Extra fields that are sent on create only. */
  onCreate?: (input: Input) => Partial<QuoteRequest>;
  /** Elsewhere nothing was quoted without a reference number. */
  mayLackReference?: boolean;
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
    update: API.UPDATE_UPSELL_QUOTE,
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
    mayLackReference: true,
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

/** Where the flow keeps what the server has said of a quote. */
const placeOf = (quoteId: number) => `quote ${quoteId}`;

const findKnown = (quoteId: number) =>
  store.getState().apiResponse.code?.[placeOf(quoteId)] as QuoteResponse | undefined;

export type QuoteOptions = {
  /** Called with the HTTP status if the server answers with an error; not called if no reply comes. */
  onRefused?: (status: number) => void;
};

/**
 * Creates a quote, or updates the one with `quoteId`. If that fails, it shows a toast and returns undefined. Rejects if a
 * plan that must be quoted has no price.
 */
export const saveQuote = async <Product extends QuotedProduct>(
  product: Product,
  input: QuoteInput<Product>,
  quoteId?: number | null,
  { onRefused }: QuoteOptions = {},
) => {
  const { create, update, bodyOf, onCreate, mayLackReference }: Quoting<Inputs[Product]> =
    products[product];
  const body = bodyOf(input);
  const outcome = await (quoteId
    ? request(update(quoteId), 'PUT', body)
    : request(create, 'POST', { ...body, ...onCreate?.(input) }));
  if (outcome.kind === 'refused') onRefused?.(outcome.status);
  const quote = readOutcome(outcome, (reply) => {
    const told = readQuote(reply);
    if (quoteId) {
      // Earlier replies answered earlier choices: only what no change can touch comes from them.
      const { reference_number, description, insured_persons: people } = findKnown(quoteId) ?? {};
      const insured_persons = people?.map((person) => ({ ...person, plans: [] }));
      const known = { reference_number, description, insured_persons };
      return { id: quoteId, effective_date: body.effective_date, ...known, ...told };
    }
    return told.id && (told.reference_number || mayLackReference)
      ? (told as QuoteResponse)
      : undefined;
  });
  if (quote) store.dispatch(insertApiResponse({ code: placeOf(quote.id), data: quote }));
  return quote;
};
