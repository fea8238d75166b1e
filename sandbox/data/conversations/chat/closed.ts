import type { ChatAnswer } from "../answers";
import { defineGuestScript } from "../script";

/** A hand-over that finds nobody at the desk. */
export default defineGuestScript<ChatAnswer>({
  start: ({ say }) => ({
    response: say("Let me see who is there.", "Déjame ver quién está disponible."),
    isEscalation: true,
  }),
});
