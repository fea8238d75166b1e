import type { en } from "./texts.en";

export const es: typeof en = {
  callAssistantPreferences: {
    notLoaded: "No podemos cargar tus preferencias en este momento",
    back: "Volver",
    close: "Cerrar",
    steps: {
      intro: {
        title: "Hazlo tuyo",
        description: "Elige cómo suena y cómo se ve tu asistente.",
        button: { title: "Empezar" },
      },
      edit: {
        title: "Voz y color",
        description: "Quien llama oye la voz, y tú ves el color.",
        voice: { genderLabel: "Voz", styleLabel: "Estilo", exampleLabel: "Escuchar un ejemplo" },
        color: { label: "Color" },
        button: { title: "Siguiente" },
      },
      play: {
        title: "Este es tu asistente",
        description: "Guárdalo, o regresa para cambiarlo.",
        button: { title: "Guardar" },
      },
      nameEntryPoint: {
        title: "¿Cómo debe llamarte?",
        description: "Quien llama oye este nombre.",
        changeButton: { title: "Cambiar el nombre" },
        keepButton: { title: "Dejarlo así" },
      },
      nameCustomization: {
        title: "Tu nombre",
        description: "Quien llama lo oye como lo escribes.",
        fieldLabel: "Nombre",
        button: { title: "Guardar" },
      },
      outro: {
        title: "Todo listo",
        description: "Tu asistente tiene lo que necesita.",
        button: { title: "Listo" },
      },
    },
  },
};
