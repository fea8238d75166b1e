import { logger } from "@quarvel/core/logger";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { type Load, loaded } from "@quarvel/frame/navigation/screen-registry";
import { distinctUntilChanged } from "rxjs";

export function atSignIn(load: Load<() => unknown>): void {
  let changes = 0;
  loginModule.loginState$.pipe(distinctUntilChanged()).subscribe(async (state) => {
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
