/*
 * Gives sample params for four plan screens; they share one record, to which the last adds
 * `isByod`.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const params = { losgID: "1", monthlyPrice: 35.1, todayPrice: 0, model: "Lumo 12" };

export default [
  { screen: "WirelessPlanConfiguration", params },
  { screen: "WirelessPLANConfiguration", params },
  { screen: "WirelessPlanPageFS", params },
  { screen: "BYODWirelessPlanPageFS", params: { ...params, isByod: true } },
] satisfies ScreenSample[];
