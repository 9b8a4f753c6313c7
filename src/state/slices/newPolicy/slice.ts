import { classicSlice } from '@/state/slice';
import { cents } from '@/domain/money';
import type { ProviderTags } from '@/domain/eligibility';
import type { FlowType } from '@/domain/flowTypes';
import type { TermEstimate } from '@/domain/life/termEstimate';
import type { CreditCard } from '@/domain/payments';
import type {
  BeneficiaryInput,
  PolicyBeneficiary,
  PolicyInsurer,
  PolicyTraveller,
  SelectedInsurer,
} from '@/domain/people';
import type { PlanLine } from '@/domain/pricing';
import type { PostDepartureData } from '@/domain/questionnaires';
import type { Application } from '@/domain/quoteBodies/life';
import type { QuoteResponse } from '@/domain/quotes';

const singleTrip = {
  flowType: 'pre-departure' as FlowType | '' | undefined,
  departureStartDate: '',
  departureEndDate: '',
  totalPrice: 0,
  postDepartFee: 0,
  quoteId: null as number | null,
  referenceNumber: 0 as number | string,
  taxAmount: 0,
};
export type SingleTrip = typeof singleTrip;

const travel = {
  travellers: [] as PolicyTraveller[],
  usFlow: {
    planCode: '',
    outsideUSA: false,
    totalCost: 0,
    activeDeductible: 0,
  },
  familyPlan: false,
  attendUSA: false,
  baggageSelected: false,
  departureStartDate: '',
  departureEndDate: '',
  /** Buying after the trip has begun costs extra. */
  postDepartFee: 0,
  /** Not kept up to date by the app: `travelTotal` works the total out. */
  totalPrice: 0,
  /** Of the last quote, as the server sends it. Nothing in the app reads it. */
  discounts: null as unknown,
  /** Cancel for any reason. */
  cfarActive: false,
  paymentCardId: 0 as number | string,
  paymentCardLast4: '',
  paymentCardBrand: '',
  referenceNumber: 0 as number | string,
  activeDeductible: 0,
  taxAmount: 0,
  quoteId: null as number | null,
  upsellPreQuotePrice: 0,
  upsellPreQuoteDifference: 0,
  upsellActive: false,
  isOver59UpsellQualified: false,
  upsellIsBackToSingle: false,
  answeredNoToUpsell: false,
  topUp: {} as { existingProvider?: string; topupDays?: number },
  /** The quote to come back to from the multi-trip offer. */
  singleTrip,
  multiTrip: {
    postDepartureData: [] as PostDepartureData | never[],
    /** In days. */
    longestTrip: [10, 20, 35, 60],
    upsellLongestTrip: [10, 20, 35, 60],
    activeTrip: '20-days',
    recommendedTrip: '20-days',
    totalTripPricing: [] as { tripLength: string; price: number }[],
    autoRenew: true,
  },
};

const life = {
  insurers: [] as PolicyInsurer[],
  selectedInsurer: {} as SelectedInsurer,
  insuredPersonId: '' as number | string | undefined,
  policy: {} as Partial<QuoteResponse>,
  /** Lists when one step quotes several policies. */
  quoteId: null as number | number[] | null,
  referenceNumber: 0 as number | string | string[] | undefined,
  taxAmount: 0,
  totalPrice: 0,
  priceEstimate: {} as TermEstimate,
  recommendedTermCoverage: null as number | null,
  /** As typed. */
  needsAnalysis: {
    annualIncome: '',
    mortgages: '',
    debts: '',
    totalAssets: '',
  },
  beneficiaries: [] as PolicyBeneficiary[],
  /** After a failed request or a deletion, until the rest is saved again: the server may hold others, or odd shares. */
  areBeneficiariesInDoubt: false,
  newBeneficiary: {
    id: '',
    appId: '',
    fullName: '',
    email: '',
    relationship: '',
  } as BeneficiaryInput,
  /** Codes of optional plans that were sent to the quote, and so may be on it even if they are off now. */
  sentOffers: [] as string[],
  siblingsPlan: false,
  kidsAnswers: [] as string[],
  kidsEffectiveDate: undefined as string | undefined,
  kidsExpiryDate: undefined as string | undefined,
  applicationNumber: 0 as number | string,
  /** Of the medical and prescription records check. */
  mibRXtransactionId: null as string | null,
  /** The application and answers that the latest check is for, also while its id is still to come. */
  checkedApplication: null as Application | null,
  provider: null as ProviderTags | null,
  paymentCardId: 0 as number | string,
  paymentCardLast4: '',
  paymentCardBrand: '',
  productPurchase: [] as unknown[],
  eligibilityAnswer: '',
};

const property = {
  pets: [] as { petName: string; id: number }[],
  monthlyPrice: 0,
  taxAmount: 0,
  discount: 0,
  referenceNumber: 0 as number | string,
  policyId: 0 as number | string,
  quoteId: null as number | null,
  initialPayment: 0,
  initialFees: 0,
  paymentCardId: '' as number | string,
  paymentCardLast4: '',
  paymentCardBrand: '',
};

/** The purchase in progress. */
export const initialPolicy = {
  flowType: '' as FlowType | '' | undefined,
  providerId: '',
  groupId: '',
  /** The replies of a step that quotes several policies at once. */
  shoppingCartPolicies: [] as QuoteResponse[],
  property,
  life,
  travel,
};
export type NewPolicyState = typeof initialPolicy;

export const slice = classicSlice('newPolicy', initialPolicy);

type ChosenCard = Pick<typeof life, 'paymentCardId' | 'paymentCardLast4' | 'paymentCardBrand'>;

export const chooseCard = (part: ChosenCard, { id, last4, brand }: CreditCard) => {
  part.paymentCardId = id;
  part.paymentCardLast4 = last4;
  part.paymentCardBrand = brand;
};

/** The server writes amounts as numbers or decimal texts. */
export type Amount = number | string | null | undefined;
export const toNumber = (amount: Amount) => Number(amount ?? 0);

/** What the enabled plan lines cost together. */
export const sumEnabled = (persons: readonly { pricing?: readonly PlanLine[] }[]) => {
  const prices = persons
    .flatMap(({ pricing = [] }) => pricing)
    .map(({ enabled, price }) => (enabled ? (price ?? 0) : 0));
  return cents(prices.reduce((sum, price) => sum + price, 0));
};
