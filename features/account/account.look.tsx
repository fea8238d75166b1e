import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  lander: () => renderScreen("accountLanderStackScreen", { customer: "jane" }),
  classicLander: () => renderScreen("accountLanderStackScreen", { customer: "dana", flagSet: "legacy" }),
  settings: () => renderScreen("accountSettingsPage", { customer: "jane" }),
  guestSettings: () => renderScreen("accountSettingsPage", { flagSet: "new" }),
} satisfies Scenes;
