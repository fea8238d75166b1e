import type { ChatAnswer } from "../answers";
import { defineGuestScript } from "../script";

export default defineGuestScript<ChatAnswer>({
  start: ({ say }) => ({
    response: say("Sure, I’ll find someone for you.", "Claro, busco a alguien para ti."),
    isEscalation: true,
    statusCode: 200,
    // With a component in the hand-over, the chat shows a queue.
    components: [{ componentType: "Queue", _key: "queue" }],
    agentDetails: { agentGroupId: "10004119", businessUnitId: "19000778" },
  }),
});
