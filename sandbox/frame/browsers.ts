import { randomUUID } from "node:crypto";

/** A wish that some request should fail, be slow or be answered with something odd. */
export interface Fault {
  /** "GET /path" or "/path"; a "*" stands for any text. */
  route: string;
  /** Only requests with these values in their query, such as one card's. */
  query?: Record<string, string>;
  status?: number;
  delayMs?: number;
  /** Sent as it is when it is a text, so that a broken JSON can be sent too. */
  body?: unknown;
  /** The request does its work all the same, and only its true answer is lost. */
  arrives?: boolean;
  /** Fields that are missing in the true answer; "*" stands for all that the app can do without. */
  without?: string[];
  /** How often it happens; always when left out. */
  times?: number;
}

export interface JournalEntry {
  at: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  /** Of files and uploaded bytes only their sizes. */
  body: unknown;
  status: number;
  /** How much of a streamed answer has been sent. */
  streamed?: { bytes: number };
}

/** One typing of a password. A renewed token belongs to the same one. */
export interface SignIn {
  userId: string;
}

/** All that belongs to one browser: journeys run side by side and never meet. */
export interface Browser {
  id: string;
  values: Map<unknown, unknown>;
  /** How far its clock has been moved. */
  clockAheadMs: number;
  /** Access tokens handed out by the sign-in page, and sessions opened with them. */
  tokens: Map<string, SignIn>;
  sessions: Map<string, SignIn>;
  faults: Fault[];
  journal: JournalEntry[];
}

const JOURNAL_LENGTH = 2000;
const browsers = new Map<string, Browser>();

export const BROWSER_COOKIE = "quarvel-sandbox";

/** A phone loses all its cookies at each sign-out: a sandbox that serves one takes everybody for that phone. */
const ONE_BROWSER = process.env.SANDBOX_ONE_BROWSER === "1" ? "the-phone" : undefined;

export function browserOf(given: string | undefined): Browser {
  const id = ONE_BROWSER ?? given;
  const known = id ? browsers.get(id) : undefined;
  if (known) return known;
  const browser: Browser = {
    id: id && /^[\w-]{8,64}$/.test(id) ? id : randomUUID(),
    values: new Map(),
    clockAheadMs: 0,
    tokens: new Map(),
    sessions: new Map(),
    faults: [],
    journal: [],
  };
  browsers.set(browser.id, browser);
  return browser;
}

export function resetBrowser(browser: Browser) {
  browser.values.clear();
  browser.clockAheadMs = 0;
  browser.tokens.clear();
  browser.sessions.clear();
  browser.faults = [];
  browser.journal = [];
}

export function valueIn<T>(browser: Browser, key: unknown, initial: () => T): T {
  if (!browser.values.has(key)) browser.values.set(key, initial());
  return browser.values.get(key) as T;
}

export function note(browser: Browser, entry: JournalEntry) {
  browser.journal.push(entry);
  if (browser.journal.length > JOURNAL_LENGTH) browser.journal.shift();
}

/** The fault that meets this request, used up by one. */
export function takeFault(browser: Browser, method: string, url: string): Fault | undefined {
  const [path = "/", search] = url.split("?");
  const asked = new URLSearchParams(search);
  const fault = browser.faults.find(
    ({ route, query = {} }) =>
      matches(route, method, path) &&
      Object.entries(query).every(([name, value]) => asked.get(name) === value),
  );
  if (fault?.times !== undefined && --fault.times <= 0) {
    browser.faults = browser.faults.filter((other) => other !== fault);
  }
  return fault;
}

function matches(route: string, method: string, path: string): boolean {
  const [wantedMethod, wantedPath] = route.includes(" ") ? route.split(" ", 2) : [method, route];
  const pattern = (wantedPath ?? "").split("*").map((piece) => piece.replace(/[.+?^${}()|[\]\\]/g, "\\$&"));
  return wantedMethod === method && new RegExp(`^${pattern.join(".*")}$`).test(path);
}

/** Opens a session; its id stands in the session cookie. */
export function openSession(browser: Browser, signIn: SignIn): string {
  const id = randomUUID();
  browser.sessions.set(id, signIn);
  return id;
}

/** Ends a sign-in with all its tokens and sessions. */
export function revoke({ tokens, sessions }: Browser, token: string): boolean {
  const revoked = tokens.get(token);
  if (!revoked) return false;
  for (const known of [tokens, sessions])
    for (const [id, signIn] of known) if (signIn === revoked) known.delete(id);
  return true;
}
