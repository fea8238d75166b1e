export { getNativeMessageFromEvent, type WebMessageEvent } from "./parseMessage";
export {
  callForErrorCallbackIfExist,
  callPageFunction,
  type InjectedCallback,
  parseInjectedCallback,
} from "./replies";
export { maySend } from "./senders";
export {
  type BrowserHandlers,
  type IncomingMessage,
  WebViewMessages,
} from "./webViewMessages";
