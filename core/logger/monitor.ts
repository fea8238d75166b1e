import { replay } from "@quarvel/platform/replay";
import { serializer } from "./serializer";

/** Numbers under which the monitoring back end knows the events. */
export const EventId = {
  START_APP_RUNTIME: 101,
  PRE_FF_MODULES_READY: 102,
  POST_FF_MODULES_READY: 103,
  WEB_CALLBACK: 201,
  RADUZAD_GOT_LAST_CREDENTIALS: 301,
  RADUZAD_REFRESH_COMPLETED: 302,
  SILENT_LOGIN_DURATION: 303,
  INTERACTIVE_LOGIN_DURATION: 304,
  CLIENT_LOGIN_DURATION: 305,
  BRENLOW_SESSION_COMPLETED: 306,
  USER_ACCOUNT_INFO_LOADED: 307,
  IS_PASSCODE_REQUIRED: 308,
  QM_MYQUARVEL_BILL_PDF_DOWNLOAD: 401,
  DEVICE_UPGRADE_HANDOFF_TO_WEB: 402,
} as const;
export type EventId = (typeof EventId)[keyof typeof EventId];

const LOGIN_EVENT = 300;
const CARD_VIEWED = 500;

/** Names of pages in the heat maps of session replay. */
export const HeatMapEvent = { HomeTabStackScreenHeatMap: "HomeTabStackScreenHeatMap" } as const;
export type HeatMapEvent = (typeof HeatMapEvent)[keyof typeof HeatMapEvent];

function send(id: number, value: string) {
  try {
    replay.sendEvent(id, value);
  } catch {
    // Monitoring never fails its caller.
  }
}

/** Moments and events for performance monitoring. */
export const monitor = {
  sendTimeEvent: (event: EventId): void => send(event, String(Date.now())),
  sendEvent: (event: EventId, detail: string): void => send(event, detail),
  sendLoginEvent: (description: string): void => send(LOGIN_EVENT, description),
  sendDeviceUpgradeEvent: (event: EventId, attributes: object): void => send(event, serializer(attributes)),
  appCardViewed: (cardName: string): void => send(CARD_VIEWED, cardName),
};
