import type { LoginCredentials } from "@quarvel/platform/host";

/** What the native sign-in hands over for one customer. The access token is never logged or stored by us. */
export type { LoginCredentials };

/** Readers take fields without asking whether anybody is signed in. */
export const EMPTY_CREDENTIALS: Readonly<LoginCredentials> = Object.freeze({
  userId: "",
  accessId: "",
  accessToken: "",
});
