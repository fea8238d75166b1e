/*
 * Offers one sample of the upgrade page, opened with a line and a phone.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";
import { noorsLine } from "./sampleLine";

export default [
  {
    screen: "NativeUpgradePdp",
    params: { selectedDeviceParams: noorsLine, skuId: "6712A" },
    customer: "noor",
  },
] satisfies ScreenSample[];
