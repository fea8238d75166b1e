import { logger } from "@quarvel/core/logger";
import { getStatusCode } from "@quarvel/core/network";
import { sessionSignal } from "@quarvel/core/session";
import { getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import { type AppState, appState } from "@quarvel/platform/app-state";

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

  /** When the app was left: each time after which no answer of the back end has told that the session holds. */
  private absences: number[] = [];
  private lastCheck: Promise<unknown> = Promise.resolve();
  private nextCheck?: Promise<boolean>;
  private endCheck = () => {};

  constructor(private readonly use: Collaborators) {}

  sessionsManagerEventListener = (state: AppState) => {
    if (state === "background") {
      this.absences.push(Date.now());
      this.endCheck();
      this.sessionCheckPromise = new Promise((resolve) => {
        this.endCheck = resolve;
      });
    }
    if (state === "active") this.checkSession().then(this.endCheck);
  };

  /**
   * Asks about the session if the app was left since the last answer, one question at a time. False as long as nothing
   * is known: there was no answer, or the customer has left again.
   */
  checkSession = (): Promise<boolean> => {
    this.nextCheck ??= this.lastCheck.then(() => {
      this.nextCheck = undefined;
      const check = this.check();
      this.lastCheck = check;
      return check;
    });
    return this.nextCheck;
  };

  reset() {
    this.absences = [];
    this.norvoExpirationEpochTime = () => undefined;
  }

  private async check(): Promise<boolean> {
    const [leftAt] = this.absences;
    if (leftAt === undefined) return true;
    if (appState() !== "active") return false;
    const askedAt = Date.now();
    if (this.use.isLoggedIn()) {
      const session = sessionSignal();
      try {
        // A late answer says nothing about the session of whoever has signed in since.
        if ((await this.hasExpired(leftAt)) && !session.aborted) await this.use.onExpired();
      } catch (error) {
        // Nobody is signed out by a failure: the next request will tell.
        logger.error("The session could not be checked", getErrorMessage(error));
        if (!getStatusCode(error)) return false;
      }
    }
    this.absences = this.absences.filter((time) => time > askedAt);
    return this.absences.length === 0;
  }

  private async hasExpired(leftAt: number): Promise<boolean> {
    // Whoever looks up a code in another app comes back to a half-filled form, as if they had stayed.
    if (Date.now() - leftAt <= SHORT_ABSENCE_MS) return false;
    const expiry = this.norvoExpirationEpochTime();
    const isOver = expiry !== undefined && expiry <= Date.now();
    const [error, isAlive] = await until(this.use.refreshSession());
    const status = getStatusCode(error);
    // Without a connection nobody can renew it: then what the clock says has to wait, too.
    if (isOver && (!error || status)) return true;
    if (error && !REFUSALS.includes(status)) throw error;
    return !isAlive;
  }
}
