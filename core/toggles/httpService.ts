/*
 * Sends a request with JSON in and out, and repeats it once when the failure looks temporary. Both
 * public methods lead to `attempt`, which turns transport errors and unsuccessful statuses into a
 * `RequestFailure`. `isPassing` reads that failure's message, code and status to decide whether
 * the loop goes on; the caller catches the failure of the last attempt.
 */
import { isServerErrorStatusCode, isSuccessStatusCode } from "@quarvel/core/network";
import { delay } from "@quarvel/core/utils/pure";
import { HttpFailure, http } from "@quarvel/platform/http";
import { Logger } from "./Logger";

interface ServiceRequest {
  url: string;
  method: "GET" | "POST";
  params?: Record<string, string>;
  headers?: Record<string, string>;
  data?: object;
}

interface ServiceResponse {
  status: number;
  headers: Record<string, string>;
  data: unknown;
}

class RequestFailure extends Error {
  override name = "RequestFailure";

  constructor(
    message: string,
    readonly code?: string,
    readonly response?: ServiceResponse,
  ) {
    super(message);
  }
}

/**
 * Depends on the wording and codes set in `attempt`: a lost connection is recognised by "Network
 * Error" alone, as its code ERR_NETWORK isn't looked at.
 */
const isPassing = ({ message, code, response }: RequestFailure) =>
  message.includes("Network Error") ||
  code === "ECONNABORTED" ||
  (response !== undefined && isServerErrorStatusCode(response.status));

/** The flag service's own way to the network, which has to work before the app's client has started. */
class HttpService {
  constructor(
    private readonly retries: number,
    /** For one attempt. */
    private readonly timeoutMs: number,
    private readonly pauseMs: number,
  ) {}

  get(
    url: string,
    params: Record<string, string> = {},
    headers: Record<string, string> = {},
  ): Promise<ServiceResponse> {
    return this.sendRequest({ url, method: "GET", params, headers });
  }

  async sendRequest(request: ServiceRequest): Promise<ServiceResponse> {
    Logger.debug("Request Object: ", request.method, request.url, request.params);
    for (let retry = 0; ; retry++) {
      try {
        // The `await` keeps a rejection inside this `try`; a bare return would bypass the retry.
        return await this.attempt(request);
      } catch (failure) {
        // With one retry the course is attempt, 300 ms pause, attempt, throw. Two timeouts take
        // 15,000 + 300 + 15,000 = 30,300 ms.
        if (retry >= this.retries || !(failure instanceof RequestFailure) || !isPassing(failure))
          throw failure;
        await delay(this.pauseMs);
      }
    }
  }

  private async attempt({ url, method, params, headers, data }: ServiceRequest): Promise<ServiceResponse> {
    const query = new URLSearchParams(params).toString();
    const answer = await http({
      url: query ? `${url}?${query}` : url,
      method,
      headers: { ...headers, ...(data && { "content-type": "application/json" }) },
      body: data && JSON.stringify(data),
      timeoutMs: this.timeoutMs,
    }).catch((failure) => {
      const isTimeout = failure instanceof HttpFailure && failure.reason === "timeout";
      throw isTimeout
        ? new RequestFailure(`timeout of ${this.timeoutMs}ms exceeded`, "ECONNABORTED")
        : new RequestFailure("Network Error", "ERR_NETWORK");
    });
    const response = { status: answer.status, headers: answer.headers, data: parsed(answer.text) };
    if (isSuccessStatusCode(answer.status)) return response;
    throw new RequestFailure(
      `Request failed with status code ${answer.status}`,
      "ERR_BAD_RESPONSE",
      response,
    );
  }
}

/**
 * Must not throw: a 503 with an HTML page would otherwise end as a SyntaxError and miss its retry.
 */
function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Start-up doesn't wait for all of it: a slow answer is kept for the next one. */
export const httpService = new HttpService(1, 15_000, 300);
