import { logger } from "@quarvel/core/logger";
import { cookieService } from "@quarvel/core/network";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { hasGatewayCookie } from "@quarvel/frame/login/sessions";
import { webService } from "@quarvel/frame/web/service";
import { isWeb } from "@quarvel/platform/device";
import { host } from "@quarvel/platform/host";
import { deleteOwnFiles } from "@quarvel/platform/own-files";
import { dismissPushes } from "@quarvel/platform/push";
import { loginStorage } from "./loginStorage";

/**
 * Removes all by which the web views or the back end could still take the next person for this one, and the files in
 * which the next one would find this one's bills.
 */
export async function forgetCustomer(): Promise<void> {
  webService.reset();
  await cookieService.resetCookies();
  const [error] = await until((async () => deleteOwnFiles())());
  if (error) logger.error("The customer's files could not be deleted", getErrorMessage(error));
  await haveHostForget(host.general.clearWebStorage());
  await loginStorage.setSessionOwner(undefined);
}

/** The host would else keep a token that signs the customer in again. */
export const forgetCredentials = () => haveHostForget(host.bridge.forgetCredentials());

/** Anybody reads them on the lock screen. Whoever is remembered finds their own again after a start offline. */
export const dismissNotifications = () => haveHostForget(dismissPushes());

/** A host that fails here stops neither a sign-out nor the next sign-in. */
async function haveHostForget(forgetting: Promise<void>) {
  const [error] = await until(forgetting);
  if (error) logger.error("The host could not forget the customer", getErrorMessage(error));
}

/**
 * Called before every session request. The jar may hold another customer's session: the app was ended while
 * they were signed in, they never signed out before a QR sign-in, or a late answer brought their cookie back.
 */
export async function makeRoomFor(userId: string): Promise<void> {
  const owner = await loginStorage.getSessionOwner();
  if (owner !== userId && (owner || (await hasGatewayCookie()))) await forgetCustomer();
  if ((await loginStorage.getUserId()) !== userId) await dismissNotifications();
  // Written before the request: whatever happens to the app then, the cookie that comes is known to be theirs.
  await loginStorage.setSessionOwner(userId);
  // A renewal may prove less than the customer had: beside the ended session, the new one would be refused as weaker.
  cookieService.forgetSession();
  webService.beginSession();
}

/** Nobody is signed in from here on. What a guest has done on the web, such as filling a cart, stays. */
export async function leaveSession(userId: string | undefined): Promise<void> {
  const owner = await loginStorage.getSessionOwner();
  // A browser's tabs share the jar: whoever is signed in in another one stays so.
  if (isWeb && owner && owner !== userId) return;
  if (owner || (await hasGatewayCookie())) await forgetCustomer();
}
