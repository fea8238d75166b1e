import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const controls = (customer: string) => () => renderScreen("ActivityLanderDashboard", { customer });

export default {
  jane: controls("jane"),
  homes: controls("noor"),
  wirelessOnly: controls("studio"),
} satisfies Scenes;
