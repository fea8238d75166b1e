/*
 * The Spanish texts of the lander. `typeof en` makes the compiler refuse a key that is missing or
 * surplus here, but the wording goes unchecked, as each leaf is just a string.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantLander: {
    notLoaded: "No podemos cargar tu asistente de llamadas en este momento",
    paused: "Tu asistente de llamadas está en pausa",
    pause: "Pausar el asistente",
    resume: "Reanudar el asistente",
    switchedOn: {
      title: "Tu asistente de llamadas está activado",
      description: "Sus informes y ajustes pueden tardar unos minutos en aparecer aquí.",
    },
    invitation: {
      title: "Tu asistente de llamadas está apagado",
      description: "Puede contestar tus llamadas y preguntar a quien llama qué desea.",
      button: { title: "Configurarlo" },
    },
  },
};
