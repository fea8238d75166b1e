/*
 * Takes one fiber order from the home page's offer to a gateway that is set up. The address of the
 * service and that of the delivery differ on purpose of the test, and each is looked for in its
 * own place. The order is placed in the embedded site, then the clock is moved on so that the app
 * offers the setup, which needs the camera granted below.
 */
import { type App, expect, test } from "../app";

const DAY_MS = 24 * 60 * 60 * 1000;

const site = ({ page }: App) => page.frameLocator("iframe").last();
const press = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();
const sees = ({ page }: App, words: string | RegExp) =>
  expect(page.getByText(words).filter({ visible: true }).first()).toBeVisible();

async function giveAddress({ page }: App, street: string) {
  await page.getByRole("textbox", { name: "Street address" }).last().fill(street);
  await page.getByRole("textbox", { name: "ZIP code" }).last().fill("27608");
}

test.use({ permissions: ["camera", "microphone"] });

test("fiber is ordered with an extra, arrives elsewhere and becomes a home that can be set up", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("nell");
  const offer = page.getByText("Check my address");
  await offer.evaluate((button) => button.scrollIntoView({ inline: "center" }));
  await offer.click();
  await giveAddress(app, "88 Maple Row");
  await press(app, "Check address");
  await sees(app, "$65.00");
  await press(app, "Continue");
  await press(app, /^Lumaro Pro/);
  // The extra adds $10 a month: $65.00 before it, $75.00 with it.
  await sees(app, "$75.00/mo.");
  await press(app, "Continue");
  await press(app, "Check out");
  await press(app, "Change");
  // Changes only where the gateway is sent. The services tab must still name 88 Maple Row further
  // down.
  await giveAddress(app, "52 Juniper Court");
  await press(app, "Deliver here");
  await sees(app, "52 Juniper Court");
  await press(app, "Go to payment");

  await site(app).getByRole("button", { name: "Place order" }).dblclick();
  await expect(site(app).getByText("Thanks, Nell. Your order is placed.")).toBeVisible();
  await site(app).getByRole("button", { name: "Back to the app" }).click();
  await page.getByRole("tab", { name: "Home" }).click();
  await sees(app, "Order on its way");
  await expect(page.getByRole("button", { name: /^Cart, / })).toHaveCount(0);
  await page.getByRole("tab", { name: "Services" }).click();
  await sees(app, "88 Maple Row");

  // Four days are 4 × 86,400,000 = 345,600,000 ms. The reload lets the app start anew at the later
  // date.
  await app.moveClock(4 * DAY_MS);
  await page.reload();
  await page.getByRole("tab", { name: "Services" }).click();
  await press(app, "Set up my gateway");
  await press(app, "Get started");
  await page.getByRole("radio", { name: /green plug/ }).click();
  await press(app, "Continue");
  await press(app, "Where do I find it?");
  // Read before the advice is closed, because the text goes away with it.
  const advice = await page.getByText(/The gateway that we sent you has/).textContent();
  await press(app, "Close");
  // Takes the first word after "has": from "you has ABC123 on it" it would type ABC123. If nothing
  // matches, an empty text is typed and the setup can't go on.
  await page.getByRole("textbox").fill(/has (\w+)/.exec(advice ?? "")?.[1] ?? "");
  await press(app, "Continue");
  await press(app, "Open camera");
  await press(app, "Take photo");
  await press(app, "See my Wi-Fi");
  await press(app, "Done");
  await expect(page.getByText("Set up my gateway").filter({ visible: true })).toHaveCount(0);
});
