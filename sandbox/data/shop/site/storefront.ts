import { WebFuncName, WebModules } from "@quarvel/core/types";
import { speaking } from "../../../frame/language";
import { escapeHtml } from "../../../frame/page";
import type { GuestCall } from "../../../frame/routes";
import { cartOf, costsOf } from "../cart";
import type { Item } from "../catalogue/items";
import { choicesFor, SHELVES } from "./sales";

export const CART_PATH = "/buy/cart";
export const CART_ITEMS_PATH = "/buy/cart/items";

const STYLE = `<style>
.product { display: flex; flex-wrap: wrap; align-items: center; gap: 12px; padding: 12px 0; border-top: 1px solid color-mix(in srgb, var(--line) 30%, transparent); }
.product img { width: 56px; height: 56px; }
.product div { flex: 1; min-width: 96px; color: var(--title); font-weight: 500; }
.product small { display: block; color: var(--quiet); font-weight: 400; }
.product button { width: auto; min-height: 44px; margin: 0; padding: 8px 16px; }
#note { margin: 12px 0; min-height: 24px; }
</style>`;

/** Tells the app of each change. The count goes along: the app takes a message that repeats the last for an echo. */
const script = (added: string, failed: string) => `<script>
async function change(button, method, id) {
  const note = document.getElementById("note");
  const forWhom = document.getElementById("for-whom")?.value;
  const headers = { "content-type": "application/json" };
  const request = method === "POST" ? { method, headers, body: JSON.stringify({ forWhom }) } : { method };
  const answer = await fetch("${CART_ITEMS_PATH}/" + id, request).catch(() => undefined);
  if (!answer?.ok) return void (note.textContent = ${JSON.stringify(failed)});
  const { itemsCount } = await answer.json();
  send({ module: "${WebModules.GENERIC}", functionName: "${WebFuncName.INVOKE_REFRESH}", data: { triggerValue: "CART_UPDATED", itemsCount } });
  if (method === "POST") return void (note.textContent = ${JSON.stringify(added)});
  button.parentElement.remove();
  document.getElementById("empty").hidden = itemsCount > 0;
}
</script>`;

/** What a page of the site sells, or what lies in the cart; nothing on other pages. */
export function storefront(call: GuestCall, path: string): string {
  const say = speaking(call);
  const price = ({ nowCents, monthlyCents }: { nowCents: number; monthlyCents: number }) =>
    [
      nowCents && `$${(nowCents / 100).toFixed(2)}`,
      monthlyCents && `$${(monthlyCents / 100).toFixed(2)}${say("/mo.", "/mes")}`,
    ]
      .filter(Boolean)
      .join(" + ");
  const row = (method: string, label: string, id: string, items: Item[]) => {
    const [first] = items;
    const name = escapeHtml(first?.name[call.language] ?? "");
    return `<div class="product">${first?.picture ? `<img src="${first.picture}" alt="">` : ""}
<div>${name}<small>${price(costsOf(items))}</small></div>
<button class="quiet" aria-label="${label}: ${name}" onclick="change(this, '${method}', '${id}')">${label}</button></div>`;
  };

  const isCart = path === CART_PATH;
  const rows = isCart
    ? cartOf(call).lines.map(({ id, items }) => row("DELETE", say("Remove", "Quitar"), id, items))
    : SHELVES[path]?.map((item) => row("POST", say("Add to cart", "Agregar"), item.id, [item]));
  if (!rows) return "";

  const choices = choicesFor(call, path).map(
    ({ value, name }) => `<option value="${value}">${escapeHtml(name)}</option>`,
  );
  const isForLine = path.startsWith("/buy");
  const select = choices.length
    ? `<label for="for-whom">${say("For", "Para")}</label><select id="for-whom">${isForLine ? `<option value="">${say("A new line", "Una línea nueva")}</option>` : ""}${choices.join("")}</select>`
    : "";
  const empty = `<p id="empty" ${rows.length ? "hidden" : ""}>${say("Your cart is empty.", "Tu carrito está vacío.")}</p>`;
  const added = say("Added to your cart.", "Agregado a tu carrito.");
  const failed = say("That didn't work. Please try again.", "No funcionó. Inténtalo de nuevo.");
  return `${STYLE}${empty}${select}${rows.join("\n")}<p id="note" role="status"></p>${script(added, failed)}`;
}
