/*
 * Gathers what a customer should be told on the home page about accounts, outages, gateways,
 * visits, support cases and a first bill still to come. The notices are worded in English and
 * Spanish, and an account gets at most one of its own, from the first condition that applies.
 * alertsOf collects them for one call, sorts them by severity, and only then picks the caller's
 * language and numbers the cards. Nothing is kept here between calls: status, ledger, visits and
 * cases are read afresh.
 */
import type { Alert } from "@quarvel/features/home/flagship";
import { dayOf } from "../../frame/clock";
import { ownAccount } from "../../frame/guards";
import type { Language, Localized } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { distinctName } from "../accountNames";
import { BILLING_CENTER } from "../bills/services";
import { dollars } from "../bills/words";
import type { Account } from "../customers";
import { homesOf } from "../household/households";
import type { Home } from "../household/model";
import { canBeSetUp, serviceStateOf } from "../household/status";
import { ledgerOf, scheduledPaymentOf } from "../ledger/ledger";
import type { Payment } from "../ledger/types";
import { monthAndDay } from "../overview/wording";
import { momentOf } from "../services/moments";
import { caseState, casesOf } from "../support/cases";
import { comingVisitsOf, type Visit } from "../support/visits";
import { linkToVisit } from "../support/visitWords";
import { reportsOf } from "./cardLink";

/**
 * Both languages stay in a notice until the end, because alertsOf shows the caller's language but
 * always reports the English title.
 */
interface Notice extends Pick<Alert, "iconName" | "severity"> {
  title: Localized;
  subtitle: Localized;
  url: string;
  nativeFlowId?: string;
  pageParams?: Record<string, string>;
}

/**
 * Runs the wording once per language, for phrases whose dates or names also have to be worded in
 * that language.
 */
const both = (words: (language: Language) => string): Localized => ({ en: words("en"), es: words("es") });

/** The street, where a customer with several homes has to be told which one is meant. */
function streetOf({ customer }: Call, { internet }: Account): string | undefined {
  const homes = customer.accounts.filter((account) => account.internet);
  return homes.length > 1 ? internet?.address.street : undefined;
}

/**
 * An account without internet is spoken of as a line. One with internet names its street only if
 * the customer has several homes.
 */
function suspendedTitle(call: Call, account: Account): Localized {
  if (!account.internet) return { en: "Your line is suspended", es: "Tu línea está suspendida" };
  const street = streetOf(call, account);
  return street
    ? { en: `Internet at ${street} is suspended`, es: `El internet de ${street} está suspendido` }
    : { en: "Your internet is suspended", es: "Tu internet está suspendido" };
}

function accountNotice(call: Call, account: Account): Notice | undefined {
  const { ban, status, hold } = account;
  // A suspended account on hold is not asked to pay. It goes on to the checks below, where only a
  // scheduled payment can still give it a notice.
  if (status === "suspended" && !hold) {
    return {
      iconName: "ExclamationTriangle",
      severity: "urgent",
      title: suspendedTitle(call, account),
      subtitle: { en: "Pay your bill to turn it back on", es: "Paga tu factura para reactivar el servicio" },
      url: "/acctmgmt/passthrough/billandpay",
      nativeFlowId: "oneClickPayment",
      pageParams: { ban },
    };
  }
  const ledger = ledgerOf(call, account);
  const scheduled = scheduledPaymentOf(ledger);
  // This comes before the past-due check, so a customer who has already arranged a payment isn't
  // offered an arrangement again.
  if (scheduled) return scheduledNotice(call, account, scheduled, ledger.pastDueCents);
  if (status === "pastDue") {
    const { accounts } = call.customer;
    const street = streetOf(call, account);
    const bill = both((language) => {
      const name = street ?? distinctName(accounts, account, language);
      // With a single account there is nothing to tell apart, so the name is left out. Otherwise a
      // street gives "the bill for" it, and any other name gives "your … bill".
      if (accounts.length === 1) return language === "es" ? "esta factura" : "this bill";
      if (language === "es") return `la factura de ${name}`;
      return street ? `the bill for ${name}` : `your ${name} bill`;
    });
    return {
      iconName: "PiggyBank",
      severity: "warning",
      title: { en: "Need more time to pay?", es: "¿Necesitas más tiempo para pagar?" },
      subtitle: {
        en: `Arrange a later day for ${bill.en}`,
        es: `Acuerda otro día para ${bill.es}`,
      },
      url: "/acctmgmt/billandpay/arrangement",
      nativeFlowId: "oneClickPayment",
      pageParams: { ban, needs: "moreTime" },
    };
  }
  return undefined;
}

/** Until one has come, for whichever account. It stands last, since it asks for nothing. */
function firstBillNotices(call: Call): Notice[] {
  // One bill on any account is enough to drop this notice, even if another account has none yet.
  if (call.customer.accounts.some((account) => ledgerOf(call, account).bills.length > 0)) return [];
  return [
    {
      iconName: "Bill",
      severity: "info",
      title: { en: "Your first bill is on its way", es: "Tu primera factura está en camino" },
      subtitle: { en: "We’ll tell you when it’s ready", es: "Te avisaremos cuando esté lista" },
      url: "/support/first-bill",
    },
  ];
}

/** It leads to where the payment can be taken back, unless more than that is late. */
function scheduledNotice(
  call: Call,
  account: Account,
  { day, cents }: Payment,
  pastDueCents: number,
): Notice {
  // Anything past due makes this an arrangement in the title, even if the payment covers it in
  // full.
  const isLate = pastDueCents > 0;
  const title = both((language) => {
    // The date is worded in the language of the call it is given, so each pass hands over a copy
    // of the call with its own language.
    const on = monthAndDay({ ...call, language }, day);
    if (language === "es") return `${isLate ? "Acordado" : "Pago programado"} para el ${on}`;
    return `${isLate ? "Arranged" : "Payment scheduled"} for ${on}`;
  });
  // With 12000 cents past due and 5000 scheduled, 7000 remain and the card leads to paying. If the
  // payment covers exactly what is late, the notice below is used instead, which leads to
  // cancelling.
  if (pastDueCents > cents) {
    const rest = dollars(pastDueCents - cents);
    return {
      iconName: "CalendarCheck",
      severity: "warning",
      title,
      subtitle: { en: `Another ${rest} is still past due`, es: `Aún hay ${rest} vencidos` },
      url: "/acctmgmt/passthrough/billandpay",
      nativeFlowId: "oneClickPayment",
      pageParams: { ban: account.ban },
    };
  }
  return {
    iconName: "CalendarCheck",
    severity: "info",
    title,
    subtitle: {
      en: `We’ll charge ${dollars(cents)}. You can still cancel it`,
      es: `Cobraremos ${dollars(cents)}. Aún puedes cancelarlo`,
    },
    url: account.isPrimary ? BILLING_CENTER : `${BILLING_CENTER}?selectedAcct=${account.ban}`,
  };
}

function when(call: Call, day: string): Localized {
  // Days are compared as dayOf writes them, so a visit's day has to come in that same form to be
  // called today or tomorrow.
  if (day === dayOf(call)) return { en: "today", es: "hoy" };
  if (day === dayOf(call, 1)) return { en: "tomorrow", es: "mañana" };
  return both((language) => `${language === "es" ? "el" : "on"} ${monthAndDay({ ...call, language }, day)}`);
}

/** "1 and 3 PM", "8 AM and 6 PM" */
function hours({ from, to }: Visit, and: string): string {
  // parseInt stops at the first character that is not a digit, so "13:00" counts as 13 and minutes
  // are never shown.
  const [start, end] = [Number.parseInt(from, 10), Number.parseInt(to, 10)];
  const half = (hour: number) => (hour < 12 ? " AM" : " PM");
  // The first half of the day is named only where the two differ: 13 and 15 give "1 and 3 PM", 8
  // and 18 give "8 AM and 6 PM". Hours 0 and 12 leave a remainder of 0, which becomes 12.
  return `${start % 12 || 12}${half(start) === half(end) ? "" : half(start)} ${and} ${end % 12 || 12}${half(end)}`;
}

function outageNotice(call: Call, home: Home): Notice | undefined {
  const { outage } = home.site;
  // A stored outage is not enough, since it may lie in the past or the home may be in another
  // state. serviceStateOf decides whether it counts now.
  if (!outage || serviceStateOf(call, home) !== "outage") return undefined;
  const street = streetOf(call, ownAccount(call.customer, home.ban));
  const end = both((language) => momentOf(call, outage.expectedEndAt, language));
  return {
    iconName: "WifiOff",
    severity: "warning",
    title: street
      ? { en: `Internet outage at ${street}`, es: `Interrupción de internet en ${street}` }
      : { en: "Internet outage in your area", es: "Interrupción de internet en tu zona" },
    subtitle: { en: `Expected back ${end.en}`, es: `Regreso previsto: ${end.es}` },
    url: "native://internetDashboardPage",
    pageParams: { accountNumber: home.ban },
  };
}

function gatewayNotice(call: Call, { ban }: Home): Notice | undefined {
  const account = ownAccount(call.customer, ban);
  if (!canBeSetUp(call, account)) return undefined;
  const street = streetOf(call, account);
  return {
    iconName: "Gateway",
    severity: "info",
    title: { en: "Your gateway has arrived", es: "Tu puerta de enlace ya llegó" },
    subtitle: {
      en: street ? `Set it up at ${street}` : "Set it up in about 15 minutes",
      es: street ? `Instálala en ${street}` : "Instálala en unos 15 minutos",
    },
    url: "native://internetDashboardPage",
    pageParams: { accountNumber: ban },
  };
}

function visitNotice(call: Call, visit: Visit): Notice {
  const day = when(call, visit.day);
  const who =
    visit.kind === "buriedWire"
      ? { en: "We’ll bury your wire", es: "Enterraremos tu cable" }
      : { en: "Technician visit", es: "Visita técnica" };
  // The place the card leads to comes from linkToVisit, spread in last, so it would also replace a
  // field above that has the same name.
  return {
    iconName: "CalendarCheck",
    severity: "info",
    title: both((language) => `${who[language]} ${day[language]}`),
    subtitle: { en: `Between ${hours(visit, "and")}`, es: `Entre ${hours(visit, "y")}` },
    ...linkToVisit(visit),
  };
}

/**
 * The subtitle is the case's own title, which already exists in both languages.
 */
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

/**
 * The position is the rank. A severity missing from this list would get -1 and sort ahead of
 * "urgent".
 */
const URGENCY = ["urgent", "warning", "info"];

/** What needs the customer today, the most urgent first. */
export function alertsOf(call: Call): Alert[] {
  // The sort is stable, so among notices of equal severity the order of this list decides: an
  // outage warning follows the account warnings, and the first bill ends the "info" ones. The
  // empty array lets flatMap drop accounts and homes without a notice.
  const notices = [
    ...call.customer.accounts.flatMap((account) => accountNotice(call, account) ?? []),
    ...homesOf(call).flatMap((home) => outageNotice(call, home) ?? []),
    ...homesOf(call).flatMap((home) => gatewayNotice(call, home) ?? []),
    ...comingVisitsOf(call).map((visit) => visitNotice(call, visit)),
    ...caseNotices(call),
    ...firstBillNotices(call),
  ].sort((one, other) => URGENCY.indexOf(one.severity) - URGENCY.indexOf(other.severity));

  // Cards are numbered after sorting, so cardIndex is the place on the screen from 0. Reporting
  // counts the same places from 1.
  return notices.map(({ title, subtitle, url, nativeFlowId, pageParams, ...look }, cardIndex) => ({
    ...look,
    cardIndex,
    title: title[call.language],
    subtitle: subtitle[call.language],
    cta: { url, nativeFlowId, pageParams, requiresAuth: true },
    analytics: { linkClick: reportsOf("ALERTS_CARD", title.en, url, cardIndex + 1).linkClick },
  }));
}
