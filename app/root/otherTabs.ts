import { loginModule, loginStorage } from "@quarvel/frame/login/module";
import { host } from "@quarvel/platform/host";

/**
 * The tabs of a browser share one session. When another one ends it or begins somebody else's, this tab starts anew:
 * the next customer's data would else come into the pages of the last one.
 */
export function followOtherTabs() {
  // Tells of what other tabs store, and never of this one's own.
  addEventListener("storage", leaveIfReplaced);
  // Another tab's sign-in may have overtaken this one's.
  loginModule.loginState$.subscribe(leaveIfReplaced);
}

async function leaveIfReplaced() {
  if (!loginModule.isLoggedIn()) return;
  if ((await loginStorage.getSessionOwner()) === loginModule.getCredentials().userId) return;
  await host.bridge.forgetCredentials();
  location.reload();
}
