/*
 * Answers questions about internet that is down with the advice of `internetDown`, laid out by
 * `advise`.
 */
import type { AssistantAnswer } from "../answers";
import { internetDown } from "../firstAid";
import { defineScript } from "../script";
import { advise } from "./blocks/advise";

export default defineScript<AssistantAnswer>({ start: (turn) => advise(turn, internetDown(turn)) });
