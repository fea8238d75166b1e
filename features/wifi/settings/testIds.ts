/*
 * Names the elements of the Wi-Fi settings page for tests: each list of keys goes to createIdsMap
 * together with a component's name, and the components read their testID values from the resulting
 * maps.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const ManageWifiSettingsTestIds = createIdsMap(
  [
    "container",
    "sectionTitle",
    "mainWifiCard",
    "guestNetworkToggle",
    "guestNetworkDisabledCard",
    "createGuestNetworkCard",
  ],
  "ManageWifiSettings",
);

export const WiFiCardTestIds = createIdsMap(
  ["nameLabel", "wifiName", "passwordLabel", "passwordValue", "revealButton", "editButton", "shareButton"],
  "WiFiCard",
);

export const GuestNetworkToggleTestIds = createIdsMap(["title", "switch"], "GuestNetworkToggle");

export const GuestNetworkDisabledCardTestIds = createIdsMap(["message"], "GuestNetworkDisabledCard");
