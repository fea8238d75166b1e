/*
 * Registers the English and Spanish words of the upgrade entry and exports the function that finds
 * them by a dotted key such as `upgradeEntry.position`. Both languages have the same keys, so a
 * new text belongs in each.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * The names in braces are filled from the caller's values and must stay the same in both
 * languages: index 2 and count 5 give "2 of 5" or "2 de 5".
 */
export const text = registerTexts({
  en: {
    upgradeEntry: {
      title: "Whose phone do you want to replace?",
      notLoaded: "We couldn’t load your lines",
      noLines: "There is no line to upgrade",
      noLinesHint: "A new phone can come with a new line.",
      newPhone: "See new phones",
      withNewLine: "Get it with a new line",
      position: "{index} of {count}",
      walToast: {
        title: "Account lock is on",
        text: "Turn it off to upgrade, then on again.",
        cta: "Unlock",
      },
    },
  },
  es: {
    upgradeEntry: {
      title: "¿Qué teléfono quieres cambiar?",
      notLoaded: "No pudimos cargar tus líneas",
      noLines: "No hay línea para cambiar de equipo",
      noLinesHint: "Un equipo nuevo puede venir con una línea nueva.",
      newPhone: "Ver equipos nuevos",
      withNewLine: "Llévalo con una línea nueva",
      position: "{index} de {count}",
      walToast: {
        title: "El bloqueo de cuenta está activado",
        text: "Desactívalo para cambiar de equipo y luego vuelve a activarlo.",
        cta: "Desbloquear",
      },
    },
  },
});
