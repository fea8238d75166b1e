/*
 * Makes the test ids of the message screens from short element names and the word "MessageCenter".
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const testIds = createIdsMap(
  [
    "unreadDot",
    "inbox",
    "list",
    "item",
    "topFade",
    "bottomFade",
    "bottomLoader",
    "noItems",
    "noUnreadItems",
    "errorScreen",
    "expandedViewBody",
    "mailWebView",
  ],
  "MessageCenter",
);
