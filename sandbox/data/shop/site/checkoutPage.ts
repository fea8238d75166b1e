import { DAY_MS } from "../../../frame/clock";
import { speaking } from "../../../frame/language";
import { escapeHtml } from "../../../frame/page";
import type { GuestCall } from "../../../frame/routes";
import { SESSION_COOKIE } from "../../../frame/session";
import { dollars } from "../../bills/words";
import { deliveryAddressOf } from "../../broadband/deliveryAddresses";
import { isExpired, ledgerOf } from "../../ledger/ledger";
import { TEST_CARDS } from "../../ledger/testCards";
import { monthAndDay } from "../../overview/wording";
import { windowText } from "../../support/visitWords";
import { SITE_ROOT } from "../../web/sitePages";
import { siteSignIn } from "../../web/siteSignIn";
import { signInButton } from "../../web/waysOn";
import { type CartLine, cartOf } from "../cart";
import { isSent } from "../catalogue/items";
import { INSTALLATION_HOURS } from "../fulfilment";
import { DAYS_TO_DELIVER, isActivatedInPhone, isBroughtByTechnician } from "../orders";
import { totalOf } from "../total";
import {
  CHECKOUT_PATH,
  type CustomerCall,
  inShop,
  itemRow,
  ORDERS_PATH,
  oldPhoneNote,
  ownerName,
  PLACE_ORDER_PATH,
  removeButton,
  removeScript,
  SCRIPT,
  STYLE,
  sums,
} from "./parts";

/** All that the site's own checkout orders. */
const payableLines = (call: GuestCall) => cartOf(call).lines.filter(({ ownCheckout }) => !ownCheckout);

export function checkoutPage(call: GuestCall): string {
  const say = speaking(call);
  const { customer, cookies } = call;
  // Where a session has ended, the cart is a guest's.
  if (!customer && cookies[SESSION_COOKIE]) return siteSignIn(call);
  const lines = payableLines(call);
  if (lines.length === 0)
    return inShop(`<p>${say("There is nothing to order.", "No hay nada que pedir.")}</p>`);

  const purchases = lines.map(
    (line) =>
      `<section class="purchase"><h2>${escapeHtml(ownerName(call, line))}</h2>${line.items.map((item) => itemRow(call, item)).join("")}${oldPhoneNote(call, line)}
${removeButton(call, line)}</section>`,
  );
  const left = cartOf(call).lines.length - lines.length;
  const rest = left
    ? `<p class="notes">${say("What has a checkout of its own stays in your cart.", "Lo que se pide por separado se queda en tu carrito.")}</p>`
    : "";
  const way = customer
    ? orderForm({ ...call, customer }, lines)
    : sums(call, totalOf(call, lines), lines) + signIn(call);
  return `${STYLE}${inShop(`${purchases.join("")}${rest}${way}`)}
<p id="note" role="alert"></p>
<script>${SCRIPT}${removeScript(call)}${orderScript(call)}</script>`;
}

/** With the same cart. */
function signIn(call: GuestCall): string {
  const say = speaking(call);
  return `<p>${say("Sign in to order. Your cart comes along.", "Inicia sesión para hacer el pedido. Tu carrito va contigo.")}</p>
${signInButton(call.language, CHECKOUT_PATH)}`;
}

/** Nobody is turned to AutoPay unasked: where prices hold it, both ways to pay stand here with their sums. */
function orderForm(call: CustomerCall, lines: CartLine[]): string {
  const say = speaking(call);
  const total = totalOf(call, lines);
  const byHand = totalOf(call, lines, false);
  const savedCents = byHand.monthlyCents - total.monthlyCents;
  const autopay = `<label class="choice"><input type="checkbox" id="autopay" checked>
<span>AutoPay<small>${say(`Pays each bill on its due day, and saves ${dollars(savedCents)} a month.`, `Paga cada factura al vencer y ahorra ${dollars(savedCents)} al mes.`)}</small></span></label>`;
  const prices = savedCents
    ? `<div class="automatic">${sums(call, total, lines)}</div><div class="by-hand">${sums(call, byHand, lines)}</div>${autopay}`
    : sums(call, total, lines);
  return `<form onsubmit="event.preventDefault(); order(this)" data-lines="${lines.map(({ id }) => id).join(" ")}"
data-now="${total.nowCents}" data-monthly="${total.monthlyCents}" data-by-hand="${byHand.monthlyCents}">
${prices}
${total.nowCents || savedCents ? `<div class="${total.nowCents ? "" : "automatic"}">${payment(call)}</div>` : ""}
<p>${deliveries(call, lines)}</p>
<p class="notes">${say("With your order you agree to our", "Con tu pedido aceptas nuestros")}
<a target="_blank" href="${SITE_ROOT[call.language]}/legal/terms">${say("terms", "términos")}</a>.</p>
<button>${say("Place order", "Hacer pedido")}</button></form>`;
}

function payment(call: CustomerCall): string {
  const say = speaking(call);
  const methods = call.customer.accounts.flatMap((account) =>
    ledgerOf(call, account)
      .methods.filter((method) => !isExpired(call, method))
      .map(({ id, name, lastFour }) => [`${escapeHtml(name)} ··${lastFour}`, id] as const),
  );
  // Accounts may share a method.
  const options = [...new Map(methods)].map(([name, id]) => `<option value="${id}">${name}</option>`);
  const card = `<div id="card"${methods.length ? " hidden" : ""}><label for="card-number">${say("Card number", "Número de tarjeta")}</label>
<input id="card-number" inputmode="numeric" autocomplete="cc-number" placeholder="${TEST_CARDS.pays}">
<label for="expires">${say("Expires", "Vence")}</label>
<input id="expires" inputmode="numeric" autocomplete="cc-exp" placeholder="${say("MM/YY", "MM/AA")}"></div>`;
  return `<label for="paid-with">${say("Pay with", "Pagar con")}</label>
<select id="paid-with" onchange="document.getElementById('card').hidden = this.value">${options.join("")}<option value="">${say("Another card", "Otra tarjeta")}</option></select>${card}`;
}

function deliveries(call: CustomerCall, lines: CartLine[]): string {
  const say = speaking(call);
  const day = monthAndDay(call, call.now() + DAYS_TO_DELIVER * DAY_MS);
  const isBrought = (line: CartLine) => isBroughtByTechnician({ lines: [line] });
  const sent = lines.filter((line) => line.items.some(isSent) && !isBrought(line));
  const elsewhere = sent.flatMap(({ id }) => deliveryAddressOf(call, id)?.street ?? []);
  const place = elsewhere.length ? say(" to ", " en ") + escapeHtml(elsewhere.join(", ")) : "";
  const ways = [
    sent.length > 0 && say(`Free delivery on ${day}${place}.`, `Entrega gratis el ${day}${place}.`),
    lines.some(isActivatedInPhone) &&
      say(
        "Your eSIM is ready at once. Activate it in your phone.",
        "Tu eSIM está lista al momento. Actívala en tu teléfono.",
      ),
    ...lines.filter(isBrought).map((line) => {
      const home = escapeHtml(ownerName(call, line));
      const hours = windowText(INSTALLATION_HOURS);
      return say(
        `A technician comes to ${home} on ${day}, ${hours}, for free.`,
        `Un técnico va a ${home} el ${day}, ${hours}, sin costo.`,
      );
    }),
  ];
  return ways.filter(Boolean).join(" ");
}

const orderScript = (call: GuestCall) => {
  const say = speaking(call);
  const unknown = say(
    "We couldn't tell whether your order went through. Press again: it is placed only once.",
    "No sabemos si tu pedido se hizo. Presiona otra vez: se hace una sola vez.",
  );
  const unfilled = say("Fill in your card first.", "Completa primero los datos de tu tarjeta.");
  return `
const hold = (form, isHeld) => [...form.elements].forEach((field) => void (field.disabled = isHeld));
// Whoever has to sign in again finds it as they chose it. Another cart is another customer's, or a later order.
function takeOver(form) {
  const chosen = JSON.parse(sessionStorage.getItem("checkout"));
  if (!form || chosen?.lines !== form.dataset.lines) return;
  sessionStorage.removeItem("checkout");
  if (form.autopay) form.autopay.checked = chosen.isAutopay;
  const payWith = form["paid-with"];
  if (![...(payWith?.options ?? [])].some(({ value }) => value === chosen.methodId)) return;
  payWith.value = chosen.methodId;
  payWith.onchange();
}
takeOver(document.querySelector("#shop form"));
async function order(form) {
  const button = form.querySelector("button");
  if (button.disabled) return;
  const empty = [...form.querySelectorAll("input")].find((field) => field.offsetParent && !field.value);
  if (empty) {
    empty.focus();
    return say(${JSON.stringify(unfilled)});
  }
  const isAutopay = form.autopay?.checked ?? true;
  const methodId = form["paid-with"]?.value;
  hold(form, true);
  say("");
  const answer = await request("POST", "${PLACE_ORDER_PATH}", {
    lineIds: form.dataset.lines.split(" "),
    nowCents: Number(form.dataset.now),
    monthlyCents: Number(isAutopay ? form.dataset.monthly : form.dataset.byHand),
    isAutopay,
    methodId,
    cardNumber: form["card-number"]?.value,
    expires: form.expires?.value,
  });
  const outcome = await answer?.json().catch(() => undefined);
  hold(form, false);
  if (!answer || answer.status >= 500 || !outcome) return say(${JSON.stringify(unknown)});
  if (answer.status === 401) {
    sessionStorage.setItem("checkout", JSON.stringify({ lines: form.dataset.lines, isAutopay, methodId }));
    return location.reload();
  }
  if (!answer.ok) {
    if (answer.status === 409) await redraw();
    return say(outcome.errorTitle + ". " + outcome.errorMessage);
  }
  announce("ORDER_OCCURRED", { orderNumber: outcome.orderNumber });
  announce("CART_UPDATED", { itemsCount: outcome.itemsCount });
  location.replace("${SITE_ROOT[call.language]}${ORDERS_PATH}?placed=" + outcome.orderNumber);
}`;
};
