import { NativeUrl, WebModules } from "@quarvel/core/types";
import { type Language, type Localized, speaking } from "../../frame/language";
import { escapeHtml } from "../../frame/page";
import { messageButton } from "./messageButton";
import { SITE_ROOT } from "./sitePages";
import { testMessages } from "./testMessages";

interface Way {
  label: Localized;
  /** A page of this site, or a place in the app. */
  to: string;
}

const pay: Way = { label: { en: "Pay your bill", es: "Pagar tu factura" }, to: NativeUrl.PAYMENT };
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
const phones: Way = { label: { en: "See phones", es: "Ver teléfonos" }, to: "/buy/phones" };
const plans: Way = { label: { en: "See plans", es: "Ver planes" }, to: "/buy/plans" };
const addOns: Way = { label: { en: "See add-ons", es: "Ver complementos" }, to: "/buy/add-ons" };
const protection: Way = {
  label: { en: "Choose protection", es: "Elegir protección" },
  to: "/acctmgmt/wireless/device-protection",
};

/** By how an address begins; the longest beginning wins. */
const WAYS: Record<string, Way[]> = {
  "/acctmgmt/billandpay": [pay, autopay],
  "/acctmgmt/billing": [pay, autopay],
  "/acctmgmt/billing/mybillingcenter": [autopay],
  "/acctmgmt/passthrough/billandpay": [pay],
  "/acctmgmt/passthrough/makepayment": [pay],
  "/acctmgmt/internet": [internet],
  "/acctmgmt/internet/dsl": [fiber],
  "/buy": [phones, plans],
  "/buy/tech-support": [],
  "/internet": [fiber, velora],
  "/internet/moving": [],
  "/plans": [plans],
  "/plans/international": [addOns],
  "/support/data-usage": [plans],
  "/support/internet": [internet],
  "/support/outages": [internet],
  "/wireless": [phones, plans],
  "/wireless/add-ons": [addOns],
  "/wireless/device-protection": [protection],
  "/wireless/travel": [addOns],
};

function waysFrom(path: string): Way[] {
  const known = Object.keys(WAYS).filter((beginning) => path.startsWith(beginning));
  const longest = known.reduce((one, other) => (other.length > one.length ? other : one), "");
  return WAYS[longest] ?? [];
}

/** Where a page's subject is looked after besides. One that does nothing itself leads to somebody who can help, too. */
export function waysOnFrom(path: string, language: Language, doesSomething: boolean): string {
  const ways = doesSomething ? (WAYS[path] ?? []) : waysFrom(path);
  const links = ways.map(({ label, to }) => {
    const address = to.startsWith("/") ? SITE_ROOT[language] + to : to;
    return `<p><a class="button" href="${address}">${escapeHtml(label[language])}</a></p>`;
  });
  const chat = doesSomething ? "" : chatButton(language, links.length > 0 ? "quiet" : "");
  return [...links, chat].join("\n");
}

export const chatButton = (language: Language, look = "") =>
  messageButton(
    speaking({ language })("Chat with us", "Chatea con nosotros"),
    WebModules.OPEN_CHAT,
    testMessages.OPEN_CHAT,
    look,
  );
