import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { reloadPages } from "@quarvel/core/store";
import {
  acceptTerms,
  addCard,
  openVeloraAt,
  press,
  type VeloraSituation,
} from "@quarvel/features/wbb/testing";
import type { Scenes } from "@quarvel/testing/screens";

async function checkout(situation?: VeloraSituation) {
  const app = await openVeloraAt("WbbConfiguration", situation);
  await press(app, "Continue");
  await app.getByRole("heading", { name: "Review your order" }).findElement();
  return app;
}

async function scrolledTo(words: string) {
  const app = await checkout();
  (await app.getByText(words).findElement()).scrollIntoView({ block: "center" });
  return app;
}

export default {
  checkout,
  upgrade: () => checkout({ customer: "wes", addressId: "GL4110" }),
  async dearer() {
    const app = await checkout();
    const body = { finalPrice: { value: 64 } };
    await app.haveFaults({ route: `GET *${QUERY_API_ROUTES.WBB.autopayPrices}*`, body });
    reloadPages();
    await app.getByText(/^The total has changed/).findElement();
  },
  payment: () => scrolledTo("Nothing is due today."),
  terms: () => scrolledTo("Please accept these terms to order."),
  async agreement() {
    const app = await scrolledTo("Please accept these terms to order.");
    await app.getByRole("link", { name: "Consumer Service Agreement" }).click();
  },
  async incomplete() {
    const app = await checkout();
    await press(app, "Place order");
  },
  async confirmation() {
    const app = await checkout();
    await addCard(app);
    await acceptTerms(app);
    await press(app, "Place order");
    await app.getByRole("heading", { name: "Thank you for your order" }).findElement();
  },
} satisfies Scenes;
