import { webLogger } from "@quarvel/frame/web/logger";
import { type WebMessage, WebModules } from "@quarvel/frame/web/types";
import { isIos } from "@quarvel/platform/device";

/** A message event of the web view: the posted text and the page that sent it. */
export interface WebMessageEvent {
  data: unknown;
  url?: string;
}

/** Throws when the data is no JSON; answers nothing when it is no message. */
export function getNativeMessageFromEvent({ data }: WebMessageEvent): WebMessage | undefined {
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

/** Older Android pages send a bare value, such as {"value": 12345}}, where a text belongs. */
export function convertAndroidLegacyCheck(text: string): string {
  return text.replace(/(.)\{"value": ([^"{[\s].*?)\}\}/s, '$1{"value": "$2"}}');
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
