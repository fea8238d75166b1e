import { WebFuncName, WebModules } from "@quarvel/core/types";
import { formatCtn } from "@quarvel/core/utils/pure";
import { speaking } from "../../../frame/language";
import { escapeHtml } from "../../../frame/page";
import type { GuestCall } from "../../../frame/routes";
import type { World } from "../../../frame/world";
import { dollars } from "../../bills/words";
import { knownAddress } from "../addresses";
import type { CartLine, Costs } from "../cart";
import { type Item, TREVANT_CENTS } from "../catalogue/items";
import { areaCodeFor } from "../numbers";
import { stillToPayWith } from "../oldPhone";
import { needsAutopay, type Total } from "../total";

/** Of somebody who is signed in on the site. */
export type CustomerCall = GuestCall & World;

export const CART_PATH = "/buy/cart";
export const CHECKOUT_PATH = "/buy/checkout";
export const CART_ITEMS_PATH = "/buy/cart/items";
export const ORDERS_PATH = "/acctmgmt/orders";
/** Takes the order that the checkout's button sends. */
export const PLACE_ORDER_PATH = "/buy/checkout/order";

export const STYLE = `<style>
.purchase { margin: 0 0 12px; padding: 16px; border: 1px solid color-mix(in srgb, var(--line) 35%, transparent); border-radius: 16px; }
.purchase h2 { margin: 0; font-size: 1rem; }
.purchase > button { width: auto; min-height: 44px; margin: 4px 0 -8px; padding: 8px 0; color: var(--link); border: 0; }
.item { display: flex; flex-wrap: wrap; align-items: center; gap: 12px; padding: 12px 0; }
.item + .item, .shelf .item { border-top: 1px solid color-mix(in srgb, var(--line) 30%, transparent); }
.item img { width: 56px; height: 56px; }
.item div { flex: 1; min-width: 96px; color: var(--title); font-weight: 500; }
.item small { display: block; color: var(--quiet); font-weight: 400; }
.item button { width: auto; min-height: 44px; margin: 0; padding: 8px 16px; }
.price { font-variant-numeric: tabular-nums; color: var(--title); }
.sum { display: flex; flex-wrap: wrap; justify-content: space-between; gap: 0 16px; margin: 0 0 8px; color: var(--title); }
.sum.month { font-size: 1.25rem; font-weight: 700; }
.choice { display: flex; align-items: center; gap: 12px; min-height: 44px; margin: 0 0 16px; font-size: 1rem; color: var(--title); }
.choice input { flex: none; width: 24px; min-height: 24px; margin: 0; accent-color: var(--active); }
.choice small { display: block; color: var(--quiet); }
#shop:has(#autopay:checked) .by-hand, #shop:has(#autopay:not(:checked)) .automatic { display: none; }
.notes { margin: 16px 0; font-size: 0.8125rem; color: var(--quiet); }
[role="status"] { min-height: 24px; margin: 12px 0; }
</style>`;

/** What shows of the shop on a page can be drawn anew by `redraw`, without losing the page's talk with the app. */
export const inShop = (content: string) => `<div id="shop">${content}</div>`;

/** Tells the app of each change. The count goes along: the app takes a message that repeats the last for an echo. */
export const SCRIPT = `
const headers = { "content-type": "application/json", "native-locale": document.documentElement.lang };
const request = (method, path, body) =>
  fetch(path, { method, headers, body: JSON.stringify(body) }).catch(() => undefined);
const announce = (triggerValue, more) => send({ module: "${WebModules.GENERIC}", functionName: "${WebFuncName.INVOKE_REFRESH}", data: { triggerValue, ...more } });
const say = (text) => void (document.getElementById("note").textContent = text);
async function redraw() {
  const text = await (await fetch(location.href)).text();
  const fresh = new DOMParser().parseFromString(text, "text/html").getElementById("shop");
  const former = document.getElementById("shop");
  former.replaceWith(fresh);
  // Also for a cart that has changed nobody is turned to AutoPay again, or to another card.
  for (const field of fresh.querySelectorAll("form :is(input, select)")) {
    const filled = former.querySelector("#" + field.id);
    if (!filled || (field.options && ![...field.options].some(({ value }) => value === filled.value))) continue;
    field.value = filled.value;
    field.checked = filled.checked;
    field.onchange?.();
  }
}`;

const amount = (cents: number) => (cents < 0 ? "−" : "") + dollars(Math.abs(cents));

/** "$35.10/mo.", "$79.00", or both */
export function priceText(call: Pick<GuestCall, "language">, { nowCents, monthlyCents }: Costs): string {
  const say = speaking(call);
  if (!nowCents && !monthlyCents) return say("Included", "Incluido");
  const monthly = amount(monthlyCents) + say("/mo.", "/mes");
  return [nowCents && dollars(nowCents), monthlyCents && monthly].filter(Boolean).join(" + ");
}

/** Is part of its phone's price in the cart, and stands in a row of its own. */
const TREVANT: Item = {
  kind: "addOn",
  id: "trevant",
  name: { en: "Trevant", es: "Trevant" },
  nowCents: 0,
  monthlyCents: TREVANT_CENTS,
};

export function itemRow(call: Pick<GuestCall, "language">, item: Item, button = ""): string {
  if (item.hasTrevant) {
    const phone = { ...item, hasTrevant: false, monthlyCents: item.monthlyCents - TREVANT_CENTS };
    return itemRow(call, phone, button) + itemRow(call, TREVANT);
  }
  const { name, detail, picture } = item;
  const price = `<span class="price">${item.isUnpriced ? "" : priceText(call, item)}</span>`;
  const lines = [escapeHtml(detail?.[call.language] ?? ""), button && price].filter(Boolean);
  return `<div class="item">${picture ? `<img src="${picture}" alt="">` : ""}
<div>${escapeHtml(name[call.language])}${lines.map((line) => `<small>${line}</small>`).join("")}</div>
${button || price}</div>`;
}

export function removeButton(call: GuestCall, { id, items }: CartLine): string {
  const remove = speaking(call)("Remove", "Quitar");
  const first = escapeHtml(items[0]?.name[call.language] ?? "");
  return `<button class="quiet" aria-label="${remove}: ${first}" onclick="remove('${id}')">${remove}</button>`;
}

/** What such a button does. */
export function removeScript(call: GuestCall): string {
  const failed = speaking(call)("That didn't work. Please try again.", "No funcionó. Inténtalo de nuevo.");
  return `
async function remove(id) {
  const answer = await request("DELETE", "${CART_ITEMS_PATH}/" + id);
  if (!answer?.ok) return say(${JSON.stringify(failed)});
  announce("CART_UPDATED", { itemsCount: (await answer.json()).itemsCount });
  say("");
  await redraw();
}`;
}

/** What an upgrade leaves to be paid for the phone before. */
export function oldPhoneNote(call: GuestCall, line: CartLine): string {
  const note = stillToPayWith(call, line);
  return note ? `<p class="notes">${escapeHtml(note)}</p>` : "";
}

/** Whom or what a purchase is for. */
export function ownerName(call: GuestCall, { owner }: CartLine): string {
  const say = speaking(call);
  switch (owner.kind) {
    case "account":
      return say("Accessories", "Accesorios");
    case "number": {
      const lines = call.customer?.accounts.flatMap((account) => account.lines) ?? [];
      const name = lines.find(({ ctn }) => ctn === owner.ctn)?.name ?? "";
      return say(`For ${name}, `, `Para ${name}, `) + formatCtn(owner.ctn);
    }
    case "newLine": {
      const newLine = say("New line", "Línea nueva");
      if (owner.number) return `${newLine}, ${formatCtn(owner.number.ctn)}`;
      const areaCode = owner.areaCode ?? (call.customer && areaCodeFor(call.customer));
      return areaCode
        ? newLine + say(`: new number, area code ${areaCode}`, `: número nuevo, código de área ${areaCode}`)
        : newLine;
    }
    case "address":
      return knownAddress(owner.glid).street;
  }
}

export const sum = (name: string, cents: number, look = "") =>
  `<p class="sum ${look}"><span>${name}</span> <span class="price">${amount(cents)}</span></p>`;

/** What comes with each bill: the first one says the same. */
export function monthlySums(
  call: GuestCall,
  { monthlyCents, monthlyTaxesCents, byHandCents }: Total,
): string {
  const say = speaking(call);
  const byHand = byHandCents ? sum(say("Without AutoPay", "Sin AutoPay"), byHandCents) : "";
  const taxes = say("Taxes and fees each month", "Impuestos y cargos de cada mes");
  return `${byHand}${sum(say("Each month", "Cada mes"), monthlyCents, "month")}${monthlyTaxesCents ? sum(taxes, monthlyTaxesCents) : ""}`;
}

export function sums(call: GuestCall, total: Total, purchases: CartLine[]): string {
  const say = speaking(call);
  const { nowCents, salesTaxCents, byHandCents } = total;
  const tax = salesTaxCents ? sum(say("Sales tax", "Impuesto sobre la venta"), salesTaxCents) : "";
  const isCheaperWithAutopay = !byHandCents && purchases.some((purchase) => needsAutopay(call, purchase));
  const prices = !isCheaperWithAutopay ? "" : say("Prices are with AutoPay.", "Precios con AutoPay.");
  return `${monthlySums(call, total)}${tax}${sum(say("Due today", "A pagar hoy"), nowCents)}
<p class="notes">${prices} ${say("Monthly charges come with your bill.", "Los cargos mensuales llegan con tu factura.")}</p>`;
}
