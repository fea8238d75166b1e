import type { AutoPayDetails } from "./autopay";
import type { Amount } from "./money";

export const ServiceName = {
  WIRELESS: "wireless",
  DRAVIEL: "draviel",
  INTERNET_AND_HOME: "internetAndHome",
  INTERNET_AND_HOME_AND_TV: "internetAndHomeAndTv",
} as const;
export type ServiceName = (typeof ServiceName)[keyof typeof ServiceName];

/** The icons that the back end names for a service or for the state of its bill. */
export const ServiceIcons = {
  ...ServiceName,
  MORE: "more",
  CHEVRON_DOWN: "chevronDown",
  CHECK_CIRCLE: "checkCircle",
  EXCLAMATION_CIRCLE: "exclamationCircle",
  AUTO_PAY: "autoPay",
  OK: "ok",
  INFO: "info",
  WARNING: "warning",
  EXCLAMATION_TRIANGLE_ORANGE: "orangeTriangle",
  CALENDAR_ICON: "calendar",
} as const;
export type ServiceIcons = (typeof ServiceIcons)[keyof typeof ServiceIcons];

export type CombinedAccountType = "Single" | "Unified" | "Combined";

export interface BalanceSummary {
  /** A UTC midnight. */
  billDueDate?: string;
  amountDue?: string;
  amountPastDue?: string;
}

/** One billing account, with what paying needs to know of it. The bill cards know more. */
export interface BillingService {
  accountNumber: string;
  serviceName: string;
  /** Where the service is, as "1418 Alder Lane"; a wireless account has none. */
  serviceAddress?: string;
  serviceIcon?: ServiceIcons;
  combinedAccountType?: CombinedAccountType;
  /** Billed by the fixed-wireless billing system. */
  isDravielBan?: boolean;
  isPastDue?: boolean;
  isAutoPay?: boolean;
  amount?: Amount;
  /** Where there is none it may be an empty record. */
  scheduledPayment?: { amount?: Amount; scheduledPaymentDate?: string };
  autoPayDetails?: AutoPayDetails;
  accountBalanceSummaryDetails?: BalanceSummary;
  /** The members of a combined bill. */
  innerServices?: { services?: BillingService[] };
}

/** The account that a flow was opened for. The stored-methods page knows no more of it than number and kind. */
export interface SelectedAccount extends Partial<BillingService> {
  accountNumber: string;
  /** Which of the offered amounts the customer chose. */
  paymentAmountDetails?: { type?: string; amountPastDue?: string };
}
