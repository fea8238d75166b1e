/*
 * Answers guests as well as customers, in one step, with findStore's advice.
 */
import type { ChatAnswer } from "../answers";
import { findStore } from "../firstAid";
import { defineGuestScript } from "../script";
import { advise } from "./cards/advise";

export default defineGuestScript<ChatAnswer>({ start: (turn) => advise(turn, findStore(turn)) });
