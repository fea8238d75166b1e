import { speaking } from "../../../frame/language";
import { escapeHtml } from "../../../frame/page";
import type { GuestCall } from "../../../frame/routes";
import { SITE_ROOT } from "../../web/sitePages";
import { type CartLine, cartOf } from "../cart";
import { totalOf } from "../total";
import {
  CHECKOUT_PATH,
  inShop,
  itemRow,
  oldPhoneNote,
  ownerName,
  removeButton,
  removeScript,
  SCRIPT,
  STYLE,
  sums,
} from "./parts";

export function cartPage(call: GuestCall): string {
  const say = speaking(call);
  const { lines } = cartOf(call);
  // The site's checkout orders nothing of what has one of its own.
  const checkout = lines.every(({ ownCheckout }) => ownCheckout) ? lines[0]?.ownCheckout : undefined;
  const content = lines.length
    ? `${lines.map((line) => purchase(call, line, checkout)).join("")}
${sums(call, totalOf(call, lines), lines)}
<a class="button" href="${escapeHtml(checkout ?? SITE_ROOT[call.language] + CHECKOUT_PATH)}">${say("Check out", "Pagar")}</a>`
    : `<p>${say("Your cart is empty.", "Tu carrito está vacío.")}</p>`;
  return `${STYLE}${inShop(content)}
<p id="note" role="status"></p>
<p>${wayBack(call)}</p>
<script>${SCRIPT}${removeScript(call)}</script>`;
}

function wayBack(call: GuestCall): string {
  const say = speaking(call);
  const shelves = {
    "/buy/phones": say("Phones", "Teléfonos"),
    "/buy/accessories": say("Accessories", "Accesorios"),
    "/internet/fiber": say("Fiber", "Fibra"),
  };
  const links = Object.entries(shelves).map(
    ([path, name]) => `<a href="${SITE_ROOT[call.language]}${path}">${name}</a>`,
  );
  return `${say("Keep shopping:", "Seguir comprando:")} ${links.join(" · ")}`;
}

/** Where the way to its own checkout isn't that of the whole cart, it stands with the purchase. */
function purchase(call: GuestCall, line: CartLine, checkout: string | undefined): string {
  const say = speaking(call);
  const goOn =
    line.ownCheckout && line.ownCheckout !== checkout
      ? `<p><a href="${escapeHtml(line.ownCheckout)}">${say("Order it on its own", "Pedirlo por separado")}</a></p>`
      : "";
  return `<section class="purchase"><h2>${escapeHtml(ownerName(call, line))}</h2>
${line.items.map((item) => itemRow(call, item)).join("")}${oldPhoneNote(call, line)}${goOn}
${removeButton(call, line)}</section>`;
}
