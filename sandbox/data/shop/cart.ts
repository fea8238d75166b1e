import { valueIn } from "../../frame/browsers";
import type { GuestCall } from "../../frame/routes";
import { defineShare } from "../../frame/world";
import type { Item, ItemKind } from "./catalogue/items";

/** What a purchase is for. */
export type Owner =
  /** Nothing in particular, such as accessories. */
  | { kind: "account" }
  /** A line that the customer has: an upgrade. */
  | { kind: "number"; ctn: string }
  /** Its number may be chosen later, or never: then it gets one. */
  | {
      kind: "newLine";
      number?: { ctn: string; isPortedIn: boolean };
      /** Chosen by a guest, who gets a number there once it is known who orders. */
      areaCode?: string;
    }
  /** Home internet, at an address by its `glid`. */
  | { kind: "address"; glid: string };

/** One purchase with all that belongs to it. It counts as one on the cart's badge. */
export interface CartLine {
  /** A number, so that flows can tell the newest. No two of a browser's purchases ever share it. */
  id: string;
  owner: Owner;
  items: Item[];
  /** The path of the flow that sells it where that has a checkout of its own: the site's leaves it in the cart. */
  ownCheckout?: string;
}

export interface Cart {
  lines: CartLine[];
}

const guestCartIn = ({ browser }: Pick<GuestCall, "browser">) =>
  valueIn<Cart>(browser, "guest's cart", () => ({ lines: [] }));

const customerCart = defineShare((): Cart => ({ lines: [] }));

/** Guests have a cart too. It goes along when they sign in, and leaves nothing for the next customer. */
export function cartOf({ customer, ...call }: Pick<GuestCall, "browser" | "customer" | "now">): Cart {
  const ofGuest = guestCartIn(call);
  if (!customer) return ofGuest;
  const cart = customerCart({ ...call, customer });
  for (const line of ofGuest.lines.splice(0)) put(cart, line);
  return cart;
}

const keptNumber = (owner: Owner) =>
  owner.kind === "newLine" && owner.number?.isPortedIn ? owner.number.ctn : undefined;

const isSameOwner = (one: Owner, other: Owner) =>
  (!!keptNumber(one) && keptNumber(one) === keptNumber(other)) ||
  (one.kind === "number" && other.kind === "number" && one.ctn === other.ctn) ||
  (one.kind === "address" && other.kind === "address" && one.glid === other.glid);

function replaceOthersOf(cart: Cart, line: CartLine) {
  cart.lines = cart.lines.filter((other) => other === line || !isSameOwner(other.owner, line.owner));
}

function put(cart: Cart, line: CartLine) {
  replaceOthersOf(cart, line);
  cart.lines.push(line);
}

type Caller = Parameters<typeof cartOf>[0];

/**
 * Takes the place of an earlier purchase for the same number or address. Any other is booked each time that it is
 * sent: a double one has to show.
 */
export function addToCart(
  call: Caller,
  owner: Owner,
  items: Item[],
  more?: Pick<CartLine, "ownCheckout">,
): CartLine {
  const count = valueIn(call.browser, "purchases", () => ({ last: 0 }));
  const line = { id: String(++count.last), owner, items, ...more };
  put(cartOf(call), line);
  return line;
}

/** To be changed in place, by `giveTo` and `replaceItems`. */
export const lineInCart = (call: Caller, id: string | undefined): CartLine | undefined =>
  cartOf(call).lines.find((line) => line.id === id);

/** Whom a purchase is for after a second thought. */
export function giveTo(call: Caller, line: CartLine, owner: Owner) {
  line.owner = owner;
  replaceOthersOf(cartOf(call), line);
}

/** A later step of a purchase, or a second thought: the items take the place of all others of these kinds. */
export function replaceItems(line: CartLine, kinds: ItemKind[], items: Item[]) {
  line.items = [...line.items.filter(({ kind }) => !kinds.includes(kind)), ...items];
}

export function removeFromCart(call: Caller, id: string) {
  const cart = cartOf(call);
  cart.lines = cart.lines.filter((line) => line.id !== id);
}

export interface Costs {
  nowCents: number;
  monthlyCents: number;
}

export const costsOf = (items: Item[]): Costs => ({
  nowCents: items.reduce((sum, { nowCents }) => sum + nowCents, 0),
  monthlyCents: items.reduce((sum, { monthlyCents }) => sum + monthlyCents, 0),
});
