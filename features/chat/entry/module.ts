/*
 * Registers the chat's screen, header, web message, native link, header button and sign-in task
 * with the app's frame. The code behind them sits in dynamic imports inside callbacks, so loading
 * this module does not pull it in.
 */
import { NativeUrl, WebModules } from "@quarvel/core/types";
import { HeaderButtonsMap } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { ZelvoChatModalStackScreenName } from "./names";

const { ZELVO_CHAT_STACK, ZELVO_CHAT_MODAL } = ZelvoChatModalStackScreenName;

/**
 * Used by web messages and native links alike; repeated imports give the same module.
 */
const openers = () => import("./openChatModal");

export const ChatModule = {
  init() {
    register.screen(ZELVO_CHAT_STACK, {
      at: "root",
      load: () => import("@quarvel/features/chat/page").then((room) => room.ZelvoChatNavigator),
      holds: [ZELVO_CHAT_MODAL],
    });
    register.headers({
      [ZELVO_CHAT_MODAL]: () => ({ title: "Zelvo", headerButtonsOptions: { hideAllButtons: true } }),
    });
    register.webMessage(WebModules.OPEN_CHAT, () => openers().then((file) => file.onWebMessage));
    register.nativeUrl(NativeUrl.ZELVO_CHAT, () => openers().then((file) => file.onUrlNavigate));
    register.headerButton(HeaderButtonsMap.CHAT, () => import("./ChatButton"));
    // The promise yields the function uncalled, so running it is left to whoever loads it.
    register.atSignIn(() => import("./eligibility").then((file) => file.getChatEligibility));
  },
};
