import type { LinkClick } from "@quarvel/core/analytics";
import type { Labels } from "./labels";
import type { PaymentMethod } from "./paymentMethods";

/** What a past payment was made with. */
export const PaymentHistoryMethod = {
  ACH: "ACH",
  CREDITCARD: "CREDITCARD",
  DEBITCARD: "DEBITCARD",
  PINDEBITCARD: "PINDEBITCARD",
  GIFTCARD: "GIFTCARD",
  GIFTCERTIFICATE: "GIFTCERTIFICATE",
  APPLEPAY: "APPLEPAY",
  CLICKTOPAY: "CLICKTOPAY",
  REWARDS: "REWARDS",
} as const;
export type PaymentHistoryMethod = (typeof PaymentHistoryMethod)[keyof typeof PaymentHistoryMethod];

/** The sources of payments by which the owner of one line paid their share. */
export const SplitPaySourceCode = { ONE_TIME: "SPLITPAY", RECURRING: "SPLITPAY_RECURRING" } as const;

export interface PaymentActivity {
  /** A UTC midnight. */
  paymentDate: string;
  paymentAmount: number | string;
  paymentMethod: PaymentHistoryMethod;
  /** The card's network, or the kind of the bank account. */
  paymentDetailMethodType?: PaymentMethod | "";
  paymentDetailMethodLastFour?: string;
  paymentStatus: string;
  autopay?: boolean;
  confirmationNumber?: string;
  paymentSourceCode?: string;
  /** The phone number through which a split payment was posted. */
  preAssignedServiceHandle?: string;
}

export type PaymentHistoryLabels = Labels<"paymentHistoryTitle" | "paymentHistoryMessage"> & {
  paymentHistoryCreateCaseLink?: { pageId?: string; analytics?: { linkClick?: LinkClick } };
};

export interface PaymentHistoryAnswer {
  /** Newest first. */
  paymentActivityList?: PaymentActivity[];
  labels?: PaymentHistoryLabels;
}
