/*
 * Registers the assistant's navigator and its list of all chats as root screens once init is
 * called. The header builders are imported at once, while each load wraps a dynamic import that
 * runs when it is called.
 */
import { VozidiStackScreenName } from "@quarvel/features/assistant/names";
import { register } from "@quarvel/frame/register";
import { threadsOptionsBuilder, vozidiOptionsBuilder } from "./header";

const { VOZIDI_NAVIGATOR, VOZIDI_DOORWAY, VOZIDI_CHAT, CHAT_THREADS } = VozidiStackScreenName;

export default {
  init() {
    register.screen(VOZIDI_NAVIGATOR, {
      at: "root",
      load: () => import("./VozidiStackScreen"),
      header: vozidiOptionsBuilder,
      holds: [VOZIDI_DOORWAY, VOZIDI_CHAT],
    });
    register.screen(CHAT_THREADS, {
      at: "root",
      load: () => import("./history/ChatThreadsScreen"),
      header: threadsOptionsBuilder,
    });
  },
};
