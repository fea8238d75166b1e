/*
 * Gives the Spanish words for the booster choice and its questionnaire. The type is taken from the
 * English texts, so a key that is missing here fails the type check. Names in braces are filled in
 * by the caller and must stay as they are: with step 2 and count 3, the progress reads "Paso 2 de
 * 3".
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  wbbConfiguration: {
    continue: "Continuar",
    terms: "Términos de Velora",
    fullTerms: "Ver todos los términos",
    title: "¿Necesitas un amplificador?",
    noBooster: "Sin amplificador",
    monthly: "{price} al mes",
    helpMeDecide: "Ayúdame a decidir",
    chooseTitle: "¿Con o sin amplificador?",
    choose: "Elige antes de continuar.",
  },
  wbbQuestionnaire: {
    loading: "Cargando las preguntas",
    close: "Cerrar",
    step: "Paso {step} de {count}",
    errorTitle: "No pudimos terminar las preguntas",
    errorContent: "Inténtalo de nuevo o elige tú.",
    errorTitleEscalated: "Esto no funciona por ahora",
    errorContentEscalated: "Elige tú.",
    boosterTitle: "Te recomendamos un amplificador",
    boosterText: "Con él, tu Wi-Fi debería llegar a cada cuarto.",
    noBoosterTitle: "No necesitas amplificador",
    noBoosterText: "Tu equipo debería llegar a cada cuarto.",
    addBooster: "Agregar el amplificador",
    goWithout: "Seguir sin amplificador",
    decideMyself: "Lo decido yo",
  },
};
