/*
 * Registers the device details modal as a root screen that slides up from the bottom, with its
 * navigator loaded on demand.
 */
import { DeviceDetailsInfoStackScreenName } from "@quarvel/features/wireless/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { WirelessDevicePlanDetailsScreens } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";

// Its two screens bring their own headers.
const deviceDetailsInfoOptionsBuilder = (): HeaderOptions => ({
  presentation: "modal",
  animation: "slide_from_bottom",
  gestureDirection: "vertical",
  headerShown: false,
});

export const DeviceDetailsInfoModule = {
  init() {
    // `holds` takes its names from the same object as the navigator's two screens, so a renamed
    // screen stays in step.
    register.screen(WirelessDevicePlanDetailsScreens.DEVICE_DETAILS_INFO_PAGE, {
      at: "root",
      load: () => import("./DeviceDetailsInfoNavigator"),
      header: deviceDetailsInfoOptionsBuilder,
      holds: Object.values(DeviceDetailsInfoStackScreenName),
    });
  },
};
