export interface Cookie {
  name: string;
  value: string;
  /** Without a domain the cookie belongs to the address's host alone. */
  domain?: string;
  path?: string;
  /** An ISO date; without one the cookie ends with the session. */
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}

/** The cookies that the app's requests and its web views share. */
export interface CookieJar {
  /** Stores a `Set-Cookie` line of an answer from this address. */
  setFromResponse(url: string, setCookie: string): Promise<boolean>;
  set(url: string, cookie: Cookie): Promise<boolean>;
  get(url: string): Promise<Record<string, string>>;
  clearAll(): Promise<boolean>;
}
