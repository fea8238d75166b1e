import { escapeHtml } from "../../frame/page";

/** Pages talk to the app through this, as soon as it listens; in an ordinary browser tab nobody does. */
export const SEND = `function send(message) {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message));
  else setTimeout(send, 100, message);
}`;

export const messageButton = (label: string, module: string, extra: object = {}, look = "") =>
  `<button class="${look}" onclick="${escapeHtml(`send(${JSON.stringify({ module, ...extra })})`)}">${escapeHtml(label)}</button>`;
