/*
 * Plays the bank-linking provider together with the app's own calls around it. The script draws a
 * list of banks, a chosen bank leads to the sign-in page, and that page tells the app a
 * transaction URL that ends in the bank's id. The payment data route finds the bank again from
 * that ending, so nothing is stored between the steps. The script, the page and the last route
 * must therefore agree on the ids in BANKS.
 */
import { randomUUID } from "node:crypto";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { WebFuncName, WebModules } from "@quarvel/core/types";
import { type LinkedAccount, TrustlyStatusCode } from "@quarvel/features/payments/model";
import { tellScript, widget } from "../data/partners/widget";
import { ownAccount } from "../frame/guards";
import { page } from "../frame/page";
import { defineRoutes, fail, forGuests, type GuestCall } from "../frame/routes";

/**
 * The browser scripts below get these codes written in as values, because text sent to a page
 * cannot use the imported enum.
 */
const { SUCCESS_STATUS, CANCEL_STATUS, ERROR_STATUS } = TrustlyStatusCode;
/**
 * Stands in the route paths and also in the URLs handed to the browser, so the two move together.
 */
const PROVIDER = "/partners/bank-link";

/** Stillwater signs its customers in and never sends their account; the provider cannot reach Granite. */
const BANKS = [
  { id: "harbor", name: "Harbor Bank", account: { accountType: "Checking", lastFour: "5512" } },
  { id: "prairie", name: "Prairie Credit Union", account: { accountType: "Savings", lastFour: "8047" } },
  { id: "stillwater", name: "Stillwater Savings", account: undefined },
  { id: "granite", name: "Granite Trust", account: undefined },
] as const;

const WORDS = {
  en: {
    intro: "Sign in to share an account with Quarvel. Any name and password will do.",
    user: "Username",
    password: "Password",
    signIn: "Sign in",
    cancel: "Cancel",
  },
  es: {
    intro: "Inicia sesión para compartir una cuenta con Quarvel. Sirve cualquier nombre y contraseña.",
    user: "Usuario",
    password: "Contraseña",
    signIn: "Iniciar sesión",
    cancel: "Cancelar",
  },
};

/**
 * The script is written anew for each request, with the site's own address in its links. Just the
 * id and name of each bank go into it, not the account. Granite closes with the error status
 * straight away, while the others hand their sign-in URL to onSignIn.
 */
const providerScript = ({ site }: GuestCall) =>
  widget(`window.BankLink = {
  establish(request, { isRounded, onSignIn, onClose }) {
    if (!isRounded) document.body.style.setProperty("--radius", "8px");
    const banks = ${JSON.stringify(BANKS.map(({ id, name }) => ({ id, name })))}.map(({ id, name }) => {
      const url = "${site}${PROVIDER}/oauth/login?" + new URLSearchParams({ bank: id, lang: isSpanish ? "es" : "en" });
      return { label: name, onPress: () => (id === "granite" ? onClose({ statusCode: ${ERROR_STATUS} }) : onSignIn({ url })) };
    });
    draw(
      isSpanish ? "Elige tu banco" : "Choose your bank",
      isSpanish ? "Quarvel nunca ve tu contraseña." : "Quarvel never sees your password.",
      [...banks, { label: isSpanish ? "Ahora no" : "Not now", onPress: () => onClose({ statusCode: ${CANCEL_STATUS} }), isQuiet: true }],
    );
  },
};`);

function signInPage({ query, site }: GuestCall) {
  // The bank has to be a known one before its name is written into the page.
  const bank = BANKS.find(({ id }) => id === query.bank);
  if (!bank) return fail(404);
  // Any language but "es", or none, gives the English page.
  const language = query.lang === "es" ? "es" : "en";
  const words = WORDS[language];
  // For Harbor Bank the URL ends in "/transactions/harbor", and that last part is what the payment
  // data route looks for.
  const outcome = {
    statusCode: SUCCESS_STATUS,
    pwmbTransactionUrl: `${site}${PROVIDER}/transactions/${bank.id}`,
  };
  // preventDefault keeps the browser from sending the form, so the typed name and password stay in
  // the page and just the outcome is told. Cancel is a plain button, so it tells the app without
  // submitting or asking for the required fields.
  return page(
    bank.name,
    `<main class="column"><h1>${bank.name}</h1><p>${words.intro}</p>
<form>
<label for="user">${words.user}</label><input id="user" autocomplete="off" required>
<label for="password">${words.password}</label><input id="password" type="password" autocomplete="off" required>
<button>${words.signIn}</button>
<button type="button" class="quiet" onclick="tell('${WebFuncName.TRUSTLY_CLOSE}')">${words.cancel}</button>
</form></main>
${tellScript(WebModules.TRUSTLY)}
<script>document.forms[0].onsubmit = (event) => {
  event.preventDefault();
  tell("${WebFuncName.TRUSTLY_SUCCESS}", ${JSON.stringify(outcome)});
};</script>`,
    language,
  );
}

export default defineRoutes({
  [`GET ${PROVIDER}/link.js`]: forGuests(providerScript),
  [`GET ${PROVIDER}/oauth/login`]: forGuests(signInPage),

  // Both ids are random for each request and are not kept, so no later step here compares them.
  [`POST ${API_ROUTES.PAYMENTS.trustlyRequestSignature}`]: () => ({
    accessId: "quarvel",
    merchantReference: randomUUID(),
    requestSignature: randomUUID(),
  }),

  [`POST ${API_ROUTES.PAYMENTS.getTrustlyPaymentData}`]: (call) => {
    // The returned account is not used: the call stands here to check the identifier before any
    // bank data is given out.
    ownAccount(call.customer, call.body.accountIdentifier);
    // The slash makes the id match as a whole last segment. A missing URL turns into the text
    // "undefined", which fits no bank.
    const bank = BANKS.find(({ id }) => String(call.body.pwmbTransactionUrl).endsWith(`/${id}`));
    // Covers an unknown bank and also one without an account: Stillwater can be signed in to, but
    // ends here with 404.
    if (!bank?.account) return fail(404);
    const { accountType, lastFour } = bank.account;
    // Harbor's "5512" goes out as "******5512".
    const masked = { bankAccountNumber: `******${lastFour}`, routingNumber: "*****0021" };
    return {
      bankName: bank.name,
      bankAccount: { accountType, ...masked, linkToken: randomUUID() },
    } satisfies LinkedAccount;
  },
});
