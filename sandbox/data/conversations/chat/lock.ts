/*
 * Answers a question about a locked account with `accountLock`'s advice as chips.
 */
import type { ChatAnswer } from "../answers";
import { accountLock } from "../firstAid";
import { defineScript } from "../script";
import { advise } from "./cards/advise";

export default defineScript<ChatAnswer>({ start: (turn) => advise(turn, accountLock(turn)) });
