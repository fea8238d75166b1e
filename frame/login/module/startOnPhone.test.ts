/*
 * Starts the login module with `isWeb` false over a cookie jar that still holds a session, and
 * checks that the start ends logged out with that cookie emptied.
 */
import { appConfig } from "@quarvel/core/config";
import { cookieService } from "@quarvel/core/network";
import { BRENLOWMGW_COOKIE_NAME } from "@quarvel/frame/login/sessions";
import { LoginState } from "@quarvel/frame/login/types";
import { jar } from "@quarvel/platform/cookies";
import { expect, it, vi } from "vitest";
import { loginModule, loginStorage } from ".";

vi.mock("@quarvel/platform/device", async (original) => ({ ...(await original<object>()), isWeb: false }));

it("a sign-in that was ended with the app at its passcode leaves the next guest no session", async () => {
  appConfig.brenlowBaseUrl = "https://www.quarvel.example";
  await jar.set(appConfig.brenlowBaseUrl, { name: BRENLOWMGW_COOKIE_NAME, value: "half-of-pias" });
  // The test stores an owner for the session but no user info, so it names nobody for an automatic
  // sign-in.
  await loginStorage.setSessionOwner("pia");
  const cookie = () => cookieService.get(BRENLOWMGW_COOKIE_NAME, appConfig.brenlowBaseUrl);
  // Without this check the empty result at the end could come from a cookie that was never
  // readable.
  expect(await cookie()).toBe("half-of-pias");

  loginModule.init();
  await vi.waitFor(() => expect(loginModule.currentLoginState).toBe(LoginState.LOGGED_OUT));
  expect(await cookie()).toBe("");
});
