import { HttpFailure, type HttpRequest, type HttpResponse } from "./types";

/** How a platform asks: its own cookies, and what it does where the answer is a redirect. */
export type Ask = (url: string, init: RequestInit) => Promise<Response>;

/** The answer's body belongs to the time limit too: a stalled download counts as no answer. */
export async function send(
  { url, method = "GET", headers, body, timeoutMs, signal }: HttpRequest,
  ask: Ask,
): Promise<HttpResponse> {
  const controller = new AbortController();
  const cancel = () => controller.abort();
  let isLate = false;
  const timer =
    timeoutMs === undefined
      ? undefined
      : setTimeout(() => {
          isLate = true;
          cancel();
        }, timeoutMs);
  if (signal?.aborted) cancel();
  signal?.addEventListener("abort", cancel);

  try {
    const response = await ask(url, { method, headers, body, signal: controller.signal });
    const answer = { status: response.status, headers: headersOf(response), text: await response.text() };
    // Android hands over what had come by then, also when the connection has broken or nobody waits any more.
    if (controller.signal.aborted || (method !== "HEAD" && isCutShort(answer)))
      throw new Error("The answer is not whole");
    return answer;
  } catch (cause) {
    if (isLate) throw new HttpFailure("timeout", { cause });
    throw new HttpFailure(signal?.aborted ? "cancelled" : "no-connection", { cause });
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener("abort", cancel);
  }
}

/** The mark that may stand before a text, and is no part of it. */
const BYTE_ORDER_MARK_BYTES = 3;

function isCutShort({ status, headers, text }: HttpResponse): boolean {
  // Nobody reads the page beside a redirect, and not every phone hands it over.
  if (status >= 300 && status < 400) return false;
  // What was compressed had another length on the way.
  if (headers["content-encoding"]) return false;
  const announced = Number(headers["content-length"] ?? 0) - BYTE_ORDER_MARK_BYTES;
  // No letter takes less than a byte, so most texts need not be encoded again.
  return text.length < announced && new TextEncoder().encode(text).length < announced;
}

/** Headers and bodies tell who the customer is, and `fetch` would hand both to wherever a redirect leads. */
export const tellsSomething = ({ headers = {}, body }: RequestInit) =>
  Object.keys(headers).length > 0 || Boolean(body);

function headersOf(response: Response): Record<string, string> {
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => {
    const key = name.toLowerCase();
    headers[key] = key in headers ? `${headers[key]}, ${value}` : value;
  });
  return headers;
}
