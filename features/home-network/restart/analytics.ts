import {
  AnalyticsManager,
  HeaderAnalyticsKey,
  type Impression,
  type LinkClick,
  LinkPosition,
} from "@quarvel/core/analytics";
import { ChatStatus, sendChatAnalytics } from "@quarvel/features/chat/entry";

/** Comes with the data of the card that offers the restart. */
export interface RestartAnalytics {
  restartNowClick?: LinkClick;
  networkFailImpression?: { data?: Impression };
  extenderFailImpression?: { data?: Impression };
  tryAgainClick?: LinkClick;
}

export const RestartNetworkAnalyticsEvents = {
  RESTART_NETWORK_SUBMIT: "myQuarvel_Native_SVCS_Internet_Network_Restart_Submit",
} as const;

export function reportRestart(isAccepted: boolean, analytics?: RestartAnalytics) {
  AnalyticsManager.sendRNFormResponse({
    linkDestinationUrl: "/myquarvelapp/virtual/services/internet/dashboard",
    linkPosition: LinkPosition.BODY,
    linkName: analytics?.restartNowClick?.linkName ?? "",
    statusCode: isAccepted ? "0" : "-1",
    successFlag: isAccepted ? 1 : 0,
    eventCode: RestartNetworkAnalyticsEvents.RESTART_NETWORK_SUBMIT,
  });
}

/** The reports count a press on "reconnect" among the requests for help. */
export function reportReconnect(linkName = "") {
  const request = { headerAnalyticsKey: HeaderAnalyticsKey.CHAT, chatStatus: ChatStatus.START };
  sendChatAnalytics(request, linkName, LinkPosition.BODY);
}
