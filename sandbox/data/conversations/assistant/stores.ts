/*
 * Answers guests and customers alike with what `findStore` makes of the turn.
 */
import type { AssistantAnswer } from "../answers";
import { findStore } from "../firstAid";
import { defineGuestScript } from "../script";
import { advise } from "./blocks/advise";

export default defineGuestScript<AssistantAnswer>({ start: (turn) => advise(turn, findStore(turn)) });
