/**
 * Closed sets of strings for tooltips: their names, locations and variants. Each constant shares
 * its name with a type derived from its values, so a new member widens the type too. Names and
 * locations use the same keys, and each name is its location's text plus "-tooltip".
 */
export const TooltipName = {
  SERVICES: "services-tooltip",
  ACTIVITY: "activity-tooltip",
  SEARCH_AND_CHAT: "search-and-chat-tooltip",
  MESSAGE_CENTER: "message-center-tooltip",
  ACCOUNT: "account-tooltip",
} as const;
export type TooltipName = (typeof TooltipName)[keyof typeof TooltipName];

export const TooltipLocationName = {
  SERVICES: "services",
  ACTIVITY: "activity",
  SEARCH_AND_CHAT: "search-and-chat",
  MESSAGE_CENTER: "message-center",
  ACCOUNT: "account",
} as const;
export type TooltipLocationName = (typeof TooltipLocationName)[keyof typeof TooltipLocationName];

export const TooltipVariant = {
  TOP_RIGHT: "topRight",
  TOP_RIGHT_EDGE: "topRightEdge",
  BOTTOM_LEFT: "bottomLeft",
  BOTTOM_MIDDLE: "bottomMiddle",
  BOTTOM_RIGHT_EDGE: "bottomRightEdge",
} as const;
export type TooltipVariant = (typeof TooltipVariant)[keyof typeof TooltipVariant];
