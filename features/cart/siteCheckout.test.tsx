import { LinkType } from "@quarvel/frame/navigation/links";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { page } from "vitest/browser";

it("the site's checkout asks to sign in again where the session has ended, and then orders the same cart", async () => {
  const app = await renderInApp(null, {
    customer: "jane",
    prepare: (world) => world.control("cart", { itemsCount: 1 }),
  });
  const site = page.frameLocator(page.getByTitle("Web page"));
  const order = site.getByRole("button", { name: "Place order" });
  webNavigation.navigateToWebView({
    link: { type: LinkType.URL, url: "/buy/checkout", redirectionType: "BRENLOW" },
  });
  await expect.element(order).toBeVisible();
  await app.control("session-end");
  await order.click();
  await site.getByLabelText("User ID").fill("jane");
  await site.getByLabelText("Password").fill("quarvel");
  await site.getByRole("button", { name: "Sign in" }).click();
  await order.click();
  await expect.element(site.getByText(/Your order is placed/)).toBeVisible();
});
