/*
 * Holds the widget's own words in English and Spanish and lays the server's labels over them.
 * Titles are read one at a time through text, while labels are taken as a whole through labelsOf,
 * because the server may send some of them itself.
 */
import { registerTexts, translate, wordsOver } from "@quarvel/core/i18n";
import type { WidgetLabels } from "./widgetData";

/**
 * The braces are tokens to be replaced, not text. Data summaries need "{NN} GB" exactly as
 * DATA_USAGE_TOKEN spells it, and callText the bare "{NN}".
 */
const en = {
  usageWidget: {
    titles: {
      internet: "Home internet",
      wireless: "Wireless data",
      callText: "Calls and texts",
      converged: "All your data",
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
};

/**
 * Typed after en, so a key missing here fails the type check; the tokens inside the strings aren't
 * checked and have to be kept by hand.
 */
const es: typeof en = {
  usageWidget: {
    titles: {
      internet: "Internet del hogar",
      wireless: "Datos móviles",
      callText: "Llamadas y textos",
      converged: "Todos tus datos",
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

export const text = registerTexts({ en, es });

/**
 * Translates on each call rather than at import, so the words aren't fixed before a language is
 * set.
 */
export const labelsOf = (sent: WidgetLabels | undefined) =>
  wordsOver(translate<WidgetLabels>("usageWidget.labels"), sent);
