import type { LoginState } from "@quarvel/frame/login/types";
import type { Observable } from "rxjs";

/** What link handling needs of the login, which stands above it and hands itself in. */
export interface LoginPort {
  readonly currentLoginState: LoginState;
  /** Reports the current state to a new subscriber, then every change. */
  readonly loginState$: Observable<LoginState>;
  /** False only while the animation after a sign-in runs. */
  readonly loginAnimationCompleted$?: Observable<boolean>;
  startLoginSequence: () => Promise<unknown>;
  getAccountInfo: () => { accounts?: { type?: string; status?: string }[] } | undefined;
}
