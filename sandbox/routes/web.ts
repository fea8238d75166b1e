import { API_ROUTES } from "@quarvel/core/config/routes";
import { WebFuncName, WebModules } from "@quarvel/core/types";
import { capitalize } from "@quarvel/core/utils/pure";
import { lockNoticeOn } from "../data/account-lock/noticeOnSite";
import { newestBillOn } from "../data/bills/newestBill";
import { statementLinksOn } from "../data/bills/statementLinks";
import { contactPage } from "../data/conversations/contactPage";
import { protectionButtonOn } from "../data/protection/startButton";
import { supportLinks, titleInSearch } from "../data/search/searchSite";
import { shelfOf } from "../data/shop/site/sales";
import { shopOn } from "../data/shop/site/shopOn";
import { storesOn } from "../data/stores/sitePage";
import { messageButton, SEND } from "../data/web/messageButton";
import { hasServiceForm, serviceFormOn } from "../data/web/serviceForms";
import { SITE_ROOT, sitePages, siteTexts } from "../data/web/sitePages";
import { siteSignIn } from "../data/web/siteSignIn";
import { testLinks, testMessages } from "../data/web/testMessages";
import { testSteps } from "../data/web/testSteps";
import { signInButton, waysOnFrom } from "../data/web/waysOn";
import { usageMonthsOn } from "../data/wireless/usageMonths";
import type { Language } from "../frame/language";
import { escapeHtml, page } from "../frame/page";
import {
  type Answer,
  type Call,
  defineGuestRoutes,
  defineRoutes,
  fail,
  type GuestCall,
  type GuestRoutes,
} from "../frame/routes";
import { SESSION_COOKIE, sessionCookie } from "../frame/session";
import { defineShare } from "../frame/world";

/** Sections of the web site that answer any address below them. */
const SECTIONS = [
  "/acctmgmt",
  "/buy",
  "/deals",
  "/internet",
  "/legal",
  "/plans",
  "/prepaid",
  "/stores",
  "/support",
  "/wireless",
];
const DEEP_LINK = "/acctmgmt/deeplink";
const OLDER_DEEP_LINK = "/myquarvel/native/deepLink.html";

const inFocus = defineShare(() => ({ ban: "", ctn: "" }));

function sitePage(call: GuestCall, path: string): Answer {
  if (call.query.loginId !== undefined) return signInAt(call, path);
  const { language } = call;
  const known = sitePages[shelfOf(path)];
  const title = known?.title?.[language] ?? titleInSearch(path, language) ?? titleInAddress(path);
  const text = known?.text?.[language] ?? generalText(path, language);
  const content = [
    accountOn(call, path),
    path === "/support" ? supportPages(language) : "",
    protectionButtonOn(call, path),
    serviceFormOn(call, path),
    shopOn(call, path),
    storesOn(call, path),
  ].join("\n");
  return page(
    title,
    `<h1>${escapeHtml(title)}</h1>
<p>${escapeHtml(text)}</p>
<p><small>${escapeHtml(whoOf(call))}</small></p>
${lockNoticeOn(call, path)}
${content}
${signInOn(call, path)}
${waysOnFrom(path, banShownTo(call), language, content.trim() !== "")}
${messageButton(siteTexts[language].done, WebModules.OPINION_LAB_CLOSED, {}, "quiet")}
<script>${SEND} addEventListener("load", () => setTimeout(() => send({ module: "${WebModules.WEB_PAGE_LOADED}" })));</script>`,
    language,
  );
}

/** Guests sign in with the app. Where a session has ended, the site asks for itself. */
function signInOn(call: GuestCall, path: string): string {
  if (call.customer || !(path.startsWith("/acctmgmt") || hasServiceForm(path))) return "";
  return call.cookies[SESSION_COOKIE] ? siteSignIn(call) : signInButton(call.language, path);
}

const supportPages = (language: Language) =>
  supportLinks(language)
    .map(({ url, label }) => `<p><a href="${SITE_ROOT[language]}${url}">${escapeHtml(label)}</a></p>`)
    .join("\n");

function generalText(path: string, language: Language): string {
  const { account, advice, legal, offer } = siteTexts[language].otherPages;
  if (path.startsWith("/legal") || path.endsWith("/terms")) return legal;
  if (path.startsWith("/acctmgmt")) return account;
  return path.startsWith("/support") ? advice : offer;
}

/** "/acctmgmt/paperless-billing" → "Paperless billing" */
function titleInAddress(path: string): string {
  const words = (path.split("/").filter(Boolean).at(-1) ?? "Quarvel").replace(/[-_]|\.\w+$/g, " ").trim();
  return capitalize(words);
}

/** The account that the address names, else the one in focus. */
function accountShown(call: Omit<GuestCall, "customer"> & Pick<Call, "customer">) {
  const { accounts } = call.customer;
  const { selectedAcct } = call.query;
  // Who chooses another account on one page sees it on the next ones, too.
  if (selectedAcct) Object.assign(inFocus(call), { ban: selectedAcct, ctn: "" });
  const { ban: named } = inFocus(call);
  return accounts.find(({ ban }) => ban === named) ?? accounts[0];
}

const banShownTo = ({ customer, ...call }: GuestCall) =>
  (customer && accountShown({ ...call, customer })?.ban) || "";

/** What a page about bills or usage shows of the account, with its PDFs. */
function accountOn({ customer, ...call }: GuestCall, path: string): string {
  const world = customer && { ...call, customer };
  const account = world && accountShown(world);
  if (!account) return "";
  const buttons = statementLinksOn(path, world, account).map(({ label, value }) =>
    messageButton(label, WebModules.PDF, { functionName: WebFuncName.PDF_BILL, data: { value } }, "quiet"),
  );
  return [newestBillOn(path, world, account), usageMonthsOn(path, world, account), ...buttons].join("\n");
}

function whoOf(call: GuestCall): string {
  const { customer } = call;
  const texts = siteTexts[call.language];
  if (!customer) return texts.guest;
  return `${texts.signedIn.replace("{name}", customer.firstName)} · ${texts.account.replace("{ban}", banShownTo(call))}`;
}

/** Signs the web site in as the customer whose access token the app sends along. */
function signIn({ browser, customer, query, reply }: GuestCall, token = query.accessToken) {
  const owner = browser.tokens.get(token ?? "");
  if (owner && !customer) reply.setCookie(SESSION_COOKIE, sessionCookie(browser, owner, { cs: "L2" }));
}

/** The newer pages take the hand-off themselves, then show without any of it in their address. */
function signInAt(call: GuestCall, path: string): Answer {
  signIn(call);
  return call.reply.redirect(SITE_ROOT[call.language] + path + subjectQueryOf(call));
}

/** What a page is about; who the customer is does not stay in the address. */
const SUBJECTS = ["selectedAcct", "line", "addressId"];

function subjectQueryOf({ query }: GuestCall): string {
  const kept = Object.entries(query).filter(([name, value]) => value && SUBJECTS.includes(name));
  return kept.length > 0 ? `?${new URLSearchParams(kept as [string, string][])}` : "";
}

function handOff(call: GuestCall): Answer {
  signIn(call);
  const { passthroughUri = "", url = "" } = call.query;
  if (passthroughUri === "UrlRedirect") return redirectWithin(call, url);
  return call.reply.redirect(
    `${SITE_ROOT[call.language]}/acctmgmt/passthrough/${encodeURIComponent(passthroughUri)}${subjectQueryOf(call)}`,
  );
}

/**
 * Only to pages of this site, by their whole address: an open door would lend the carrier's name to anybody, and
 * "//evil.example" alone is another host. Who the customer is stays behind.
 */
function redirectWithin({ site, reply }: GuestCall, target = ""): Answer {
  const url = URL.parse(target, site);
  if (!url || url.origin !== site) return fail(400, { message: "Not a page of this site" });
  url.searchParams.delete("accessToken");
  return reply.redirect(url.href);
}

/** Recognises the customer, and leads on to the page that the app has asked for. */
function loginPlatform(call: GuestCall): Answer {
  const { target } = call.query;
  signIn(call, URL.parse(target ?? "", call.site)?.searchParams.get("accessToken") ?? "");
  return redirectWithin(call, target);
}

/** The older self-service pages live behind one address and read what to show from behind the "#". */
const olderPages = (call: GuestCall) =>
  page(
    "Quarvel",
    `<h1 id="title">myQuarvel</h1>
<p>${escapeHtml(whoOf(call))}</p>
${messageButton(siteTexts[call.language].done, WebModules.OPINION_LAB_CLOSED)}
<script>${SEND}
const [route, query] = location.hash.slice(1).split("?");
const parameters = new URLSearchParams(query);
const action = route.startsWith("/passthrough/") ? route.slice(13) : parameters.get("passthroughUri");
history.replaceState(null, "", "#" + route);
if (action === "UrlRedirect") {
  const target = new URL(parameters.get("url") || "/", location.href);
  if (target.origin === location.origin) location.replace(target);
} else if (action) location.replace("/acctmgmt/passthrough/" + encodeURIComponent(action));
</script>`,
    call.language,
  );

function survey({ query, ...call }: GuestCall): Answer {
  const language = query.lang === "es" ? "es" : call.language;
  const texts = siteTexts[language];
  return page(
    texts.surveyTitle,
    `<h1>${texts.surveyTitle}</h1>
<p>${texts.surveyText}</p>
<form onsubmit="event.preventDefault(); send({ module: '${WebModules.OPINION_LAB_CLOSED}' })">
<label for="answer">${texts.surveyLabel}</label>
<input id="answer" required>
<button>${texts.surveySend}</button>
</form>
<script>${SEND}</script>`,
    language,
  );
}

/** One button for each message that the app understands, one that it does not, and links that it takes over. */
function testPage(): Answer {
  const buttons = Object.entries({ ...testMessages, nobodyServesThis: {} }).map(([name, message]) => {
    const module = WebModules[name as keyof typeof WebModules] ?? name;
    return messageButton(module, module, {
      ...message,
      errorCallbackName: "showAnswer",
      callbackName: "showAnswer",
    });
  });
  const links = testLinks.map(
    ({ label, url }) => `<p><a href="${escapeHtml(url)}">${escapeHtml(label)}</a></p>`,
  );
  return page(
    "Messages to the app",
    `<h1>Messages to the app</h1>
<p role="status" id="answer">No answer yet</p>
${buttons.join("\n")}
<h2>Links into the app</h2>
${links.join("\n")}
<h2>Within this page</h2>
${testSteps}
<script>${SEND}
function showAnswer(answer) { document.getElementById("answer").textContent = JSON.stringify(answer); }
</script>`,
  );
}

/** On a phone these links open the app. In a browser tab they lead to it; inside the app's own browser they are pages. */
function deepLink(call: GuestCall, path: string): Answer {
  const { headers, query, reply } = call;
  if (headers["sec-fetch-dest"] !== "document") {
    // The app adds the link's own parameters to its address, so the action may come twice.
    const [action = ""] = [query.action].flat();
    return sitePage(call, `/acctmgmt/passthrough/${encodeURIComponent(action)}`);
  }
  const link = `http://${headers.host}${path}?${new URLSearchParams(query)}`;
  return reply.redirect(`/?link=${encodeURIComponent(link)}`);
}

const site: Record<string, (call: GuestCall) => Answer> = {
  ...Object.fromEntries(
    SECTIONS.flatMap((section) => [
      [section, (call: GuestCall) => sitePage(call, section)],
      [
        `${section}/*`,
        (call: GuestCall) => sitePage(call, `${section}/${call.params["*"].replace(/\/$/, "")}`),
      ],
    ]),
  ),
  "/acctmgmt/NativeWebHandoff": handOff,
  [DEEP_LINK]: (call) => deepLink(call, SITE_ROOT[call.language] + DEEP_LINK),
  "/support/contact-us": (call) =>
    call.query.loginId === undefined ? contactPage(call) : signInAt(call, "/support/contact-us"),
  "/survey/app-feedback": survey,
  "/my": olderPages,
};

/** The site speaks the language of the address, whatever the app's own is. */
const siteIn = (language: Language): GuestRoutes =>
  Object.fromEntries(
    Object.entries(site).map(([path, show]) => [
      `GET ${SITE_ROOT[language]}${path}`,
      (call) => show({ ...call, language }),
    ]),
  );

const webSite = defineGuestRoutes({
  ...siteIn("en"),
  ...siteIn("es"),
  "GET /myquarvel/index-native.html": olderPages,
  [`GET ${OLDER_DEEP_LINK}`]: (call) => deepLink(call, OLDER_DEEP_LINK),
  "GET /orvane/redirect": loginPlatform,
  "GET /web-test": testPage,
  // Pages without a Spanish edition of their own.
  "GET /es-us/*": (call) => {
    signIn(call);
    const query = new URLSearchParams({ ...call.query, lang: "es" });
    return redirectWithin(call, `${call.site}/${call.params["*"]}?${query}`);
  },
});

const takeFocus = (call: Call) =>
  Object.assign(inFocus(call), { ban: call.account.ban, ctn: call.line?.ctn ?? "" });

export default defineRoutes({
  ...webSite,
  [`POST ${API_ROUTES.ACCOUNT_INFOCUS.webApi}`]: takeFocus,
  [`POST ${API_ROUTES.ACCOUNT_INFOCUS.feed}`]: takeFocus,
});
