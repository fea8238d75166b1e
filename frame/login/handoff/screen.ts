import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import { UnsupportedCustomerHandOffScreenName } from "./screenNames";

/** Hardly anybody ever sees it, so its code is loaded when it opens. */
export const unsupportedCustomerHandOffScreen = {
  name: UnsupportedCustomerHandOffScreenName.UNSUPPORTED_CUSTOMER_HANDOFF_STACK,
  getComponent: () =>
    import("./UnsupportedCustomerNavigator").then((file) => file.UnsupportedCustomerNavigator),
  // Beneath it lies the main page, which would take them for a customer.
  options: { gestureEnabled: false },
} satisfies ScreenEntry;
