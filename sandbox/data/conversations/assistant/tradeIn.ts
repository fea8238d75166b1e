/*
 * Answers with what `tradeIn` makes of the turn, through `advise`.
 */
import type { AssistantAnswer } from "../answers";
import { defineScript } from "../script";
import { tradeIn } from "../tradeIn";
import { advise } from "./blocks/advise";

export default defineScript<AssistantAnswer>({ start: (turn) => advise(turn, tradeIn(turn)) });
