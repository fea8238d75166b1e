/*
 * Supplies the chat window's fixed texts in the language of the call. They depend on nothing else,
 * so they are the same at any point of a conversation. The texts for closing the chat come in two
 * sets, one for a customer connected to an agent and one for a customer still waiting, because
 * ending the chat costs something different in each case.
 */
import type { StaticCMSData } from "@quarvel/features/assistant/conversation";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";

export function staticTexts(call: GuestCall): StaticCMSData {
  const say = speaking(call);
  // Used in both closing dialogs, so that the same button reads alike in each.
  const minimize = say("Minimize chat", "Minimizar el chat");
  // The keys must be those of `StaticCMSData`; the compiler rejects an unknown one in this
  // literal.
  return {
    closeVozidiText: say("Close", "Cerrar"),
    salesIntentChatMessage: say(
      "let’s find the right phone for you.",
      "busquemos el teléfono ideal para ti.",
    ),
    doorwayChatHistoryEmptyMessage: say(
      "Your conversations will show up here.",
      "Tus conversaciones aparecerán aquí.",
    ),
    legalDisclaimer: say(
      "Zelvo can make mistakes. Check important details.",
      "Zelvo puede equivocarse. Verifica los datos importantes.",
    ),
    relatedQuestionsHeaderText: say("Related questions", "Preguntas relacionadas"),
    closeModalAgentConnectedHeaderText: say("Leave this chat?", "¿Salir de este chat?"),
    closeModalAgentConnectedContentBodyText: say(
      "Minimize it and your agent stays with you. We’ll mark new messages.",
      "Si lo minimizas, tu agente sigue contigo. Marcaremos los mensajes nuevos.",
    ),
    closeModalAgentConnectedMinimizeChatLabel: minimize,
    closeModalAgentConnectedEndChatLabel: say("End chat", "Terminar el chat"),
    closeModalAgentConnectedResumeChatLabel: say("Keep chatting", "Seguir en el chat"),
    closeModalAgentQueuedHeaderText: say("You’re still in line", "Sigues en la fila"),
    closeModalAgentQueuedContentBodyText: say(
      "Minimize the chat to keep your place. If you end it, you leave the line.",
      "Minimiza el chat para conservar tu lugar. Si lo terminas, sales de la fila.",
    ),
    closeModalAgentQueuedMinimizeChatLabel: minimize,
    closeModalAgentQueuedEndChatLabel: say("End chat", "Terminar el chat"),
    closeModalAgentQueuedResumeChatLabel: say("Keep waiting", "Seguir esperando"),
  };
}
