import type { InsuredAddress, InterestedParty, PersonId, PolicyTraveller, User } from './people';
import type { PricedPlan } from './pricing';
import type { LocalizedText } from './texts';

/** An answer code is its question's code, "a" and a number: "q1a3". */
export type ProviderAnswer = {
  code: string;
  text: LocalizedText;
  preSelected?: boolean;
};

export type ProviderQuestion = {
  code: string;
  type: 'radio' | 'checkbox' | 'confirm' | 'yesNo';
  headerContent?: LocalizedText;
  subContent?: LocalizedText;
  content?: LocalizedText;
  /** A key of the translation table, or the texts themselves. */
  footerContent?: LocalizedText | string;
  answers: ProviderAnswer[];
  /** For typed answers. */
  options?: {
    maxLength?: number;
    type?: 'default' | 'numeric' | 'number-pad' | 'decimal-pad' | 'email-address' | 'phone-pad';
  };
  /** A note under typed answers; "dataSecure" asks for the one that tells how they are protected. */
  footer?: { type?: string; content?: LocalizedText };
  attachments?: { href: LocalizedText }[];
  appData?: { icon?: string };
  /** The answer that ends the purchase. */
  knockout?: string;
  /** The answer that leads to this question. */
  condition?: string;
};

/** For whom and for which policy the quote summary asks a questionnaire. */
export type QuestionnaireRequestSource = {
  provider_friendly_id: string;
  questionnaire_friendly_id: string;
  policy_id: number;
  traveller_id: PersonId | null;
  /** Goes back to the server as it came. */
  meta?: unknown;
};

export type ProviderQuestionnaire = {
  code: string;
  friendly_id: string;
  version: number;
  /** Which answers are acceptable, as "q1a1 && !q2a3". */
  validation?: string;
  /** The life health questions may be waived during a campaign. */
  is_required?: boolean;
  questions: ProviderQuestion[];
  requestSource?: QuestionnaireRequestSource;
};

/** One questionnaire's answers inside a pricing or quote call. */
export type QuestionnaireAnswerBlock = {
  friendly_id?: string;
  code: string;
  data: { answers: string[]; provider?: string; language?: string; version?: number | string };
};

/** One questionnaire's answers sent to a policy. */
export type PolicyQuestionnaireAnswers = {
  code: string;
  language: string;
  version: number;
  answers: string[];
  traveller_id?: PersonId | null;
  meta?: unknown;
};

/** One traveller's answers to the medical questionnaire, as codes such as "q4a10". */
export type MhqAnswers = string[];

type PostDepartureAnswer = { question_text: string; answer: string; answer_text: string };

/** By question code. */
export type PostDepartureAnswers = Record<string, PostDepartureAnswer>;

/** What a customer who has already left says of the trip; the server takes it as it is. */
export type PostDepartureData = {
  provider: string;
  friendly_id: string;
  language: string;
  code: string;
  answers: PostDepartureAnswers;
};

/** A traveller who must answer the travel health questions. */
export type TravellerInfo = Omit<PolicyTraveller, 'id'> & {
  /** The account holder's is their user id. */
  id: PersonId | User['id'];
  /** False for the account holder. */
  isTraveller: boolean;
  /** Confirmed during this purchase. */
  questionnaireConfirm: boolean;
};

/** One entry of the summary that the customer confirms after the travel health questions. */
export type AnsweredContentEntry = {
  questionText: string;
  questionSubText: string;
  answers: { answerText: string; answerCode: string; questionSubText?: string }[];
};

/** Answer codes by question or questionnaire. */
export type HealthAnswers = Record<string, string[]>;

/** What screens of a flow keep for later ones beside answer codes. */
export type FlowAnswers = {
  insured_selection: { traveller_id: PersonId }[];
  insured_persons: { traveller_id: PersonId | null }[];
  calendar: { effective_date: string; expiry_date?: string };
  effective_date: string;
  coverage: PricedPlan;
  /** The family price applies. */
  family: boolean;
  address_renters: InsuredAddress;
  /** Who shares the rented home, as answer codes. */
  questionnaire_renters: string[];
  landlord: InterestedParty;
};

/** Answers by the code of their question, questionnaire or screen. */
export type AnswersByCode = { [code: string]: unknown } & {
  [Code in keyof FlowAnswers]?: FlowAnswers[Code] | null;
};
