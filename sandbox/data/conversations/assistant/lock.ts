/*
 * Answers questions about a locked account with the advice of `accountLock`, laid out by `advise`.
 */
import type { AssistantAnswer } from "../answers";
import { accountLock } from "../firstAid";
import { defineScript } from "../script";
import { advise } from "./blocks/advise";

export default defineScript<AssistantAnswer>({ start: (turn) => advise(turn, accountLock(turn)) });
