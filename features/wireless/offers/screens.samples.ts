/*
 * Gives sample parameters for the stack and its pages; the stack takes them nested under `params`,
 * the pages take them directly.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const params = { accountNumber: "004417285", lineNumber: "5550100142" };

export default [
  { screen: "wirelessPlanDetailsStack", params: { screen: "wirelessPlanDetailsPage", params } },
  { screen: "wirelessPlanDetailsPage", params },
  { screen: "wirelessDeviceDetailsPage", params },
  { screen: "DeviceTrevantOffersPage", params: { ...params, modalHeader: "Upgrade options" } },
] satisfies ScreenSample[];
