import type { AuthenticationResult, LoginCredentials } from "./types";

export const SIGN_IN_PAGE = "/signin";

/** What the carrier's sign-in page tells whoever shows it. */
export type PageMessage =
  { type: "quarvel-signin"; credentials: LoginCredentials } | { type: "quarvel-signin-cancelled" };

/** Nothing for a message that does not end the sign-in. */
export function resultIn(message: PageMessage | undefined): AuthenticationResult | undefined {
  if (message?.type === "quarvel-signin")
    return { status: "SUCCESS", raduzaDredentials: message.credentials };
  return message?.type === "quarvel-signin-cancelled" ? { status: "CANCELLED" } : undefined;
}
