import { send } from "./send";
import type { HttpRequest, HttpResponse } from "./types";

/** Scripts may not write a Cookie header, so the browser adds its cookies for our own origin. */
export function http(request: HttpRequest): Promise<HttpResponse> {
  return send(request, "same-origin");
}
