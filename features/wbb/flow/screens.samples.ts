import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "VeloraBuyFlow", params: { address: { addressId: "GL4107" } } },
] satisfies ScreenSample[];
