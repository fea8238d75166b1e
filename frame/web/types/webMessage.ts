/** What a page in the in-app browser posts to the app. Pages of single features send fields of their own. */
export interface WebMessage {
  module: string;
  functionName?: string;
  data?: Record<string, unknown>;
  /** The page's function that hears of a failure. */
  errorCallbackName?: string;
  /** The page's function that hears of a success. */
  callbackName?: string;
  /** The module's name in the older form of iOS pages. */
  nativeMethodName?: string;
  /** A hand-off kind in the older form of iOS pages. */
  handoffString?: string;
  [field: string]: unknown;
}

/** Runs a script in the page that sent the message. */
export type InjectScript = (script: string) => void;

export interface WebMessageConsumer {
  onWebMessage: (message: WebMessage, inject: InjectScript) => unknown;
}
