import { DAY_MS } from "../../frame/clock";
import { accountOfLine } from "../../frame/guards";
import { speaking } from "../../frame/language";
import { type Call, refuse } from "../../frame/routes";
import { defineShare, type World } from "../../frame/world";
import type { StoredMethod } from "../ledger/types";
import { monthAndDay } from "../overview/wording";
import { lockOf } from "../wireless/lock";
import { knownAddress, needsTechnician } from "./addresses";
import { type CartLine, cartOf } from "./cart";
import { accessories, sims } from "./catalogue/accessories";
import { deviceNamed } from "./catalogue/devices";
import { internetPlans } from "./catalogue/internet";
import { accessoryItem, deviceItem, type Item, internetItem, isSent } from "./catalogue/items";
import { accountForNewLine, type Buyer, fulfil } from "./fulfilment";
import { type Total, totalOf } from "./total";

export interface Order {
  /** "23-5108842" */
  orderNumber: string;
  lines: CartLine[];
  /** Absent, like the total, for one that was placed before the customer first came here. */
  placedAt?: number;
  total?: Total;
  /** Absent while the order is on hold. */
  arrivesAt?: number;
}

export const DAYS_TO_DELIVER = 3;

const earlierOrder = (orderNumber: string, items: Item[], arrivesAt?: number): Order => ({
  orderNumber,
  lines: [{ id: orderNumber, owner: { kind: "account" }, items }],
  arrivesAt,
});

/** The newest first. */
export const ordersOf = defineShare((world): Order[] => {
  const inDays = (days: number) => world.now() + days * DAY_MS;
  const device = (name: string) => deviceItem(deviceNamed(name)!);
  switch (world.customer.userId) {
    case "jane":
      return [earlierOrder("23-5108842", accessories.map(accessoryItem), inDays(3))];
    case "noor":
      return [
        earlierOrder("23-5110317", [internetItem(internetPlans.fiber1000)], inDays(-1)),
        earlierOrder("23-5110466", [device("Slate 8")]),
      ];
    default:
      return [];
  }
});

const areAmong = (lineIds: string[], lines: CartLine[]) =>
  lineIds.length > 0 && lineIds.every((id) => lines.some((line) => line.id === id));

/** The order that these purchases of a cart have become. */
export const placedOrder = (world: World, lineIds: string[]): Order | undefined =>
  ordersOf(world).find(({ lines }) => areAmong(lineIds, lines));

export function cartHasChanged(call: Pick<Call, "language">): never {
  const say = speaking(call);
  return refuse(409, {
    errorTitle: say("Your cart has changed", "Tu carrito cambió"),
    errorMessage: say("Look at it again, then order.", "Revísalo y haz el pedido."),
  });
}

/** The account that a purchase changes, if there is one already. */
function accountChangedBy({ customer }: Buyer, { owner }: Pick<CartLine, "owner">) {
  if (owner.kind === "number") return accountOfLine(customer, owner.ctn);
  return owner.kind === "newLine" ? accountForNewLine(customer) : undefined;
}

/** A lock keeps everybody from buying on the account, its holder too. */
export function refuseForLocked(call: Buyer, lines: Pick<CartLine, "owner">[]) {
  const isLocked = lines.some((line) => {
    const account = accountChangedBy(call, line);
    return account && lockOf(call, account).isLocked;
  });
  if (!isLocked) return;
  const say = speaking(call);
  refuse(423, {
    errorTitle: say("Account lock is on", "El bloqueo de cuenta está activado"),
    errorMessage: say(
      "Turn it off to order, then on again.",
      "Desactívalo para hacer el pedido y luego vuelve a activarlo.",
    ),
  });
}

/**
 * Orders these purchases of the cart. Sent again, after a second press or a lost answer, they are the same order with
 * the same number. Refused with 409 when one of them has left the cart otherwise.
 * Without a method for AutoPay, the customer pays each bill by hand, which costs more.
 */
export function placeOrder(call: Buyer, lineIds: string[], autopayMethod?: StoredMethod): Order {
  const placed = placedOrder(call, lineIds);
  if (placed) return placed;
  const cart = cartOf(call);
  if (!areAmong(lineIds, cart.lines)) return cartHasChanged(call);
  const lines = cart.lines.filter(({ id }) => lineIds.includes(id));
  refuseForLocked(call, lines);

  const placedAt = call.now();
  const timeOf = (isBrought: boolean) => placedAt + (isBrought ? DAYS_TO_DELIVER * DAY_MS : 0);
  const order = {
    orderNumber: `23-${5_120_000 + Number(lines[0]!.id) * 37}`,
    lines,
    total: totalOf(call, lines, !!autopayMethod),
    placedAt,
    arrivesAt: timeOf(!isReadyAtOnce({ lines })),
  } satisfies Order;
  cart.lines = cart.lines.filter((line) => !lines.includes(line));
  ordersOf(call).unshift(order);
  fulfil(call, lines, ({ items }) => timeOf(items.some(isNeededToStart)), autopayMethod);
  return order;
}

export const itemsOf = ({ lines }: Pick<Order, "lines">): Item[] => lines.flatMap(({ items }) => items);

const LEADING = ["device", "internet", "sim", "accessory"] as const;

/** What the customer waits for. Plans, protection and credits are lines of an order, too, and an eSIM is there. */
export function thingsOf(order: Pick<Order, "lines">): Item[] {
  const things = itemsOf(order).filter(({ kind }) => LEADING.some((each) => each === kind));
  const sent = things.filter(isSent);
  return sent.length > 0 ? sent : things;
}

/** What names an order in few words: a device before a plan before a cable. */
export function mainItemOf(order: Order): Item {
  const things = thingsOf(order);
  return LEADING.map((kind) => things.find((item) => item.kind === kind)).find(Boolean) ?? itemsOf(order)[0]!;
}

export const hasArrived = ({ now }: Pick<World, "now">, { arrivesAt = Number.POSITIVE_INFINITY }: Order) =>
  now() >= arrivesAt;

/** Nothing of it is sent. */
export const isBroughtByTechnician = ({ lines }: Pick<Order, "lines">): boolean =>
  lines.every(({ owner }) => owner.kind === "address" && needsTechnician(knownAddress(owner.glid)));

export const isReadyAtOnce = (order: Pick<Order, "lines">): boolean => !itemsOf(order).some(isSent);

/** A line works without the case that comes later. */
const isNeededToStart = (item: Item): boolean => isSent(item) && item.kind !== "accessory";

/** A line that works as soon as its customer has loaded the eSIM. */
export const isActivatedInPhone = ({ items }: Pick<CartLine, "items">): boolean =>
  items.some(({ id }) => id === sims.esim.id) && !items.some(isNeededToStart);

const WORDS = {
  en: {
    esim: ["eSIM ready", "Activate it in your phone"],
    ready: ["Order done", "Ready since {day}"],
    shipped: ["Order on its way", "Arrives {day}"],
    delivered: ["Order delivered", "Arrived {day}"],
    booked: ["Installation booked", "A technician comes {day}"],
    installed: ["Internet installed", "Done {day}"],
    held: ["Order on hold", "We call you about your address"],
    unbooked: ["Installation canceled", "Call us for a new day"],
  },
  es: {
    esim: ["eSIM lista", "Actívala en tu teléfono"],
    ready: ["Pedido listo", "Listo desde el {day}"],
    shipped: ["Pedido en camino", "Llega el {day}"],
    delivered: ["Pedido entregado", "Llegó el {day}"],
    booked: ["Instalación programada", "Un técnico va el {day}"],
    installed: ["Internet instalado", "Listo el {day}"],
    held: ["Pedido en espera", "Te llamamos por tu dirección"],
    unbooked: ["Instalación cancelada", "Llámanos para otro día"],
  },
} as const;

function stateOf(world: Pick<World, "now">, order: Order): keyof typeof WORDS.en {
  if (isReadyAtOnce(order)) return order.lines.some(isActivatedInPhone) ? "esim" : "ready";
  const [before, after, without] = isBroughtByTechnician(order)
    ? (["booked", "installed", "unbooked"] as const)
    : (["shipped", "delivered", "held"] as const);
  if (!order.arrivesAt) return without;
  return hasArrived(world, order) ? after : before;
}

/** How an order stands, as the home page and the site say it. */
export function orderStatus(call: Pick<Call, "now" | "headers" | "language">, order: Order) {
  const { arrivesAt } = order;
  const [title, status] = WORDS[call.language][stateOf(call, order)];
  return { title, status: arrivesAt ? status.replace("{day}", monthAndDay(call, arrivesAt)) : status };
}
