import { network } from "@quarvel/core/network";
import { endSession } from "@quarvel/core/session";
import { store } from "@quarvel/core/store";
import { beforeEach, expect, it, vi } from "vitest";
import { CART_ITEMS_ERROR_COUNTER, cartModule, selectCartItemsCount, selectCartSummaryPageURL } from ".";

const cart = { itemsCount: 2, cartSummaryPageURL: "/buy/cart" };
const sendRequest = vi.spyOn(network, "sendRequest");
const count = () => selectCartItemsCount(store.getState());

beforeEach(() => {
  sendRequest.mockResolvedValue({ payload: cart });
});

it("counts what lies in the cart, and keeps its address when that can't be told", async () => {
  expect(count()).toBe(0);
  await cartModule.fetchCartMetaData();
  expect(count()).toBe(2);

  sendRequest.mockRejectedValue(new Error("HTTP Status 503"));
  await cartModule.fetchCartMetaData();
  expect(count()).toBe(CART_ITEMS_ERROR_COUNTER);
  expect(selectCartSummaryPageURL(store.getState())).toBe("/buy/cart");
});

it("reads a count that comes as a text", async () => {
  sendRequest.mockResolvedValue({ payload: { ...cart, itemsCount: "3" } });
  await cartModule.fetchCartMetaData();
  expect(count()).toBe(3);
});

it.each([undefined, null, {}, { itemsCount: null }, { itemsCount: "" }])(
  "takes the answer %j for a failure",
  async (payload) => {
    await cartModule.fetchCartMetaData();
    sendRequest.mockResolvedValue({ payload });
    await cartModule.fetchCartMetaData();
    expect(count()).toBe(CART_ITEMS_ERROR_COUNTER);
    expect(selectCartSummaryPageURL(store.getState())).toBe("/buy/cart");
  },
);

it("keeps one customer's cart from the next", async () => {
  await cartModule.fetchCartMetaData();
  endSession();
  expect(count()).toBe(0);
});

it("believes the later of two requests, whichever answers last", async () => {
  const earlier = Promise.withResolvers<{ payload: typeof cart }>();
  sendRequest.mockReturnValueOnce(earlier.promise);
  const onBlur = cartModule.fetchCartMetaData();
  await cartModule.fetchCartMetaData();
  earlier.resolve({ payload: { ...cart, itemsCount: 7 } });
  await onBlur;
  expect(count()).toBe(2);
});

it("has read the cart when a request is done, also if another has overtaken it", async () => {
  const later = Promise.withResolvers<{ payload: typeof cart }>();
  sendRequest.mockResolvedValueOnce({ payload: { ...cart, itemsCount: 7 } });
  sendRequest.mockReturnValueOnce(later.promise);
  const overtaken = cartModule.fetchCartMetaData();
  void cartModule.fetchCartMetaData();
  setTimeout(() => later.resolve({ payload: cart }));
  await overtaken;
  expect(count()).toBe(2);
});
