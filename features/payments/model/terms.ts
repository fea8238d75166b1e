/** What a customer agrees to with a legal text. */
export const PaymentEventTypes = {
  PAYMENT_AUTHORIZATION: "OF",
  STORAGE_OF_PAYMENT_METHOD_AUTHORIZATION: "PP",
  AUTOPAY_AND_STORAGE_OF_PAYMENT_METHOD_AUTHORIZATIONS: "AP",
  PAYMENT_UPON_CANCELLATION_AGREEMENT_AUTHORIZATION: "CF",
} as const;
export type PaymentEventTypes = (typeof PaymentEventTypes)[keyof typeof PaymentEventTypes];

/** The part of a legal text that goes back with a change, to say what was agreed to. */
export interface Agreement {
  tncId: string;
  customerAgreement: string;
}

export interface Terms extends Agreement {
  paymentEventType: PaymentEventTypes;
  /** HTML */
  content: string;
}

export const PDFFileNames = { PAYMENT_TERMS_AND_CONDITIONS: "Payment Terms and Conditions" } as const;
export const PDFDirectory = { DOWNLOAD: "Download" } as const;

export const termsFor = (all: Terms[] | undefined, kind: PaymentEventTypes): Terms | undefined =>
  all?.find(({ paymentEventType }) => paymentEventType === kind);

/** Of what is offered besides: nobody agrees to a text that didn't come. */
export function termsOfOffer(all: Terms[] | undefined, kind: PaymentEventTypes): Terms | undefined {
  const terms = termsFor(all, kind);
  return terms?.content ? terms : undefined;
}
