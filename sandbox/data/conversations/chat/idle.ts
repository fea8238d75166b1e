import { INACTIVE_CHAT } from "@quarvel/features/chat/wire";
import { refuse } from "../../../frame/routes";
import type { ChatAnswer } from "../answers";
import { defineGuestScript } from "../script";

/** What the service answers to a customer who comes back after hours. */
export default defineGuestScript<ChatAnswer>({
  start: () => refuse(INACTIVE_CHAT.statusCode, INACTIVE_CHAT),
});
