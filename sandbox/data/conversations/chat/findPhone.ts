/*
 * Answers a lost phone question by passing `findPhone`'s advice to `advise`.
 */
import type { ChatAnswer } from "../answers";
import { findPhone } from "../places";
import { defineScript } from "../script";
import { advise } from "./cards/advise";

export default defineScript<ChatAnswer>({ start: (turn) => advise(turn, findPhone(turn)) });
