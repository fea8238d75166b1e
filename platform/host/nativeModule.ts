import { requireOptionalNativeModule } from "expo";
import type {
  HostGeneral,
  HostLogin,
  HostTrial,
  LiveActivityTokens,
  LoginCredentials,
  NativeId,
  SignInBridge,
} from "./types";

interface HostEvents {
  onNativeId(report: NativeId): void;
  onLiveActivityTokens(tokens: LiveActivityTokens): void;
}

/** Native modules answer with promises, where the app's contract has callbacks. */
type CalledBack =
  "launchIvr" | "launchRiaPdfFlow" | "getSeoLinkReferrer" | "invokeKobrixWithMobileData" | "getValue";

/** What the host registers as the native module "QuarvelHost". */
export interface HostModule
  extends HostLogin,
    HostTrial,
    Omit<SignInBridge, "getLastCredentials" | "stepUp">,
    Omit<HostGeneral, CalledBack> {
  addListener<Name extends keyof HostEvents>(name: Name, listener: HostEvents[Name]): { remove(): void };
  getFeatureFlags(timeoutMs: number): Promise<string>;
  getLastCredentials(option?: unknown): Promise<LoginCredentials | null>;
  performThirdPartAuthentication(): Promise<unknown>;
  launchIvr(): Promise<void>;
  launchRiaPdfFlow(request: string): Promise<string>;
  getSeoLinkReferrer(): Promise<string>;
  invokeKobrixWithMobileData(
    url: string,
    nonce: string,
    appId: string,
    timeoutMs: number,
  ): Promise<{ data?: string }>;
  getValue(key: string): Promise<string | null>;
  getLiveActivityTokens(): Promise<LiveActivityTokens>;
}

/** Missing in a build that no host started, such as a developer's own. */
export const nativeModule = requireOptionalNativeModule<HostModule>("QuarvelHost");
