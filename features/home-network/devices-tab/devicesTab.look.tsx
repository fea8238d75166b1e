import { TabNames } from "@quarvel/features/home-network/names";
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const tab = (customer: string, screen: (typeof TabNames)[keyof typeof TabNames]) => () =>
  renderScreen("DevicesLander", { customer, flagSet: "new", params: { screen } });

export default {
  network: tab("jane", TabNames.WIFIETHERNET),
  lines: tab("jane", TabNames.CELLULAR),
  profiles: tab("jane", TabNames.PROFILE),
  noProfiles: tab("luis", TabNames.PROFILE),
  myDevices: () => renderScreen("internetMyDevices", { customer: "jane", flagSet: "new" }),
} satisfies Scenes;
