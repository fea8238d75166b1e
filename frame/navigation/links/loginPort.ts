import type { LoginState, UserAccount } from "@quarvel/frame/login/types";
import type { Observable } from "rxjs";

/** What link handling needs of the login, which stands above it and hands itself in. */
export interface LoginPort {
  /** Reports the current state to a new subscriber, then every change. */
  loginState$: Observable<LoginState>;
  /** False only while the animation after a sign-in covers the screen. */
  loginAnimationCompleted$?: Observable<boolean>;
  /** True while an account's passcode is asked for, until the sign-in has ended and told its state. */
  awaitsPasscode$?: Observable<boolean>;
  startLoginSequence: () => Promise<unknown>;
  /** Signs in whom the phone's host has just approved, without a password. */
  signInApproved?: () => Promise<unknown>;
  /** Whether a session that lay in the background still holds is known when the promise settles. */
  sessionExpirationHandler?: { sessionCheckPromise: Promise<void> };
  /** Shows a partner's customer the page that says who serves them; false for everybody else. */
  handOffUnsupportedCustomer?: () => boolean;
  /** The customer's account that a letter means, however it names it. */
  accountLike?: (named?: string) => Pick<UserAccount, "ban"> | undefined;
  getAccountInfo: () =>
    | {
        accounts?: (Pick<UserAccount, "type" | "status"> &
          Partial<Pick<UserAccount, "ban" | "subscribers">>)[];
      }
    | undefined;
}
