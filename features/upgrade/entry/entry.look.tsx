/*
 * Renders the upgrade's entry page in named scenes that differ in the customer, the line or phone
 * named, and the flag set.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  newest: () => renderScreen("deviceUpgrade", { customer: "cole", params: { ctn: "5550100192" } }),
  prepaid: () => renderScreen("deviceUpgrade", { customer: "luis", params: { skuId: "6712A" } }),
  new: () => renderScreen("deviceUpgrade", { customer: "jane", flagSet: "new" }),
  legacy: () => renderScreen("deviceUpgrade", { customer: "jane", flagSet: "legacy" }),
} satisfies Scenes;
