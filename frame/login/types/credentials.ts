/** What the native sign-in hands over for one customer. */
export interface LoginCredentials {
  userId: string;
  accessId: string;
  /** The app's own client id at the sign-in service, reported with the login's analytics. */
  appId?: string;
  /** Sent once to open the session and in the first web hand-off; never logged or stored here. */
  accessToken?: string;
  ctn?: string;
  accountType?: string;
  rememberId?: boolean;
}

/** Readers take fields without asking whether anybody is signed in. */
export const EMPTY_CREDENTIALS: Readonly<LoginCredentials> = Object.freeze({ userId: "", accessId: "" });
