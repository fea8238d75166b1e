/*
 * Signs customers in and looks after their access tokens. The page from `GET /signin` posts its
 * form to `POST /signin`, then hands the credentials to the window that opened or framed it.
 * Tokens live in the browser record's `tokens` map, each leading to a sign-in that names the user.
 * Refreshing looks a token up there and issues another one, and revoking passes it to `revoke`.
 */
import { randomUUID } from "node:crypto";
import { type Customer, customerPassword, customers, PUBLISHED_PASSWORD } from "../data/customers";
import { customerWith } from "../data/sign-in/customerWith";
import { signInTexts } from "../data/sign-in/texts";
import { type Browser, revoke, type SignIn } from "../frame/browsers";
import { escapeHtml, page } from "../frame/page";
import { defineGuestRoutes, fail } from "../frame/routes";

/**
 * One button per demo customer. The page's script reads `data-demo` to fill in the user ID, and
 * `about` is escaped because it is put straight into HTML.
 */
const demoAccounts = () =>
  customers
    .map(
      ({ userId, about }) =>
        `<button class="row" data-demo="${userId}">${userId} <small lang="en">${escapeHtml(about)}</small></button>`,
    )
    .join("\n");

/** A password that whoever runs the sandbox has chosen stays out of the page. */
const demoPassword = () => (customerPassword() === PUBLISHED_PASSWORD ? PUBLISHED_PASSWORD : "");

/** The carrier's sign-in page. The phone's native host shows it, the browser's stand-in frames it. */
export default defineGuestRoutes({
  "GET /signin": ({ headers }) => {
    // Only the start of the header counts: "es-MX,en" gives Spanish, while "en,es" or no header
    // gives English.
    const language = headers["accept-language"]?.startsWith("es") ? "es" : "en";
    const texts = signInTexts[language];
    // In the script, `||=` keeps a password that is already typed when a demo row is pressed. The
    // submit button must stay the form's first button, since the script disables and enables
    // whichever comes first. It stays disabled after a success, because that path returns early.
    return page(
      texts.title,
      `<h1>${texts.title}</h1>
<p>${texts.lead}</p>
<form>
<label for="userId">${texts.userId}</label>
<input id="userId" name="userId" autocomplete="username" autocapitalize="none" spellcheck="false" required autofocus>
<label for="password">${texts.password}</label>
<input id="password" name="password" type="password" autocomplete="current-password" required>
<p role="alert"></p>
<button>${texts.submit}</button>
<button type="button" class="quiet" id="cancel">${texts.cancel}</button>
</form>
<h2>${texts.demoAccounts}</h2>
${demoAccounts()}
<script>
const form = document.forms[0];
const problem = document.querySelector("[role=alert]");
const tell = (message) => (window.opener ?? window.parent).postMessage(message, location.origin);
document.getElementById("cancel").onclick = () => tell({ type: "quarvel-signin-cancelled" });
addEventListener("keydown", ({ key }) => {
  if (key === "Escape") tell({ type: "quarvel-signin-cancelled" });
});
for (const row of document.querySelectorAll("[data-demo]")) row.onclick = () => {
  form.userId.value = row.dataset.demo;
  form.password.value ||= "${demoPassword()}";
  form.requestSubmit();
};
form.onsubmit = async (event) => {
  event.preventDefault();
  problem.textContent = "";
  form.querySelector("button").disabled = true;
  try {
    const answer = await fetch("/signin", {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify(Object.fromEntries(new FormData(form))),
    });
    if (answer.ok) return tell({ type: "quarvel-signin", credentials: await answer.json() });
    problem.textContent = answer.status === 401 ? ${JSON.stringify(texts.wrong)} : ${JSON.stringify(texts.failed)};
  } catch {
    problem.textContent = ${JSON.stringify(texts.failed)};
  }
  form.querySelector("button").disabled = false;
};
</script>`,
      language,
    );
  },

  "POST /signin": ({ browser, body }) => {
    const customer = customerWith(body);
    if (!customer) return fail(401, { message: "Not signed in" });
    return credentialsOf(browser, customer, { userId: customer.userId });
  },

  "POST /signin/refresh": ({ browser, body }) => {
    // A refresh needs both a token that this browser holds and a customer who still exists for it;
    // if either is gone, the answer is 401 and the user signs in again.
    const signIn = browser.tokens.get(body?.accessToken);
    const customer = customers.find(({ userId }) => userId === signIn?.userId);
    return signIn && customer
      ? credentialsOf(browser, customer, signIn)
      : fail(401, { message: "Sign in again" });
  },

  "POST /signin/revoke": ({ browser, body }) => ({ isRevoked: revoke(browser, body?.accessToken) }),
});

/**
 * Issues a fresh random token and records it before answering, so that it can be looked up as soon
 * as the client has it. A refresh passes the existing `SignIn` object on, so the new token leads
 * to the same sign-in.
 */
function credentialsOf(browser: Browser, { userId, accessId, ctn }: Customer, signIn: SignIn) {
  const accessToken = randomUUID();
  browser.tokens.set(accessToken, signIn);
  return { userId, accessId, accessToken, ctn };
}
