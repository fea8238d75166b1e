/*
 * Answers with what `scheduledPayment` makes of the turn, put into shape by `advise`.
 */
import type { AssistantAnswer } from "../answers";
import { scheduledPayment } from "../firstAid";
import { defineScript } from "../script";
import { advise } from "./blocks/advise";

export default defineScript<AssistantAnswer>({ start: (turn) => advise(turn, scheduledPayment(turn)) });
