import type { LinkClick } from "@quarvel/core/analytics";

/** The details of the included security add-on: screen, page and card. */
export const BroadbandBasicVexlonDetailsNavigationPageName = {
  BASIC_VEXLON_DETAILS: "BasicVexlonDetails",
} as const;

export const VeloraVexlonDetailsSkeletonPageName = {
  VELORA_VEXLON_DETAILS_PAGE: "VELORA_VEXLON_DETAILS_PAGE",
} as const;

export const VeloraVexlonDetailsSkeletonCards = {
  VELORA_VEXLON_DETAILS_CARD: "VELORA_VEXLON_DETAILS_CARD",
} as const;

/** A page's title, which tells the page how high it is. */
export const BUY_FLOW_TITLE_CARD = "BUY_FLOW_TITLE_CARD";

/** Where the asset host keeps the illustrations of the two ways to set the service up. */
export const ILLUSTRATIONS_PATH = "/zavozudevevezo/mobile_apps/illustrations";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** The record is reported when the page is closed. */
    BasicVexlonDetails: { closeButtonLinkClickAnalytics?: LinkClick } | undefined;
  }
}
