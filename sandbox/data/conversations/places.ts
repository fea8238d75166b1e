/*
 * Leads a customer who looks for a page to the right one, and lists payments directly in the chat.
 * The functions return the same `Advice` as those in `firstAid`. Where a page would be of no use
 * without a home or a line, that is checked first, and a short answer without a link comes
 * instead. `lineChange` differs: it reads the customer's text and may return nothing.
 */
import { NativeUrl } from "@quarvel/core/types";
import { dayText, dollars } from "../bills/words";
import { homesOf } from "../household/households";
import { ledgerOf } from "../ledger/ledger";
import type { Payment } from "../ledger/types";
import { allLinesOf } from "../wireless/lines";
import { nameOfAccount } from "./effects";
import { type Advice, dataLeft } from "./firstAid";
import type { Turn } from "./script";
import { mentions } from "./subjects";

// What both bots say to somebody who looks for a page.

const myInternet = ({ say }: Turn) => ({
  title: say("See my internet", "Ver mi internet"),
  url: NativeUrl.INTERNET_DASHBOARD_PAGE,
});

/**
 * Shared by the three answers about the home network, each of which has to return it before using
 * `myInternet`, whose page is about a home.
 */
const noHome = ({ say }: Turn): Advice => ({
  words: say("You have no home internet with us.", "No tienes internet del hogar con nosotros."),
  leadsTo: ["topics"],
});

export function wifiPassword(turn: Turn): Advice {
  if (homesOf(turn.call).length === 0) return noHome(turn);
  return {
    words: turn.say(
      "Your Wi-Fi’s name and password are on your home network’s page, where you can change them, too.",
      "El nombre y la contraseña de tu Wi-Fi están en tu red del hogar, donde también puedes cambiarlos.",
    ),
    link: myInternet(turn),
    leadsTo: ["slow", "agent"],
  };
}

/**
 * Restarts nothing itself. It warns that the Wi-Fi goes off and leaves the step to the customer.
 */
export function restartGateway(turn: Turn): Advice {
  if (homesOf(turn.call).length === 0) return noHome(turn);
  return {
    words: turn.say(
      "You restart your gateway in the app, where your home network is. Your Wi-Fi is then off for a few minutes.",
      "Reinicias tu puerta de enlace en la app, donde está tu red del hogar. Tu Wi-Fi se apaga unos minutos.",
    ),
    link: myInternet(turn),
    leadsTo: ["slow", "agent"],
  };
}

export function homeNetwork(turn: Turn): Advice {
  if (homesOf(turn.call).length === 0) return noHome(turn);
  return {
    words: turn.say(
      "Your home network shows who is on your Wi-Fi. You can pause a device there, give it a bedtime, and set up guest Wi-Fi.",
      "Tu red del hogar muestra quién usa tu Wi-Fi. Allí puedes pausar un equipo, darle un horario de descanso y configurar el Wi-Fi de invitados.",
    ),
    link: myInternet(turn),
    leadsTo: ["wifi", "agent"],
  };
}

/**
 * Counts all lines, suspended ones too, unlike `phoneStolen`, which looks at active lines only.
 */
export function findPhone(turn: Turn): Advice {
  const { call, say } = turn;
  if (allLinesOf(call).length === 0)
    return {
      words: say("You have no phone with us.", "No tienes ningún teléfono con nosotros."),
      leadsTo: ["topics"],
    };
  return {
    words: say(
      "The map shows your phones, and those of your family who share their place.",
      "El mapa muestra tus teléfonos y los de tu familia que comparten su ubicación.",
    ),
    link: { title: say("See the map", "Ver el mapa"), url: NativeUrl.DEVICE_LOCATIONS },
    leadsTo: ["stolen", "agent"],
  };
}

export const notifications = ({ say }: Turn): Advice => ({
  words: say("You choose what we tell you about, and how.", "Eliges de qué te avisamos y cómo."),
  link: {
    title: say("Choose notifications", "Elegir notificaciones"),
    url: NativeUrl.NOTIFICATION_SETTINGS,
  },
  leadsTo: ["spamCalls", "agent"],
});

export const supportCase = ({ say }: Turn): Advice => ({
  words: say(
    "Your cases show what we have done, and whether we wait for you.",
    "Tus casos muestran qué hemos hecho y si esperamos algo de ti.",
  ),
  link: { title: say("See my cases", "Ver mis casos"), url: NativeUrl.CASE_DETAILS },
  leadsTo: ["agent"],
});

export const autopay = ({ say }: Turn): Advice => ({
  words: say(
    "You turn AutoPay on and off for each account, and choose what it pays with.",
    "Activas o desactivas AutoPay en cada cuenta y eliges con qué paga.",
  ),
  link: { title: say("Manage AutoPay", "Administrar AutoPay"), url: NativeUrl.AUTOPAY },
  leadsTo: ["bill", "agent"],
});

/**
 * Applies to all accounts together, not to each.
 */
const PAYMENTS_TOLD = 5;

export function lastPayments({ call, say }: Turn): Advice {
  const { accounts } = call.customer;
  // Each payment takes its account along, because the rows are mixed after `flatMap` and may have
  // to name it. Sorting comes before the cut, or the newest payments of a later account could be
  // lost. Days are compared as text, which gives the newest first as long as they are written from
  // year to day.
  const payments = accounts
    .flatMap((account) => ledgerOf(call, account).payments.map((payment) => ({ ...payment, account })))
    .sort((one, other) => other.day.localeCompare(one.day))
    .slice(0, PAYMENTS_TOLD);
  if (payments.length === 0)
    return { words: say("You haven’t paid anything yet.", "Aún no has pagado nada."), leadsTo: ["bill"] };
  // Only statuses that need a word are listed. Any other finds undefined here, and its row shows
  // no standing.
  const standing: Partial<Record<Payment["status"], string>> = {
    SCHEDULED: say("scheduled", "programado"),
    FAILED: say("not paid", "no pagado"),
    RETURNED: say("returned unpaid", "rechazado por el banco"),
    CANCELED: say("canceled", "cancelado"),
  };
  const rows = payments.map(({ day, cents, status, account }) => {
    // False and undefined are filtered out before joining. With one account and a status that has
    // no word, only the amount follows the day; a failed payment with two accounts has amount,
    // account and "not paid".
    const facts = [dollars(cents), accounts.length > 1 && nameOfAccount(call, account), standing[status]];
    return `${dayText(day, call.language)}: ${facts.filter(Boolean).join(", ")}`;
  });
  return {
    words: [say("These are your last payments.", "Estos son tus últimos pagos."), ...rows].join("\n\n"),
    leadsTo: ["bill", "agent"],
  };
}

export function usageHistory(turn: Turn): Advice {
  // `dataLeft` takes over for customers without lines, since it can still tell those with a home
  // that their internet has no data limit.
  const { call, say } = turn;
  // Without a line there is no history to show.
  if (allLinesOf(call).length === 0) return dataLeft(turn);
  return {
    words: say(
      "Our site lists the usage of your lines, month by month.",
      "Nuestro sitio muestra el uso de tus líneas, mes por mes.",
    ),
    link: { title: say("See usage history", "Ver historial de uso"), url: `${call.site}/acctmgmt/usage` },
    leadsTo: ["dataLeft", "agent"],
  };
}

/** What is done with a line on a page of its own. */
const LINE_PAGES = [
  {
    words: ["add", "agregar", "anadir", "new line", "linea nueva", "nueva linea"],
    title: { en: "Add a line", es: "Agregar una línea" },
    path: "/buy/add-a-line",
  },
  {
    words: ["activate", "activar", "activa", "activo"],
    title: { en: "Activate a line", es: "Activar una línea" },
    path: "/acctmgmt/wireless/activate",
  },
  {
    words: ["suspend", "pause", "suspender", "pausar"],
    title: { en: "Suspend a line", es: "Suspender una línea" },
    path: "/acctmgmt/wireless/suspend",
  },
];

/** Nothing for whoever asks about a line they have. */
export function lineChange({ call, say, text }: Turn): Advice | undefined {
  // The first entry with a matching word wins, so the order of `LINE_PAGES` decides when a text
  // fits several. Words are matched whole: "suspend my line" finds a page, but "my line is
  // suspended" does not, and the result is undefined. The words in the table need to be without
  // accents, because `mentions` strips those of the text only.
  const page = LINE_PAGES.find(({ words }) => mentions(text, ...words));
  return (
    page && {
      words: say("You can do that here.", "Puedes hacerlo aquí."),
      link: { title: page.title[call.language], url: call.site + page.path },
      leadsTo: ["lines", "agent"],
    }
  );
}
