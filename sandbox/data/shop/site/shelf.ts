import { speaking } from "../../../frame/language";
import { escapeHtml } from "../../../frame/page";
import type { GuestCall } from "../../../frame/routes";
import { SITE_ROOT } from "../../web/sitePages";
import type { Item } from "../catalogue/items";
import { CART_ITEMS_PATH, CART_PATH, inShop, itemRow, SCRIPT, STYLE } from "./parts";
import { choicesFor, itemsOn } from "./sales";

/** What a page of the site sells; nothing on pages that sell nothing. */
export function shelfOn(call: GuestCall, path: string): string {
  const items = itemsOn(call, path);
  if (items.length === 0) return "";
  const say = speaking(call);
  const add = say("Add to cart", "Agregar");
  const button = ({ id, name }: Item) =>
    `<button class="quiet" aria-label="${add}: ${escapeHtml(name[call.language])}" onclick="add('${id}')">${add}</button>`;
  const texts = {
    added: say("Added to your cart.", "Agregado a tu carrito."),
    failed: say("That didn't work. Please try again.", "No funcionó. Inténtalo de nuevo."),
    unknown: say(
      "We couldn't tell whether it was added. Please look into your cart.",
      "No sabemos si se agregó. Mira tu carrito, por favor.",
    ),
  };
  return `${STYLE}${inShop(`${choice(call, path)}<div class="shelf">${items.map((item) => itemRow(call, item, button(item))).join("")}</div>`)}
<p id="note" role="status"></p>
<p><a href="${SITE_ROOT[call.language]}${CART_PATH}">${say("Go to cart", "Ir al carrito")}</a></p>
<script>${SCRIPT}
let isAdding = false;
async function add(id) {
  if (isAdding) return;
  isAdding = true;
  say("");
  const forWhom = document.getElementById("for-whom")?.value;
  const answer = await request("POST", "${CART_ITEMS_PATH}/" + id, { forWhom });
  isAdding = false;
  if (!answer || answer.status >= 500) return say(${JSON.stringify(texts.unknown)});
  if (!answer.ok) return say(${JSON.stringify(texts.failed)});
  announce("CART_UPDATED", { itemsCount: (await answer.json()).itemsCount });
  say(${JSON.stringify(texts.added)});
}
</script>`;
}

function choice(call: GuestCall, path: string): string {
  const choices = choicesFor(call, path);
  if (choices.length === 0) return "";
  const options = choices.map(
    ({ value, name, isChosen }) =>
      `<option value="${value}"${isChosen ? " selected" : ""}>${escapeHtml(name)}</option>`,
  );
  const label = speaking(call)("For", "Para");
  return `<label for="for-whom">${label}</label><select id="for-whom">${options.join("")}</select>`;
}
