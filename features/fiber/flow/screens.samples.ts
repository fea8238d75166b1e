/*
 * Samples the offer screen twice: opened directly, and within its stack with an address.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "FiberOffer", customer: "nell" },
  {
    screen: "FiberBuyFlow",
    params: { screen: "FiberOffer", params: { addressId: "GL4100" } },
    customer: "nell",
  },
] satisfies ScreenSample[];
