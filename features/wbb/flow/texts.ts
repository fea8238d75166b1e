/*
 * Registers the flow's English and Spanish texts and exports the lookup, which takes a dotted path
 * such as "wbbFlow.title". Both languages carry the same keys, so a new text belongs in both.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    wbbFlow: {
      title: "Velora",
      notLoaded: "We couldn't load your offer",
      configuration: "Your Velora",
      cancel: "Cancel",
    },
    wbbErrorBoundary: {
      title: "Something went wrong on our side",
      subTitle: "Please go back and try again in a few minutes.",
    },
  },
  es: {
    wbbFlow: {
      title: "Velora",
      notLoaded: "No pudimos cargar tu oferta",
      configuration: "Tu Velora",
      cancel: "Cancelar",
    },
    wbbErrorBoundary: {
      title: "Algo falló de nuestro lado",
      subTitle: "Regresa e inténtalo de nuevo en unos minutos.",
    },
  },
});
