import type { Customer } from "../data/customers";
import type { Browser } from "./browsers";

/** One request, with all that a route may want to know of it. */
export interface Call {
  /** Who is signed in, told by the session cookie. */
  customer: Customer | undefined;
  browser: Browser;
  /** A value that belongs to this browser alone and lasts until the sandbox restarts. */
  state: <T>(key: string, initial: () => T) => T;
  params: Record<string, string>;
  query: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: a back end in miniature trusts its own app.
  body: any;
  headers: Record<string, string | undefined>;
  cookies: Record<string, string>;
  reply: {
    /** Readable by scripts unless told otherwise: the app looks for its session cookie. */
    setCookie: (name: string, value: string, options?: { httpOnly?: boolean }) => void;
    header: (name: string, value: string) => void;
    redirect: (to: string) => Answer;
  };
}

export class Answer {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly type = "application/json; charset=utf-8",
    /** The body is sent letter for letter instead of as JSON. */
    readonly isText = false,
  ) {}
}

/** "GET /path/:name" → what it answers: JSON, unless it is an `Answer` of another kind. */
export type Routes = Record<string, (call: Call) => unknown>;

export function defineRoutes(routes: Routes): Routes {
  return routes;
}

export function fail(status: number, body: unknown = {}): Answer {
  return new Answer(status, body);
}

export function text(body: string, type = "text/plain; charset=utf-8", status = 200): Answer {
  return new Answer(status, body, type, true);
}

export function html(page: string): Answer {
  return text(page, "text/html; charset=utf-8");
}
