import type { Labels } from "./labels";
import type { Cta } from "./links";
import type { Amount } from "./money";
import type { PaymentProfile } from "./paymentMethods";
import type { BillingService, ServiceIcons } from "./services";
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

type AutoPayLabels = Labels<"pageTitle">;

export interface ManageAutoPayAnswer {
  accountNumber: string;
  /** False for an account whose autopay only the web site can change. */
  hasSystemAndDivisionId?: boolean;
  autoPayDetails?: AutoPayDetails;
  serviceName?: string;
  serviceIcon?: ServiceIcons;
  /** The `paymentMethodId` of the method that autopay charges. */
  autoPayMethodId?: string;
  paymentMethods?: PaymentProfile[];
  /** The bill that is open now; its day is a UTC midnight. */
  currentBill?: { amount?: Amount; billDueDate?: string };
  scheduledPayment?: BillingService["scheduledPayment"];
  contextualMessage?: { title?: string; text?: string; cta?: Cta };
  termsAndConditions?: Terms[];
  labels?: AutoPayLabels;
}

export const isEnrolledIn = ({ autoPayDetails, autoPayMethodId }: ManageAutoPayAnswer): boolean =>
  autoPayDetails?.enrolled ?? Boolean(autoPayMethodId);

/** An answer over what is known of the account: it may tell no more than a part of the enrolment. */
export const withAnswer = <Known extends ManageAutoPayAnswer>(
  known: Known,
  answer: Partial<ManageAutoPayAnswer>,
): Known => ({
  ...known,
  ...answer,
  accountNumber: known.accountNumber,
  serviceIcon: known.serviceIcon ?? answer.serviceIcon,
  autoPayDetails: enrolmentOf(known.autoPayDetails, answer.autoPayDetails),
});

/** A payment's day belongs to its status: once the bill is paid, none is next. */
function enrolmentOf(known: AutoPayDetails = {}, told: AutoPayDetails = {}): AutoPayDetails {
  const hasNewStatus = told.autoPayStatus && told.autoPayStatus !== known.autoPayStatus;
  return { ...(hasNewStatus ? { enrolled: known.enrolled } : known), ...told };
}

export interface AutoPayDiscount {
  title: string;
  description: string;
  /** Stands beside the method: which kinds of method earn the discount. */
  message?: string;
}

/** An offer for paying by a certain kind of method. */
export interface TenderTypePromotion {
  serviceType: PromoServiceType;
  banner: string;
  header: string;
  description?: string;
  subDescription?: string;
  confirmationMessages?: string[];
  footer?: { description?: string; cta?: Cta };
}
