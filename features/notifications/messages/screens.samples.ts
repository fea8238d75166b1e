/*
 * Lists two messages, by their ids, as samples for the expanded view.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [
  { screen: "MessageCenterExpandedViewScreen", params: { messageId: "jane-1" } },
  { screen: "MessageCenterExpandedViewScreen", params: { messageId: "jane-3" } },
] satisfies ScreenSample[];
