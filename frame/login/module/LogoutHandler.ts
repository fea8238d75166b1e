import { logger, monitor } from "@quarvel/core/logger";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import type { LogOutReason } from "@quarvel/frame/login/types";
import { loginStorage } from "./loginStorage";

/** What every logout clears, a failed login's included. */
export class LogoutHandler {
  constructor(
    private readonly sessionExpiration: { reset: () => void },
    private readonly onLogout: () => Promise<void>,
  ) {}

  async logout(reason: LogOutReason): Promise<void> {
    monitor.sendLoginEvent(`Clear Session (${reason})`);
    await loginStorage.saveUserInfo({ userId: null, isAutoLoginPossible: false });
    // Whoever signs out is signed out, also where something cannot be cleared.
    const [error] = await until(this.onLogout());
    if (error) logger.error("Not everything of the customer could be cleared", getErrorMessage(error));
    this.sessionExpiration.reset();
  }
}
