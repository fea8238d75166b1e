import type { Labels } from "./labels";
import type { PaymentProfile } from "./paymentMethods";
import type { Terms } from "./terms";

export const AutoPayStatus = {
  Scheduled_NoActionRequired: "Scheduled_NoActionRequired",
  Scheduled_UpdatePending: "Scheduled_UpdatePending",
  Applied_NoActionRequired: "Applied_NoActionRequired",
  Paused_BalanceDue: "Paused_BalanceDue",
  Failed_BalanceDue: "Failed_BalanceDue",
  Failed_VerifyPaymentMethod_NoBalanceDue: "Failed_VerifyPaymentMethod_NoBalanceDue",
  NotScheduled_NoActionRequired_Inprogress: "NotScheduled_NoActionRequired_Inprogress",
  NotScheduled_NoActionRequired_NoBalanceDue: "NotScheduled_NoActionRequired_NoBalanceDue",
  NotScheduled_NotReady_BalanceDue: "NotScheduled_NotReady_BalanceDue",
  NotScheduled_NotReady_NoBalanceDue: "NotScheduled_NotReady_NoBalanceDue",
  NotAvailable: "NotAvailable",
} as const;
export type AutoPayStatus = (typeof AutoPayStatus)[keyof typeof AutoPayStatus];

export const AutoPayEventType = { SETUP: "SETUP", UPDATE: "UPDATE", DEACTIVATE: "DEACTIVATE" } as const;
export type AutoPayEventType = (typeof AutoPayEventType)[keyof typeof AutoPayEventType];

export const AutopayToggled = { OPT_IN: "1", OPT_OUT: "0" } as const;

export const AutoPayCustomUrls = {
  PAPERLESS_BILLING: "/acctmgmt/billing/mybillingcenter?manage-pb=true",
} as const;

export const PromoServiceType = { WIRELESS: "WIRELESS", DRAVIEL: "DRAVIEL", BROADBAND: "BROADBAND" } as const;
export type PromoServiceType = (typeof PromoServiceType)[keyof typeof PromoServiceType];

export interface AutoPayDetails {
  enrolled?: boolean;
  autoPayStatus?: AutoPayStatus;
  /** Of the next automatic payment; a UTC midnight. */
  paymentDate?: string;
  /** A payment scheduled up to the due date takes the place of the next automatic one. */
  cancelNextAutopayPaymentAllowed?: boolean;
}

export type AutoPayLabels = Labels<"pageTitle">;

export interface ManageAutoPayAnswer {
  accountNumber: string;
  /** False for an account whose autopay only the web site can change. */
  hasSystemAndDivisionId?: boolean;
  autoPayDetails?: AutoPayDetails;
  paymentMethods?: PaymentProfile[];
  termsAndConditions?: Terms[];
  labels?: AutoPayLabels;
}
