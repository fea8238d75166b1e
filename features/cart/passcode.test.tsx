import { loginModule } from "@quarvel/frame/login/module";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { type Bench, renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { getCartMetaData } from ".";

const countItems = async () => (await getCartMetaData())[1]?.itemsCount;

let app: Bench;
const site = () => page.frameLocator(app.getByTitle("Web page").last());
const passcode = () => site().getByLabelText("Passcode");

async function typePasscode() {
  await passcode().fill("4321");
  await site().getByRole("button", { name: "Continue" }).click();
}

async function signIn(form: ReturnType<typeof site>) {
  await form.getByLabelText("User ID").fill("pia");
  await form.getByLabelText("Password").fill("quarvel");
  await form.getByRole("button", { name: "Sign in" }).click();
}

/** Pia has typed her passcode, and something lies in her cart. */
async function startWithCart() {
  app = await renderInApp(null);
  void loginModule.startLoginSequence();
  await signIn(page.frameLocator(page.getByTitle("Sign in")));
  await typePasscode();
  await expect.poll(loginModule.isLoggedIn).toBe(true);
  await app.control("cart", { itemsCount: 1 });
  expect(await countItems()).toBe(1);
}

it("takes a guest's cart for nobody's answer while the account's passcode is asked for", async () => {
  await startWithCart();
  await app.control("session-end");
  const asksForPasscode = countItems();
  await expect.element(passcode()).toBeVisible();
  expect(await countItems()).toBeUndefined();
  await typePasscode();
  expect(await asksForPasscode).toBe(1);
});

it.each([
  { when: "types her passcode there", isTypedThere: true },
  { when: "goes back at its question for the passcode", isTypedThere: false },
])(
  "holds what it held for Pia, who signs in again on the site's checkout and $when",
  async ({ isTypedThere }) => {
    await startWithCart();
    webNavigation.navigateToWebView({
      link: { type: LinkType.URL, url: "/buy/checkout", redirectionType: "BRENLOW" },
    });
    const order = site().getByRole("button", { name: "Place order" });
    await expect.element(order).toBeVisible();
    await app.control("session-end");
    await order.click();
    await signIn(site());
    await expect.element(passcode()).toBeVisible();
    if (isTypedThere) {
      await typePasscode();
      await expect.element(order).toBeVisible();
    }
    rootNavigation.goBack();
    await expect.poll(() => app.getByTitle("Web page").elements()).toEqual([]);

    const count = countItems();
    if (!isTypedThere) await typePasscode();
    expect(await count).toBe(1);
  },
);
