import { API_ROUTES } from "@quarvel/core/config/routes";
import { loginModule } from "@quarvel/frame/login/module";
import { host } from "@quarvel/platform/host";
import { startAs } from "@quarvel/testing/services";
import { expect, it } from "vitest";
import { getCartMetaData } from ".";

const refresh = { route: `GET ${API_ROUTES.GENERAL.refresh}`, status: 503 };

async function startWithPurchase() {
  const world = await startAs("cole");
  // The phone keeps this sign-in, as if it had been typed.
  await host.bridge.refresh(loginModule.getCredentials());
  await world.control("cart", { itemsCount: 1 });
  expect(await countItems()).toBe(1);
  return world;
}

const countItems = async () => (await getCartMetaData())[1]?.itemsCount;

it("finds the customer's purchases again in the next session, also for several who ask at once", async () => {
  const world = await startWithPurchase();
  await world.control("session-end");
  expect(await Promise.all([countItems(), countItems()])).toEqual([1, 1]);
});

it("takes a guest's cart for nobody's answer while the session can't be renewed", async () => {
  const world = await startWithPurchase();
  await world.control("session-end");
  await world.haveFaults(refresh);
  expect(await countItems()).toBeUndefined();
  await world.haveFaults();
  expect(await countItems()).toBe(1);
});

it("believes a cart that was emptied on the site, and then asks no more about the session", async () => {
  const world = await startWithPurchase();
  await world.control("cart", { itemsCount: 0 });
  expect(await countItems()).toBe(0);
  const questions = async () => (await world.journal(API_ROUTES.GENERAL.refresh)).length;
  const before = await questions();
  expect(await countItems()).toBe(0);
  expect(await questions()).toBe(before);
});
