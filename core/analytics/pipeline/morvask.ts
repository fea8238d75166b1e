/*
 * Takes events in, queues them and hands them one by one to `MorvaskService`. `register` builds
 * the service, then gets a visitor id by one of two routes; an id found on either goes through
 * `use`, which writes it into the config and starts the queue. Events may be reported before that
 * and wait. From then on each finished task starts the next, and a new event starts the queue only
 * if nothing is running.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { toErrorWithMessage } from "@quarvel/core/utils/pure";
import {
  buildErrorMessage,
  FORM_RESPONSE_MANDATORY_FIELDS,
  findMissingField,
  IMPRESSION_CLICK_MANDATORY_FIELDS,
  IMPRESSION_VIEW_MANDATORY_FIELDS,
  LINK_CLICK_MANDATORY_FIELDS,
  PAGE_LOAD_MANDATORY_FIELDS,
  SYSTEM_EVENT_MANDATORY_FIELDS,
} from "../checks/mandatoryFields";
import { MemoryQueue, MemoryStorage } from "../checks/memory";
import type { EventRecord } from "../types";
import { MorvaskService } from "./MorvaskService";
import { config } from "./settings";
import { tryStringify } from "./tryStringify";
import type { MorvaskConfig, MorvaskStorage, QueueAnswer, VisitorIdAnswer } from "./types";
import { retrieveAdobeVisitorId, retrieveVisitorId } from "./visitorId";

const log = (message: string) => logger.debug(`AceMorvask:: ${message}`);

/** Without a visitor id nothing is sent: only the latest events wait for one. */
const MAX_WAITING = 500;

type Task = (done: () => void) => void;
/**
 * Narrows to service members that take an event and return a promise; `getMORVASKPrefix`, which
 * returns a string, drops out.
 */
type RequestName = {
  [Name in keyof MorvaskService]: MorvaskService[Name] extends (event: EventRecord) => Promise<unknown>
    ? Name
    : never;
}[keyof MorvaskService];

/** Carries events to the collection service, one at a time and in order. */
export class Morvask {
  morvaskConfig?: MorvaskConfig;
  morvaskService?: MorvaskService;
  morvaskStorage: MorvaskStorage = new MemoryStorage();
  readonly morvaskQueue = new MemoryQueue<Task>();
  /**
   * Stays at 0 or 1: `triggerQueueTask` takes nothing off the queue while it is 1.
   */
  runningQueueTasks = 0;

  readonly pageLoad = this.entry("pageLoad", PAGE_LOAD_MANDATORY_FIELDS, "pageLoadRequest");
  readonly linkClick = this.entry("linkClick", LINK_CLICK_MANDATORY_FIELDS, "linkClickRequest");
  readonly formResponse = this.entry("formResponse", FORM_RESPONSE_MANDATORY_FIELDS, "formResponseRequest");
  readonly systemEvent = this.entry("systemEvent", SYSTEM_EVENT_MANDATORY_FIELDS, "systemEventRequest");
  readonly impressionsView = this.entry(
    "impressionsView",
    IMPRESSION_VIEW_MANDATORY_FIELDS,
    "impressionsViewRequest",
  );
  readonly impressionsLinkClick = this.entry(
    "impressionsLinkClick",
    IMPRESSION_CLICK_MANDATORY_FIELDS,
    "impressionsClickRequest",
  );

  getConfig(): MorvaskConfig | undefined {
    return this.morvaskConfig;
  }

  /** Resolves once a visitor id is in use; rejects when none could be had. */
  async register(morvaskConfig: MorvaskConfig, storage?: MorvaskStorage): Promise<VisitorIdAnswer> {
    // The auth parameters and the visitor cookie are left out of the log line; the config that is
    // stored keeps them.
    const { authParams: _, globalParams, ...others } = morvaskConfig;
    const { "user.appVisitorCookie": __, ...params } = globalParams;
    log(`register, morvaskConfig ${tryStringify({ ...others, globalParams: params })}`);

    // Service and pipeline share this very object, so the id that `use` sets and later auth
    // parameters reach both.
    this.morvaskConfig = morvaskConfig;
    this.morvaskService = new MorvaskService(morvaskConfig);
    if (storage) this.morvaskStorage = storage;
    morvaskConfig.marketingCloudId = config.adobeMarketingId;

    const shouldUseAnalyticsVisitorId = featureFlagsManager.getFeatureFlag("SVC_USE_ANALYTICS_VISITOR_ID");
    log(`shouldUseAnalyticsVisitorId: ${shouldUseAnalyticsVisitorId}`);
    return shouldUseAnalyticsVisitorId
      ? this.analyticsVisitorId(morvaskConfig)
      : this.adobeVisitorId(morvaskConfig);
  }

  async setAuthParams(authParams?: Record<string, unknown>): Promise<QueueAnswer> {
    log("setAuthParams");
    // An empty object counts as missing and rejects before anything is queued.
    if (!authParams || Object.keys(authParams).length === 0) {
      log("setAuthParams: authParams data can not be empty");
      throw new Error("authParams data can not be empty");
    }
    // Events that were reported before keep the parameters of their time.
    return this.addToQueue(() => {
      if (this.morvaskConfig) this.morvaskConfig.authParams = authParams;
    });
  }

  validateFields(details: Record<string, unknown>, fields: string[]): void {
    const missing = findMissingField(details, fields);
    // Only told, never held back: 0 is a fine value for a flag or a position.
    if (missing.length > 0) log(buildErrorMessage(missing));
  }

  /**
   * Resolves when the work is queued or started, not when it is sent, and its outcome is not
   * passed on.
   */
  async addToQueue(work: () => unknown): Promise<QueueAnswer> {
    // At 500 waiting tasks the oldest makes room for the new one.
    if (this.morvaskQueue.length >= MAX_WAITING) this.morvaskQueue.dequeue();
    this.morvaskQueue.enqueue((done) => {
      // Turns a synchronous throw into a rejection, and `done` runs either way; otherwise one
      // failure would stop the queue for good.
      Promise.resolve().then(work).then(done, done);
    });
    // With an id and nothing running the queue starts now; otherwise the end of the running task
    // or `use` gets it going.
    if (this.runningQueueTasks < 1 && this.morvaskConfig?.visitorId) {
      log("Running analytic event");
      this.triggerQueueTask();
      return { message: "Running analytic event" };
    }
    log("Analytic event added to queue.");
    return { message: "Analytic event added to queue" };
  }

  /**
   * Does not check for a visitor id, so it may start only once one is known. A task taken without
   * one would be lost, as the service refuses to post.
   */
  triggerQueueTask(): void {
    const task = this.runningQueueTasks < 1 ? this.morvaskQueue.dequeue() : undefined;
    if (task) this.runTask(task);
  }

  runTask(task: Task): void {
    log("runTask ...");
    this.runningQueueTasks++;
    task(() => {
      // Must drop first: at 1 the next call would take nothing and the rest would wait.
      this.runningQueueTasks--;
      this.triggerQueueTask();
    });
  }

  private entry(name: string, fields: string[], request: RequestName) {
    return async (event: EventRecord | undefined): Promise<QueueAnswer> => {
      log(`${name}: ${name}Data ${tryStringify(event)}`);
      if (!event) {
        log(`${name}: ${name} data can not be empty`);
        throw new Error(`${name} data can not be empty`);
      }
      this.validateFields(event.evtDetails, fields);
      // The service is looked up when the task runs, so an event reported before `register` finds
      // the one built since.
      return this.addToQueue(() => this.morvaskService?.[request](event));
    };
  }

  /**
   * An id in the config wins; an empty one falls back to the stored id.
   */
  private knownId(morvaskConfig: MorvaskConfig): string | undefined {
    return morvaskConfig.visitorId || (this.morvaskStorage.get("visitorId") as string | undefined);
  }

  /**
   * A known id is used without any request, wherever it came from.
   */
  private async analyticsVisitorId(morvaskConfig: MorvaskConfig): Promise<VisitorIdAnswer> {
    log("register with analyticsVisitorId");
    const visitorId = this.knownId(morvaskConfig);
    if (visitorId) {
      log(`VisitorId exists: ${visitorId}`);
      return this.use(morvaskConfig, { visitorId });
    }
    const answer = await retrieveVisitorId(morvaskConfig, this.morvaskStorage);
    if (!answer.visitorId) throw new Error("Response from analyticsvisitorid did not contain visitor Id");
    return this.use(morvaskConfig, answer);
  }

  /** An id that came from the vendor is renewed at each start, any other is replaced by one of theirs. */
  private async adobeVisitorId(morvaskConfig: MorvaskConfig): Promise<VisitorIdAnswer> {
    log("register with adobeVisitorId");
    const known = this.knownId(morvaskConfig);
    // Only a stored false makes a renewal. With true or no mark, a known id is neither sent along
    // nor fallen back on.
    const isRenewal = Boolean(known) && this.morvaskStorage.get("isAnalyticsVisitorId") === false;
    const did = isRenewal ? "re-got" : "got";
    try {
      const answer = await retrieveAdobeVisitorId(
        morvaskConfig,
        this.morvaskStorage,
        isRenewal ? known : undefined,
      );
      const fallback = isRenewal && !answer.visitorId ? `, will use existing id: ${known}` : "";
      log(`register, ${did} visitor id: ${answer.visitorId}${fallback}`);
      if (answer.visitorId) return this.use(morvaskConfig, answer);
      // The known id starts the queue, yet control still reaches the throw below, so `register`
      // rejects while events go out.
      if (isRenewal) this.use(morvaskConfig, { visitorId: known });
    } catch (error) {
      logger.error(`AceMorvask:: register, error ${did.replace("got", "getting")} visitor id`, error);
      throw toErrorWithMessage(error);
    }
    throw new Error("Response from Adobe server did not contain visitor Id");
  }

  private use(morvaskConfig: MorvaskConfig, answer: VisitorIdAnswer): VisitorIdAnswer {
    morvaskConfig.visitorId = answer.visitorId;
    this.triggerQueueTask();
    return answer;
  }
}

export const morvask = new Morvask();
