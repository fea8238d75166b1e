/*
 * Reports that a chat was started or resumed, together with the page data of the place where it
 * was asked for. The status doubles as the event code that is sent, so the values of `ChatStatus`
 * are part of the report and not just labels.
 */
import {
  AnalyticsManager,
  HeaderAnalyticsKey,
  PageName,
  PageUrl,
  SuccessfulStatusCodeAndFlag,
} from "@quarvel/core/analytics";

export const ChatStatus = {
  NONE: "None",
  START: "Chat_Request_Submit",
  RESUME: "Chat_Resume_Submit",
} as const;
export type ChatStatus = (typeof ChatStatus)[keyof typeof ChatStatus];

export const ChatLocation = { HEADER: "Header", FOOTER: "Footer" } as const;
export type ChatLocation = (typeof ChatLocation)[keyof typeof ChatLocation];

/**
 * The two places name their page under different keys; the entry is spread as it is into
 * `optionalData`.
 */
const PAGE_DATA = {
  [ChatLocation.HEADER]: {
    "page.pageInfo.friendlyPageName": PageName.HEADER,
    "page.location.url": PageUrl[PageName.HEADER],
  },
  [ChatLocation.FOOTER]: { pageName: PageName.SUPPORT, pageUrl: PageUrl[PageName.SUPPORT] },
};

interface ChatRequest {
  headerAnalyticsKey: string;
  chatStatus?: ChatStatus;
  chatLocation?: ChatLocation;
}

export function sendChatAnalytics(
  { headerAnalyticsKey, chatStatus = ChatStatus.NONE, chatLocation = ChatLocation.HEADER }: ChatRequest,
  linkName = "Zelvo Chat",
  linkPosition: string = chatLocation,
) {
  // A call that leaves out `chatStatus` gets NONE and ends here, as does one with another header
  // key.
  if (headerAnalyticsKey !== HeaderAnalyticsKey.CHAT || chatStatus === ChatStatus.NONE) return;
  AnalyticsManager.sendRNFormResponse({
    linkName,
    linkPosition,
    linkDestinationUrl: "/myquarvelapp/virtual/chat",
    eventCode: chatStatus,
    ...SuccessfulStatusCodeAndFlag,
    optionalData: { ...PAGE_DATA[chatLocation], chatVendor: "Google_Corla_VA" },
  });
}
