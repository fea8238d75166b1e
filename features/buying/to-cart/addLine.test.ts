/*
 * Checks that a purchase ends up with one cart line, however often its button is pressed and
 * whatever becomes of the answers. The tests press through add, which sends ADD without a known
 * line and MODIFY with one, and then compare the phones that the cart lists. Faults lose an
 * answer, hide the cart or strip its lines, so that the next press has to work out from the
 * purchase's kept line or lost add whether to change a line, add one or send nothing. The purchase
 * lives in the app's store, so its state carries over from press to press.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import {
  buyNewDevicePDPActions,
  byodPDPActions,
  selectByodPurchase,
  selectNewDevicePurchase,
} from "@quarvel/features/buying/choice";
import { cartModule, selectCartLines } from "@quarvel/features/cart";
import { startAs } from "@quarvel/testing/services";
import { afterEach, expect, it, onTestFinished, vi } from "vitest";
import { addLineToCart, highestLosgId } from "./addLine";
import { beginNewDevice } from "./beginNewDevice";

const PATH = "/msapi/myquarvel-native-experience/v1/add-to-cart-direct";
const ROUTE = `POST ${PATH}`;
const CART = { route: "GET /msapi/*/azure-cart-meta-data" };
const HARBOR = "6712A";
const GRAPHITE = "6712A4";
const PHONE = "lumo-12";

const dispatch = getAppDispatch();
const beginPurchase = () => dispatch(buyNewDevicePDPActions.beginPurchase());
// A fresh purchase keeps the line or lost add of one test out of the next.
afterEach(beginPurchase);

const add = (skuId = HARBOR) =>
  addLineToCart({
    purchase: "newDevice",
    skuId,
    productKey: PHONE,
    path: PATH,
    bodyFor: (line) => ({
      itemsList: [{ productSKU: skuId, action: line ? "MODIFY" : "ADD", losgId: line?.losgid }],
    }),
  });

/**
 * Reduces a line to its phone, leaving out its other products. It needs a cart that can be read
 * with its lines, so tests lift such faults first.
 */
async function phonesInCart() {
  await cartModule.fetchCartMetaData();
  return getAppSelector(selectCartLines)?.map(({ skuIds }) =>
    skuIds.find((id) => id === HARBOR || id === GRAPHITE),
  );
}

it("changes the line that a page has added, and adds another for the next phone", async () => {
  await startAs("jane");
  const first = await add();
  expect(first.kind).toBe("added");
  expect(await add(GRAPHITE)).toEqual(first);
  expect(await phonesInCart()).toEqual([GRAPHITE]);

  // This works without await, because beginNewDevice switches the purchase before its first pause.
  beginNewDevice("trail-4");
  await add();
  expect(await phonesInCart()).toEqual([GRAPHITE, HARBOR]);
});

it("changes its line while the cart doesn't list it yet, and adds another once it was ordered", async () => {
  const world = await startAs("jane");
  await world.control("lag", { seconds: 600 });
  beginPurchase();
  const first = await add();
  // The line isn't listed, but neither is it known to be gone, so findLine keeps it and the
  // request is a MODIFY.
  expect(await add(GRAPHITE)).toEqual(first);
  await phonesInCart();
  // A cart that lags is no sign of an ended session.
  expect(await world.journal(API_ROUTES.GENERAL.refresh)).toEqual([]);
  await world.control("lag", { seconds: 0 });
  await world.control("order");

  // Only Date is faked, so timers stay real and the awaited requests can still finish.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 2 * TimeInMs.MINUTE });
  onTestFinished(() => void vi.useRealTimers());
  expect(await phonesInCart()).toEqual([]);
  expect((await add()).kind).toBe("added");
  expect(await phonesInCart()).toEqual([HARBOR]);
});

it("changes its line, too, where the cart tells only how many things it holds", async () => {
  const world = await startAs("jane");
  await world.haveFaults({ ...CART, without: ["lines"] });
  beginPurchase();
  const first = await add();
  // A mere count can't show that the line is gone, so the purchase goes on changing it.
  expect(await add(GRAPHITE)).toEqual(first);
  await world.haveFaults();
  expect(await phonesInCart()).toEqual([GRAPHITE]);
});

it.each([
  { when: "it has grown", isBooked: true, kind: "unknown" },
  { when: "it is as it was", isBooked: false, kind: "added" },
])("adds once after a lost answer where the cart only counts, when $when", async ({ isBooked, kind }) => {
  const world = await startAs("jane");
  await world.haveFaults({ ...CART, without: ["lines"] }, { route: ROUTE, status: 503, times: 1 });
  await cartModule.fetchCartMetaData();
  await add();
  if (isBooked) await world.control("cart", { itemsCount: 1 });
  // The count was 0 before the lost add. If it is 1 now, the phone may be in there and nothing is
  // sent; if it is still 0, another ADD can't double it.
  expect((await add()).kind).toBe(kind);
  await world.haveFaults();
  expect(await phonesInCart()).toEqual([HARBOR]);
});

it("leaves a late answer's line with its own purchase, though the next one has begun", async () => {
  await startAs("jane");
  beginPurchase();
  const { id } = getAppSelector(selectNewDevicePurchase);
  // Not awaited on purpose: addLineToCart takes its purchase at the press, and the next one begins
  // before the answer comes. The line is stored under the first purchase's id.
  const late = add();
  beginPurchase();
  await late;
  await add(GRAPHITE);
  expect(await phonesInCart()).toEqual([HARBOR, GRAPHITE]);

  // Back on the first purchase, the press changes the HARBOR line. Had the late answer gone to the
  // second purchase, this would add a third line.
  dispatch(buyNewDevicePDPActions.resumePurchase(id));
  await add();
  expect(await phonesInCart()).toEqual([HARBOR, GRAPHITE]);
});

it("takes a phone that is opened again for the same purchase until its line has a plan", async () => {
  await startAs("jane");
  beginNewDevice(PHONE);
  const first = await add();
  beginNewDevice(PHONE);
  expect(await add(GRAPHITE)).toEqual(first);

  // With a plan the purchase counts as finished, so opening the same phone again begins a new one
  // and adds a second line.
  dispatch(buyNewDevicePDPActions.setHasPlan((first as { added: string }).added));
  beginNewDevice(PHONE);
  await add();
  expect(await phonesInCart()).toEqual([GRAPHITE, HARBOR]);
});

it("goes on with a phone that is opened again after a look at another one", async () => {
  const world = await startAs("jane");
  await cartModule.fetchCartMetaData();
  beginPurchase();
  await world.haveFaults({ route: ROUTE, status: 504, arrives: true, times: 1 }, { ...CART, status: 503 });
  expect((await add()).kind).toBe("unknown");
  await world.haveFaults();
  await beginNewDevice("trail-4");
  await beginNewDevice(PHONE);
  // The resumed purchase still has its lost add. The cart now lists a line that wasn't there
  // before, so this press changes that line instead of adding one.
  const first = await add();
  expect(first).toMatchObject({ kind: "added" });

  await beginNewDevice("trail-4");
  await beginNewDevice(PHONE);
  expect(await add(GRAPHITE)).toEqual(first);
  expect(await phonesInCart()).toEqual([GRAPHITE]);

  // Its plan may come from a page that lay beneath another phone's.
  await beginNewDevice("trail-4");
  // The plan is set by the line's id while the other phone's purchase is the current one, so it
  // has to reach the purchase that owns the line.
  dispatch(buyNewDevicePDPActions.setHasPlan((first as { added: string }).added));
  await beginNewDevice(PHONE);
  await add();
  expect(await phonesInCart()).toEqual([GRAPHITE, HARBOR]);
});

it("has one line where the answer is lost after the former line was taken out", async () => {
  const world = await startAs("jane");
  await cartModule.fetchCartMetaData();
  beginPurchase();
  dispatch(buyNewDevicePDPActions.setCartItemId({ losgid: "999", skuId: HARBOR }));
  await world.haveFaults({ route: ROUTE, status: 504, arrives: true, times: 1 }, { ...CART, status: 503 });
  await add();
  await world.haveFaults();
  // The purchase has both a line that is gone and a lost add. findLine must go on from the first
  // to the second, or this press would add the phone twice.
  await add();
  expect(await phonesInCart()).toEqual([HARBOR]);
});

it("knows the line of one's own phone again, and begins another for another phone", () => {
  const line = { losgid: "7", skuId: "SIM" };
  // The imei tells one's own phones apart: the same one keeps the line, a different one drops it.
  const lineAfter = (imei: string) => {
    dispatch(byodPDPActions.setDeviceDetails({ imei }));
    return getAppSelector(selectByodPurchase).cartItemId;
  };
  expect(lineAfter("004402110000019")).toBeUndefined();
  dispatch(byodPDPActions.setCartItemId(line));
  expect(lineAfter("004402110000019")).toEqual(line);
  expect(lineAfter("004402110000027")).toBeUndefined();
});

it.each([
  { when: "the cart had got it", isBooked: true },
  { when: "it had never arrived", isBooked: false },
])("has one line after a lost answer and a second press, when $when", async ({ isBooked }) => {
  const world = await startAs("jane");
  await cartModule.fetchCartMetaData();
  await world.haveFaults({ route: ROUTE, status: 503, times: 1 });
  expect((await add()).kind).toBe("unknown");
  if (isBooked) await world.control("cart", { itemsCount: 1 });

  // If the cart lists a new line, this press changes it; if not, it adds one. Both ways end with a
  // single line.
  expect((await add()).kind).toBe("added");
  expect(await phonesInCart()).toEqual([HARBOR]);
});

it("has added what the cart shows without an answer, and one line where the cart shows it late", async () => {
  const world = await startAs("jane");
  const lost = { route: ROUTE, status: 504, arrives: true, times: 1 };
  await world.haveFaults(lost);
  // The answer is lost but the cart can be read, so the new line found there counts as the answer.
  expect((await add()).kind).toBe("added");

  beginPurchase();
  await world.haveFaults(lost, { ...CART, status: 503 });
  expect((await add(GRAPHITE)).kind).toBe("unknown");
  await world.haveFaults();
  // From the catalogue, once more.
  await beginNewDevice(PHONE);
  expect((await add(GRAPHITE)).kind).toBe("added");
  expect(await phonesInCart()).toEqual([HARBOR, GRAPHITE]);
});

it("adds nothing as long as the cart can't tell what became of the last press", async () => {
  const world = await startAs("jane");
  await world.haveFaults({ route: ROUTE, status: 503 }, { ...CART, status: 503 });
  await add();
  await add();
  // The second press stops at the unreadable cart before it sends anything, and the lost add stays
  // for a later press.
  expect(await world.journal(PATH)).toHaveLength(1);
  expect(getAppSelector(selectNewDevicePurchase).lostAdd).toMatchObject({ skuId: HARBOR });
});

it.each([
  { when: "is read first", faults: [], second: "added", phones: [HARBOR, HARBOR] },
  { when: "can't be read", faults: [{ ...CART, status: 503 }], second: "unknown", phones: [HARBOR] },
])("takes no older line for the new one where the cart $when", async ({ faults, second, phones }) => {
  const world = await startAs("jane");
  await world.control("cart", { itemsCount: 1 });
  await world.haveFaults({ route: ROUTE, status: 503, times: 1 }, ...faults);
  expect((await add()).kind).toBe("unknown");
  await world.haveFaults();
  // Without a list from before the first press, the older HARBOR line could be the lost one, so
  // this press only notes the lines that are there. The third press finds none beyond those and
  // adds its own.
  expect((await add()).kind).toBe(second);
  expect(await phonesInCart()).toEqual(phones);

  // A press that can't tell isn't followed by another such one.
  expect((await add()).kind).toBe("added");
  expect(await phonesInCart()).toEqual([HARBOR, HARBOR]);
});

it("begins anew with a line that the customer has taken out on the site", async () => {
  await startAs("jane");
  dispatch(buyNewDevicePDPActions.setCartItemId({ losgid: "999", skuId: HARBOR }));
  // The cart can be read and doesn't list 999, so the request is an ADD, not a MODIFY of a missing
  // line.
  expect((await add()).kind).toBe("added");
  expect(await phonesInCart()).toEqual([HARBOR]);
});

it("says why the back end refuses", async () => {
  await startAs("jane");
  expect(await add("no such phone")).toMatchObject({ kind: "refused", reason: "UNKNOWN_SKU" });
});

it("tells the newest line by its number, not by its letters", () => {
  // Sorted as text, losg9 would come after losg10. An id without digits is dropped, since its
  // number would come out as 0.
  expect(highestLosgId(["losg9", "losg10", "none"])).toBe("losg10");
  expect(highestLosgId([])).toBeUndefined();
});
