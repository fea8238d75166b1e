/*
 * Answers questions about notifications with the advice of `notifications`, laid out by `advise`.
 */
import type { AssistantAnswer } from "../answers";
import { notifications } from "../places";
import { defineScript } from "../script";
import { advise } from "./blocks/advise";

export default defineScript<AssistantAnswer>({ start: (turn) => advise(turn, notifications(turn)) });
