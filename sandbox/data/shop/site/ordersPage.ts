import { NativeUrl } from "@quarvel/core/types";
import { speaking } from "../../../frame/language";
import { escapeHtml } from "../../../frame/page";
import { canBeSetUp } from "../../household/status";
import { knownAddress } from "../addresses";
import { handInTexts } from "../handIn";
import { itemsOf, type Order, orderStatus, ordersOf } from "../orders";
import { type CustomerCall, itemRow, monthlySums, ownerName, STYLE } from "./parts";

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
    const owner =
      line.owner.kind === "account" ? "" : `<p class="notes">${escapeHtml(ownerName(call, line))}</p>`;
    return `${owner}${line.items.map((item) => itemRow(call, item)).join("")}`;
  });
  const handIn = handInTexts(call, order).map((text) => `<p class="notes">${escapeHtml(text)}</p>`);
  return `<section class="purchase"><h2>${escapeHtml(`${title} · ${status}`)}</h2>
<small>${number}</small>${purchases.join("")}${handIn.join("")}${order.total?.monthlyCents ? monthlySums(call, order.total) : ""}${wayToSetup(call, order)}</section>`;
}

/** A fiber gateway that has come waits for its customer. An order from before knows no address. */
function wayToSetup(call: CustomerCall, order: Order): string {
  if (!itemsOf(order).some(({ kind }) => kind === "internet")) return "";
  const streets = order.lines.flatMap(({ owner }) =>
    owner.kind === "address" ? knownAddress(owner.glid).addressLine1 : [],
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
