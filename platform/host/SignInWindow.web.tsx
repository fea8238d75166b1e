import type { ReactElement } from "react";
import { type PageMessage, resultIn } from "./signInProtocol";
import type { AuthenticationResult } from "./types";

/** The browser's window is a frame beside the app, and needs no place in it. */
export const SignInWindow = (): ReactElement | null => null;

export async function openSignInWindow(url: string): Promise<AuthenticationResult> {
  if (typeof document === "undefined") return { status: "CANCELLED" };
  const lastFocus = document.activeElement;
  const frame = document.createElement("iframe");
  frame.src = url;
  frame.title = "Sign in";
  frame.style.cssText =
    "position: fixed; inset: 0; z-index: 2147483000; width: 100%; max-width: 480px; height: 100%; " +
    "margin: 0 auto; border: 0; background: Canvas;";
  frame.onload = () => {
    const page = frame.contentDocument;
    // In the customer's language.
    frame.title = page?.title || frame.title;
    // Browsers ignore a frame's own wish for the focus while the app has it.
    (page?.querySelector<HTMLElement>("[autofocus]") ?? frame.contentWindow)?.focus();
  };

  return new Promise((resolve) => {
    function listen({ origin, source, data }: MessageEvent<PageMessage>) {
      if (origin !== location.origin || source !== frame.contentWindow) return;
      const result = resultIn(data);
      if (result) close(result);
    }
    function close(result: AuthenticationResult) {
      window.removeEventListener("message", listen);
      frame.remove();
      if (lastFocus instanceof HTMLElement) lastFocus.focus();
      resolve(result);
    }
    window.addEventListener("message", listen);
    document.body.append(frame);
  });
}
