/*
 * Asks the chat to load previous conversations if the customer has any besides the current one.
 * The running chat may be among the past ones, so its id is excluded.
 */
import type { ChatAnswer } from "../answers";
import { pastConversations } from "../conversation";
import { defineScript } from "../script";

export default defineScript<ChatAnswer>({
  start: ({ call, say }) =>
    pastConversations(call).some(({ id }) => id !== call.body.conversationId)
      ? {
          response: say(
            "Your earlier chats are above. Scroll up for more.",
            "Tus chats anteriores están arriba. Desliza para ver más.",
          ),
          loadPrevConv: true,
        }
      : { response: say("This is our first chat.", "Este es nuestro primer chat.") },
});
