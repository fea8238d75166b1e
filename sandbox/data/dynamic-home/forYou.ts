/*
 * Builds the home page's personal cards in three lists: urgent alerts, other alerts and tips.
 * alertCards turns the alerts into cards, and urgentCards and updateCards split them by isUrgent,
 * so an alert lands in exactly one list. Each list passes through listOf, which leaves out
 * dismissed cards by looking them up in the set from dismissedCardsOf and adds the toast text in
 * the call's language.
 */
import type { ForYouCard } from "@quarvel/features/home/dynamic";
import type { Call } from "../../frame/routes";
import { defineShare } from "../../frame/world";
import { alertsOf } from "../home/alerts";
import { reportsOf } from "../home/cardLink";
import { isUpgradeOffered, upgradeUrl } from "../upgrade/eligibility";
import { allLinesOf } from "../wireless/lines";

export const dismissedCardsOf = defineShare(() => new Set<string>());

const TOAST = {
  en: { text: "Got it. You won’t see that card again.", actionLabel: "Notification settings" },
  es: { text: "Listo. No volverás a ver esa tarjeta.", actionLabel: "Ajustes de notificaciones" },
};

const lineToUpgrade = (call: Call) => allLinesOf(call).find((line) => isUpgradeOffered(call, line));

const TIPS = [
  {
    isFor: (call: Call) => !!lineToUpgrade(call),
    iconName: "SmartphoneTradeIn",
    // The assertion holds because tipCards calls urlFor only after isFor has found a line with the
    // same search.
    urlFor: (call: Call) => upgradeUrl(call, lineToUpgrade(call)!),
    en: {
      title: "You’re ready for an upgrade",
      subtitle: "See what your phone is worth toward a new one.",
    },
    es: { title: "Ya puedes renovar tu equipo", subtitle: "Mira cuánto vale tu teléfono para uno nuevo." },
  },
  {
    isFor: (call: Call) => call.customer.accounts.some(({ internet }) => internet),
    iconName: "Extender",
    urlFor: () => "/internet/whole-home-wifi",
    en: { title: "Strong Wi-Fi in every room", subtitle: "Extenders reach where your gateway doesn’t." },
    es: {
      title: "Buen Wi-Fi en cada cuarto",
      subtitle: "Los extensores llegan adonde tu puerta de enlace no.",
    },
  },
];

type ForYouList =
  "NOTIFICATION_HIGH_PRIORITY_CARDS" | "NOTIFICATION_CARDS" | "NOTIFICATION_LOW_PRIORITY_CARDS";

/** One of the page's lists, without what the customer has put away. */
function listOf(call: Call, name: ForYouList, cards: ForYouCard[]) {
  const toast: ForYouCard["toast"] = { ...TOAST[call.language], action: "NAVIGATE_NOTIFICATION_SETTINGS" };
  // Urgent cards stay even if their key is in the set. The key is list name, title and subtitle
  // joined by spaces, so whatever fills the set must build the same string, and a card with new
  // wording counts as a new one.
  return cards
    .filter(
      ({ title, subtitle, isUrgent }) =>
        isUrgent || !dismissedCardsOf(call).has([name, title, subtitle].join(" ")),
    )
    .map((card) => ({ ...card, toast }));
}

const alertCards = (call: Call): ForYouCard[] =>
  alertsOf(call).map(({ title, subtitle, iconName, severity, cta, analytics }) => ({
    title,
    subtitle,
    iconName,
    isUrgent: severity !== "info",
    cta,
    analytics,
  }));

export const urgentCards = (call: Call) =>
  listOf(
    call,
    "NOTIFICATION_HIGH_PRIORITY_CARDS",
    alertCards(call).filter(({ isUrgent }) => isUrgent),
  );

export const updateCards = (call: Call) =>
  listOf(
    call,
    "NOTIFICATION_CARDS",
    alertCards(call).filter(({ isUrgent }) => !isUrgent),
  );

/** One at a time: the next comes when this one is dismissed. */
export function tipCards(call: Call) {
  const tips = TIPS.filter(({ isFor }) => isFor(call)).map(({ iconName, urlFor, ...words }) => {
    // The link serves both the card and its report; the report takes the English title in either
    // language.
    const url = urlFor(call);
    return {
      iconName,
      ...words[call.language],
      destLink: url,
      analytics: reportsOf("NOTIFICATION_LOW_PRIORITY_CARDS", words.en.title, url),
    };
  });
  // Cutting must follow the filter: cut first, a dismissed first tip would leave the list empty
  // instead of letting the next one in.
  return listOf(call, "NOTIFICATION_LOW_PRIORITY_CARDS", tips).slice(0, 1);
}
