import { LinkType } from "@quarvel/frame/navigation/links";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { page } from "vitest/browser";

const ORDER = "/buy/checkout/order";

it.each([
  { way: "My Visa ··7719", isTyped: false },
  { way: "Another card", isTyped: true },
])(
  "the site's checkout asks to sign in again where the session has ended, and then orders what was chosen, paid with $way",
  async ({ way, isTyped }) => {
    const app = await renderInApp(null, {
      customer: "ines",
      prepare: (world) => world.control("cart", { itemsCount: 1 }),
    });
    const site = page.frameLocator(page.getByTitle("Web page"));
    const order = site.getByRole("button", { name: "Place order" });
    const autopay = site.getByRole("checkbox", { name: /^AutoPay/ });
    const payWith = site.getByLabelText("Pay with");
    const cardNumber = site.getByLabelText("Card number");
    const typeCard = async () => {
      await cardNumber.fill("4111 1111 1111 1111");
      await site.getByLabelText("Expires").fill("08/39");
    };
    webNavigation.navigateToWebView({
      link: { type: LinkType.URL, url: "/buy/checkout", redirectionType: "BRENLOW" },
    });
    await autopay.click();
    await payWith.selectOptions(way);
    if (isTyped) await typeCard();

    await app.control("session-end");
    await app.haveFaults({ route: `POST ${ORDER}`, delayMs: 1000, times: 1 });
    await order.click();
    await expect.element(autopay).toBeDisabled();
    await site.getByLabelText("User ID").fill("ines");
    await site.getByLabelText("Password").fill("quarvel");
    await site.getByRole("button", { name: "Sign in" }).click();

    await expect.element(payWith).toHaveDisplayValue(way);
    if (isTyped) {
      await expect.element(cardNumber).toHaveValue("");
      await typeCard();
    }
    await order.click();
    await expect.element(site.getByText(/Your order is placed/)).toBeVisible();
    const [refused, placed] = (await app.journal(ORDER)).map(({ body }) => body);
    expect(placed).toMatchObject({ isAutopay: false });
    expect(placed).toEqual(refused);
  },
);
