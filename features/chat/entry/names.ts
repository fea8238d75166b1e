import type { Nested } from "@quarvel/frame/navigation/screens";

export const ZelvoChatModalStackScreenName = {
  ZELVO_CHAT_STACK: "ZELVO_CHAT_STACK",
  ZELVO_CHAT_MODAL: "ZELVO_CHAT_MODAL",
} as const;

export interface ChatParams {
  /** The page from which the chat was opened. */
  routeName?: string;
  /** Shows the site's contact-us search for `query` instead of the chat. From a link it comes as a text. */
  vozidiSearch?: boolean | string;
  query?: string;
  catField?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ZELVO_CHAT_STACK: Nested<"ZELVO_CHAT_MODAL">;
    ZELVO_CHAT_MODAL: ChatParams | undefined;
  }
}
