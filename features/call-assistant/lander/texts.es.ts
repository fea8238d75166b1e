import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantLander: {
    notLoaded: "No podemos cargar tu asistente de llamadas en este momento",
    states: {
      ACTIVE: "Tu asistente de llamadas está activado",
      PAUSED: "Tu asistente de llamadas está en pausa",
    },
    invitation: {
      title: "Tu asistente de llamadas está apagado",
      description: "Puede contestar tus llamadas y preguntar a quien llama qué desea.",
      button: { title: "Configurarlo" },
    },
  },
};
