/*
 * Keeps the cart's count and lines up to date for the app and turns the cart into orders. The cart
 * from cartOf is the shared state: the item routes change it and then answer with metaData read
 * from it afresh. Checkout goes through orderOnSite, which looks for an earlier order, compares
 * the prices, checks how it is paid and places the order last. The sandbox routes fill the cart or
 * order all of it without those checks.
 */
import { randomUUID } from "node:crypto";
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { CartMetaData } from "@quarvel/features/cart";
import { ledgerOf } from "../data/ledger/ledger";
import { declineFor, declineOfMethod, networkOf } from "../data/ledger/testCards";
import type { StoredMethod } from "../data/ledger/types";
import { skuOf } from "../data/shop/addOnsPage";
import { addToCart, cartOf, removeFromCart } from "../data/shop/cart";
import { SIM_SKU } from "../data/shop/catalogue/accessories";
import { devicesOnSale } from "../data/shop/catalogue/devices";
import { deviceItem, type Item } from "../data/shop/catalogue/items";
import { cartHasChanged, type Order, placedOrder, placeOrder } from "../data/shop/orders";
import { CART_ITEMS_PATH, CART_PATH, PLACE_ORDER_PATH } from "../data/shop/site/parts";
import { sell } from "../data/shop/site/sales";
import { needsAutopay, totalOf } from "../data/shop/total";
import { speaking } from "../frame/language";
import { type Call, defineRoutes, fail, forGuests, type GuestCall } from "../frame/routes";

/**
 * A device's id serves as its sku, a SIM has one fixed sku, and the remaining kinds get theirs
 * from skuOf.
 */
function skuIn({ kind, id }: Item): string {
  if (kind === "sim") return SIM_SKU;
  return kind === "device" ? id : skuOf(id);
}

const metaData = (call: GuestCall): CartMetaData => ({
  itemsCount: cartOf(call).lines.length,
  lines: cartOf(call).lines.map(({ id, items }) => ({ losgId: id, skuIds: items.map(skuIn) })),
  cartSummaryPageURL: CART_PATH,
});

/**
 * What the checkout posts. Its two amounts are compared with a fresh total and do not set the
 * price.
 */
interface SiteOrder {
  lineIds: string[];
  /** What the customer saw as due today, and each month. */
  nowCents: number;
  monthlyCents: number;
  /**
   * Enters into the total, and starts autopay if one of the ordered lines needs it.
   */
  isAutopay: boolean;
  /**
   * Takes precedence over a typed card when both are sent.
   */
  methodId?: string;
  cardNumber?: string;
  /** "08/29" */
  expires?: string;
}

/** The checkout's button. Pressed again, it answers with the same order and asks for no second payment. */
function orderOnSite(call: Call) {
  const { lineIds, nowCents, monthlyCents, isAutopay, ...paidWith }: SiteOrder = call.body;
  const answer = ({ orderNumber }: Order) => ({ orderNumber, itemsCount: cartOf(call).lines.length });
  // Must come before the prices and the payment are checked, so that a second press gets the order
  // already placed whatever has changed since.
  const placed = placedOrder(call, lineIds);
  if (placed) return answer(placed);

  const lines = cartOf(call).lines.filter(({ id }) => lineIds.includes(id));
  const total = totalOf(call, lines, isAutopay);
  // One cent of difference in either amount stops the order, and the customer hears that the cart
  // has changed.
  if (total.nowCents !== nowCents || total.monthlyCents !== monthlyCents) return cartHasChanged(call);
  const startsAutopay = isAutopay && lines.some((line) => needsAutopay(call, line));
  // With nothing due today and no autopay to start, no payment method is needed. Zero due with
  // autopay starting still goes on to the check below.
  if (!nowCents && !startsAutopay) return answer(placeOrder(call, lineIds));

  const method = methodOf(call, paidWith);
  // No method means an unknown id or a card that could not be read, and both are declined as not
  // accepted.
  const decline = method ? declineOfMethod(call, method) : declineFor(call, "notAccepted");
  if (decline) return fail(402, decline);
  // The method is passed on just when autopay starts; for a single payment it has served its
  // purpose once it is not declined.
  return answer(placeOrder(call, lineIds, startsAutopay ? method : undefined));
}

/** A stored one, or the card that was typed. */
function methodOf(
  call: Call,
  { methodId, cardNumber = "", expires = "" }: Pick<SiteOrder, "methodId" | "cardNumber" | "expires">,
): StoredMethod | undefined {
  const stored = call.customer.accounts.flatMap((account) => ledgerOf(call, account).methods);
  // An id that is not found gives undefined, and the typed card is not tried in its place.
  if (methodId) return stored.find(({ id }) => id === methodId);
  const digits = cardNumber.replace(/\D/g, "");
  // "08/29" and "0829" both give month "08" and year "29". "13/29" or "8/29" does not match, and
  // year stays undefined.
  const [, month, year] = /^(0[1-9]|1[0-2])\D*(\d\d)$/.exec(expires.trim()) ?? [];
  if (digits.length < 15 || !year) return undefined;
  // This card is made for the order at hand and is not added to a ledger here.
  return {
    kind: "card",
    id: randomUUID(),
    name: speaking(call)("My card", "Mi tarjeta"),
    network: networkOf(digits),
    lastFour: digits.slice(-4),
    lastMonth: `20${year}-${month}`,
    zipCode: call.account.internet?.address.zip ?? "",
  };
}

export default defineRoutes({
  [`GET ${API_ROUTES.CART.azureCartMetaData}`]: forGuests(metaData),

  [`POST ${CART_ITEMS_PATH}/:id`]: forGuests((call) => {
    // The item is sold first, so that the answer already counts it.
    sell(call, call.params.id ?? "", call.body?.forWhom);
    return metaData(call);
  }),

  [`DELETE ${CART_ITEMS_PATH}/:id`]: forGuests((call) => {
    removeFromCart(call, call.params.id ?? "");
    return metaData(call);
  }),

  [`POST ${PLACE_ORDER_PATH}`]: orderOnSite,

  /** Fills the cart with devices from the shelf: { itemsCount: 2 } */
  "POST /sandbox/cart": forGuests((call) => {
    // Emptied first, so itemsCount is the number of lines afterwards and not an addition.
    cartOf(call).lines = [];
    for (let index = 0; index < call.body.itemsCount; index++) {
      // The remainder starts the shelf over when it runs out: with three devices, five items take
      // numbers 0, 1, 2, 0 and 1.
      const device = devicesOnSale[index % devicesOnSale.length]!;
      addToCart(call, { kind: "newLine" }, [deviceItem(device)]);
    }
    return metaData(call);
  }),

  /** Orders all of the cart, as if it had been paid. */
  "POST /sandbox/order": (call) =>
    placeOrder(
      call,
      cartOf(call).lines.map(({ id }) => id),
    ),
});
