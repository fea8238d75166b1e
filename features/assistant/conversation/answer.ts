import type { AnswerComponent } from "./components";

export interface AnswerLink {
  title: string;
  url?: string;
}

export interface OrganicSearchResult extends AnswerLink {
  description?: string;
}

export interface PromoDetails extends OrganicSearchResult {
  imageUrl?: string;
  linkLabel?: string;
}

/** What the assistant says. The service calls the assistant an agent too. */
export interface AssistantAnswer {
  /** A list has a paragraph or more in each text. */
  response?: string | string[];
  /** The pages that the answer cites. */
  source?: AnswerLink[];
  relatedQuestions?: { question: string }[];
  organicSearchResults?: OrganicSearchResult[];
  navigationalLinks?: AnswerLink[];
  promoDetails?: PromoDetails[];
  outro?: string;
  callToAction?: string;
  headIntent?: string;
  components?: AnswerComponent[];
  /** The components are those of a sale. */
  isSalesFlow?: boolean;
  /** The components are those of a dialog; so they are with a `disambiguationType` or `signInPrompted`. */
  isSanity?: boolean;
  disambiguationType?: string;
  signInPrompted?: boolean;
  adaptiveCards?: unknown[];
  /** The app asks again by itself after this many seconds. */
  processingRules?: { responseTimer?: number | string };
}

/** The dialog's own data, such as the account and the amount of a payment. */
export interface AnswerMetaData extends PaymentDue {
  intent?: string;
  lob?: string;
  [name: string]: unknown;
}

export interface ConversationMeta {
  conversationId: string;
  referenceId: string;
}

/** With an amount a payment form offers Apple Pay. */
export interface PaymentDue {
  /** The service's name on the payment sheet. */
  producttype?: string;
  BanDetermined?: string;
  Amount?: string;
  feeamountdollar?: string;
  merchantId?: string;
}

/** What is due stands in the record itself or in its `jsondata`. */
export interface AnswerRecord extends Partial<ConversationMeta>, PaymentDue {
  agentResponse?: AssistantAnswer;
  jsondata?: AnswerMetaData;
  /** The customer is to be handed to a live agent. */
  isEscalation?: boolean;
}

/** The paragraphs of one text or several; bullet points stay in one, with their line breaks. */
export const normalizeTextResponse = (response: unknown): string[] =>
  [response]
    .flat()
    .filter((text) => typeof text === "string")
    .join("\n\n")
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.trim())
    .filter(Boolean);

/** A text of the app's own, as if the assistant had sent it. */
export const getCustomChatMessage = (response: string): AnswerRecord => ({
  conversationId: "",
  agentResponse: { response },
});

export function getChatFlowIndicatorFromIntent(intent = ""): string {
  if (/troubleshoot|help/i.test(intent)) return "Troubleshoot";
  return /speed|test/i.test(intent) ? "Speed test" : "unknown";
}
