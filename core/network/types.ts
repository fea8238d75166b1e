export const RequestMethod = { GET: "GET", POST: "POST" } as const;
export type RequestMethod = (typeof RequestMethod)[keyof typeof RequestMethod];

export type QueryParams = Record<string, unknown>;

/** What a request says of itself, whichever way it is sent. */
export interface ChangeOptions {
  /**
   * Left out, a POST changes something and a GET does not. A success without content counts as made; a foreign page and
   * an answer that calls itself an error are `NotConfirmed`.
   */
  isChange?: boolean;
  /** For a change whose answer is read: an empty one is `NotConfirmed`, too. */
  needsPayload?: boolean;
  /** Told when there is no session for it any more, and with `false` before it is sent again in the next one. */
  onNoSession?: (isRefused: boolean) => void;
}

export interface RequestOptions extends ChangeOptions {
  /** GET when left out. */
  requestMethod?: RequestMethod;
  queryParams?: QueryParams;
  /** A record goes as JSON, a form as multipart. */
  bodyParams?: object;
  /** Milliseconds for the whole request; the mobile configuration's "defaultTimeout" when left out. */
  timeout?: number;
  /** Further attempts after a failed one: left out, a request that only reads gets one and a change none. */
  retryCount?: number;
  customHeaders?: Record<string, string>;
  getResponseHeaders?: boolean;
  parseResponseAsText?: boolean;
  /** Leaves the cookies of the answer aside. */
  skipSetCookie?: boolean;
  headerOptions?: Record<string, string>;
  shouldRetry?: boolean;
  /** Aborted, the request fails with `NETWORK_CANCELED`. */
  signal?: AbortSignal;
  /**
   * A request never settles once the customer who asked has left. Exempt are only those that say so here: the
   * login's own, and those for content that belongs to nobody.
   */
  outlivesSession?: boolean;
}

export interface RequestResult<Payload> {
  payload: Payload;
  /** Names in lower case. */
  headers?: Record<string, string>;
}

export interface AccountsInfo {
  /** The signed form, which goes back to the server as it came. */
  jwtToken?: string;
  isDraviel?: boolean;
  serviceTypes?: string[];
}

interface ProfileAccounts {
  profile?: object;
  accountAssociations?: Record<string, unknown>;
}

/** What the client asks of the login, the line-number service and the configuration at every request. */
export interface NetworkConfig {
  /** The login's line number, or with `useKobrix` the one read over mobile data. */
  getCtn(useKobrix?: boolean): string | undefined;
  getCtnType(): string | undefined;
  getUserId(): string | undefined;
  getUserAccountsInfo(): AccountsInfo | null | undefined;
  getUserProfileAccounts(): ProfileAccounts | null | undefined;
  getDefaultTimeout(): number;
  getLoginState(): boolean;
  /** Settles once it is known that the customer's requests go out in their own session; with false if nobody can tell. */
  isOwnSession?(): Promise<boolean>;
  /**
   * The carrier's site has answered the signed-in customer that there is no session. Tells whether there is another one
   * by now than when the request was sent: then it is sent once more. Never for one that is repeated already.
   */
  onRefusal?(sentAt: number, isRepeated?: boolean, url?: string): Promise<boolean>;
  getQmSessionId(): string;
}
