/*
 * Holds the English and Spanish text of the equipment setup, mainly for the question asked before
 * leaving it. The warning promises that leaving loses the progress made, so it has to change if
 * setup ever resumes midway.
 */
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    mainTitle: "Set up your equipment",
    cancelCta: "Cancel",
    confirmLeave: "Leave the setup?",
    exitRestartWarning: "If you leave now, you'll have to start again.",
    continueSetup: "Continue setup",
    exitSetup: "Leave setup",
  },
  es: {
    mainTitle: "Instala tu equipo",
    cancelCta: "Cancelar",
    confirmLeave: "¿Salir de la instalación?",
    exitRestartWarning: "Si sales ahora, tendrás que empezar de nuevo.",
    continueSetup: "Continuar la instalación",
    exitSetup: "Salir de la instalación",
  },
} satisfies LabelSet<"customerSelfInstallLabels">;
