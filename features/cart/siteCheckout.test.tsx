import { LinkType } from "@quarvel/frame/navigation/links";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { page } from "vitest/browser";

const ORDER = "/buy/checkout/order";

const site = page.frameLocator(page.getByTitle("Web page"));
const order = site.getByRole("button", { name: "Place order" });
const autopay = site.getByRole("checkbox", { name: /^AutoPay/ });

/** The page proposes AutoPay, which Ines doesn't want. */
async function startWithoutAutopay(itemsCount = 1) {
  const app = await renderInApp(null, {
    customer: "ines",
    prepare: (world) => world.control("cart", { itemsCount }),
  });
  webNavigation.navigateToWebView({
    link: { type: LinkType.URL, url: "/buy/checkout", redirectionType: "BRENLOW" },
  });
  await autopay.click();
  return app;
}

async function signIn(userId: string) {
  await site.getByLabelText("User ID").fill(userId);
  await site.getByLabelText("Password").fill("quarvel");
  await site.getByRole("button", { name: "Sign in" }).click();
}

it.each([
  { way: "My Visa ··7719", isTyped: false },
  { way: "Another card", isTyped: true },
])(
  "the site's checkout asks to sign in again where the session has ended, and then orders what was chosen, paid with $way",
  async ({ way, isTyped }) => {
    const app = await startWithoutAutopay();
    const payWith = site.getByLabelText("Pay with");
    const cardNumber = site.getByLabelText("Card number");
    const typeCard = async () => {
      await cardNumber.fill("4111 1111 1111 1111");
      await site.getByLabelText("Expires").fill("08/39");
    };
    await payWith.selectOptions(way);
    if (isTyped) await typeCard();

    await app.control("session-end");
    await app.haveFaults({ route: `POST ${ORDER}`, delayMs: 1000, times: 1 });
    await order.click();
    await expect.element(autopay).toBeDisabled();
    await signIn("ines");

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

it("the site's checkout proposes AutoPay to another customer who signs in there", async () => {
  const app = await startWithoutAutopay();
  await app.control("session-end");
  await order.click();
  await expect.element(site.getByLabelText("User ID")).toBeVisible();
  // A guest's cart goes along with whoever signs in.
  await app.control("cart", { itemsCount: 1 });
  await signIn("wes");
  await expect.element(site.getByText(/Signed in as Wes/)).toBeVisible();
  await expect.element(autopay).toBeChecked();
});

it("the site's checkout keeps AutoPay and the way to pay as chosen while the cart changes", async () => {
  const app = await startWithoutAutopay(3);
  await site.getByLabelText("Pay with").selectOptions("Another card");
  await site.getByLabelText("Card number").fill("4111 1111 1111 1111");
  await site.getByLabelText("Expires").fill("08/39");
  const remove = site.getByRole("button", { name: /^Remove/ });
  await remove.first().click();
  await expect.poll(() => remove.elements()).toHaveLength(2);

  // In another tab.
  await app.control("cart", { itemsCount: 1 });
  await order.click();
  await expect.element(site.getByText(/^Your cart has changed/)).toBeVisible();
  await order.click();
  await expect.element(site.getByText(/Your order is placed/)).toBeVisible();
  expect((await app.journal(ORDER)).at(-1)?.body).toMatchObject({
    isAutopay: false,
    methodId: "",
    cardNumber: "4111 1111 1111 1111",
    expires: "08/39",
  });
});
