import type { Alert } from "@quarvel/features/home/flagship";
import { dayOf } from "../../frame/clock";
import type { Language, Localized } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { caseState, casesOf } from "../support/cases";
import { comingVisitsOf, type Visit } from "../support/visits";
import { linkToVisit } from "../support/visitWords";
import { reportsOf } from "./cardLink";
import { shortDay } from "./days";

interface Notice extends Pick<Alert, "iconName" | "severity"> {
  title: Localized;
  subtitle: Localized;
  url: string;
  pageParams?: Record<string, string>;
}

const both = (words: (language: Language) => string): Localized => ({ en: words("en"), es: words("es") });

function accountNotice({ status, hold, internet }: Account): Notice | undefined {
  if (status === "suspended" && !hold) {
    return {
      iconName: "ExclamationTriangle",
      severity: "urgent",
      title: internet
        ? { en: "Your internet is suspended", es: "Tu internet está suspendido" }
        : { en: "Your line is suspended", es: "Tu línea está suspendida" },
      subtitle: { en: "Pay your bill to turn it back on", es: "Paga tu factura para reactivar el servicio" },
      url: "/acctmgmt/passthrough/billandpay",
    };
  }
  if (status === "pastDue") {
    return {
      iconName: "PiggyBank",
      severity: "warning",
      title: { en: "Need more time to pay?", es: "¿Necesitas más tiempo para pagar?" },
      subtitle: {
        en: "Split this bill into up to three payments",
        es: "Divide esta factura en hasta tres pagos",
      },
      url: "/acctmgmt/billandpay/arrangement",
    };
  }
  if (status !== "new") return undefined;
  return {
    iconName: "Bill",
    severity: "info",
    title: { en: "Your first bill is on its way", es: "Tu primera factura está en camino" },
    subtitle: { en: "We’ll tell you when it’s ready", es: "Te avisaremos cuando esté lista" },
    url: "/support/first-bill",
  };
}

function when(call: Call, day: string): Localized {
  if (day === dayOf(call)) return { en: "today", es: "hoy" };
  if (day === dayOf(call, 1)) return { en: "tomorrow", es: "mañana" };
  return both(
    (language) => `${language === "es" ? "el" : "on"} ${shortDay(new Date(`${day}T12:00`), language)}`,
  );
}

/** "1 and 3 PM", "8 AM and 6 PM" */
function hours({ from, to }: Visit, and: string): string {
  const [start, end] = [Number.parseInt(from, 10), Number.parseInt(to, 10)];
  const half = (hour: number) => (hour < 12 ? " AM" : " PM");
  return `${start % 12 || 12}${half(start) === half(end) ? "" : half(start)} ${and} ${end % 12 || 12}${half(end)}`;
}

function visitNotice(call: Call, visit: Visit): Notice {
  const day = when(call, visit.day);
  const who =
    visit.kind === "buriedWire"
      ? { en: "Wire crew visit", es: "Visita del equipo de cableado" }
      : { en: "Technician visit", es: "Visita técnica" };
  return {
    iconName: "CalendarCheck",
    severity: "info",
    title: both((language) => `${who[language]} ${day[language]}`),
    subtitle: { en: `Between ${hours(visit, "and")}`, es: `Entre ${hours(visit, "y")}` },
    ...linkToVisit(visit),
  };
}

const caseNotices = (call: Call): Notice[] =>
  casesOf(call)
    .filter((each) => caseState(call, each) === "waitsForCustomer")
    .map(({ title, caseNumber }) => ({
      iconName: "Support",
      severity: "info",
      title: { en: "Your case needs a reply", es: "Tu caso necesita una respuesta" },
      subtitle: title,
      url: `native://caseDetails?caseNumber=${caseNumber}`,
    }));

const URGENCY = ["urgent", "warning", "info"];

/** What needs the customer today, the most urgent first. */
export function alertsOf(call: Call): Alert[] {
  const notices = [
    ...call.customer.accounts.flatMap((account) => accountNotice(account) ?? []),
    ...comingVisitsOf(call).map((visit) => visitNotice(call, visit)),
    ...caseNotices(call),
  ].sort((one, other) => URGENCY.indexOf(one.severity) - URGENCY.indexOf(other.severity));

  return notices.map(({ title, subtitle, url, pageParams, ...look }, cardIndex) => ({
    ...look,
    cardIndex,
    title: title[call.language],
    subtitle: subtitle[call.language],
    cta: { url, pageParams, requiresAuth: true },
    analytics: { linkClick: reportsOf("ALERTS_CARD", title.en, url, cardIndex + 1).linkClick },
  }));
}
