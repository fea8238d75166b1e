import { loginModule } from "@quarvel/frame/login/module";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { getCartMetaData } from ".";

const countItems = async () => (await getCartMetaData())[1]?.itemsCount;

it("takes a guest's cart for nobody's answer while the account's passcode is asked for", async () => {
  const app = await renderInApp(null);
  void loginModule.startLoginSequence();
  const form = page.frameLocator(page.getByTitle("Sign in"));
  await form.getByLabelText("User ID").fill("pia");
  await form.getByLabelText("Password").fill("quarvel");
  await form.getByRole("button", { name: "Sign in" }).click();
  const site = page.frameLocator(app.getByTitle("Web page").last());
  const passcode = site.getByLabelText("Passcode");
  const typePasscode = async () => {
    await passcode.fill("4321");
    await site.getByRole("button", { name: "Continue" }).click();
  };
  await typePasscode();
  await expect.poll(loginModule.isLoggedIn).toBe(true);
  await app.control("cart", { itemsCount: 1 });
  expect(await countItems()).toBe(1);

  await app.control("session-end");
  const asksForPasscode = countItems();
  await expect.element(passcode).toBeVisible();
  expect(await countItems()).toBeUndefined();
  await typePasscode();
  expect(await asksForPasscode).toBe(1);
});
