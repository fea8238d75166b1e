import type { FormResponse, LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { AddOption } from "./addPayment";
import type { WebLink } from "./links";
import type { Amount } from "./money";
import type { PaymentMethodEligibility, PaymentMethodType, PaymentProfile } from "./paymentMethods";
import type { BillingService } from "./services";
import type { AlertStatus, PaymentStatusResponseCode } from "./status";
import type { Terms } from "./terms";

/** They take the place of the built-in texts of the same key. */
export type OneClickLabels = Partial<Record<string, string>>;

interface EditPaymentAmountAnalytics {
  editDirectInputAmountLinkClick?: LinkClick;
  editPaymentAmountLinkClick?: LinkClick;
  saveLinkClick?: LinkClick;
  cancelLinkClick?: LinkClick;
  editPaymentModalPageLoad?: PageLoad;
  makePaymentPageLoad?: PageLoad;
}

export interface OneClickAnalytics extends EditPaymentAmountAnalytics {
  makePaymentFormResponse?: FormResponse;
  selectPaymentMethodFormResponse?: FormResponse;
  addPaymentMethodFormResponse?: FormResponse;
  saveRewardsModalFlowLinkClick?: LinkClick;
}

export interface MakeAPaymentHeaderInfo {
  billAndPaymentStatusHeader?: string;
  /** The text is simple HTML. */
  billAndPaymentStatus?: { informationalStatus?: { text?: string }; alertStatus?: AlertStatus };
}

/** The answer to a payment. */
export interface PaymentAnswer {
  paymentStatus?: string;
  responseCode?: PaymentStatusResponseCode;
  confirmationNumber?: string;
  billingInfoAmountPaid?: Amount;
  labels?: OneClickLabels;
}

/** All that the payment page shows and needs for one account. */
export interface OneClickPaymentData {
  /** When the app asked for it: a payment that was answered later isn't in it. */
  askedAt?: number;
  /** The account as it stands now, which is fresher than what any card knows. */
  service?: BillingService;
  amountToPay?: Amount;
  minAmount?: Amount;
  maxAmount?: Amount;
  makeAPaymentHeaderInfo?: MakeAPaymentHeaderInfo;
  paymentMethods?: PaymentProfile[];
  paymentMethodPageList?: AddOption[];
  acceptCheck?: boolean;
  acceptCreditCard?: boolean;
  paymentMethodEligibility?: PaymentMethodEligibility;
  schedulePaymentAllowed?: boolean;
  paymentOptionOne?: {
    futurePaymentAllowed?: boolean;
    /** For each kind of method that may pay later, the last day on which it may; UTC midnights. */
    latestPaymentDates?: Partial<Record<PaymentMethodType, string>>;
  };
  eligibilityAmounts?: { maxAmountAllowed?: string };
  paymentRecommendationDetails?: { minimumTotalAmountByDueDate?: string };
  accountBalanceResponse?: { billDueDate?: string };
  /** There when the account has a card on file. */
  securityCardOnFileData?: object;
  termsAndConditions?: Terms[];
  payOnWebCTA?: WebLink;
  addMethodCTA?: WebLink;
  /** The words for a payment that cannot be made, and where to call then. */
  errorsInfo?: { phoneNumber?: string; addPaymentMethod?: string; paymentMethodIsExpired?: string };
  analytics?: OneClickAnalytics;
  labels?: OneClickLabels;
}
