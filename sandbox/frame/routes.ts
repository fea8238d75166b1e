import type { Account, Customer, Line } from "../data/customers";
import type { FlagSet, FlagSetName } from "../data/flags/flagSets";
import type { Language } from "./language";
import type { World } from "./world";

export interface UploadedFile {
  field: string;
  name: string;
  type: string;
  content: Buffer;
}

/** One request of anybody, with all that a route, page or card may want to know of it. */
export interface GuestCall extends Omit<World, "customer"> {
  /** Who is signed in, told by the session cookie. */
  customer: Customer | undefined;
  /** A value of this browser, whoever is signed in. What belongs to a customer is a share of their world. */
  state: <T>(key: string, initial: () => T) => T;
  /** The sandbox's own address as the caller reaches it, "http://localhost:4100". */
  site: string;
  language: Language;
  /** The generation that this browser sees, and its flags with a test's changes. */
  flagSet: FlagSetName;
  flags: FlagSet;
  params: Record<string, string>;
  query: Record<string, string>;
  /** Parsed JSON, the fields of a multipart form, or a text. */
  // biome-ignore lint/suspicious/noExplicitAny: a back end in miniature trusts its own app.
  body: any;
  /** The files of a multipart form. */
  files: UploadedFile[];
  /** The bytes of an "application/octet-stream" body, as fast as the route reads them. */
  upload: AsyncIterable<Buffer>;
  headers: Record<string, string | undefined>;
  cookies: Record<string, string>;
  reply: {
    /** Readable by scripts unless told otherwise: the app looks for its session cookie. */
    setCookie: (name: string, value: string, options?: { httpOnly?: boolean }) => void;
    header: (name: string, value: string) => void;
    redirect: (to: string) => Answer;
  };
}

/** A signed-in customer's request. Every account and line that it names is theirs. */
export interface Call extends GuestCall {
  customer: Customer;
  /** The account that the request names, else that of its line, else the primary one. */
  account: Account;
  /** The line that the request names. */
  line: Line | undefined;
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

export type Chunks = AsyncIterable<string | Uint8Array>;

export class StreamedAnswer extends Answer {
  constructor(
    readonly chunks: Chunks,
    type: string,
  ) {
    super(200, undefined, type, true);
  }
}

/** Ends a request from however deep within a route. */
export class Refusal extends Error {
  constructor(readonly answer: Answer) {
    super(`Refused with ${answer.status}`);
  }
}

/** "GET /path/:name" → what it answers: JSON, unless it is an `Answer` of another kind. */
export type Routes = Record<string, (call: Call) => unknown>;
export type GuestRoutes = Record<string, (call: GuestCall) => unknown>;

/** Routes that answer signed-in customers alone, but for those wrapped in `forGuests`. */
export function defineRoutes(routes: Routes): Routes {
  return routes;
}

export function defineGuestRoutes(routes: GuestRoutes): Routes {
  return Object.fromEntries(Object.entries(routes).map(([name, answer]) => [name, forGuests(answer)]));
}

const openToGuests = new WeakSet<object>();

/** Opens a route, page or card to everybody. Nothing is checked for it. */
export function forGuests<Result>(answer: (call: GuestCall) => Result): (call: GuestCall) => Result {
  const opened = (call: GuestCall) => answer(call);
  openToGuests.add(opened);
  return opened;
}

export const isForGuests = (answer: object) => openToGuests.has(answer);

const openBeforePasscode = new WeakSet<object>();

/** Lets a route answer a customer whose passcode is still to come. Everything else takes them for a guest. */
export function beforePasscode<Result>(answer: (call: Call) => Result): (call: Call) => Result {
  const opened = (call: Call) => answer(call);
  openBeforePasscode.add(opened);
  return opened;
}

export const isBeforePasscode = (answer: object) => openBeforePasscode.has(answer);

export function fail(status: number, body: unknown = {}): Answer {
  return new Answer(status, body);
}

export function refuse(status: number, body?: unknown): never {
  throw new Refusal(fail(status, body));
}

export function text(body: string, type = "text/plain; charset=utf-8", status = 200): Answer {
  return new Answer(status, body, type, true);
}

export function html(page: string): Answer {
  return text(page, "text/html; charset=utf-8");
}

/** Sends each chunk when it comes, and stops asking for more when the browser hangs up. */
export function stream(chunks: Chunks, type = "application/octet-stream"): Answer {
  return new StreamedAnswer(chunks, type);
}
