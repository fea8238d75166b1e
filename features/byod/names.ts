import type { ByodDeviceDetails } from "@quarvel/features/buying/choice";

/** The cards of the product page. Both generations answer to these names. */
export const ByodNativePDPCards = {
  PDP_DEVICE_INFO_CARD: "PDP_DEVICE_INFO_CARD",
  PDP_IMAGE_CARD: "PDP_IMAGE_CARD",
  PDP_PROMOTION_CARD: "PDP_PROMOTION_CARD",
  PDP_CTA_CARD: "PDP_CTA_CARD",
} as const;

/** The newer product page. The older one is a page of the other engine, by the name of its purchase. */
export const NEW_BYOD_NATIVE_PDP_PAGE = "new-byod-native-pdp";

/** What the offers and the number card are asked for. */
export const OFFER_CATEGORY = "byod";

export interface ByodFlowParams {
  /** The line begins a wireless account. Links bring it as a text; without it the login knows. */
  isNonWirelessUser?: boolean | string;
}

export interface ByodProductParams extends ByodFlowParams {
  deviceDetails?: ByodDeviceDetails;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** Links hand over all that their address says. */
    ByodStackNavigator: (ByodFlowParams & Record<string, unknown>) | undefined;
    ByodDeviceCategories: ByodFlowParams | undefined;
    ByodDeviceCategoriesFS: ByodFlowParams | undefined;
    ByodValidation: ByodFlowParams | undefined;
    ByodValidationFS: ByodFlowParams | undefined;
    ByodNativePDP: ByodProductParams | undefined;
  }
}
