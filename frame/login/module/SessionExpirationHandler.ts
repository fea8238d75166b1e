import { logger } from "@quarvel/core/logger";
import { getStatusCode } from "@quarvel/core/network";
import { sessionSignal, sessionValue } from "@quarvel/core/session";
import { delay, getErrorMessage, TimeInMs, until } from "@quarvel/core/utils/pure";
import { type AppState, appState } from "@quarvel/platform/app-state";
import { firstValueFrom, NEVER, type Observable, switchMap } from "rxjs";

const SHORT_ABSENCE_MS = TimeInMs.MINUTE;
const LONG_AGO = 0;
/** How long after an answer no refusal asks again: a session that has ended once may soon end again. */
const ASKED_ENOUGH_MS = 10 * TimeInMs.SECOND;
/** The same for what is refused in a session that holds: it must not have that renewed for ever. */
const ALWAYS_REFUSED_MS = 5 * TimeInMs.MINUTE;
const LONGEST_RENEWAL_MS = 10 * TimeInMs.SECOND;
/** A payment that leaves any later may have been made elsewhere by then. */
const LONGEST_WAIT_MS = 2 * TimeInMs.MINUTE;
/** How a back end answers who has no session. */
const REFUSALS = [401, 403];

interface Collaborators {
  isLoggedIn: () => boolean;
  /** The customer is on a page of the site. */
  isOnSite: () => boolean;
  /** They are asked for a password or passcode, without which the session isn't renewed. */
  isTyping$: Observable<boolean>;
  /** Asks the back end to keep the session; false means that it has ended. */
  refreshSession: () => Promise<boolean>;
  onExpired: () => Promise<void>;
  /** When the customer was last signed in, by a renewal too. */
  sessionBeganAt: () => number;
}

/** Finds out whether the session has ended: while the app was in the background, or in front of the customer. */
export class SessionExpirationHandler {
  /**
   * Settles when it is known whether the session still holds. Pending while the app lies in the background: a link
   * that wakes it may arrive before the app counts as active.
   */
  sessionCheckPromise: Promise<void> = Promise.resolve();
  /** Replaced by each login attempt. */
  norvoExpirationEpochTime: () => number | undefined = () => undefined;
  openNorvoSession: () => Promise<void> = async () => {};

  /** When the app was left: each time after which no answer of the back end has told that the session holds. */
  private absences: number[] = [];
  private lastCheck: Promise<unknown> = Promise.resolve();
  private nextCheck?: Promise<boolean>;
  private endCheck = () => {};
  /** What the back end has last said of the session, if it could be asked. */
  private lastAnswer?: "holds" | "ended";
  private readonly refusals = sessionValue(() => ({
    askAgainAt: LONG_AGO,
    check: Promise.resolve(),
    /** The addresses that were refused since the question was asked. */
    refused: new Set<string>(),
    /** Until when a refusal of an address says nothing of the session. */
    alwaysRefused: new Map<string, number>(),
  }));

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

  /** Whether the customer was away, and the session hasn't been asked about since. */
  get isReturnDue(): boolean {
    return this.absences.some((leftAt) => leftAt !== LONG_AGO);
  }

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

  /** Asks as after a long absence. */
  checkAnew = (): Promise<boolean> => {
    this.absences.unshift(LONG_AGO);
    return this.checkSession();
  };

  /**
   * The site has answered the signed-in customer that there is no session. Tells whether it has been renewed since the
   * request was sent, which then gets another answer.
   */
  onRefusal = async (sentAt: number, isRepeated = false, url = ""): Promise<boolean> => {
    const refusals = this.refusals.value;
    if (isRepeated) {
      // In a new session, too: that isn't what is wrong.
      refusals.alwaysRefused.set(url, Date.now() + ALWAYS_REFUSED_MS);
      return false;
    }
    const isRenewed = () => this.use.sessionBeganAt() > sentAt;
    // No timer runs while the phone sleeps.
    const isInTime = () => Date.now() - sentAt < LONGEST_WAIT_MS;
    if (isRenewed()) return isInTime();
    // A renewal would close the site's page while the customer types there. That page tells by itself that the session
    // has ended.
    if (this.use.isOnSite()) return false;
    if (Date.now() >= Math.max(refusals.askAgainAt, refusals.alwaysRefused.get(url) ?? LONG_AGO)) {
      refusals.askAgainAt = Number.POSITIVE_INFINITY;
      refusals.refused.clear();
      refusals.check = this.checkAnew().then((isAnswered) => {
        const answer = isRenewed() ? "ended" : this.lastAnswer;
        // Unanswered, the question is due again at the next refusal.
        refusals.askAgainAt = isAnswered && answer ? Date.now() + ASKED_ENOUGH_MS : LONG_AGO;
        if (!isAnswered || answer !== "holds") return;
        const silentUntil = Date.now() + ALWAYS_REFUSED_MS;
        for (const address of refusals.refused) refusals.alwaysRefused.set(address, silentUntil);
      });
    }
    if (refusals.askAgainAt === Number.POSITIVE_INFINITY) refusals.refused.add(url);
    await Promise.race([refusals.check, this.longestRenewal(), delay(LONGEST_WAIT_MS)]);
    return isRenewed() && isInTime();
  };

  /** The renewal itself may wait for a request that is refused. While the customer types, it waits for them alone. */
  private longestRenewal = () =>
    firstValueFrom(
      this.use.isTyping$.pipe(switchMap((isTyping) => (isTyping ? NEVER : delay(LONGEST_RENEWAL_MS)))),
    );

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
        const hasExpired = await this.hasExpired(leftAt);
        this.lastAnswer = hasExpired ? "ended" : "holds";
        if (hasExpired && !session.aborted) await this.use.onExpired();
      } catch (error) {
        // Nobody is signed out by a failure: the next request will tell.
        this.lastAnswer = undefined;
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
    const [error, isAlive] = await until(this.use.refreshSession());
    if (error && !REFUSALS.includes(getStatusCode(error))) throw error;
    if (!isAlive) return true;
    // The older site's session is shorter. Where the main one holds, nothing has ended for the customer.
    const norvoEndsAt = this.norvoExpirationEpochTime();
    if (norvoEndsAt !== undefined && norvoEndsAt <= Date.now()) void this.openNorvoSession();
    return false;
  }
}
