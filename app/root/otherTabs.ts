import { cookieService } from "@quarvel/core/network";
import { loginModule, loginStorage } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { host } from "@quarvel/platform/host";

/**
 * The tabs of a browser share one session. When another one ends it or begins somebody else's, this tab starts anew:
 * the next customer's data would else come into the pages of the last one.
 */
export function followOtherTabs() {
  // Tells of what other tabs store, and never of this one's own.
  addEventListener("storage", leaveForeignSession);
  // Another tab's sign-in may have overtaken this one's.
  loginModule.loginState$.subscribe((state) => {
    if (state === LoginState.LOGGED_IN) void leaveForeignSession();
  });
}

async function leaveForeignSession() {
  if ((await loginStorage.getSessionOwner()) === loginModule.getCredentials().userId) return;
  // A guest's tab knows the last customer's session too, and would put it back over a weaker one.
  cookieService.forgetSession();
  if (!loginModule.isLoggedIn()) return;
  await host.bridge.forgetCredentials();
  location.reload();
}
