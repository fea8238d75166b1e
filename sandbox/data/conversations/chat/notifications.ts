/*
 * Answers a question about notifications with the advice from `places`, as chips.
 */
import type { ChatAnswer } from "../answers";
import { notifications } from "../places";
import { defineScript } from "../script";
import { advise } from "./cards/advise";

export default defineScript<ChatAnswer>({ start: (turn) => advise(turn, notifications(turn)) });
