import { http } from "@quarvel/platform/http";
import type { AuthenticationResult, LoginCredentials } from "./types";

const PAGE = "/signin";

type PageMessage =
  { type: "quarvel-signin"; credentials: LoginCredentials } | { type: "quarvel-signin-cancelled" };

let shown: Promise<AuthenticationResult> | undefined;

/** Opens the carrier's sign-in page over the app. Asked again while it is open, it gives the same answer. */
export function showSignInPage(): Promise<AuthenticationResult> {
  shown ??= open().finally(() => {
    shown = undefined;
  });
  return shown;
}

async function open(): Promise<AuthenticationResult> {
  if (typeof document === "undefined") return { status: "CANCELLED" };
  // A frame does not tell that its page failed to load.
  try {
    const { status } = await http({ url: PAGE, timeoutMs: 10_000 });
    if (status >= 400) return { status: "FAILURE", errorCode: String(status) };
  } catch {
    return { status: "NO_CONNECTION" };
  }
  return ask();
}

function ask(): Promise<AuthenticationResult> {
  const lastFocus = document.activeElement;
  const frame = document.createElement("iframe");
  frame.src = PAGE;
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
      if (data?.type === "quarvel-signin") close({ status: "SUCCESS", raduzaDredentials: data.credentials });
      if (data?.type === "quarvel-signin-cancelled") close({ status: "CANCELLED" });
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
