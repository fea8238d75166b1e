/*
 * Holds the Spanish words of the assistant's conversation under the same keys as the English ones,
 * so that one path, such as assistantConversation.builtIn.closeVozidiText, leads to a text in both
 * languages. The English object is imported as a type only, so this import brings none of its
 * texts along at run time.
 */
import type { en } from "./texts.en";

/**
 * The annotation makes the compiler refuse a missing or misspelt key. The wording is not checked:
 * the English values count as plain strings, so a text left untranslated or empty would still
 * compile.
 */
export const es: typeof en = {
  assistantConversation: {
    error: "Parece que algo falló de mi lado. ¿Puedes preguntarlo de nuevo?",
    paymentUnsure:
      "No recibí respuesta, así que es posible que tu pago se haya realizado. Revisa tu historial de pagos antes de volver a pagar.",
    unknownCards: "No puedo mostrar eso aquí. Pregúntame con otras palabras o pide hablar con un agente.",
    hi: "Hola",
    agent: {
      connectingSummary: "El agente verá nuestro chat, así que no tendrás que repetir nada.",
      connecting: "Conectándote con un agente",
      connected: "Estás en contacto con un agente",
      transfer: "Estamos transfiriendo tu chat a otro agente.",
      transferHelp: "Otro agente tiene tu chat y te ayudará a partir de ahora.",
      left: "El agente salió del chat.",
      nobody: "Ningún agente puede atender tu chat en este momento.",
      offer: "¿Aún necesitas ayuda? Puedo conectarte de nuevo.",
      connectMe: "Conéctame",
    },
    builtIn: {
      closeVozidiText: "Cerrar",
      salesIntentChatMessage: "– busquemos el equipo ideal para ti.",
      doorwayChatHistoryEmptyMessage: "Tus conversaciones anteriores aparecerán aquí.",
      legalDisclaimer: "Zelvo puede equivocarse. Verifica los datos importantes.",
      relatedQuestionsHeaderText: "Preguntas relacionadas",
      closeModalAgentConnectedHeaderText: "Estás chateando con un agente",
      closeModalAgentConnectedContentBodyText:
        "Minimiza el chat para mantenerlo abierto mientras usas la app.",
      closeModalAgentConnectedMinimizeChatLabel: "Minimizar chat",
      closeModalAgentConnectedEndChatLabel: "Finalizar chat",
      closeModalAgentConnectedResumeChatLabel: "Volver al chat",
      closeModalAgentQueuedHeaderText: "Estás en espera de un agente",
      closeModalAgentQueuedContentBodyText: "Minimiza el chat para conservar tu turno mientras usas la app.",
      closeModalAgentQueuedMinimizeChatLabel: "Minimizar chat",
      closeModalAgentQueuedEndChatLabel: "Finalizar chat",
      closeModalAgentQueuedResumeChatLabel: "Volver al chat",
    },
  },
};
