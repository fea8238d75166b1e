/**
 * Names the two message screens and merges their parameters into the frame's Screens type under
 * the same strings.
 */
export const MessageCenterScreenName = {
  MAIN: "MessageCenterMainScreen",
  EXPANDED_VIEW: "MessageCenterExpandedViewScreen",
} as const;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    MessageCenterMainScreen: undefined;
    MessageCenterExpandedViewScreen: { messageId: string };
  }
}
