/*
 * Answers in one step, with the advice that scheduledPayment gives for the turn.
 */
import type { ChatAnswer } from "../answers";
import { scheduledPayment } from "../firstAid";
import { defineScript } from "../script";
import { advise } from "./cards/advise";

export default defineScript<ChatAnswer>({ start: (turn) => advise(turn, scheduledPayment(turn)) });
