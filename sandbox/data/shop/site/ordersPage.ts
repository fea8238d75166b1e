import { NativeUrl } from "@quarvel/core/types";
import { speaking } from "../../../frame/language";
import { escapeHtml } from "../../../frame/page";
import { deliveryAddressOf } from "../../broadband/deliveryAddresses";
import { canBeSetUp } from "../../household/status";
import { comingVisitsOf } from "../../support/visits";
import { dayText, windowText } from "../../support/visitWords";
import { knownAddress } from "../addresses";
import type { CartLine } from "../cart";
import { handInTexts } from "../handIn";
import { isActivatedInPhone, itemsOf, type Order, orderStatus, ordersOf } from "../orders";
import { type CustomerCall, itemRow, monthlySums, ownerName, STYLE, sum } from "./parts";

/** All orders, or the one that the address names. */
export function ordersPage(call: CustomerCall): string {
  const say = speaking(call);
  const { order: asked, placed } = call.query;
  const orders = ordersOf(call).filter(({ orderNumber }) => !asked || orderNumber === asked);
  const thanks = orders.some(({ orderNumber }) => orderNumber === placed)
    ? `<p role="status"><b>${say(`Thanks, ${call.customer.firstName}. Your order is placed.`, `Gracias, ${call.customer.firstName}. Tu pedido está hecho.`)}</b></p>`
    : "";
  if (orders.length === 0) return `<p>${say("You have no open orders.", "No tienes pedidos abiertos.")}</p>`;
  return `${STYLE}${thanks}${orders.map((order) => orderSection(call, order)).join("")}`;
}

function orderSection(call: CustomerCall, order: Order): string {
  const { title, status } = orderStatus(call, order);
  const number = speaking(call)(`Order ${order.orderNumber}`, `Pedido ${order.orderNumber}`);
  const purchases = order.lines.map((line) => {
    const notes = notesOf(call, line).map((note) => `<p class="notes">${escapeHtml(note)}</p>`);
    return `${notes.join("")}${line.items.map((item) => itemRow(call, item)).join("")}`;
  });
  const handIn = handInTexts(call, order).map((text) => `<p class="notes">${escapeHtml(text)}</p>`);
  return `<section class="purchase"><h2>${escapeHtml(`${title} · ${status}`)}</h2>
<small>${number}</small>${purchases.join("")}${handIn.join("")}${paidFor(call, order)}${wayToSetup(call, order)}</section>`;
}

/** What comes with each bill, and what was due on the day of the order. */
function paidFor(call: CustomerCall, { total }: Order): string {
  const monthly = total?.monthlyCents ? monthlySums(call, total) : "";
  const atOnce = speaking(call)("Paid with the order", "Pagado con el pedido");
  return `${monthly}${total?.nowCents ? sum(atOnce, total.nowCents) : ""}`;
}

/** Whom a purchase is for, and how it gets there. */
function notesOf(call: CustomerCall, line: CartLine): string[] {
  const say = speaking(call);
  const place = deliveryAddressOf(call, line.id)?.street;
  const visit = installationOf(call, line);
  return [
    line.owner.kind !== "account" && ownerName(call, line),
    place && say(`Delivered to ${place}`, `Se entrega en ${place}`),
    visit &&
      say(
        `The technician comes on ${dayText(call, visit.day)}, ${windowText(visit)}`,
        `El técnico llega el ${dayText(call, visit.day).toLowerCase()}, ${windowText(visit)}`,
      ),
    isActivatedInPhone(line) && say("Activate it in your phone", "Actívala en tu teléfono"),
  ].filter((note) => typeof note === "string");
}

/** The visit that a new home still waits for. */
function installationOf(call: CustomerCall, { owner }: CartLine) {
  const street = owner.kind === "address" ? knownAddress(owner.glid).street : undefined;
  const homes = call.customer.accounts.filter(
    ({ internet }) => street && internet?.address.street === street,
  );
  return comingVisitsOf(call).find(
    ({ kind, ban }) => kind === "install" && homes.some((home) => home.ban === ban),
  );
}

/** A fiber gateway that has come waits for its customer. An order from before knows no address. */
function wayToSetup(call: CustomerCall, order: Order): string {
  if (!itemsOf(order).some(({ kind }) => kind === "internet")) return "";
  const streets = order.lines.flatMap(({ owner }) =>
    owner.kind === "address" ? knownAddress(owner.glid).street : [],
  );
  const home = call.customer.accounts.find(
    (account) =>
      canBeSetUp(call, account) &&
      (!streets.length || streets.includes(account.internet?.address.street ?? "")),
  );
  const label = speaking(call)("Set up my gateway", "Instalar mi puerta de enlace");
  return home
    ? `<a class="button" href="${NativeUrl.INTERNET_DASHBOARD_PAGE}?accountNumber=${home.ban}">${label}</a>`
    : "";
}
