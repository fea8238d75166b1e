export { getNativeMessageFromEvent, type WebMessageEvent } from "./parseMessage";
export {
  callForErrorCallbackIfExist,
  callPageFunction,
  parseInjectedCallback,
} from "./replies";
export { maySend } from "./senders";
export {
  type IncomingMessage,
  WebViewMessages,
} from "./webViewMessages";
