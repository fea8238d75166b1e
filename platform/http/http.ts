import { send } from "./send";
import type { HttpRequest, HttpResponse } from "./types";

/** Without the system's own cookies: the app sends the Cookie header itself. */
export function http(request: HttpRequest): Promise<HttpResponse> {
  return send(request, "omit");
}
