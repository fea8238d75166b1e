export interface HttpRequest {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  body?: string | FormData | Blob;
  timeoutMs?: number;
  signal?: AbortSignal;
}

export interface HttpResponse {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
  text: string;
}

/** No answer came at all. An answer with an error status is an ordinary response. */
export class HttpFailure extends Error {
  override name = "HttpFailure";
  readonly reason: "timeout" | "no-connection" | "cancelled";

  constructor(reason: "timeout" | "no-connection" | "cancelled", options?: ErrorOptions) {
    super(reason, options);
    this.reason = reason;
  }
}
