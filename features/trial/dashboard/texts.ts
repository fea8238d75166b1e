/*
 * Registers the English and Spanish words of the trial's cards and exports the lookup that
 * useTrialProgress reads them with. Both languages carry the same keys and the same placeholders,
 * {days} and {day}. The day format is itself a text, so each language orders day and month its own
 * way.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    trialCards: {
      daysLeft: "{days} days left",
      lastDay: "Your last day",
      until: "Free until {day}, then it ends by itself.",
      over: "Your trial is over",
      overSubtitle: "Stay with us on the phone you have.",
      running: "Your trial",
      runningSubtitle: "You're on our network.",
      dayFormat: "MMMM D",
      number: "Your trial number",
      notLoaded: "Your trial did not load",
    },
  },
  es: {
    trialCards: {
      daysLeft: "Quedan {days} días",
      lastDay: "Tu último día",
      until: "Gratis hasta el {day}; luego termina por sí sola.",
      over: "Tu prueba terminó",
      overSubtitle: "Quédate con nosotros en el teléfono que tienes.",
      running: "Tu prueba",
      runningSubtitle: "Estás en nuestra red.",
      dayFormat: "D [de] MMMM",
      number: "Tu número de prueba",
      notLoaded: "Tu prueba no se cargó",
    },
  },
});
