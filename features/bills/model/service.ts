import type {
  AutoPayDetails,
  BalanceSummary,
  BillingService,
  Cta,
  ServiceIcons,
  WebLink,
} from "@quarvel/features/payments/model";

export interface CardMessage {
  text?: string;
  style?: { color?: "red" | "green"; isBold?: boolean };
}

/** The method that autopay charges. Numbers come masked but for their end. */
export interface AutopayMethod {
  cardInfo?: { cardType?: string; cardNumber?: string };
  bankAccountInfo?: { accountType?: string; bankAccountNumber?: string };
}

interface AutoPayCta extends Cta {
  /** Where autopay is changed for an account that only the web site can serve. */
  defaultUrl?: WebLink;
  /** The same for its payment methods. */
  defaultDomainUrl?: WebLink;
}

/** One billing account as the bill cards get it. */
export interface BillService extends BillingService {
  /** Stands in the place of the figures of an account that did not load. */
  error?: { message: string };
  /** The orange triangle marks a combined bill whose accounts are not linked to this user ID. */
  combinedIcon?: ServiceIcons;
  isCombinedBillUnlinked?: boolean;
  isCombinedBillTellira?: boolean;
  innerServices?: { primaryTitle?: string; services?: BillService[] };

  balanceIcon?: ServiceIcons;
  paymentMessage?: CardMessage;
  paymentMessageIcon?: ServiceIcons;
  autoPayMessage?: CardMessage;
  autoPayDetails?: AutoPayDetails & { abouttoexpire?: boolean; expired?: boolean };
  accountBalanceSummaryDetails?: BalanceSummary & { autopayResponse?: AutopayMethod };

  paymentCTA?: Cta;
  viewBillCTA?: Cta;
  scheduledPaymentCTA?: Cta;
  /** Absent where autopay cannot be set up. */
  autoPayCTA?: AutoPayCta;
  viewAndDownloadBills?: WebLink;
  billingSupport?: WebLink;
}
