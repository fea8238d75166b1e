import { http } from "@quarvel/platform/http";
import { openSignInWindow } from "./SignInWindow";
import { SIGN_IN_PAGE } from "./signInProtocol";
import { atSite } from "./standInSite";
import type { AuthenticationResult } from "./types";

let shown: Promise<AuthenticationResult> | undefined;

/** Opens the carrier's sign-in page over the app. Asked again while it is open, it gives the same answer. */
export function showSignInPage(): Promise<AuthenticationResult> {
  shown ??= open(atSite(SIGN_IN_PAGE)).finally(() => {
    shown = undefined;
  });
  return shown;
}

/** A service that is down or busy has refused nobody. */
export function failedBy(status: number): AuthenticationResult {
  const isPassing = status >= 500 || status === 408 || status === 429;
  return { status: isPassing ? "NO_CONNECTION" : "FAILURE", errorCode: String(status) };
}

async function open(url: string): Promise<AuthenticationResult> {
  // A frame does not tell that its page failed to load.
  try {
    const { status } = await http({ url, timeoutMs: 10_000 });
    if (status >= 400) return failedBy(status);
  } catch {
    return { status: "NO_CONNECTION" };
  }
  return openSignInWindow(url);
}
