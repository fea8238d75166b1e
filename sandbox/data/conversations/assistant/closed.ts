import type { AssistantAnswer } from "../answers";
import { defineGuestScript } from "../script";

/** A hand-over that finds nobody at the desk. */
export default defineGuestScript<AssistantAnswer>({
  start: ({ say }) => ({
    response: say("Let me see who is there.", "Déjame ver quién está disponible."),
    isEscalation: true,
  }),
});
