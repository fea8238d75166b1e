/*
 * Answers a request for a person with one line, marked as an escalation whose `lob` is the
 * caller's team.
 */
import { teamOf } from "../agent/desk";
import type { AssistantAnswer } from "../answers";
import { defineGuestScript } from "../script";

export default defineGuestScript<AssistantAnswer>({
  start: ({ call, say }) => ({
    response: say("Sure, I’ll find someone for you.", "Claro, busco a alguien para ti."),
    isEscalation: true,
    jsondata: { lob: teamOf(call) },
  }),
});
