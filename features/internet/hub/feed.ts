import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { FooterContent } from "@quarvel/features/home-network/support-cards";
import type { LineType } from "@quarvel/features/internet/details";
import { SuspensionStackScreens } from "@quarvel/features/internet/names";
import type { NativeFlowRequest } from "@quarvel/frame/navigation/native-flow";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";

export const NavigationTypes = { NATIVE: "native", WEB: "web" } as const;

export const InternetSupportTabs = { UNDEFINED: "UNDEFINED" } as const;

export type CtaAction = NativeFlowRequest & { analytics?: LinkClick };

export interface SupportLink {
  title: string;
  description?: string;
  iconName?: string;
  navigationType: (typeof NavigationTypes)[keyof typeof NavigationTypes];
  /** Of a native link. */
  pageKey?: string;
  /** Of a web link, and of a native one whose page the app does not have. */
  url?: string;
  analytics?: LinkClick;
}

export interface CostLabels {
  title?: string;
  groupTitles?: Partial<Record<LineType, string>>;
  totalText?: string;
  legalText?: string;
  pageLoad?: PageLoad;
}

/** The hub's words and links, the same for every account. */
export interface InternetFeed {
  addOnsEyebrow?: string;
  costEyebrow?: string;
  perMonthText?: string;
  costLink?: { label?: string; analytics?: LinkClick };
  costModal?: CostLabels;
  equipmentEyebrow?: string;
  suspensionTitles?: { scheduled?: string; suspended?: string };
  /** Ends a suspension by choice before its time. */
  restoreService?: { label: string; action: CtaAction };
  supportEyebrow?: string;
  supportLinks?: SupportLink[];
  changePlanButtonText?: string;
  changePlanAction?: CtaAction;
  cancelServiceButtonText?: string;
  cancelServiceAction?: CtaAction;
  footer?: FooterContent;
  broadbandNote?: string;
  pageLoad?: PageLoad;
}

const NATIVE_TARGETS = new Map<string, string>([
  [NavigationTabs.SUPPORT, NavigationTabs.SUPPORT],
  [NavigationTabs.DEVICES, NavigationTabs.DEVICES],
  [SuspensionStackScreens.SUSPENSION_AEM_ENTRY, SuspensionStackScreens.SUSPENSION_FLOW_STACK],
  ["PaymentHistoryPage", "PaymentHistoryPage"],
]);

/** The screen that a page key of the content system stands for. */
export const getPageFromAEM = (pageKey = "") => NATIVE_TARGETS.get(pageKey) ?? InternetSupportTabs.UNDEFINED;
