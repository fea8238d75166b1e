/*
 * Holds the Spanish wording of the assistant's screens, grouped by the part of the screen that
 * uses it. The English texts are imported as a type only, so they set the shape of this object
 * without being loaded by it. Code finds a sentence by its dotted path, such as
 * "assistantScreens.more.newChat", so renaming a key means changing both languages and the
 * callers.
 */
import type { en } from "./texts.en";

/**
 * The annotation makes the compiler reject a missing or additional key, but it does not look
 * inside the strings. Names in double braces must therefore be kept exactly as callers pass them:
 * `minutesLeft` with minutes 5 reads "Faltan unos 5 min", while a misspelt placeholder would still
 * compile. The sentences address the customer as "tú" throughout, and new ones should match.
 */
export const es: typeof en = {
  assistantScreens: {
    header: { closeChat: "Cerrar el chat", more: "Más opciones" },
    input: {
      askZelvo: "Pregúntale a Zelvo",
      messageAgent: "Escríbele al agente",
      listening: "Escuchando…",
      send: "Enviar",
      startDictation: "Dictar tu pregunta",
      stopDictation: "Dejar de dictar",
    },
    voice: {
      errorTitle: "Error de voz",
      errorMessage: "¡Vaya! Algo salió mal.",
      enableMicrophone: "Permite el acceso al micrófono en Configuración para usar la voz.",
      enableSpeech: "Permite el reconocimiento de voz en Configuración para usar la voz.",
      enableVoice: "Permite el acceso por voz en Configuración.",
      noEngine: "El reconocimiento de voz no está disponible en este dispositivo.",
      noService: "No hay ningún servicio de reconocimiento de voz instalado.",
      notStarted: "No se pudo iniciar el dictado.",
      openSettings: "Abrir Configuración",
    },
    greeting: { named: "Hola, {{name}}. ¿Cómo puedo ayudarte?", plain: "Hola, ¿cómo puedo ayudarte?" },
    doorway: {
      intro: "Soy Zelvo, tu asistente de Quarvel. Pregunta con tus palabras o elige un tema.",
      forYou: "Para ti",
      forYouFailed: "No pudimos cargar tus temas",
      forYouAdvice: "Aún puedes hacer tu pregunta abajo.",
      liveAgent: "Chatear con un agente",
    },
    signIn: {
      title: "Hazlo personal",
      message:
        "Inicia sesión para recibir ayuda con tu factura, tus líneas y tu internet, y para ver tus chats.",
      button: "Iniciar sesión",
    },
    history: {
      title: "Chats recientes",
      icon: "Historial",
      viewAll: "Ver todos",
      untitled: "Chat con Zelvo",
      failed: "No pudimos cargar tus chats",
      advice: "Siguen guardados. Revisa tu conexión.",
      notOpened: "No pudimos abrir ese chat. Inténtalo de nuevo.",
      endAgentFirst: "Primero termina tu chat con el agente.",
    },
    answer: {
      found: "Esto es lo que encontré",
      sources: "Fuentes",
      searchResults: "De quarvel.com",
      tryAgain: "Intentar de nuevo",
      notSent: "No se envió.",
      unsure: "Es posible que esto no se haya enviado.",
      thinking: { reading: "Leyendo tu pregunta", searching: "Buscando", writing: "Preparando la respuesta" },
      waiting: "Zelvo está respondiendo",
    },
    decision: {
      question: "Ya tienes un chat abierto. ¿Quieres seguir en él o empezar uno nuevo?",
      about: "Tema nuevo: {{topic}}",
      keep: "Seguir en este chat",
      startNew: "Empezar un chat nuevo",
    },
    agent: {
      name: "Agente",
      typing: "El agente está escribiendo",
      minutesLeft: "Faltan unos {{minutes}} min",
      secondsLeft: "Faltan unos {{seconds}} s",
      anyMoment: "En cualquier momento",
    },
    more: { close: "Cerrar el menú", newChat: "Chat nuevo" },
  },
};
