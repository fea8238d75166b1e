import { logger } from "@quarvel/core/logger";
import { getStatusCode } from "@quarvel/core/network";
import { sessionSignal } from "@quarvel/core/session";
import { getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import type { AppState } from "@quarvel/platform/app-state";

const SHORT_ABSENCE_MS = TimeInMs.MINUTE;
/** How a back end answers who has no session. */
const REFUSALS = [401, 403];

interface Collaborators {
  isLoggedIn: () => boolean;
  /** Asks the back end to keep the session; false means that it has ended. */
  refreshSession: () => Promise<boolean>;
  onExpired: () => Promise<void>;
}

/** Finds out whether the session has ended while the app was in the background. */
export class SessionExpirationHandler {
  /**
   * Settles when it is known whether the session still holds. Pending while the app lies in the background: a link
   * that wakes it may arrive before the app counts as active.
   */
  sessionCheckPromise: Promise<void> = Promise.resolve();
  /** Replaced by each login attempt. */
  norvoExpirationEpochTime: () => number | undefined = () => undefined;

  private leftAt?: number;
  private endCheck = () => {};

  constructor(private readonly use: Collaborators) {}

  sessionsManagerEventListener = (appState: AppState) => {
    if (appState === "background") {
      this.leftAt = Date.now();
      this.endCheck();
      this.sessionCheckPromise = new Promise((resolve) => {
        this.endCheck = resolve;
      });
    }
    if (appState === "active") this.check().then(this.endCheck);
  };

  reset() {
    this.leftAt = undefined;
    this.norvoExpirationEpochTime = () => undefined;
  }

  private async check(): Promise<void> {
    const leftAt = this.leftAt;
    this.leftAt = undefined;
    if (leftAt === undefined || !this.use.isLoggedIn()) return;
    const session = sessionSignal();
    try {
      // A late answer says nothing about the session of whoever has signed in since.
      if ((await this.hasExpired(leftAt)) && !session.aborted) await this.use.onExpired();
    } catch (error) {
      // Without an answer nobody is signed out: the next request will tell.
      logger.error("The session could not be checked", getErrorMessage(error));
    }
  }

  private async hasExpired(leftAt: number): Promise<boolean> {
    // Whoever looks up a code in another app comes back to a half-filled form, as if they had stayed.
    if (Date.now() - leftAt <= SHORT_ABSENCE_MS) return false;
    const expiry = this.norvoExpirationEpochTime();
    if (expiry && expiry <= Date.now()) return true;
    const [error, isAlive] = await until(this.use.refreshSession());
    if (error && !REFUSALS.includes(getStatusCode(error))) throw error;
    return !isAlive;
  }
}
