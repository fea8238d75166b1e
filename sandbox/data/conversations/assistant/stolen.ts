/*
 * Answers with the advice of `phoneStolen`; the `suspend` step answers with that of
 * `suspendStolen`.
 */
import type { AssistantAnswer } from "../answers";
import { phoneStolen, suspendStolen } from "../firstAid";
import { defineScript } from "../script";
import { advise } from "./blocks/advise";

export default defineScript<AssistantAnswer>({
  start: (turn) => advise(turn, phoneStolen(turn)),
  steps: { suspend: (turn) => advise(turn, suspendStolen(turn)) },
});
