/*
 * Scenes of the shop tab, each bringing the rendered app to one state worth looking at. The
 * helpers build on one another: shop opens the tab, page goes on to one of its screens, and
 * checked fills in the address form there. Loading and failure are staged by delaying or failing a
 * server route.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderScreen, type Scenes, type Situation, untilQuiet } from "@quarvel/testing/screens";

async function shop(situation?: Situation) {
  // The situation is spread last, so a scene can replace the default customer.
  const app = await renderScreen("MainPage", { customer: "jane", ...situation });
  await app.getByRole("tab", { name: "Shop" }).click();
  return app;
}

async function page(name: "ShopMakeoverWireless" | "ShopMakeoverInternet", situation?: Situation) {
  const app = await shop(situation);
  // The tab press and the navigation below both move the app; letting the first settle keeps them
  // in order.
  await untilQuiet();
  rootNavigation.navigate(name);
  return app;
}

async function checked(street: string, zip: string) {
  const app = await page("ShopMakeoverInternet");
  await app.getByRole("button", { name: "Check availability" }).click();
  await app.getByRole("textbox", { name: "Street address" }).fill(street);
  await app.getByRole("textbox", { name: "ZIP code" }).fill(zip);
  await app.getByRole("button", { name: "Check address" }).click();
}

export default {
  lander: () => shop({ prepare: (world) => world.control("cart", { itemsCount: 2 }) }),
  // Ten seconds without cards leave the loading state standing long enough to be seen.
  landerLoading: () => shop({ faults: [{ route: "GET /msapi/*/cards-v2", delayMs: 10_000 }] }),
  landerFailed: () => shop({ faults: [{ route: "GET /msapi/*/v2/page", status: 404 }] }),
  landing: () => shop({ flagSet: "new" }),
  wireless: () => page("ShopMakeoverWireless", { flagSet: "legacy" }),
  internet: () => page("ShopMakeoverInternet"),
  fiber: () => checked("88 Maple Row", "27608"),
  noService: () => checked("9 Canyon Pass", "78676"),
  async anotherAddress() {
    const app = await page("ShopMakeoverInternet");
    await app.getByRole("button", { name: "Enter new address" }).click();
    await app.getByRole("textbox", { name: "Street address" }).fill("Maple");
    // Awaited so that the scene ends with the suggestion on screen, not just with the typed text.
    await app.getByText(/88 Maple Row/).findElement();
  },
  async smallPrint() {
    const app = await shop();
    await app.getByRole("button", { name: "Offer details" }).first().click();
  },
  // Opens its screen directly, without the tab or the default customer.
  store: () => renderScreen("ShopMakeoverFindStore"),
} satisfies Scenes;
