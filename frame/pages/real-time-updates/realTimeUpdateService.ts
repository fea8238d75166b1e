import { type FlagName, featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { onSessionEnd, sessionTimeout } from "@quarvel/core/session";
import { getErrorMessage, TimeInMs } from "@quarvel/core/utils/pure";
import { type WebViewClosedSubject, webService } from "@quarvel/frame/web/service";
import { WebFuncName, type WebMessage, WebModules } from "@quarvel/frame/web/types";
import { triggersOfClosedPage } from "./closedPageRules";
import { UpdateTriggers } from "./updateTriggers";

type Subscriber = (trigger: string, isRepeated: boolean) => void;

/** A trigger that stands here is heard only while its flag is on. */
const triggerFlags = new Map<string, FlagName>([
  [UpdateTriggers.ORDER_OCCURRED, "SVC_MAS_ORDER_REAL_TIME_UPDATE"],
]);

/** When a change is announced again. */
const LATER_S = [5, 30];

/** For whoever signs in again soon after a change: until then the carrier's systems may tell of before it. */
const AFTER_SESSION_S = [30, 120];

/** The one place where features and web pages announce that something shown elsewhere has changed. */
class RealTimeUpdateService {
  private readonly subscribers = new Set<Subscriber>();
  private lastChangeAt = 0;
  /** When each trigger was announced last. */
  private readonly announced = new Map<string, number>();

  init(): void {
    onSessionEnd(this.announceToNextSession);
    webService.attachWebViewCloseObserver(this);
    webService.webViewMessages.registerWebMessageConsumer(this, WebModules.GENERIC);
  }

  invokeRefresh = async (trigger: string, isRepeated = false): Promise<void> => {
    const flag = triggerFlags.get(trigger);
    if (flag && !featureFlagsManager.getFeatureFlag(flag)) return;
    this.noteChange();
    this.announced.set(trigger, this.lastChangeAt);
    for (const subscriber of [...this.subscribers]) {
      try {
        subscriber(trigger, isRepeated);
      } catch (error) {
        // An order or a payment has just succeeded: a card in trouble must not make a failure of it.
        logger.error(`A subscriber failed on ${trigger}`, getErrorMessage(error));
      }
    }
  };

  /** Of a change that was told of before: nobody waits for it, and what shows may stay until it is renewed. */
  announceAgain = (trigger: string): Promise<void> => this.invokeRefresh(trigger, true);

  /**
   * For an order, and for what was changed on the site: nobody knows how it will show, and who asks at once may hear what
   * was before, as the carrier's systems lag.
   */
  announceNowAndLater = (trigger: string): void => {
    void this.invokeRefresh(trigger);
    this.announceAfter(LATER_S, trigger);
  };

  /** What would have asked again has ended with the session, and the pages of the next one may open too early. */
  private announceToNextSession = (): void => {
    const isRecent = (time: number) => Date.now() - time < 2 * TimeInMs.MINUTE;
    for (const [trigger, time] of this.announced)
      if (isRecent(time)) this.announceAfter(AFTER_SESSION_S, trigger);
  };

  private announceAfter(pauses: number[], trigger: string): void {
    for (const pause of pauses)
      sessionTimeout(() => void this.announceAgain(trigger), pause * TimeInMs.SECOND);
  }

  /** For a change that no trigger names. */
  noteChange = (): void => {
    this.lastChangeAt = Date.now();
  };

  hasChangedSince = (time: number): boolean => this.lastChangeAt > time;

  /**
   * How old, in seconds, an answer may be that is shown again. What was not drawn during the last change heard nothing
   * of it. Without a change any age will do.
   */
  longestAge = (freshSince = 0): number | undefined => {
    const since = Math.max(freshSince, this.lastChangeAt);
    // Not quite none at all, which would allow any age.
    return since ? Math.max(0.001, (Date.now() - since) / 1000) : undefined;
  };

  /** Gives back the way out. */
  subscribeToInvokeRefresh = (subscriber: Subscriber): (() => void) => {
    this.subscribers.add(subscriber);
    return () => this.unsubscribeToInvokeRefresh(subscriber);
  };

  unsubscribeToInvokeRefresh = (subscriber: Subscriber): void => {
    this.subscribers.delete(subscriber);
  };

  /** A web page was closed. */
  update = ({ link }: WebViewClosedSubject): void => {
    if (link?.url) for (const trigger of triggersOfClosedPage(link.url)) this.invokeRefresh(trigger);
  };

  onWebMessage = ({ functionName, data }: WebMessage): void => {
    if (functionName !== WebFuncName.INVOKE_REFRESH) return;
    const trigger = data?.triggerValue;
    logger.info(`WebViewMessages#handleRefresh(): ${trigger}`);
    // The site may send the name in quotes.
    const name = typeof trigger === "string" && trigger.replaceAll('"', "");
    if (name) this.announceNowAndLater(name);
  };
}

export default new RealTimeUpdateService();
