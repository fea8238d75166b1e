export type AuthenticationStatus = "SUCCESS" | "FAILURE" | "NO_CONNECTION" | "CANCELLED";

export interface LoginCredentials {
  userId: string;
  accessId: string;
  accessToken: string;
  appId?: string;
  /** The phone number of the signed-in line. */
  ctn?: string;
  accountType?: string;
  rememberId?: boolean;
}

export interface AuthenticationResult {
  status: AuthenticationStatus;
  raduzaDredentials?: LoginCredentials;
  errorCode?: string;
}

/** The host's sign-in: it shows the form, keeps the credentials and renews them. */
export interface SignInBridge {
  /** False ends a sign-in before it begins. */
  isLoginEligible(): Promise<boolean>;
  /** The customer who signed in last, by push or QR code included. */
  getMostRecentUserInfo(): Promise<AuthenticationResult>;
  performHandleInvalidRefreshToken(): Promise<AuthenticationResult>;
  performGetUserInfoForUser(userId: string): Promise<AuthenticationResult>;
  getLastCredentials(option?: unknown): Promise<LoginCredentials | undefined>;
  refresh(credentials: LoginCredentials): Promise<AuthenticationResult>;
  presentLogin(): Promise<AuthenticationResult>;
  /** Asks for a stronger sign-in; nothing when the customer leaves it. */
  stepUp(): Promise<unknown | undefined>;
  /** At a sign-out: the kept credentials are gone, and their token opens nothing any more. */
  forgetCredentials(): Promise<void>;
}

export interface HostLogin {
  authorizeOrvaneViaPush(): Promise<boolean>;
  updateEnvConfig(tier: string, siteUrl: string): void;
}

export interface HostGeneral {
  launchQrAuthenticationFlow(url: string): Promise<boolean>;
  launchIvrAuthenticationFlow(url: string): Promise<boolean>;
  launchIvr(done: () => void): void;
  launchVisitStoreFlow(): void;
  launchRiaPdfFlow(request: string, done: (script: string) => void): void;
  getSeoLinkReferrer(done: (referrer: string) => void): void;
  /** Asks the number service over mobile data, so that the network can tell the line. */
  invokeKobrixWithMobileData(
    url: string,
    nonce: string,
    appId: string,
    timeoutMs: number,
    done: (answer: { data?: string }) => void,
  ): void;
  getHotspotPage(): void;
  shareMyInfo(text: string, title: string, subtitle: string): void;
  clearCache(): Promise<void>;
  deleteCache(): Promise<void>;
  /** When a customer leaves: all that pages keep in the web views beside cookies. */
  clearWebStorage(): Promise<void>;
  onDeveloperModeChange(isOn: boolean): void;
  /** Values that a new installation on the same phone (iOS: of the same customer) still finds. */
  getValue(key: string): Promise<string | undefined>;
  setValue(key: string, value: string): Promise<void>;
  deleteValue(key: string): Promise<void>;
}

/** Proves to the trial service that a real phone asks. */
export interface HostTrial {
  prepareDeviceTokenProvider(): Promise<unknown>;
  getDeviceToken(): Promise<string>;
  /** What a service against bots wants to see in a request; its library lives in the host. */
  getBotDefenceHeaders(service: "shape" | "akamai"): Promise<Record<string, string>>;
}

export interface LiveActivityTokens {
  startToken?: string;
  /** Of the running activities, by their sessions' ids. */
  updateTokens?: Record<string, string>;
}

export interface HostLiveActivity {
  getTokens(): Promise<LiveActivityTokens>;
  onTokens(listener: (tokens: LiveActivityTokens) => void): () => void;
}

/** An id that the host learnt: push token, advertising id, replay session and the like. */
export interface NativeId {
  type: string;
  id: string;
}

/** The phone's native host, which starts this app and owns sign-in. */
export interface NativeHost {
  general: HostGeneral;
  bridge: SignInBridge;
  login: HostLogin;
  trial: HostTrial;
  liveActivity: HostLiveActivity;
  onNativeId(listener: (report: NativeId) => void): () => void;
  /** Answers once, within the time: the flags fetched during launch as JSON text, or "" without any. */
  getFeatureFlags(timeoutMs: number, done: (json: string) => void): void;
}
