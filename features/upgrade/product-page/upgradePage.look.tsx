/*
 * Renders the upgrade page as a single scene, with the sample line and the legacy flags.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";
import { noorsLine } from "./sampleLine";

export default {
  page: () =>
    renderScreen("NativeUpgradePdp", {
      customer: "noor",
      flagSet: "legacy",
      params: { selectedDeviceParams: noorsLine, skuId: "6712A" },
    }),
} satisfies Scenes;
