/*
 * Sends numbered events to session replay. The methods of monitor differ only in how they produce
 * the text that goes along; all of them pass through send, which looks up the number and swallows
 * whatever the call throws. Login and card events have numbers but no public id, so typed callers
 * reach them only through their own methods.
 */
import { replay } from "@quarvel/platform/replay";
import { serializer } from "./serializer";

/**
 * A name added here does not compile until NUMBERS has an entry for it, because that table is
 * typed by these ids.
 */
export const EventId = {
  START_APP_RUNTIME: "START_APP_RUNTIME",
  PRE_FF_MODULES_READY: "PRE_FF_MODULES_READY",
  POST_FF_MODULES_READY: "POST_FF_MODULES_READY",
  WEB_CALLBACK: "WEB_CALLBACK",
  RADUZAD_GOT_LAST_CREDENTIALS: "RADUZAD_GOT_LAST_CREDENTIALS",
  RADUZAD_REFRESH_COMPLETED: "RADUZAD_REFRESH_COMPLETED",
  SILENT_LOGIN_DURATION: "SILENT_LOGIN_DURATION",
  INTERACTIVE_LOGIN_DURATION: "INTERACTIVE_LOGIN_DURATION",
  CLIENT_LOGIN_DURATION: "CLIENT_LOGIN_DURATION",
  BRENLOW_SESSION_COMPLETED: "BRENLOW_SESSION_COMPLETED",
  USER_ACCOUNT_INFO_LOADED: "USER_ACCOUNT_INFO_LOADED",
  IS_PASSCODE_REQUIRED: "IS_PASSCODE_REQUIRED",
  QM_MYQUARVEL_BILL_PDF_DOWNLOAD: "QM_MYQUARVEL_BILL_PDF_DOWNLOAD",
  DEVICE_UPGRADE_HANDOFF_TO_WEB: "DEVICE_UPGRADE_HANDOFF_TO_WEB",
} as const;
export type EventId = (typeof EventId)[keyof typeof EventId];

/** The monitoring back end knows events by number. */
const NUMBERS: Record<EventId | "LOGIN" | "CARD_VIEWED", number> = {
  START_APP_RUNTIME: 101,
  PRE_FF_MODULES_READY: 102,
  POST_FF_MODULES_READY: 103,
  WEB_CALLBACK: 201,
  LOGIN: 300,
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
  CARD_VIEWED: 501,
};

/** Names of pages in the heat maps of session replay. */
export const HeatMapEvent = { HomeTabStackScreenHeatMap: "HomeTabStackScreenHeatMap" } as const;
export type HeatMapEvent = (typeof HeatMapEvent)[keyof typeof HeatMapEvent];

function send(event: keyof typeof NUMBERS, value: string) {
  try {
    // The table is complete for its key type, so a typed caller always gets a number, such as 300
    // for "LOGIN".
    replay.sendEvent(NUMBERS[event], value);
  } catch {
    // Monitoring never fails its caller.
  }
}

/** Moments and events for performance monitoring. */
export const monitor = {
  // The value is the present moment in milliseconds since 1970, also for ids that end in DURATION.
  sendTimeEvent: (event: EventId): void => send(event, String(Date.now())),
  sendEvent: (event: EventId, detail: string): void => send(event, detail),
  sendLoginEvent: (description: string): void => send("LOGIN", description),
  // The serializer masks values under secret names and cuts the text at 4000 characters, so long
  // attributes may arrive as incomplete JSON.
  sendDeviceUpgradeEvent: (event: EventId, attributes: object): void => send(event, serializer(attributes)),
  appCardViewed: (cardName: string): void => send("CARD_VIEWED", cardName),
};
