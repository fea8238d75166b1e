import { logger } from "@quarvel/core/logger";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { type Load, loaded } from "@quarvel/frame/navigation/screen-registry";

/** Fetches code while the customer types their password. What fails here is tried again when it is needed. */
export function loadDuringSignIn(load: Load<object>): void {
  loginModule.loginState$.subscribe((state) => {
    if (state === LoginState.LOGGING_IN) load().catch(() => {});
  });
}

/** Runs again when a session is renewed, since what was fetched may be old by then. */
export function atSignIn(load: Load<() => unknown>): void {
  loadDuringSignIn(load);
  let changes = 0;
  loginModule.loginState$.subscribe(async (state) => {
    const change = ++changes;
    if (state !== LoginState.LOGGED_IN) return;
    try {
      const run = await loaded(load);
      // The customer may have left while the code was on its way.
      if (change === changes) await run();
    } catch (error) {
      logger.error("A feature could not follow the sign-in", error);
    }
  });
}
