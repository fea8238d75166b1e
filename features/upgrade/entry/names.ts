import type { EarlyOrder } from "@quarvel/features/shop/entry";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

export const DeviceUpgradeStackScreenName = {
  CHOOSE_CURRENT_DEVICE: "ChooseCurrentDevice",
  CHOOSE_NEW_DEVICE: "ChooseNewDevice",
  /** Only a name: no screen has it. */
  OFFER_DETAILS_PAGE: "OfferDetailsPage",
  DEVICE_DETAILS: "DeviceDetails",
  LEGAL_DETAILS_PAGE: "LegalDetailsPage",
} as const;

/** How an upgrade begins: what the link has named, and the way that it came. */
export interface UpgradeParams extends EarlyOrder {
  /** The line that gets the phone. */
  ctn?: string;
  /** The phone that it gets. */
  skuId?: string;
  newDeviceProductKey?: string;
  newDeviceSkuId?: string;
  /** The customer has chosen the upgrade programme or its plain price already. */
  selectedTrevant?: string;
  /** Of the phone: only lines with such a device are listed. */
  categoryName?: string;
  /** The customer has yet to say which line it is. */
  isSelectionPage?: boolean;
  newDeviceInitialScreen?: boolean;
  forceSelectionOfCurrentDevice?: boolean;
  /** Once the site takes over, nothing of the upgrade stays open. */
  openModalFromNative?: boolean;
  isSaleEventCard?: boolean;
  /** Where the customer waited before. */
  referralFlow?: unknown;
  deepLink?: LinkDescriptor;
  [known: string]: unknown;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    deviceUpgrade: UpgradeParams | undefined;
  }
}
