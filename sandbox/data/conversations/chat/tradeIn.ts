/*
 * A script of one step, whose answer is the advice from tradeIn.
 */
import type { ChatAnswer } from "../answers";
import { defineScript } from "../script";
import { tradeIn } from "../tradeIn";
import { advise } from "./cards/advise";

export default defineScript<ChatAnswer>({ start: (turn) => advise(turn, tradeIn(turn)) });
