import type { Impression, LinkClick } from "@quarvel/core/analytics";
import type {
  AlertStatus,
  BillAndPayActionIcon,
  Cta,
  MethodIcon,
  NavigationTypes,
} from "@quarvel/features/payments/model";
import type { BillChange } from "./history";
import type { BillService } from "./service";

/** Texts of the server that take the place of the built-in ones of the same key. */
export type ServerLabels = Partial<Record<string, string>>;

export interface BillHistoryConfig {
  /** The access ids that get the app's own bill history. An empty list lets everybody in, a missing one nobody. */
  approvedSlids?: string[];
}

export interface BillAction {
  type: NavigationTypes;
  /** An address, or for a custom action one of `BillAndPayCustomUrls`. */
  url: string;
  icon: BillAndPayActionIcon;
  text: string;
}

export interface ActionLists {
  billAndPayActionsList?: BillAction[];
  billAndPayAutopayActionsList?: BillAction[];
}

/** The classic card, and the one of the account tab. */
export interface BillCardData {
  services?: BillService[];
  cardTitle?: string;
  tooltip?: string;
  templateIndex?: number;
  adb_reporting?: Impression;
  cardLabels?: ServerLabels;
  cardRuduLabels?: ServerLabels;
  labels?: ServerLabels;
  redesignLabels?: ActionLists;
  vovOvavazBillingLabels?: ServerLabels;
  billHistoryConfig?: BillHistoryConfig;
}

export type PriorityLabels = Partial<
  Record<
    | "billingIsPastDuePriorityMessage"
    | "billingIsDuePriorityMessage"
    | "paymentMethodExpiredPriorityMessage"
    | "paymentFailedPriorityMessage"
    | "billDueTodayLabel"
    | "billDueTomorrowLabel",
    string
  >
>;

export interface HomeBillCardData extends Pick<BillCardData, "services" | "cardTitle" | "templateIndex"> {
  vovOvavazBillingLabels?: { billAndPayForYouCardLabels?: PriorityLabels };
}

/** The account as in every bill card. Texts with markup know paragraphs, bold, and a span for what is urgent. */
export interface SummaryCardData
  extends Partial<
    Pick<BillService, "accountNumber" | "serviceName" | "amount" | "isPastDue" | "scheduledPayment">
  > {
  amountMessage?: string;
  billAndPaymentStatus?: { informationalStatus?: { text?: string }; alertStatus?: AlertStatus };
  /** In the order in which they are drawn. Both are, where the record says nothing of them. */
  ctas?: Record<string, Cta>;
  adb_reporting?: Impression;
}

export interface AutoPayCardData {
  service?: BillService;
  title?: string;
  badge?: { text: string; type: string };
  subtitle?: string;
  methodIcon?: MethodIcon;
  paymentMethod?: string;
  billAndPaymentStatus?: { alertStatus?: AlertStatus };
  adb_reporting?: Impression;
}

export interface BillHistoryCardData extends BillChange {
  service?: BillService;
  title?: string;
  /** Oldest first; an amount below zero is a credit. */
  bills?: { billDate: string; billAmount: number }[];
  billHistoryConfig?: BillHistoryConfig;
}

export interface GroupLink extends Cta {
  fanDetails?: { fanProgramType?: string };
}

export interface LinkGroupCardData {
  ban?: string;
  links?: GroupLink[];
}

export interface BillsNavigationCardData {
  button?: { text?: string; analytics?: { linkClick?: LinkClick } };
}
