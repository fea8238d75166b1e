/*
 * Answers with what `supportCase` makes of the turn, through `advise`.
 */
import type { AssistantAnswer } from "../answers";
import { supportCase } from "../places";
import { defineScript } from "../script";
import { advise } from "./blocks/advise";

export default defineScript<AssistantAnswer>({ start: (turn) => advise(turn, supportCase(turn)) });
