import { renderScreen, type Scenes } from "@quarvel/testing/screens";
import type { AgnosticPdpParams } from "./names";

const theosUpgrade: AgnosticPdpParams = {
  agnosticIntent: "UPGRADE",
  isWirelessUser: true,
  subscriber: "5550100143",
  ban: "004417285",
  userDeviceSkuId: "6110C",
  currentDeviceMake: "Lumo",
};

type Generation = "newest" | "new";

const page =
  (params: AgnosticPdpParams, shown?: string, flagSet: Generation = "newest") =>
  async () => {
    const app = await renderScreen("AgnosticPdp", { customer: "jane", flagSet, params });
    await app.getByText("Continue").first().findElement();
    if (shown) (await app.getByText(shown).first().findElement()).scrollIntoView();
  };

export default {
  upgrade: page(theosUpgrade),
  upgradeMiddle: page(theosUpgrade, "Payment"),
  upgradeLower: page(theosUpgrade, "Get it your way"),
  newLine: page({ agnosticIntent: "AAL" }, "Your number"),
  open: page({}),
  earlyOrder: page({ ...theosUpgrade, newDeviceSkuId: "7801F" }),
} satisfies Scenes;
