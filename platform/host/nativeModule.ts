import { requireOptionalNativeModule } from "expo";
import type { AuthenticationResult, LiveActivityTokens, LoginCredentials, NativeId } from "./types";

interface HostEvents {
  onNativeId(report: NativeId): void;
  onLiveActivityTokens(tokens: LiveActivityTokens): void;
}

/** What the host registers as the native module "QuarvelHost". */
export interface HostModule {
  getFeatureFlags(timeoutMs: number): Promise<string>;
  addListener<Name extends keyof HostEvents>(name: Name, listener: HostEvents[Name]): { remove(): void };

  isLoginEligible(): Promise<boolean>;
  getMostRecentUserInfo(): Promise<AuthenticationResult>;
  performHandleInvalidRefreshToken(): Promise<AuthenticationResult>;
  performGetUserInfoForUser(userId: string): Promise<AuthenticationResult>;
  getLastCredentials(option?: unknown): Promise<LoginCredentials | null>;
  refresh(credentials: LoginCredentials): Promise<AuthenticationResult>;
  presentLogin(): Promise<AuthenticationResult>;
  performThirdPartAuthentication(): Promise<unknown>;
  authorizeOrvaneViaPush(): Promise<boolean>;
  updateEnvConfig(tier: string, siteUrl: string): void;

  launchQrAuthenticationFlow(url: string): Promise<boolean>;
  launchIvrAuthenticationFlow(url: string): Promise<boolean>;
  launchIvr(): Promise<void>;
  launchVisitStoreFlow(): void;
  launchRiaPdfFlow(request: string): Promise<string>;
  getSeoLinkReferrer(): Promise<string>;
  invokeKobrixWithMobileData(
    url: string,
    nonce: string,
    appId: string,
    timeoutMs: number,
  ): Promise<{ data?: string }>;
  getHotspotPage(): void;
  shareMyInfo(text: string, title: string, subtitle: string): void;
  clearCache(): Promise<void>;
  deleteCache(): Promise<void>;
  onDeveloperModeChange(isOn: boolean): void;
  getValue(key: string): Promise<string | null>;
  setValue(key: string, value: string): Promise<void>;
  deleteValue(key: string): Promise<void>;

  prepareDeviceTokenProvider(): Promise<unknown>;
  getDeviceToken(): Promise<string>;
  getLiveActivityTokens(): Promise<LiveActivityTokens>;
}

/** Missing in a build that no host started, such as a developer's own. */
export const nativeModule = requireOptionalNativeModule<HostModule>("QuarvelHost");
