import { triggerChatModal } from "@quarvel/features/chat/entry";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import type { WebTestParams } from "./names";

/** Back to whoever opened the test: the internet lander, or the chat. */
export function leaveTest(params: WebTestParams | undefined) {
  leaveFlow();
  if (params?.fromZelvo) triggerChatModal();
}
