/*
 * Opens the product page with fixed parameters, for an upgrade and for a new line, and scrolls to
 * a text so that the wanted part is in view.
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

/**
 * Returns a function, so nothing is rendered until a scene is run.
 */
const page = (params: AgnosticPdpParams, shown: string) => async () => {
  const app = await renderScreen("AgnosticPdp", { customer: "jane", flagSet: "new", params });
  (await app.getByText(shown).first().findElement()).scrollIntoView();
};

export default {
  upgrade: page(theosUpgrade, "Color"),
  upgradeLower: page(theosUpgrade, "Get it your way"),
  newLine: page({ agnosticIntent: "AAL" }, "Your number"),
} satisfies Scenes;
