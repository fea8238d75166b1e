import type { LinkClick } from "@quarvel/core/analytics";
import type { Nested } from "@quarvel/frame/navigation/screens";

export const FiberVexlonDetailsNavigationPageName = { FIBER_VEXLON_DETAILS: "FiberVexlonDetails" } as const;
export const FiberLumaroProDetailsNavigationPageName = {
  FIBER_LUMARO_PRO_DETAILS: "FiberLumaroProDetails",
} as const;
export const FiberExtenderDetailsNavigationPageName = {
  FIBER_EXTENDER_DETAILS: "FiberExtenderDetails",
} as const;

export const FiberAddonsNavigationPageName = {
  FIBER_ADDONS_NO_LUMARO_PRO: "FiberAddonsNoLumaroPro",
  FIBER_ADDONS_OPTIONAL_LUMARO_PRO: "FiberAddonsOptionalLumaroPro",
  FIBER_ADDONS_INCLUDED_LUMARO_PRO: "FiberAddonsIncludedLumaroPro",
} as const;
export type FiberAddonsNavigationPageName =
  (typeof FiberAddonsNavigationPageName)[keyof typeof FiberAddonsNavigationPageName];

/** The steps of the purchase, each a screen of the flow's stack. */
export const FiberStackScreenName = {
  FIBER_OFFER: "FiberOffer",
  FIBER_PDP: "FiberPdp",
  FIBER_ADDONS_NO_LUMARO_PRO: FiberAddonsNavigationPageName.FIBER_ADDONS_NO_LUMARO_PRO,
  FIBER_ADDONS_OPTIONAL_LUMARO_PRO: FiberAddonsNavigationPageName.FIBER_ADDONS_OPTIONAL_LUMARO_PRO,
  FIBER_ADDONS_INCLUDED_LUMARO_PRO: FiberAddonsNavigationPageName.FIBER_ADDONS_INCLUDED_LUMARO_PRO,
  FIBER_LUMARO_PRO_DETAILS: FiberLumaroProDetailsNavigationPageName.FIBER_LUMARO_PRO_DETAILS,
  FIBER_VEXLON_DETAILS: FiberVexlonDetailsNavigationPageName.FIBER_VEXLON_DETAILS,
  FIBER_EXTENDERS_DETAILS: FiberExtenderDetailsNavigationPageName.FIBER_EXTENDER_DETAILS,
  FIBER_CHECKOUT: "FiberCheckout",
  FIBER_CART_SELF_INSTALL: "FiberCartSelfInstall",
  FIBER_CART_TECH_INSTALL: "FiberCartTechInstall",
} as const;
export type FiberStackScreenName = (typeof FiberStackScreenName)[keyof typeof FiberStackScreenName];

export type FiberCartScreenName = "FiberCartSelfInstall" | "FiberCartTechInstall";

/** Opens over the product page, as a stack of its own. */
export const FiberIncludedServicesStackScreenName = {
  FIBER_INCLUDED_SERVICES: "FiberIncludedServices",
} as const;

/** Holds the flow's screens, over the main page. */
export const FIBER_BUY_FLOW = "FiberBuyFlow";
export const FIBER_INCLUDED_SERVICES_STACK = "FiberIncludedServicesStack";
export const FIBER_INCLUDED_SERVICES_URL = "native://fiberIncludedServices";

/** What a link into the flow may bring. The texts of its query come as they stand in the address. */
export interface FiberOfferParams {
  /** Of the address service. */
  addressId?: string;
  /** To begin with, if the address has it. */
  planId?: string;
  isDeepLink?: boolean;
  /** False leads to the site's plans page. */
  useNative?: boolean;
  [known: string]: unknown;
}

/** The details pages report what closes them in the words of the card that opened them. */
type FiberDetailsParams = { closeButtonLinkClickAnalytics?: LinkClick } | undefined;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    FiberBuyFlow: Nested<FiberStackScreenName> | undefined;
    FiberOffer: FiberOfferParams | undefined;
    // All later steps read the chosen address, plan and cart from the flow's state.
    FiberPdp: undefined;
    FiberAddonsNoLumaroPro: undefined;
    FiberAddonsOptionalLumaroPro: undefined;
    FiberAddonsIncludedLumaroPro: undefined;
    FiberLumaroProDetails: FiberDetailsParams;
    FiberVexlonDetails: FiberDetailsParams;
    FiberExtenderDetails: FiberDetailsParams;
    FiberCartSelfInstall: undefined;
    FiberCartTechInstall: undefined;
    FiberCheckout: undefined;
    FiberIncludedServicesStack: Nested<"FiberIncludedServices"> | undefined;
    FiberIncludedServices: undefined;
  }
}
