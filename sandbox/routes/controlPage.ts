/*
 * Builds the page on which a person sets up the sandbox by hand. The server writes the forms with
 * the current choices already selected; a script in the page then posts what is chosen to the
 * sandbox's control routes. Option values are therefore a contract between three places: the
 * tables of choices, the script, and the routes that receive them. After saving, letting time pass
 * or starting afresh the script opens the app, while the other buttons report their outcome on the
 * page.
 */
import { type CallScript, callScripts } from "../data/call-assistant/scripts";
import { customers } from "../data/customers";
import type { FlagSetName } from "../data/flags/flagSets";
import { editorOf } from "../data/home/hurriedEditor";
import { promotionChoiceOf } from "../data/home/promotion";
import { phoneOf } from "../data/phone";
import { colorsInStock, fiberPlansSold } from "../data/shop/stock";
import { DAY_MS } from "../frame/clock";
import { lagOf } from "../frame/lag";
import { escapeHtml, page } from "../frame/page";
import { defineGuestRoutes, type GuestCall } from "../frame/routes";
import { type TryOut, tryOuts } from "../frame/tryOuts";

/**
 * Being a Record over FlagSetName, this has to name each flag set, or it does not compile. The key
 * is what the script posts as set.
 */
const GENERATIONS: Record<FlagSetName, string> = {
  newest: "Newest: today's home page and tabs",
  new: "New: the dynamic home page",
  legacy: "Legacy: the classic home page",
};
/**
 * Form values are text, so the keys are the words "false" and "true". The page picks the current
 * one with String(isRunning), and the script turns it back by comparing with "true".
 */
const PROMOTIONS = { false: "None", true: "One, shown twice after signing in" };
const EDITORS = {
  false: "With care",
  true: "In a hurry: empty sections, a card twice, pictures that are gone (newest and legacy)",
};
/**
 * Reversed against its flag, which hides the tools: "true" here means that the flag is false. Both
 * the script and the page's selection negate it, and have to go on doing so together.
 */
const TOOLS = { false: "Hidden, as for customers", true: "On the welcome page" };
const CONNECTIONS = { wifi: "Wi-Fi", cellular: "Mobile data", none: "None" };

/**
 * The keys are the values of phone.esim, posted as they are along with the phone's other fields.
 */
const ESIM = { installs: "Installs it", refuses: "Refuses to install it", none: "Has no room for one" };

/**
 * Only "password" makes the script send isPasswordChanged, which clears the saved tokens as well
 * as the sessions. With "age" the tokens stay.
 */
const SESSION_ENDS = { age: "It has lasted too long", password: "The password was changed elsewhere" };

/**
 * The keys are spans in milliseconds, which become text as option values; the script makes numbers
 * of them again before it posts advanceMs.
 */
const LATER = {
  [DAY_MS]: "A day later",
  [4 * DAY_MS]: "Four days later: what was ordered has come",
  [31 * DAY_MS]: "A month later: there is another bill",
};

/**
 * Lists every line of every account of every customer, so a new customer shows up without a change
 * here. The empty value comes first and stands for a phone that does not know its number.
 */
const ownNumbers = (): [string, string][] => [
  ["", "Unknown"],
  ...customers.flatMap(({ userId, accounts }) =>
    accounts.flatMap(({ lines }) =>
      lines.map(({ ctn, name }): [string, string] => [ctn, `${ctn} · ${name} (${userId})`]),
    ),
  ),
];

/**
 * A script without a callerName is still offered, as "Nobody known" with its key in brackets. The
 * key is what gets posted, so two nameless callers stay distinct.
 */
const callers = () =>
  Object.entries(callScripts as Record<string, CallScript>).map(
    ([name, { callerName = "Nobody known" }]): [string, string] => [name, `${callerName} (${name})`],
  );

/**
 * Marks the option whose value equals chosen exactly, which is why callers turn booleans into text
 * first. If nothing matches, as with "" for most lists here, the browser shows the first option.
 * Only the words are escaped: name, label and values have to be fit for HTML as they come.
 */
function select(name: string, label: string, choices: [string, string][], chosen: string) {
  const options = choices.map(
    ([value, words]) =>
      `<option value="${value}"${value === chosen ? " selected" : ""}>${escapeHtml(words)}</option>`,
  );
  return `<label for="${name}">${label}</label><select id="${name}" name="${name}">${options.join("")}</select>`;
}

/**
 * The text in whenEmpty is only a placeholder. A field left empty shows it but submits "", so
 * "Unknown" never arrives as a value.
 */
const input = (name: string, label: string, value = "", whenEmpty = "Unknown") =>
  `<label for="${name}">${label}</label><input id="${name}" name="${name}" value="${escapeHtml(String(value))}" placeholder="${whenEmpty}" spellcheck="false">`;

/**
 * With user-select: all on dt, one click selects a whole value to try out, ready for copying.
 */
const STYLE = `<style>
details { margin-bottom: 8px; }
summary { min-height: 44px; padding: 10px 0; font-weight: 500; color: var(--title); cursor: pointer; }
dl { margin: 0 0 16px; }
dt { font-variant-numeric: tabular-nums; overflow-wrap: anywhere; user-select: all; color: var(--title); }
dd { margin: 0 0 8px; font-size: 0.875rem; color: var(--quiet); }
</style>`;

/**
 * Folds each group of values under its title, so that the long list stays closed until it is
 * wanted. Value and effect are both escaped, and may contain any characters.
 */
const tryOutList = ({ title, entries }: TryOut) =>
  `<details><summary>${escapeHtml(title)}</summary><dl>${entries
    .map(([value, effect]) => `<dt>${escapeHtml(value)}</dt><dd>${escapeHtml(effect)}</dd>`)
    .join("")}</dl></details>`;

/**
 * Runs in the browser, and finds its forms by number: 0 the settings, 1 the call, 2 the session, 3
 * the stock, 4 the clock. A form added or moved in the page shifts these. In the first form, every
 * field not picked out by name goes to the phone route, so a new setting needs its name in that
 * list. The app opens only once all posts have succeeded, though some may have taken effect when
 * another fails. As this is a template literal, a backtick or a dollar sign with a brace would be
 * read on the server.
 */
const SCRIPT = `const post = async (what, body) => {
  const headers = { "content-type": "application/json" };
  const answer = await fetch("/sandbox/" + what, { method: "POST", headers, body: JSON.stringify(body) });
  if (!answer.ok) throw new Error(what);
};
const thenOpen = (address, change) => async (event) => {
  event.preventDefault();
  try {
    await change();
    location.href = address;
  } catch {
    document.querySelector("[role=alert]").textContent = "The sandbox does not answer. Is it still running?";
  }
};
document.forms[0].onsubmit = thenOpen("/", () => {
  const { set, promotion, editor, tools, lag, ...phone } = Object.fromEntries(new FormData(document.forms[0]));
  const flags = { SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL: tools !== "true" };
  return Promise.all([post("flags", { set, flags }), post("promotion", { isRunning: promotion === "true" }), post("editor", { isInHurry: editor === "true" }), post("phone", phone), post("lag", { seconds: Number(lag) })]);
});
document.getElementById("call").onclick = async () => {
  const { script } = Object.fromEntries(new FormData(document.forms[1]));
  const headers = { "content-type": "application/json" };
  const answer = await fetch("/sandbox/calls", { method: "POST", headers, body: JSON.stringify({ script }) });
  const { links = {} } = answer.ok ? await answer.json() : {};
  const place = document.getElementById("live-activity");
  const words = answer.ok ? "Nobody screens this call: the line is suspended, the assistant is off or paused, or its topic is rejected." : "Sign in first, as a customer with a phone.";
  place.replaceChildren(...(Object.keys(links).length ? [] : [words]));
  for (const [flow, href] of Object.entries(links)) {
    place.append(Object.assign(document.createElement("a"), { href, textContent: flow }), " ");
  }
};
document.getElementById("end-session").onclick = async () => {
  const { why } = Object.fromEntries(new FormData(document.forms[2]));
  const place = document.getElementById("session");
  try {
    await post("session-end", { isPasswordChanged: why === "password" });
    place.textContent = "It has ended. Go on in the tab with the app.";
  } catch {
    place.textContent = "The sandbox does not answer. Is it still running?";
  }
};
document.getElementById("sell-out").onclick = async () => {
  const { sku } = Object.fromEntries(new FormData(document.forms[3]));
  const place = document.getElementById("stock");
  try {
    await post("sold-out", { sku });
    place.textContent = "It has sold out. Go on in the tab with the app.";
  } catch {
    place.textContent = "The sandbox does not answer. Is it still running?";
  }
};
document.getElementById("later").onclick = thenOpen("/", () => {
  const { advanceMs } = Object.fromEntries(new FormData(document.forms[4]));
  return post("clock", { advanceMs: Number(advanceMs) });
});
document.getElementById("afresh").onclick = thenOpen("/", async () => {
  await post("reset", {});
  localStorage.clear();
  sessionStorage.clear();
  for (const cookie of document.cookie.split(";")) document.cookie = cookie.split("=")[0] + "=; Path=/; Max-Age=0";
});`;

/**
 * Reads the state of the calling browser anew for each request, so a reload shows what the control
 * routes have changed in the meantime.
 */
function controlPage(call: GuestCall) {
  const phone = phoneOf(call);
  // The script has to stay behind the main element, because it looks up forms and buttons as soon
  // as it runs. Buttons inside the later forms have type="button", or a click would submit the
  // form and reload the page; the one without a type submits the settings, which the script
  // intercepts. The status paragraphs are found by their ids.
  return page(
    "myQuarvel sandbox",
    `${STYLE}<main class="column">
<h1>Sandbox</h1>
<p>What you choose here holds for this browser, until the sandbox restarts.</p>
<form>
${select("set", "Generation of the app", Object.entries(GENERATIONS), call.flagSet)}
${select("promotion", "Promotion over the home page", Object.entries(PROMOTIONS), String(promotionChoiceOf(call).isRunning))}
${select("editor", "The home page is edited", Object.entries(EDITORS), String(editorOf(call).isInHurry))}
${select("tools", "Testers' tools", Object.entries(TOOLS), String(!call.flags.SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL))}
<h2>The phone</h2>
${select("ownNumber", "Its own number", ownNumbers(), phone.ownNumber)}
${select("connection", "Connection", Object.entries(CONNECTIONS), phone.connection)}
${select("esim", "What it does with an eSIM", Object.entries(ESIM), phone.esim)}
${input("wifiName", "Wi-Fi name", phone.wifiName, "That of the customer's home")}
${input("ipAddress", "Address in the Wi-Fi", phone.ipAddress)}
${input("pushToken", "Push token", phone.pushToken)}
<h2>The carrier</h2>
${input("lag", "The carrier's systems lag by … seconds", String(lagOf(call).seconds), "0")}
<p role="alert"></p>
<button>Save and open the app</button>
</form>
<h2>A call comes in</h2>
<p>The call assistant answers it. The links are those of the phone's live view of the call. They open the app in this tab, and each tab has a sign-in of its own: open this page in the one that is signed in.</p>
<form>
${select("script", "Who calls", callers(), "")}
<button type="button" class="quiet" id="call">Call the customer</button>
</form>
<p id="live-activity" role="status"></p>
<h2>The session ends</h2>
<p>While the app is open in another tab. It notices at the next thing that it asks for.</p>
<form>
${select("why", "Because", Object.entries(SESSION_ENDS), "")}
<button type="button" class="quiet" id="end-session">End the session</button>
</form>
<p id="session" role="status"></p>
<h2>A color sells out, or a plan is gone</h2>
<p>While its page is open in another tab. Choose the phone there first, and put it into the cart afterwards.</p>
<form>
${select("sku", "Which", [...colorsInStock(call), ...fiberPlansSold(call).map(({ id, name }): [string, string] => [id, name])], "")}
<button type="button" class="quiet" id="sell-out">Sell it out</button>
</form>
<p id="stock" role="status"></p>
<h2>Time passes</h2>
<p>At the carrier's, and in the app as soon as it is loaded anew. This device's own clock stays.</p>
<form>
${select("advanceMs", "It becomes", Object.entries(LATER), "")}
<button type="button" class="quiet" id="later">Let time pass</button>
</form>
<h2>To try things out</h2>
${tryOuts.map(tryOutList).join("\n")}
<h2>From the beginning</h2>
<p>Signs you out, undoes all that you paid, changed and chose, and opens the app as if newly installed.</p>
<button class="quiet" id="afresh">Start afresh</button>
</main>
<script>${SCRIPT}</script>`,
  );
}

/** Where a person chooses what tests choose by the control routes. */
export default defineGuestRoutes({ "GET /sandbox": controlPage });
