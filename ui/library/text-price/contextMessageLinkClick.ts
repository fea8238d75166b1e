import {
  AdobeReportingEvents,
  analyticsHandler,
  EVENTS,
  LinkPosition,
  type OptionalData,
  PRODUCTS,
  TEMPLATE_INDEX,
} from "@quarvel/core/analytics";

export type ContextMessageLink = { linkPosition?: string; [PRODUCTS]?: string };

/** Reports a press on a link of a message that stands first on its page. */
export function contextMessageLinkClick(
  link?: ContextMessageLink | null,
  linkName = "",
  extraData?: OptionalData,
): void {
  analyticsHandler.trackLinkClick(
    { linkPosition: link?.linkPosition ?? LinkPosition.BODY, linkName },
    {
      ...extraData,
      [PRODUCTS]: link?.[PRODUCTS]?.replace(TEMPLATE_INDEX, "1"),
      [EVENTS]: AdobeReportingEvents.LINK_CLICK,
    },
  );
}
