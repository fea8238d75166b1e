/*
 * Opens the product page in a test app for a set of named scenes, as one customer with differing
 * params. Most scenes come from `page`, which waits for the page to stand and can scroll to a
 * given text; `paidInFull` clicks its way through a trade-in instead.
 */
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

/** Her phone isn't paid off. */
const janesUpgrade = { ...theosUpgrade, subscriber: "5550100142", userDeviceSkuId: "6712A" };

type Generation = "newest" | "new";

const page =
  (params: AgnosticPdpParams, shown?: string, flagSet: Generation = "newest") =>
  async () => {
    const app = await renderScreen("AgnosticPdp", { customer: "jane", flagSet, params });
    // Waits for the button even where no text is asked for, so that no scene ends before the page
    // shows it.
    await app.getByText("Continue").first().findElement();
    if (shown) (await app.getByText(shown).first().findElement()).scrollIntoView();
  };

export default {
  upgrade: page(theosUpgrade),
  upgradeMiddle: page(theosUpgrade, "Payment"),
  upgradeLower: page(theosUpgrade, "Get it your way"),
  earlyUpgrade: page(janesUpgrade, "Trade-in"),
  async paidInFull() {
    const app = await renderScreen("AgnosticPdp", { customer: "jane", params: janesUpgrade });
    await app.getByRole("radio", { name: /Trade in a Lumo 12/ }).click();
    await app.getByText("Yes, all of it").click();
    await app.getByRole("radio", { name: /Pay in full/ }).click();
  },
  newLine: page({ agnosticIntent: "AAL" }, "Your number"),
  open: page({}),
  earlyOrder: page({ ...theosUpgrade, newDeviceSkuId: "7801F" }),
} satisfies Scenes;
