/*
 * Wraps what supportCase returns for the turn as a one-step answer.
 */
import type { ChatAnswer } from "../answers";
import { supportCase } from "../places";
import { defineScript } from "../script";
import { advise } from "./cards/advise";

export default defineScript<ChatAnswer>({ start: (turn) => advise(turn, supportCase(turn)) });
