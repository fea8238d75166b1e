import { appConfig, LOGIN_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, network, RequestMethod } from "@quarvel/core/network";

interface NorvoSession {
  /** When the mobile site forgets the customer, in epoch milliseconds. */
  expirationEpochTime?: number;
}

/**
 * The older mobile site has a session of its own, which some web pages still need. The app works without
 * it, so its failure never fails a login.
 */
export class ThinNorvoSessionHandler {
  norvoExpirationEpochTime?: number;

  constructor(
    private readonly appVersion: string,
    private readonly syncDeviceTokenWithNorvo?: () => void | Promise<void>,
  ) {}

  async startSession(): Promise<void> {
    // The old session's end must not look like the new one's.
    this.norvoExpirationEpochTime = undefined;
    try {
      const { payload } = await network.sendRequest<NorvoSession | undefined>(
        appConfig.norvoUrl,
        LOGIN_ROUTES.norvoSession,
        { requestMethod: RequestMethod.POST, bodyParams: { appVersion: this.appVersion } },
      );
      // A new session that seems to be over tells of a phone whose clock is ahead: it cannot judge the end.
      const endsAt = payload?.expirationEpochTime ?? 0;
      if (endsAt > Date.now()) this.norvoExpirationEpochTime = endsAt;
      await this.syncDeviceTokenWithNorvo?.();
    } catch (error) {
      logger.error("The mobile site opened no session", getErrorCode(error, "NORVO"));
    }
  }
}
