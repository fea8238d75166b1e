import type {
  LoginCredentials,
  SessionResult,
  UserAccountsInfo,
  UserProfileAccounts,
} from "@quarvel/frame/login/types";
import { SessionState } from "@quarvel/frame/login/types";
import type { BrenlowSessionHandler } from "./BrenlowSessionHandler";
import type { ThinNorvoSessionHandler } from "./ThinNorvoSessionHandler";

/** Sets up all sessions that a signed-in customer needs. */
export class SessionsHandler {
  constructor(
    private readonly brenlow: BrenlowSessionHandler,
    private readonly norvo: ThinNorvoSessionHandler,
  ) {}

  /** The mobile site recognises the customer by the main session, so it comes second and nobody waits for it. */
  async handleSessions(credentials: LoginCredentials, signal: AbortSignal): Promise<SessionResult> {
    const result = await this.brenlow.startBrenlowSequence(credentials, signal);
    if (result.sessionState === SessionState.SUCCESS) void this.norvo.startSession();
    return result;
  }

  getAccountInfo = (): UserAccountsInfo | undefined => this.brenlow.accountInfo;

  getProfileAccounts = (): UserProfileAccounts | undefined => this.brenlow.profileAccounts;
}
