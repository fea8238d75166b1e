import type { PageLoad } from "@quarvel/core/analytics";

export interface MoreLink {
  /** Also the link's name in analytics. */
  title: string;
  url?: string;
  linkDestinationUrl?: string;
  /** Where the app knows the flow, its screen opens instead of the address. */
  nativeFlowId?: string;
  /** The account that the link is about. */
  accountNumber?: string;
  /** What the flow's screen has to know: which membership a hub is about. */
  pageParams?: Record<string, unknown>;
}

/** A row of the menu or of a list page. */
export interface MoreItem extends MoreLink {
  description?: string;
  /** A value of `MoreTabIcons`, or the address of a picture. */
  icon?: string | null;
}

export interface MoreListPage {
  pageLoad?: PageLoad;
  moreTabItems?: MoreItem[];
  /** A remark under the rows. */
  note?: string;
}

export interface MoreProfile {
  name?: string;
  /** What a guest reads over the way to sign in. */
  invitation?: string;
  manageProfile?: MoreLink;
  benefitsHub?: MoreItem;
  subMenuItems?: (MoreItem & { isForTellira?: boolean })[];
}

export interface AccountLockLink extends MoreLink {
  isLocked: boolean;
  statusText?: string;
}

export interface MoreApp {
  title: string;
  description?: string;
  image?: string;
  /** Opens the app where it is installed. */
  appUrl?: string;
  storeUrls: { ios: string; android: string };
}

export interface MoreTabData {
  apps?: { description?: string; list?: MoreApp[]; action?: string };
}
