import { logger, monitor } from "@quarvel/core/logger";
import { sendHeldBack } from "@quarvel/core/session";
import { delay, getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import { LogOutReason } from "@quarvel/frame/login/types";
import { loginStorage } from "./loginStorage";

/** The longest that a sign-out waits for what the customer has changed just before. */
const LAST_CHANGES_MS = TimeInMs.TWO_SECONDS;

/** What every logout clears, a failed login's included. */
export class LogoutHandler {
  constructor(
    private readonly sessionExpiration: { reset: () => void },
    private readonly onLogout: () => Promise<void>,
  ) {}

  async logout(reason: LogOutReason): Promise<void> {
    monitor.sendLoginEvent(`Clear Session (${reason})`);
    // First of all: the app may be ended at once, and would sign them in again.
    await loginStorage.saveUserInfo({ userId: null, isAutoLoginPossible: false });
    if (reason !== LogOutReason.SESSION_EXPIRED) await Promise.race([sendHeldBack(), delay(LAST_CHANGES_MS)]);
    // Whoever signs out is signed out, also where something cannot be cleared.
    const [error] = await until(this.onLogout());
    if (error) logger.error("Not everything of the customer could be cleared", getErrorMessage(error));
    this.sessionExpiration.reset();
  }
}
