import { monitor } from "@quarvel/core/logger";
import type { LogOutReason } from "../types";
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
    await this.onLogout();
    this.sessionExpiration.reset();
  }
}
