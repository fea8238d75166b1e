/*
 * Shapes the assistant's analytics events and hands them to `AnalyticsManager`, filling in
 * defaults for what the caller leaves out. Impressions and clicks on them share `impressionOf`.
 * Link clicks start from general values, which `particularsOf` then overrides by the kind of link.
 * Page loads pass through unchanged, and no state is kept between calls.
 */
import {
  AnalyticsManager,
  type LinkClick,
  LinkPosition,
  type PageLoad,
  SuccessfulStatusCodeAndFlag,
} from "@quarvel/core/analytics";

export const ComponentTypes = {
  VOZIDI: "Vozidi",
  FOR_YOU: "ForYou",
  VOZIDI_CHAT_ICON: "Vozidi_Chat_Icon",
  ZIDARUDU_HOME: "Zidarudu_Home",
  WEB_WRAPPED_PAGE: "Web_Wrapped_Page",
  CONTEXTUAL_INVOCATION: "Contextual_Invocation",
  PUSH_NOTIFICATION: "Push_Notification",
} as const;

/**
 * The values are part of what is reported: they stand in link positions, and some get an "s" to
 * form a link name, as "Citation" does in "Citations_3_Bill". Changing one changes the reported
 * data.
 */
export const SearchLinkClickTypes = {
  CHAT_RESPONSE: "ChatResponse",
  RELATED_QUESTIONS: "RelatedQuestion",
  CITATIONS: "Citation",
  ORGANIC_RESULT: "OrganicResult",
  CLOSE_BUTTON: "CloseButton",
  NAVIGATIONAL: "Navigational",
  DOORWAY_HISTORY_COMPONENT: "DoorwayHistory",
  VOZIDI_MORE_ICON: "MoreIcon",
  MORE_OVERLAY_HISTORY: "MoreOverlayHistory",
} as const;
/**
 * The switch in `particularsOf` handles each of these kinds and has no default, so under strict
 * null checks a new kind without a case does not compile.
 */
export type SearchLinkClickType = (typeof SearchLinkClickTypes)[keyof typeof SearchLinkClickTypes];

export const AnalyticsEvtCode = {
  CHAT_REQUEST_SUBMIT: "Chat_Request_Submit",
  CHAT_RESUME_SUBMIT: "Chat_Resume_Submit",
  CHAT_DIALOGUE_START_SUBMIT: "Chat_Dialogue_Start_Submit",
  CHAT_DIALOGUE_RESUME_SUBMIT: "Chat_Dialogue_Resume_Submit",
} as const;

export const AnalyticsConstants = {
  VOZIDI_VENDOR: "Vozidi",
  VOZIDI_DEFAULT_CONTENT_SYSTEM: "Vozidi",
  VOZIDI_DEFAULT_DEST_URL: "/myquarvelapp/virtual/assistant",
  VOZIDI_DEFAULT_LINK_POSITION: LinkPosition.BODY,
  LINKPOSITION_CHAT_RESPONSE: "Vozidi_Chat_Response",
  CHAT_POSITION: "Chat",
  HISTORY: "History",
  CONVERSATION_HISTORY_VOZIDI_DOORWAY: "Conversation_History_Vozidi_Doorway",
  CONVERSATION_HISTORY_VOZIDI_CHAT: "Conversation_History_Vozidi_Chat",
  MORE_ICON_LINKNAME: "Vozidi_more_btn",
  MORE_OVERLAY_POSITION: "Vozidi_More_Overlay",
} as const;

const AnalyticsNumberConstants = {
  DEFAULT_SLOT_ORDER: 1,
  DEFAULT_COMPONENT_ORDER: 1,
  CONTENT_FRIENDLY_NAME_MAX_LEN: 50,
};

const { VOZIDI_VENDOR: VENDOR, VOZIDI_DEFAULT_DEST_URL: DEFAULT_URL } = AnalyticsConstants;

export interface LinkAnalytics {
  linkName?: string;
  componentName?: string;
}

export interface ImpressionData extends LinkAnalytics {
  /** From 1. */
  linkOrder?: number;
  componentOrder?: number;
  contentFriendlyName?: string;
}

export const vozidiPageLoad = (page: PageLoad): void => AnalyticsManager.sendRNPageLoad(page);

/**
 * `??` replaces only missing values, so an order of 0 is sent as 0. The component name gets its
 * "Vozidi_" prefix even when the caller names no component.
 */
const impressionOf = (data: ImpressionData) => ({
  slotOrder: data.linkOrder ?? AnalyticsNumberConstants.DEFAULT_SLOT_ORDER,
  componentOrder: data.componentOrder ?? AnalyticsNumberConstants.DEFAULT_COMPONENT_ORDER,
  contentSystem: AnalyticsConstants.VOZIDI_DEFAULT_CONTENT_SYSTEM,
  contentFriendlyName: data.contentFriendlyName ?? "",
  componentName: `${ComponentTypes.VOZIDI}_${data.componentName ?? ""}`,
});

export function vozidiImpression(data: ImpressionData = {}): void {
  const { componentName, linkName = "" } = data;
  // The cut comes before the whitespace is joined, so the topic can end up shorter than 50
  // characters. The component prefix is added afterwards and not counted.
  const topic = linkName
    .slice(0, AnalyticsNumberConstants.CONTENT_FRIENDLY_NAME_MAX_LEN)
    .replace(/\s+/g, "_");
  // For this component the built name replaces a `contentFriendlyName` that the caller gives; for
  // others the caller's is kept.
  const contentFriendlyName =
    componentName === ComponentTypes.FOR_YOU ? `${componentName}_${topic}` : data.contentFriendlyName;
  AnalyticsManager.sendRNImpression(impressionOf({ ...data, contentFriendlyName }));
}

export function vozidiImpressionClick(data: ImpressionData & LinkClick = {}): void {
  // No topic is built from `linkName` here: the friendly name goes out as given, or empty.
  AnalyticsManager.sendRNImpressionClick({
    ...impressionOf(data),
    linkName: data.linkName ?? "",
    linkPosition: data.linkPosition ?? AnalyticsConstants.VOZIDI_DEFAULT_LINK_POSITION,
    linkDestinationUrl: data.linkDestinationUrl ?? DEFAULT_URL,
  });
}

/** `index` counts from 0. */
export function vozidiLinkClick(kind: SearchLinkClickType, name = "", url = "", index = -1): void {
  // Without an index the position is empty and `filter(Boolean)` leaves it out: index 0 gives
  // "Vozidi | RelatedQuestion | 1", no index "Vozidi | RelatedQuestion".
  const position = index >= 0 ? String(index + 1) : "";
  // The particulars must be spread last, since they override the general values above them. A
  // field they don't return keeps its general value.
  AnalyticsManager.sendRNLinkClick({
    linkName: name,
    linkPosition: [VENDOR, kind, position].filter(Boolean).join(" | "),
    linkDestinationUrl: url,
    ...particularsOf(kind, name, position),
  });
}

export const sendSearchLinkClickEvent = vozidiLinkClick;

function particularsOf(kind: SearchLinkClickType, name: string, position: string): LinkClick {
  // History links report the assistant's page and drop the address that the caller gave.
  const inHistory = (linkPosition: string) => ({
    linkName: `${AnalyticsConstants.HISTORY}_${name}_${VENDOR}`,
    linkPosition,
    linkDestinationUrl: DEFAULT_URL,
  });
  switch (kind) {
    case SearchLinkClickTypes.CHAT_RESPONSE:
      return { linkName: `${name}_${VENDOR}`, linkPosition: AnalyticsConstants.LINKPOSITION_CHAT_RESPONSE };
    case SearchLinkClickTypes.RELATED_QUESTIONS:
      return { linkName: `${kind}s_${name}` };
    case SearchLinkClickTypes.CITATIONS:
    case SearchLinkClickTypes.ORGANIC_RESULT:
      // `position` already counts from 1 here.
      return { linkName: `${kind}s_${position}_${name}` };
    case SearchLinkClickTypes.CLOSE_BUTTON:
      return { linkPosition: `${VENDOR} | ${LinkPosition.HEADER} | ${kind}` };
    case SearchLinkClickTypes.NAVIGATIONAL:
      return { linkName: `${name}_${VENDOR}`, linkPosition: `${VENDOR}_${AnalyticsConstants.CHAT_POSITION}` };
    case SearchLinkClickTypes.DOORWAY_HISTORY_COMPONENT:
      return inHistory(AnalyticsConstants.CONVERSATION_HISTORY_VOZIDI_DOORWAY);
    case SearchLinkClickTypes.MORE_OVERLAY_HISTORY:
      return inHistory(AnalyticsConstants.CONVERSATION_HISTORY_VOZIDI_CHAT);
    case SearchLinkClickTypes.VOZIDI_MORE_ICON:
      return {
        linkName: AnalyticsConstants.MORE_ICON_LINKNAME,
        linkPosition: AnalyticsConstants.MORE_OVERLAY_POSITION,
        linkDestinationUrl: DEFAULT_URL,
      };
  }
}

export function vozidiFormResponse(
  eventCode: string,
  { linkName, componentName, ...optionalData }: LinkAnalytics & { chatFlowIndicator?: string } = {},
): void {
  // `linkName` is taken out of the rest and so is not repeated in the optional data; an empty one
  // becomes the vendor's name. `componentName` is put back only if it has text, because spreading
  // an empty string or `undefined` adds no field.
  AnalyticsManager.sendRNFormResponse({
    eventCode,
    ...SuccessfulStatusCodeAndFlag,
    linkName: linkName || VENDOR,
    linkPosition: AnalyticsConstants.VOZIDI_DEFAULT_LINK_POSITION,
    linkDestinationUrl: DEFAULT_URL,
    optionalData: { ...optionalData, ...(componentName && { componentName }) },
  });
}
