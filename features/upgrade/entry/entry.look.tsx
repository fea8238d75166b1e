import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  newest: () => renderScreen("deviceUpgrade", { customer: "cole", params: { ctn: "5550100192" } }),
  new: () => renderScreen("deviceUpgrade", { customer: "jane", flagSet: "new" }),
  legacy: () => renderScreen("deviceUpgrade", { customer: "jane", flagSet: "legacy" }),
} satisfies Scenes;
