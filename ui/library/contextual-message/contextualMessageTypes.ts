export const ContextualMessageVariant = {
  /** Text and link on a coloured ground. */
  CMSG_LINK_BACKPLATE: "linkBackplate",
  /** Title, text and link on the page's own ground. */
  CMSG_HEADER_LINK: "headerLink",
  /** Title, text and link on a coloured ground. */
  CMSG_HEADER_BACKPLATE: "headerBackplate",
} as const;
export type ContextualMessageVariant =
  (typeof ContextualMessageVariant)[keyof typeof ContextualMessageVariant];

export const ContextualMessageIconsTypes = { CALENDAR: "calendar" } as const;
export type ContextualMessageIconsTypes =
  (typeof ContextualMessageIconsTypes)[keyof typeof ContextualMessageIconsTypes];
