import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { LoginState } from "@quarvel/frame/login/types";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { firstValueFrom, Observable } from "rxjs";

/** True once the customer is signed in, false once they have declined; starts the sign-in when needed. */
export function checkIfUserLoggedInAndPromptIfNot(): Promise<boolean> {
  const login = urlNavigationHandler.connectedLogin;
  if (!login) return Promise.resolve(false);

  const answer$ = new Observable<boolean>((answer) => {
    let previous: LoginState | undefined;
    return login.loginState$.subscribe((current) => {
      logger.info(`got login ${current} state from loginState$ subscription`);
      const before = previous;
      // Starting the sign-in reports the next state before this report has ended.
      previous = current;
      const state = manageLoginStateTransition(before, current);
      if (state === LoginState.LOGGED_IN || state === LoginState.LOGGED_OUT) {
        answer.next(state === LoginState.LOGGED_IN);
      }
    });
  });
  return firstValueFrom(answer$);
}

/** The state to act on after a change; nothing while it says nothing yet. */
export function manageLoginStateTransition(
  previous: LoginState | undefined,
  current: LoginState,
): LoginState | undefined {
  if (current === LoginState.LOGGED_IN) return LoginState.LOGGED_IN;
  if (current !== LoginState.LOGGED_OUT) return LoginState.LOGGING_IN;
  if (previous === LoginState.LOGGING_IN) return LoginState.LOGGED_OUT;
  if (previous !== undefined && previous !== LoginState.CHECK_AUTO_LOGIN) return undefined;

  urlNavigationHandler.connectedLogin
    ?.startLoginSequence()
    .catch((error) => logger.error("Sign-in for a deep link failed", getErrorMessage(error)));
  return LoginState.LOGGING_IN;
}
