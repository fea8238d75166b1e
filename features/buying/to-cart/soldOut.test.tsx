/*
 * Checks that a color which sells out after it was chosen is refused once, and that another can
 * then be bought from the same page. One test body runs over several product screens and flag
 * sets: it picks a phone, has the site sell it out, presses Continue and reads from the journal
 * how the adds were answered.
 */
import { declineTradeIn } from "@quarvel/features/trade-in/testing";
import type { ScreenName } from "@quarvel/frame/navigation/screens";
import { renderScreen, type Situation } from "@quarvel/testing/screens";
import { describe, expect, it } from "vitest";

interface Row extends Pick<Situation, "customer" | "flagSet"> {
  /**
   * `adds` is the part of the path by which the journal is searched, so it has to fit the request
   * that the row's screen sends.
   */
  screen: ScreenName;
  params: object;
  adds: string;
}

const theo = { ban: "004417285", subscriber: "5550100143", userDeviceSkuId: "6110C" };
const noor = { ban: "004433208", subscriberNumber: "5550100131", skuId: "6411B", make: "Lumo" };
/**
 * The same line as in `theo`, under the names that the legacy screens take.
 */
const theosPhone = { subscriberNumber: theo.subscriber, ban: theo.ban, skuId: "6110C", make: "Lumo" };
const NEW_LINE = "add-to-cart-direct";
const UPGRADE = "device-upgrade/order";

// The app starts with the first row's generation.
describe("a color that sells out while its page is open", { shuffle: false }, () => {
  it.each<Row>([
    { flagSet: "newest", screen: "AgnosticPdp", params: { agnosticIntent: "AAL" }, adds: NEW_LINE },
    {
      flagSet: "newest",
      screen: "AgnosticPdp",
      params: { agnosticIntent: "UPGRADE", ...theo },
      adds: UPGRADE,
    },
    { flagSet: "new", screen: "AgnosticPdp", params: { agnosticIntent: "AAL" }, adds: NEW_LINE },
    {
      flagSet: "legacy",
      screen: "DeviceConfiguration",
      customer: "ravi",
      params: { productKey: "lumo-12", isNonWirelessUser: true },
      adds: NEW_LINE,
    },
    {
      flagSet: "legacy",
      screen: "NativeUpgradePdp",
      customer: "noor",
      params: { selectedDeviceParams: noor, skuId: "6712A" },
      adds: UPGRADE,
    },
    {
      flagSet: "legacy",
      screen: "ChooseNewDevice",
      params: { selectedDeviceParams: theosPhone },
      adds: UPGRADE,
    },
  ])("is refused once on $flagSet $screen ($adds), and another one goes into the cart", async (row) => {
    const { screen, customer = "jane", flagSet, params, adds } = row;
    const app = await renderScreen(screen, { customer, flagSet, params: params as never });
    const goOn = () => app.getByRole("button", { name: "Continue" }).last().click();
    const requests = async () => (await app.journal(adds)).map(({ status }) => status);

    await declineTradeIn(app);
    await app
      .getByRole("radio", { name: /^Graphite/ })
      .first()
      .click();
    await app
      .getByText(/^512 ?GB/i)
      .first()
      .click();
    await expect.element(app.getByText("—", { exact: true })).not.toBeInTheDocument();
    // Only after the choice is made: sold out earlier, it might not be selectable, and no request
    // would be there to refuse.
    await app.control("sold-out", { sku: "6712A4" });
    await goOn();
    await expect.element(app.getByText("Choose another color or phone.")).toBeVisible();
    // The whole list is compared, so a refused request that was sent again would fail here.
    expect(await requests()).toEqual([409]);

    await expect.element(app.getByText(/sold out/i).first()).toBeVisible();
    await app
      .getByRole("radio", { name: /^Coral/ })
      .first()
      .click();
    await goOn();
    // The refusal stays in the journal, and the other color adds one accepted request.
    await expect.poll(requests).toEqual([409, 200]);
  });
});
