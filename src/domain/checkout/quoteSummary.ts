import { uuid } from '@/domain/identifiers';
import { cents, type CurrencyValue } from '@/domain/money';
import type { QuestionnaireRequestSource } from '@/domain/questionnaires';
import type { I18nText } from '@/domain/texts';

/** Whatever a row of a summary can tell: a text, a number or an amount. */
export type SummaryValue = string | number | CurrencyValue | null | undefined;

/** The end is a text where it isn't a day. */
export type PolicyDates = { effective?: string; expiry?: I18nText };

/** Whose terms the customer must accept. */
export type TermsEntry = { provider_friendly_id: string; product_group_id: string };

type CustomFieldReply = { title?: I18nText; value?: SummaryValue };

type InsuredReply = {
  name: string;
  products?: {
    product_group_name?: string;
    show_beneficiaries?: boolean;
    custom_fields?: CustomFieldReply[];
  }[];
};

type PolicyReply = {
  policy_id: number;
  provider_friendly_id: string;
  product_group_id: string;
  product_group_ids?: string[];
  reference_number?: string;
  auto_renew?: { status?: boolean };
  dates?: PolicyDates;
  footer_text?: I18nText;
  total?: CurrencyValue;
  save?: CurrencyValue;
  insureds?: InsuredReply[];
  beneficiaries?: { name: string; disbursement?: number }[];
  address?: {
    street_name?: string;
    city?: string;
    province_or_state?: string;
    postal?: string;
    detail?: { custom_fields?: CustomFieldReply[] };
  };
  payment_failure?: boolean;
};

type PricingReply = {
  /** Where nothing is due it can be a plain 0. */
  total?: CurrencyValue | number | null;
  premium?: CurrencyValue;
  sales_tax?: CurrencyValue;
  gift_card?: CurrencyValue;
  footer_text?: I18nText;
  policies?: {
    provider_friendly_id: string;
    product_groups?: { id: string; price?: SummaryValue }[];
    custom_fields?: CustomFieldReply[];
  }[];
  custom_fields?: CustomFieldReply[];
};

/** A cart that isn't paid, as the server describes it. */
export type QuoteSummaryReply = {
  policies?: PolicyReply[];
  pricing_details?: PricingReply | null;
  terms_and_conditions?: TermsEntry[];
  questionnaires?: QuestionnaireRequestSource[];
};

/** These ids are React keys; the server never sees them. */
const identified = <Entry extends object>(entry: Entry) => ({ id: uuid(), ...entry });

const readCustomFields = (fields: CustomFieldReply[] = []) => fields.map(identified);

const readInsured = ({ name, products }: InsuredReply) =>
  identified({
    name,
    products: products?.map(({ product_group_name, show_beneficiaries, custom_fields }) => ({
      productGroupName: product_group_name,
      show_beneficiaries,
      customField: readCustomFields(custom_fields),
    })),
  });

/** An amount whose value is missing would be shown as zero. */
const known = (amount?: CurrencyValue) => (amount?.value === undefined ? undefined : amount);

const readPolicy = ({ address, ...policy }: PolicyReply) =>
  identified({
    policyId: policy.policy_id,
    providerId: policy.provider_friendly_id,
    productGroupId: policy.product_group_id,
    productGroupsId: policy.product_group_ids,
    referenceNumber: policy.reference_number,
    autoRenew: { status: policy.auto_renew?.status },
    dates: policy.dates,
    footerText: policy.footer_text,
    total: known(policy.total),
    save: known(policy.save),
    insureds: policy.insureds?.map(readInsured),
    beneficiaries: policy.beneficiaries ?? [],
    address: {
      streetName: address?.street_name,
      city: address?.city,
      provinceOrState: address?.province_or_state,
      postal: address?.postal,
      detail: { customField: readCustomFields(address?.detail?.custom_fields) },
    },
    payment_failure: policy.payment_failure,
  });

const readPricing = ({ total, ...pricing }: PricingReply) => ({
  total: typeof total === 'number' ? { value: total } : total && known(total),
  policies: pricing.policies?.map(({ provider_friendly_id, product_groups, custom_fields }) =>
    identified({
      providerId: provider_friendly_id,
      productGroup: product_groups,
      customField: readCustomFields(custom_fields),
    }),
  ),
  footerText: pricing.footer_text,
  premium: pricing.premium,
  salesTax: pricing.sales_tax,
  giftCard: pricing.gift_card,
  customField: readCustomFields(pricing.custom_fields),
});

export const QuoteSummaryDTO = {
  /** What has no name of its own in the app stays as the server sent it. */
  parseQuoteSummaryInputServiceToQuoteSummary: ({
    policies,
    pricing_details,
    ...others
  }: QuoteSummaryReply) => ({
    ...others,
    policies: policies?.map(readPolicy),
    pricingDetails: readPricing(pricing_details ?? {}),
  }),
};

export type QuoteSummary = ReturnType<
  typeof QuoteSummaryDTO.parseQuoteSummaryInputServiceToQuoteSummary
>;
export type SummaryPolicy = ReturnType<typeof readPolicy>;
export type SummaryInsured = ReturnType<typeof readInsured>;
export type SummaryAddress = SummaryPolicy['address'];
export type SummaryCustomField = ReturnType<typeof readCustomFields>[number];
export type SummaryPricingDetails = ReturnType<typeof readPricing>;

const priceOf = (policies: SummaryPolicy[]) =>
  cents(policies.reduce((sum, { total }) => sum + Number(total?.value), 0));

/** The customer's credits in this cart. The server may send them as a discount, below zero. */
const creditsIn = ({ pricingDetails }: QuoteSummary) =>
  Math.abs(Number(pricingDetails.giftCard?.value ?? 0));

/** Whether credits cover every price that the cart shows, or it costs nothing. */
const isCovered = (summary: QuoteSummary) => {
  const { policies = [], pricingDetails } = summary;
  const { premium, salesTax } = pricingDetails;
  const prices = [
    priceOf(policies),
    // The policies' prices may come without the tax.
    cents(Number(premium?.value ?? priceOf(policies)) + Number(salesTax?.value ?? 0)),
  ].filter((price) => !Number.isNaN(price));
  return (
    policies.length > 0 && prices.length > 0 && prices.every((price) => price <= creditsIn(summary))
  );
};

/** What is to be paid now. Undefined where neither the total nor the prices say it: such a cart can't be sold. */
export const dueOf = (summary: QuoteSummary) => {
  const due = summary.pricingDetails.total?.value;
  if (typeof due === 'number') return due;
  return isCovered(summary) ? 0 : undefined;
};

/** What the cart costs before credits: paying with them alone leaves the same amount due. NaN where nobody knows. */
export const costOf = (summary: QuoteSummary) =>
  cents((dueOf(summary) ?? NaN) + creditsIn(summary));

type Policies = Pick<QuoteSummary, 'policies'>;

const refusedIn = ({ policies = [] }: Policies) =>
  policies.filter(({ payment_failure }) => payment_failure);

/** How many policies were refused when the cart was last paid for. */
export const countRefused = (summary: Policies) => refusedIn(summary).length;

export const hasPaymentFailure = (summary: Policies) => countRefused(summary) > 0;

/**
 * Whether a part of the cart was refused and all the rest is paid: then it costs only what was refused. If it costs as much
 * as all its policies, the rest is newer than the refusal. Undefined where the prices can't tell.
 */
export const isPartlyPaid = (summary: QuoteSummary) => {
  const { policies = [], pricingDetails } = summary;
  const refused = refusedIn(summary);
  if (!refused.length || refused.length === policies.length) return false;
  const cost = costOf(summary);
  // The policies' prices may come without the tax.
  const costs = [cost, cost - Number(pricingDetails.salesTax?.value ?? 0)];
  /** Each price can be rounded by itself. */
  const isCostOf = (some: SummaryPolicy[]) =>
    costs.some((each) => Math.round(100 * Math.abs(each - priceOf(some))) <= some.length);
  const isRestPaid = isCostOf(refused);
  const isRestDue = isCostOf(policies);
  return isRestPaid === isRestDue ? undefined : isRestPaid;
};

/** How many policies the next purchase pays for, at most. */
export const countUnpaid = (summary: QuoteSummary) => {
  const { policies = [] } = summary;
  // Where no policy has a price, only the last purchase can tell.
  const isRestPaid = isPartlyPaid(summary) ?? !policies.some(({ total }) => total);
  return isRestPaid ? countRefused(summary) : policies.length;
};

/** What is insured, for whom and when, in any order. The time of day can change with every reading. */
export const coverOf = ({ policies = [] }: Policies) =>
  policies
    .map(({ productGroupsId = [], insureds = [], dates }) =>
      [
        ...productGroupsId,
        ...insureds.map(({ name }) => name),
        ...[dates?.effective, dates?.expiry].map((date) => String(date).replace(/[T ].*/, '')),
      ].sort(),
    )
    .sort()
    .join();
