import { API_ROUTES } from "@quarvel/core/config/routes";
import type { CartMetaData } from "@quarvel/features/cart";
import type { PaymentSelection } from "@quarvel/features/payments/model";
import { ledgerOf, storedMethod } from "../data/ledger/ledger";
import { declineFor, declineOf } from "../data/ledger/testCards";
import { addToCart, cartOf, costsOf, removeFromCart } from "../data/shop/cart";
import { SIM_SKU } from "../data/shop/catalogue/accessories";
import { devicesOnSale } from "../data/shop/catalogue/devices";
import { deviceItem, type Item } from "../data/shop/catalogue/items";
import { cartHasChanged, placedOrder, placeOrder } from "../data/shop/orders";
import { CART_ITEMS_PATH, CART_PATH, PLACE_ORDER_PATH } from "../data/shop/site/parts";
import { sell } from "../data/shop/site/sales";
import { type Call, defineRoutes, fail, forGuests, type GuestCall } from "../frame/routes";

const skuOf = ({ kind, id }: Item) => (kind === "sim" ? SIM_SKU : id);

const metaData = (call: GuestCall): CartMetaData => ({
  itemsCount: cartOf(call).lines.length,
  lines: cartOf(call).lines.map(({ id, items }) => ({ losgId: id, skuIds: items.map(skuOf) })),
  cartSummaryPageURL: CART_PATH,
});

interface SiteOrder {
  lineIds: string[];
  /** What the customer saw as due today, and each month. */
  nowCents: number;
  monthlyCents: number;
  methodId?: string;
  cardNumber?: string;
}

/** The checkout's button. Pressed again, it answers with the same order and asks for no second payment. */
function orderOnSite(call: Call) {
  const { lineIds, nowCents, monthlyCents, ...paidWith }: SiteOrder = call.body;
  const lines = cartOf(call).lines.filter(({ id }) => lineIds.includes(id));
  if (!placedOrder(call, lineIds)) {
    const costs = costsOf(lines.flatMap(({ items }) => items));
    if (costs.nowCents !== nowCents || costs.monthlyCents !== monthlyCents) return cartHasChanged(call);
    const decline = nowCents ? declineOfPurchase(call, paidWith) : undefined;
    if (decline) return fail(402, decline);
  }
  const { orderNumber } = placeOrder(call, lineIds);
  return { orderNumber, itemsCount: cartOf(call).lines.length };
}

function declineOfPurchase(
  call: Call,
  { methodId, cardNumber = "" }: Pick<SiteOrder, "methodId" | "cardNumber">,
) {
  const owner = call.customer.accounts.find((account) => storedMethod(ledgerOf(call, account), methodId));
  if (owner && methodId)
    return declineOf(call, owner, { profile: { paymentMethodId: methodId } } as PaymentSelection);
  const digits = cardNumber.replace(/\D/g, "");
  if (digits.length < 15) return declineFor(call, "notAccepted");
  return declineOf(call, call.account, { creditOrDebitCard: { cardNumber: digits } } as PaymentSelection);
}

export default defineRoutes({
  [`GET ${API_ROUTES.CART.azureCartMetaData}`]: forGuests(metaData),

  [`POST ${CART_ITEMS_PATH}/:id`]: forGuests((call) => {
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
    cartOf(call).lines = [];
    for (let index = 0; index < call.body.itemsCount; index++) {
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
