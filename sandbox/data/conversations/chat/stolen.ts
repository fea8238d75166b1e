/*
 * Opens with what phoneStolen advises; a second step, suspend, answers with the result of
 * suspendStolen.
 */
import type { ChatAnswer } from "../answers";
import { phoneStolen, suspendStolen } from "../firstAid";
import { defineScript } from "../script";
import { advise } from "./cards/advise";

export default defineScript<ChatAnswer>({
  start: (turn) => advise(turn, phoneStolen(turn)),
  steps: { suspend: (turn) => advise(turn, suspendStolen(turn)) },
});
