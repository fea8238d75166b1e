import { isCarrierAddress } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";
import { type WebMessage, WebModules } from "@quarvel/frame/web/types";
import { isIos } from "@quarvel/platform/device";

/** A message event of the web view: the posted text and the page that sent it. */
export interface WebMessageEvent {
  data: unknown;
  url?: string;
}

/** Enough for all that pages of others have to say. Reading more would hold up the app, and its filter of addresses. */
const MOST_SIGNS_OF_STRANGERS = 100_000;

/** Throws when the data is no JSON; answers nothing when it is no message. */
export function getNativeMessageFromEvent({ data, url }: WebMessageEvent): WebMessage | undefined {
  if (typeof data === "string" && data.length > MOST_SIGNS_OF_STRANGERS && !isCarrierAddress(url)) {
    webLogger.error("A long message of a foreign page was not read");
    return undefined;
  }
  const message = isIos
    ? convertIosLegacyCheck(typeof data === "string" ? JSON.parse(data) : data)
    : JSON.parse(convertAndroidLegacyCheck(getDataAsString(data)));
  if (typeof message !== "object" || message === null) return undefined;
  if (message.module !== WebModules.WEBVIEW_SCROLL_ANIMATION) {
    // What follows the names may be payment data.
    webLogger.info(`WebViewMessages#handlePostMessage():  ${nameOf(message)}`);
  }
  return message;
}

export const nameOf = ({ module, functionName }: WebMessage) => `${module}-${functionName ?? ""}`;

function getDataAsString(data: unknown): string {
  return typeof data === "string" ? data : (JSON.stringify(data) ?? "");
}

const LEGACY_VALUE = '{"value": ';

/** Older Android pages send a bare value, such as {"value": 12345}}, where a text belongs. */
export function convertAndroidLegacyCheck(text: string): string {
  const found = text.indexOf(LEGACY_VALUE);
  const start = found + LEGACY_VALUE.length;
  const end = text.indexOf("}}", start);
  if (found < 1 || end <= start || /["{[\s]/.test(text.charAt(start))) return text;
  return `${text.slice(0, start)}"${text.slice(start, end)}"${text.slice(end)}`;
}

/** Older iOS pages name the module and the hand-off kind in fields of their own. */
export function convertIosLegacyCheck(message: WebMessage): WebMessage {
  if (typeof message !== "object" || message === null) return message;
  const { nativeMethodName, handoffString } = message;
  return {
    ...message,
    ...(nativeMethodName ? { module: nativeMethodName } : {}),
    ...(handoffString ? { data: { handoffString } } : {}),
  };
}
