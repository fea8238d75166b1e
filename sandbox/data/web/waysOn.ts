/*
 * Turns the path of a page into HTML buttons that lead on from it, and offers a chat or a sign-in
 * by messages to the app. A path is looked up in WAYS, and each way found becomes a link: a site
 * path gets the root of the guest's language, any other address stays as it is. Links about
 * payment also carry the account's number. The chat button comes last, and only on pages that do
 * nothing themselves.
 */
import { NativeUrl, WebFuncName, WebModules } from "@quarvel/core/types";
import { type Language, type Localized, speaking } from "../../frame/language";
import { escapeHtml } from "../../frame/page";
import { BILL_PAGE } from "../bills/services";
import { addOns as soldAddOns } from "../shop/catalogue/plans";
import { messageButton } from "./messageButton";
import { SITE_ROOT } from "./sitePages";
import { testMessages } from "./testMessages";

/**
 * One button: its words in both languages and its target. The same object may serve several pages.
 */
interface Way {
  label: Localized;
  /** A page of this site, or a place in the app. */
  to: string;
}

const pay: Way = { label: { en: "Pay your bill", es: "Pagar tu factura" }, to: NativeUrl.PAYMENT };
/**
 * This target already has a query, so the account's number must be joined to it with "&", not "?".
 */
const laterDay: Way = {
  label: { en: "Choose a later day", es: "Elegir otro día" },
  to: `${NativeUrl.PAYMENT}?needs=moreTime`,
};
const autopay: Way = { label: { en: "Manage AutoPay", es: "Administrar AutoPay" }, to: NativeUrl.AUTOPAY };
const internet: Way = {
  label: { en: "See my internet", es: "Ver mi internet" },
  to: NativeUrl.INTERNET_DASHBOARD_PAGE,
};
const fiber: Way = {
  label: { en: "Check your address for fiber", es: "Buscar fibra en tu dirección" },
  to: NativeUrl.FIBER,
};
const velora: Way = { label: { en: "See Velora", es: "Ver Velora" }, to: NativeUrl.VELORA };
const bill: Way = { label: { en: "See your bill", es: "Ver tu factura" }, to: BILL_PAGE };
/**
 * Begins with a slash and has no language in it; waysOnFrom puts the site root before it.
 */
const refill: Way = { label: { en: "Add money", es: "Recargar saldo" }, to: "/acctmgmt/prepaid" };
const phones: Way = { label: { en: "See phones", es: "Ver teléfonos" }, to: "/buy/phones" };
const plans: Way = { label: { en: "See plans", es: "Ver planes" }, to: "/buy/plans" };
const addOns: Way = { label: { en: "See add-ons", es: "Ver complementos" }, to: "/buy/add-ons" };
const protection: Way = {
  label: { en: "Choose protection", es: "Elegir protección" },
  to: "/acctmgmt/wireless/device-protection",
};

const appointment: Way = {
  label: { en: "See my visit", es: "Ver mi visita" },
  to: NativeUrl.TECHNICIAN_APPOINTMENT,
};
const cases: Way = { label: { en: "See my cases", es: "Ver mis casos" }, to: NativeUrl.CASE_DETAILS };
const locations: Way = {
  label: { en: "See the map", es: "Ver el mapa" },
  to: NativeUrl.DEVICE_LOCATIONS,
};
const activate: Way = {
  label: { en: "Activate your line", es: "Activar tu línea" },
  to: "/acctmgmt/wireless/activate",
};

/**
 * Keys are whole paths without the language root, and only an exact match counts:
 * "/acctmgmt/billing" says nothing for the pages below it. The order in a list is the order of the
 * buttons. The add-on pages are spread in last, so they would replace an entry of the same path
 * above.
 */
const WAYS: Record<string, Way[]> = {
  "/acctmgmt/billandpay": [pay, autopay],
  "/acctmgmt/billandpay/arrangement": [laterDay, pay],
  "/acctmgmt/billandpay/autopay": [autopay],
  "/acctmgmt/billandpay/payment": [pay],
  "/acctmgmt/billing": [pay, autopay],
  "/acctmgmt/billing/mybillingcenter": [autopay],
  "/acctmgmt/internet": [internet],
  "/acctmgmt/internet/dsl": [fiber],
  "/acctmgmt/passthrough/makepayment": [pay],
  "/acctmgmt/wireless/locations": [locations],
  "/buy/add-a-line": [phones, plans],
  "/internet": [fiber, velora],
  "/plans": [plans],
  "/plans/international": [addOns],
  "/plans/international-day-pass": [addOns],
  "/plans/wireless": [plans],
  "/prepaid": [refill, phones],
  "/support/appointments": [appointment],
  "/support/cases": [cases],
  "/support/change-your-wi-fi-password": [internet],
  "/support/data-usage": [plans],
  "/support/international-roaming": [addOns],
  "/support/internet": [internet],
  "/support/internet-outages": [internet],
  "/support/outages": [internet],
  "/support/set-up-your-esim": [activate],
  "/support/understand-your-bill": [bill],
  "/wireless": [phones, plans],
  "/wireless/device-protection": [protection],
  "/wireless/travel": [addOns],
  "/wireless/travel-pass": [addOns],
  ...Object.fromEntries(Object.values(soldAddOns).map(({ path }) => [path, [addOns]])),
};

/**
 * Where the subject of a page, and of the account that it shows, is looked after besides. One that does nothing itself leads
 * to somebody who can help, too.
 */
export function waysOnFrom(path: string, ban: string, language: Language, doesSomething: boolean): string {
  // A path without an entry gives no links, which leaves at most the chat button.
  const links = (WAYS[path] ?? []).map(({ label, to }) => {
    // Compared by target, so any way that leads to one of these three addresses counts as being
    // about the account.
    const isAboutAccount = [pay, laterDay, autopay].some((way) => way.to === to);
    // With ban 123, pay ends in "?ban=123" and laterDay in "?needs=moreTime&ban=123". An empty ban
    // adds nothing.
    const ofAccount = ban && isAboutAccount ? `${to.includes("?") ? "&" : "?"}ban=${ban}` : "";
    const address = (to.startsWith("/") ? SITE_ROOT[language] + to : to) + ofAccount;
    return `<p><a class="button" href="${address}">${escapeHtml(label[language])}</a></p>`;
  });
  // The chat is "quiet" beside other links, and takes the default look when it is the only button.
  // For "/support/cases" with doesSomething false, the link to the cases comes first and a quiet
  // chat button follows.
  const chat = doesSomething ? "" : chatButton(language, links.length > 0 ? "quiet" : "");
  return [...links, chat].join("\n");
}

/** The app signs the guest in and opens this page anew. */
export const signInButton = (language: Language, path: string) =>
  messageButton(speaking({ language })("Sign in", "Iniciar sesión"), WebModules.LOGIN, {
    functionName: WebFuncName.LOGIN,
    params: SITE_ROOT[language] + path,
  });

/**
 * Sends the shared sample message. Without a look, the empty default is handed on.
 */
export const chatButton = (language: Language, look = "") =>
  messageButton(
    speaking({ language })("Chat with us", "Chatea con nosotros"),
    WebModules.OPEN_CHAT,
    testMessages.OPEN_CHAT,
    look,
  );
