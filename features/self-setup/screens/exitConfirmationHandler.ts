// The Cancel button stands in the header, outside the page whose confirmation it opens.

let handler: (() => void) | undefined;

export function setExitConfirmationHandler(next?: () => void) {
  handler = next;
}

/** Answers whether a screen took it. */
export function triggerExitConfirmation(): boolean {
  handler?.();
  return handler !== undefined;
}
