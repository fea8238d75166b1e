import { cookieService } from "@quarvel/core/network";
import { hasGatewayCookie } from "@quarvel/frame/login/sessions";
import { webService } from "@quarvel/frame/web/service";
import { loginStorage } from "./loginStorage";

/** Removes all by which the web views or the back end could still take the next person for this one. */
export async function forgetCustomer(): Promise<void> {
  webService.reset();
  await cookieService.resetCookies();
  await loginStorage.setSessionOwner(undefined);
}

/**
 * Called before every session request. The jar may hold another customer's session: the app was ended while
 * they were signed in, they never signed out before a QR sign-in, or a late answer brought their cookie back.
 */
export async function makeRoomFor(userId: string): Promise<void> {
  const owner = await loginStorage.getSessionOwner();
  if (owner !== userId && (owner || (await hasGatewayCookie()))) await forgetCustomer();
  // Written before the request: whatever happens to the app then, the cookie that comes is known to be theirs.
  await loginStorage.setSessionOwner(userId);
  // The web pages of a new session are signed in anew.
  webService.reset();
}

/** Nobody is signed in from here on. What a guest has done on the web, such as filling a cart, stays. */
export async function leaveSession(): Promise<void> {
  if ((await loginStorage.getSessionOwner()) || (await hasGatewayCookie())) await forgetCustomer();
}
