/*
 * Checks that a press on the card opens the native link when there is one and the web link
 * otherwise.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { RecentlyViewed } from ".";

const web_link = `${location.origin}/buy/accessories/clear-case`;

it.each([
  { nativeUrl: "", opens: web_link },
  { nativeUrl: "native://lumo", opens: "native://lumo" },
])("an item with the native link $nativeUrl opens $opens", async ({ nativeUrl, opens }) => {
  // getInfo cuts the name at the hyphen, so the button is looked up below as "Lumo 12", without
  // the storage.
  const item = { name: "Lumo 12 - 256 GB", web_link, nativeUrl };
  const app = await renderInApp(
    <RecentlyViewed status="Cart" card_title={{ text: "Your cart" }} device_details={item} />,
    { customer: "jane" },
  );
  await app.getByRole("button", { name: "Lumo 12" }).click();
  await expect.poll(app.links).toMatchObject([{ url: opens }]);
});
