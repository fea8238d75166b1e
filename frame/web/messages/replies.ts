import { getErrorMessage } from "@quarvel/core/utils/pure";
import { webLogger } from "@quarvel/frame/web/logger";
import type { InjectScript, WebMessage } from "@quarvel/frame/web/types";

/** A function of the page, such as "onPaid" or "shop.cart.onPaid": a name and no script. */
const CALLBACK_NAME = /^[A-Za-z_$][\w$]*(\.[A-Za-z_$][\w$]*)*$/;

/** Tells the page that its message failed. Pages that gave no callback learn nothing. */
export function callForErrorCallbackIfExist(
  message: WebMessage,
  inject: InjectScript,
  error: unknown = "V2-Not supported",
) {
  const errorString = getErrorMessage(error);
  webLogger.info(`WebViewMessages error: ${errorString}`);
  replyWithError(message, errorString, inject);
}

export function replyWithError({ errorCallbackName }: WebMessage, errorString: string, inject: InjectScript) {
  if (errorCallbackName) callPageFunction(errorCallbackName, { statusCode: 3, errorString }, inject);
}

/** Calls a function of the page that a message has named. */
export function callPageFunction(name: string, argument: unknown, inject: InjectScript) {
  if (!CALLBACK_NAME.test(name)) return webLogger.error("WebViewMessages: a callback name is no identifier");
  inject(`${name}(${JSON.stringify(argument)})`);
}

interface InjectedCallback {
  callbackName?: string;
  argument: unknown;
}

/** Reads a reply's script back; throws when its argument is no JSON. */
export function parseInjectedCallback(reply: string): InjectedCallback {
  const match = /^(\w+)\s*\((.*)\)\s*;?$/.exec(reply.trim());
  return match ? { callbackName: match[1], argument: JSON.parse(match[2] ?? "") } : { argument: null };
}
