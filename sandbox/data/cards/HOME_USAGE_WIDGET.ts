/*
 * Assembles the list of usage graphs: one internet graph for each home that qualifies, two graphs
 * for a wireless account, and a combined one when both kinds of service exist. The cards carry
 * account numbers, titles and click reports but no usage figures, and the labels keep an {NN} mark
 * where a number belongs. With nothing to graph there is no widget.
 */
import type { HomeUsageWidgetData } from "@quarvel/features/usage/widget";
import { ownAccount } from "../../frame/guards";
import type { Card } from "../../frame/pages";
import { homesOf } from "../household/households";
import { serviceStateOf } from "../household/status";
import { linkClick } from "../services/reports";
import { allLinesOf, lineState } from "../wireless/lines";

/**
 * Under titles, homeAndWireless is not a graph type. It replaces the converged title when the
 * customer has several homes to tell apart.
 */
const texts = {
  en: {
    titles: {
      internet: "Home internet",
      wireless: "Wireless data",
      callText: "Calls and texts",
      converged: "All your data",
      homeAndWireless: (street: string) => `${street} and wireless`,
    },
    labels: {
      internet: { summary: "{NN} GB in the last 7 days", firstLabel: "Download", secondLabel: "Upload" },
      wireless: {
        summary: "{NN} GB in the last 7 days",
        firstLabel: "This week",
        secondLabel: "Week before",
      },
      callText: {
        summary: "{NN} made and sent in the last 7 days",
        firstLabel: "Calls made",
        secondLabel: "Texts sent",
      },
      converged: {
        summary: "At home and on the go in the last 7 days",
        firstLabel: "Internet",
        secondLabel: "Wireless",
      },
      noData: "No usage in the last 7 days.",
      notLoaded: "We couldn’t load your usage.",
      tryAgain: "Try again",
    },
  },
  es: {
    titles: {
      internet: "Internet del hogar",
      wireless: "Datos móviles",
      callText: "Llamadas y textos",
      converged: "Todos tus datos",
      homeAndWireless: (street: string) => `${street} y móvil`,
    },
    labels: {
      internet: { summary: "{NN} GB en los últimos 7 días", firstLabel: "Descarga", secondLabel: "Subida" },
      wireless: {
        summary: "{NN} GB en los últimos 7 días",
        firstLabel: "Esta semana",
        secondLabel: "Semana anterior",
      },
      callText: {
        summary: "{NN} salientes en los últimos 7 días",
        firstLabel: "Llamadas",
        secondLabel: "Textos",
      },
      converged: {
        summary: "En casa y fuera en los últimos 7 días",
        firstLabel: "Internet",
        secondLabel: "Móvil",
      },
      noData: "Sin uso en los últimos 7 días.",
      notLoaded: "No pudimos cargar tu uso.",
      tryAgain: "Intentar de nuevo",
    },
  },
};

/**
 * The keys double as the list of graph types: graph() takes its parameter type from them and looks
 * up the title by the same key. A new type needs an icon here and a title in both languages.
 */
const ICONS = { internet: "Wifi", wireless: "Smartphone", callText: "Phone", converged: "Usage" };

const card: Card = (call) => {
  const { titles, labels } = texts[call.language];
  // Homes dropped here also don't count as one of several when titles are chosen below.
  const homes = homesOf(call).filter(
    (home) => home.devices.length > 0 && serviceStateOf(call, home) !== "suspended",
  );
  // The account of the first line past activation. Undefined when there is none, which leaves out
  // the wireless, callText and converged graphs.
  const wirelessBan = allLinesOf(call).find((line) => lineState(call, line) !== "notActivated")?.ban;
  const graph = (graphType: keyof typeof ICONS, accounts: object) => ({
    graphType,
    title: titles[graphType],
    icon: ICONS[graphType],
    linkClick: linkClick(`Usage widget ${graphType}`, "/myquarvelapp/virtual/usage"),
    ...accounts,
  });

  /** Of several homes each is named, and none stands for all. */
  const named = (ban: string, title: (street: string) => string) => {
    // With a single home this is false, and a missing address gives undefined. Both lead to an
    // empty object, so the general title from graph() stays.
    const street = homes.length > 1 && ownAccount(call.customer, ban).internet?.address.street;
    return street ? { title: title(street) } : {};
  };

  const cards = homes.map(({ ban }) => ({
    ...graph("internet", { internetBan: ban }),
    ...named(ban, (street) => street),
  }));
  if (wirelessBan) cards.push(graph("wireless", { wirelessBan }), graph("callText", { wirelessBan }));
  if (wirelessBan && homes[0]) {
    const { ban } = homes[0];
    // Only the first home is paired with wireless. The spread of named() must come after graph(),
    // because its title has to win: with two homes, the first on Elm Street, the title becomes
    // "Elm Street and wireless".
    cards.push({
      ...graph("converged", { wirelessBan, internetBan: ban }),
      ...named(ban, titles.homeAndWireless),
    });
  }
  if (cards.length === 0) return undefined;

  const data: HomeUsageWidgetData = { cards, labels };
  const impressionView = {
    contentSystem: "Tamrel",
    contentFriendlyName: "Usage",
    componentName: "HOME_USAGE_WIDGET",
  };
  return { ...data, analytics: { impressionView } };
};

export default card;
