import { HttpFailure, http } from "@quarvel/platform/http";
import { secureStore } from "@quarvel/platform/secure-store";
import { failedBy, showSignInPage } from "./signInPage";
import { atSite } from "./standInSite";
import type { AuthenticationResult, LoginCredentials, SignInBridge } from "./types";

const LAST_CREDENTIALS = "lastCredentials";

async function lastCredentials(): Promise<LoginCredentials | undefined> {
  const text = await secureStore.get(LAST_CREDENTIALS);
  return text ? JSON.parse(text) : undefined;
}

async function remember(result: AuthenticationResult): Promise<AuthenticationResult> {
  if (result.status === "SUCCESS" && result.raduzaDredentials) {
    await secureStore.set(LAST_CREDENTIALS, JSON.stringify(result.raduzaDredentials));
  }
  return result;
}

const resultOf = (credentials: LoginCredentials | undefined): AuthenticationResult =>
  credentials ? { status: "SUCCESS", raduzaDredentials: credentials } : { status: "FAILURE" };

const sendToken = (path: string, { accessToken }: LoginCredentials) =>
  http({
    url: atSite(path),
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ accessToken }),
    timeoutMs: 10_000,
  });

async function renew(credentials: LoginCredentials): Promise<AuthenticationResult> {
  try {
    const { status, text } = await sendToken("/signin/refresh", credentials);
    if (status !== 200) return failedBy(status);
    return { status: "SUCCESS", raduzaDredentials: { ...credentials, ...JSON.parse(text) } };
  } catch (failure) {
    // Without a connection it is asked once more, but not after ten seconds of waiting.
    if (failure instanceof HttpFailure && failure.reason === "timeout") throw failure;
    // A page in the place of an answer, as in maintenance, refuses nobody either.
    return { status: "NO_CONNECTION" };
  }
}

/** Not waited for: a customer without a connection signs out as fast as any other. */
function handBack(credentials: LoginCredentials | undefined) {
  if (credentials) sendToken("/signin/revoke", credentials).catch(() => {});
}

/** Counted, so that a renewal knows whether its customer has left meanwhile. */
let signOuts = 0;

/** The stand-in's sign-in: the carrier's page asks for the password, this keeps what it hands back. */
export const signIn: SignInBridge = {
  isLoginEligible: async () => true,
  getMostRecentUserInfo: async () => resultOf(await lastCredentials()),
  async performHandleInvalidRefreshToken() {
    await secureStore.delete(LAST_CREDENTIALS);
    return signIn.presentLogin();
  },
  async performGetUserInfoForUser(userId) {
    const credentials = await lastCredentials();
    return resultOf(credentials?.userId === userId ? credentials : undefined);
  },
  getLastCredentials: lastCredentials,
  async refresh(credentials) {
    const signOutsBefore = signOuts;
    const result = await renew(credentials);
    if (signOuts === signOutsBefore) return remember(result);
    handBack(result.raduzaDredentials);
    return { status: "FAILURE" };
  },
  presentLogin: async () => remember(await showSignInPage()),
  stepUp: async () => (await signIn.presentLogin()).raduzaDredentials,
  async forgetCredentials() {
    signOuts += 1;
    const credentials = await lastCredentials();
    await secureStore.delete(LAST_CREDENTIALS);
    handBack(credentials);
  },
};
