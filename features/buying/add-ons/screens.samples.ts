/*
 * Gives two add-ons screens sample parameters, the same for both, and has `satisfies` check their
 * shape without widening it.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const context = {
  losgId: "1",
  selectedSku: "6712A",
  pdpMonthlyPrice: 100.1,
  pdpOnetimePrice: 0,
  model: "Lumo 12",
};

export default [
  { screen: "AddOnPage", params: { context: { ...context, flowType: "AAL" } } },
  { screen: "WirelessAddOnsFSPage", params: { context: { ...context, flowType: "AAL" } } },
] satisfies ScreenSample[];
