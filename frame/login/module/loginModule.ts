import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import type { WebMessage } from "@quarvel/frame/web/types";
import type { BehaviorSubject, Observable } from "rxjs";
import type {
  LoginCredentials,
  LoginPort,
  LoginState,
  LoginStep,
  LogOutReason,
  UserAccount,
  UserAccountsInfo,
  UserProfileAccounts,
} from "../types";
import type { LoginConfig } from "./loginConfig";

export interface SessionExpirationHandler {
  /** Settles when the session check of the latest app-state change is done. */
  sessionCheckPromise: Promise<void>;
  sessionsManagerEventListener: (appState: string) => void;
}

export interface LoginModule extends LoginPort {
  /** Registers the links and web messages that the login takes, then tries the saved sign-in. */
  init(): void;
  setConfig(config: LoginConfig): void;
  startLoginSequence(option?: unknown): Promise<void>;
  logout(reason?: LogOutReason): Promise<void>;
  loginState$: Observable<LoginState>;
  currentLoginState: () => LoginState;
  useLoginState: () => LoginState;
  isLoggedIn: () => boolean;
  getCredentials: () => LoginCredentials;
  getAccountInfo: () => UserAccountsInfo | undefined;
  getUserProfileAccounts: () => UserProfileAccounts | undefined;
  getPrimaryAccount: () => UserAccount | undefined;
  findAccountByAccountTypeAndStatus: (type: string, status: string) => UserAccount | undefined;
  getLoggedInBan: () => string;
  getAccountId: (ctn: string) => string | undefined;
  getIsDravielUser: () => boolean;
  isUnsupportedCustomerHandOffUser: () => boolean;
  refreshAccountInfo: () => Promise<void>;
  performThirdPartAuthentication: () => Promise<unknown | undefined>;
  addLoginStep: (step: LoginStep) => void;
  sessionExpirationHandler: SessionExpirationHandler;
  showLoaderSubject: BehaviorSubject<boolean>;
  loginAnimationCompletedSubject: BehaviorSubject<boolean>;
  loginAnimationCompleted$: Observable<boolean>;
  onUrlNavigate: (link: LinkDescriptor) => void;
  onWebMessage: (message: WebMessage, inject?: (script: string) => void) => void;
}

export declare const loginModule: LoginModule;
