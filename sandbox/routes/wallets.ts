import { randomUUID } from "node:crypto";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { WebFuncName, WebModules } from "@quarvel/core/types";
import type { CheckoutData, ClickToPayCard } from "@quarvel/features/payments/methods";
import { WALLET_LAST_FOUR } from "../data/ledger/testCards";
import { centsOf, decimalOf } from "../data/ledger/wire";
import { tellScript, widget } from "../data/partners/widget";
import { ownAccount } from "../frame/guards";
import { escapeHtml, page } from "../frame/page";
import { defineRoutes, fail, forGuests, type GuestCall } from "../frame/routes";

const CLICK_TO_PAY = "/partners/click-to-pay";

const CARDS = [
  { transactionId: "c2p-1", network: "Mastercard", lastFour: WALLET_LAST_FOUR.clickToPay },
  { transactionId: "c2p-2", network: "Visa", lastFour: "6411" },
].map((card) => ({ ...card, label: `${card.network} •••• ${card.lastFour}` }));

const WORDS = {
  en: {
    choose: "Choose a card for your payment to Quarvel of",
    card: "Card",
    to: "Pay to",
    pay: "Pay",
    cancel: "Cancel",
  },
  es: {
    choose: "Elige una tarjeta para tu pago a Quarvel de",
    card: "Tarjeta",
    to: "Pagar a",
    pay: "Pagar",
    cancel: "Cancelar",
  },
};

const dollars = (amount: string | undefined) => `$${decimalOf(centsOf(amount) || 0)}`;

/** What stands in for the phone's payment sheet in a browser. */
function applePaySheet({ query, headers, customer }: GuestCall) {
  const language = headers["accept-language"]?.startsWith("es") ? "es" : "en";
  const words = WORDS[language];
  const details = {
    paymentData: { version: "EC_v1", data: randomUUID() },
    paymentMethod: { network: "Visa", displayName: `Visa ${WALLET_LAST_FOUR.applePay}` },
    transactionIdentifier: randomUUID(),
    billingContact: { name: { givenName: customer?.firstName }, postalAddress: { postalCode: "78704" } },
  };
  return page(
    "Apple Pay",
    `<main class="column"><h1>Apple Pay</h1>
<h2>${words.card}</h2><p>Visa •••• ${WALLET_LAST_FOUR.applePay}</p>
<h2>${words.to} ${escapeHtml(query.label ?? "")}</h2><p>${dollars(query.amount)}</p>
<button id="pay">${words.pay}</button><button id="cancel" class="quiet">${words.cancel}</button></main>
<script>
pay.onclick = () => parent.postMessage({ wallet: "authorized", details: ${JSON.stringify(details)} }, origin);
cancel.onclick = () => parent.postMessage({ wallet: "cancelled" }, origin);
</script>`,
    language,
  );
}

function checkoutPage({ query }: GuestCall) {
  const language = query.locale === "es_US" ? "es" : "en";
  const words = WORDS[language];
  const button = (label: string, data: string) =>
    `<button class="quiet" onclick="tell('${WebFuncName.CLICK_2_PAY}', ${data})">${label}</button>`;
  return page(
    "Click to Pay",
    `<main class="column"><h1>Click to Pay</h1><p>${words.choose} ${dollars(query.amount)}.</p>
${CARDS.map(({ label, transactionId }) => button(label, `{ transactionId: '${transactionId}' }`)).join("")}
${button(words.cancel, "{}")}</main>${tellScript(WebModules.MASTER_CARD)}`,
    language,
  );
}

const checkoutScript = () =>
  widget(`window.ClickToPay = {
  checkout({ amount }, onEnd) {
    const intro = isSpanish ? "${WORDS.es.choose}" : "${WORDS.en.choose}";
    const cards = ${JSON.stringify(CARDS)}.map(({ label, transactionId }) => ({ label, onPress: () => onEnd({ transactionId }) }));
    draw("Click to Pay", intro + " $" + amount + ".", cards);
  },
};`);

export default defineRoutes({
  "GET /partners/wallet/sheet": forGuests(applePaySheet),
  [`GET ${CLICK_TO_PAY}/checkout`]: forGuests(checkoutPage),
  [`GET ${CLICK_TO_PAY}/v2/lib.js`]: forGuests(checkoutScript),

  [`GET ${API_ROUTES.PAYMENTS.clickToPayToken}`]: ({ customer, query, site }): CheckoutData => {
    ownAccount(customer, query.accountIdentifier);
    return {
      clickToPayBaseUrl: `${site}${CLICK_TO_PAY}/checkout`,
      checkOutId: "quarvel",
      cartId: randomUUID(),
      allowedCardTypes: ["master", "visa", "amex", "discover"],
    };
  },

  [`POST ${API_ROUTES.PAYMENTS.clickToPayData}`]: ({ customer, body }) => {
    ownAccount(customer, body.accountIdentifier);
    const card = CARDS.find(({ transactionId }) => transactionId === body.transactionId);
    if (!card) return fail(404);
    return { paymentToken: randomUUID(), shortCardNumber: card.lastFour } satisfies ClickToPayCard;
  },
});
