/*
 * Turns one reported event into a request body and posts it to the collection service. Each
 * request field runs `addDefaultData`, then `postToMORVASKServer`, which picks the address, sends,
 * retries, and stores the cookies of the answer for the next post. Failed posts come back as Error
 * values, not rejections. The config object is shared with its owner, so a visitor id written
 * there later is seen at the next event.
 */
import { appConfig, prodUrl } from "@quarvel/core/config";
import { ANALYTICS_ROUTES } from "@quarvel/core/config/routes";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logAsync, logger } from "@quarvel/core/logger";
import { delay, getErrorMessage } from "@quarvel/core/utils/pure";
import { HttpFailure, type HttpResponse, http } from "@quarvel/platform/http";
import { uuid } from "@quarvel/platform/uuid";
import { presentFields } from "../presentFields";
import type { EventRecord } from "../types";
import { CookieHandler } from "./cookies";
import type { MorvaskConfig } from "./types";

const TIMEOUT_MS = 5000;
/** A second attempt may take longer, but never hold up the queue for good. */
const SECOND_TIMEOUT_MS = 30_000;
/**
 * Compared with the message of a caught error, so it must match what a timed-out post throws.
 */
export const REQUEST_TIMEOUT_ERROR_MESSAGE = "timeout";

class RefusedError extends Error {
  constructor(readonly status: number) {
    super(`Status ${status}`);
  }
}

/**
 * Server errors and lost connections may pass, so 503 is tried again; 400 would likely meet the
 * same refusal and is not.
 */
const isWorthRetrying = (error: unknown): boolean =>
  error instanceof RefusedError
    ? error.status >= 500
    : error instanceof HttpFailure && error.reason === "no-connection";

type Body = ReturnType<MorvaskService["addDefaultData"]>;

/** Wraps each event with what all events carry, and posts it. */
export class MorvaskService {
  readonly retryDelay = 30_000;
  /**
   * Counts every retry, dropped connections as well as 5xx answers, and is not reset here; a new
   * service starts again at 0.
   */
  status500retriesCounter = 0;
  readonly cookieHandler = new CookieHandler();

  constructor(readonly morvaskConfig: MorvaskConfig) {}

  readonly pageLoadRequest = (event: EventRecord) => this.send("pageLoad", "Page_Load", event);
  readonly linkClickRequest = (event: EventRecord) => this.send("linkClick", "Link_Click", event);
  readonly formResponseRequest = (event: EventRecord) => this.send("formResponse", "Form_Response", event);
  readonly systemEventRequest = (event: EventRecord) => this.send("systemEvent", "System_Event", event);
  readonly impressionsViewRequest = (event: EventRecord) => this.send("impression", "Impression_View", event);
  readonly impressionsClickRequest = (event: EventRecord) =>
    this.send("impressionClick", "Impression_Click", event);

  /**
   * Later spreads win: shared parameters, then defaults, the event's details, and last its
   * optional data. `presentFields` keeps undefined values from wiping out what came before.
   * `evtCode` looks at the details alone: with "Pay_Submit" there it is "Pay_Submit", without it
   * the default such as "Form_Response".
   */
  addDefaultData(action: string, defaultCode: string, { evtDetails, optionalData }: EventRecord) {
    const { globalParams, visitorId = "", quantumMetricSid } = this.morvaskConfig;
    return {
      evtAction: action,
      evtCode: evtDetails.eventCode || defaultCode,
      akamaiData: {},
      evtDetails: {
        ...globalParams,
        customerInfoFlag: "1",
        eventAction: action,
        eventCode: defaultCode,
        ...presentFields(evtDetails),
        ...presentFields(optionalData),
      },
      allids: {
        adobeMCMID: visitorId,
        analyticsDataId: uuid(),
        quantumMetricSessionId: quantumMetricSid || appConfig.quantumMetricSid,
      },
      time: { event: Date.now() },
    };
  }

  /**
   * The production flag outranks the override, which needs both its switch and an address.
   */
  getMORVASKPrefix(): string {
    if (featureFlagsManager.getFeatureFlag("SVC_PROD_ANALYTICS_IN_DEBUG_ENABLED")) return prodUrl;
    if (appConfig.overrideMORVASKUrlEnabled && appConfig.morvaskBaseUrl) return appConfig.morvaskBaseUrl;
    return this.morvaskConfig.domainPrefix;
  }

  /** Resolves to the response or to an error, and never rejects: the queue has to go on. */
  async postToMORVASKServer(body: Body): Promise<HttpResponse | Error> {
    // Without an id the event is dropped here, not requeued, so the queue must hold events until
    // one is known.
    if (!this.morvaskConfig.visitorId) {
      const message = "No Visitor ID - Request to MORVASK server is not sent.";
      logger.info(message);
      return new Error(message);
    }

    const domain = body.evtDetails["page.location.domain"];
    logAsync(`MORVASK => Action: ${body.evtAction}, Code: ${body.evtCode}, Domain: ${domain}`);
    const url = `${this.getMORVASKPrefix()}${ANALYTICS_ROUTES.events}`;
    // The visitor cookie is kept out of this log line only; the posted body still has it.
    const { "user.appVisitorCookie": _, ...printable } = body.evtDetails;
    logger.debug("MorvaskService::postToMORVASKServer: request", url, { ...body, evtDetails: printable });

    let message = "Request to MORVASK server has not been sent";
    try {
      const send = async (timeoutMs: number) => this.post(url, body, timeoutMs);
      // A post gets 5 s. A timeout, in the first try or the retry, leads to one more post with 30
      // s; other errors go on to the outer catch. `message` changes first, so the log tells which
      // stage failed.
      const response = await this.withOneRetry(() => send(TIMEOUT_MS)).catch((error) => {
        if (getErrorMessage(error) !== REQUEST_TIMEOUT_ERROR_MESSAGE) throw error;
        message = "Second request to MORVASK server has not been sent";
        return send(SECOND_TIMEOUT_MS);
      });
      logger.debug("Request to MORVASK server sent successful");
      logger.debug("MorvaskService::postToMORVASKServer: response ", response.status);
      await this.parseCookies(url, response);
      return response;
    } catch (error) {
      logger.error(message, `Error: ${getErrorMessage(error)}`);
      return new Error(`${message}. Error: ${getErrorMessage(error)}`);
    }
  }

  parseCookies(url: string, response: HttpResponse): Promise<void> {
    return this.cookieHandler.store(url, response.headers["set-cookie"]);
  }

  private send(action: string, defaultCode: string, event: EventRecord) {
    return this.postToMORVASKServer(this.addDefaultData(action, defaultCode, event));
  }

  private async post(url: string, body: Body, timeoutMs: number): Promise<HttpResponse> {
    const headers: Record<string, string> = {
      "content-type": "application/json",
      "user-agent": this.morvaskConfig.globalParams["user.tech.userAgent"],
    };
    const cookie = await this.cookieHandler.getCookieString(url);
    const stack = this.cookieHandler.getAzureMorvaskStack();
    if (cookie) headers.Cookie = cookie;
    if (cookie && stack) headers.azure_morvask_stack = stack;

    const response = await http({ url, method: "POST", headers, body: JSON.stringify(body), timeoutMs });
    // Thrown so that the retry check can read the status; cookies of a refused answer are not
    // stored.
    if (response.status < 200 || response.status > 299) throw new RefusedError(response.status);
    return response;
  }

  /** The first failure of this run is repeated at once, later ones give the servers time. */
  private async withOneRetry<T>(attempt: () => Promise<T>): Promise<T> {
    try {
      return await attempt();
    } catch (error) {
      if (!isWorthRetrying(error)) throw error;
      // The first retry waits 0 ms and raises the counter to 1, so the next one waits 30,000 ms.
      // The queue stands still meanwhile.
      await delay(this.status500retriesCounter === 0 ? 0 : this.retryDelay);
      this.status500retriesCounter++;
      return attempt();
    }
  }
}
