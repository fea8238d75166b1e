/*
 * Gives a sample of each setup screen, with the parameters and the customer to open it with.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "CSIPage", params: { ban: "318851163", flowType: "GATEWAY" }, customer: "noor" },
  { screen: "CSIModal", params: { ban: "318851163", type: "GATEWAY" }, customer: "noor" },
] satisfies ScreenSample[];
