/*
 * Builds the test identifiers for the device tab bar and for the texts of a device's details.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const tabBarTestIds = { getTabBar: getGeneratedTestID("tab", "deviceBarUI") };

export const deviceDetailTestIds = createIdsMap(
  [
    "deviceNameTestId",
    "deviceStatusTestId",
    "vpnTextIconTestId",
    "blockTextIconTestId",
    "recentlyJoinedTestId",
  ],
  "DeviceDetails",
);
