import { escapeHtml } from "../../frame/page";

/** Pages talk to the app through this; in an ordinary browser tab nobody listens. */
export const SEND = `const send = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));`;

export const messageButton = (label: string, module: string, extra: object = {}, look = "") =>
  `<button class="${look}" onclick="${escapeHtml(`send(${JSON.stringify({ module, ...extra })})`)}">${escapeHtml(label)}</button>`;
