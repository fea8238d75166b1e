/*
 * Named scenes of the devices screens for a few customers and flags. Each is a function, so
 * nothing renders until a scene is called.
 */
import { TabNames } from "@quarvel/features/home-network/names";
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const tab = (customer: string, screen: (typeof TabNames)[keyof typeof TabNames]) => () =>
  renderScreen("DevicesLander", { customer, flagSet: "new", params: { screen } });

export default {
  network: tab("jane", TabNames.WIFIETHERNET),
  lines: tab("jane", TabNames.CELLULAR),
  profiles: tab("jane", TabNames.PROFILE),
  noProfiles: tab("luis", TabNames.PROFILE),
  controls: () =>
    renderScreen("MainPage", {
      params: { screen: "Controls" },
      customer: "otto",
      flags: { SVC_ENABLE_ACTIVITY_LANDER: false },
      prepare: (world) => world.control("household", { onBackup: true }),
    }),
  // No customer is named here, and that is what brings up the request to sign in instead of the
  // tabs.
  guest: () => renderScreen("DevicesLander", { flagSet: "new" }),
  myDevices: () => renderScreen("internetMyDevices", { customer: "jane", flagSet: "new" }),
} satisfies Scenes;
