/*
 * Starts the login module with a saved customer while the connection reports itself offline, and
 * checks both the message shown and the stored sign-in afterwards.
 */
import { host } from "@quarvel/platform/host";
import { HttpFailure } from "@quarvel/platform/http";
import { expect, it, vi } from "vitest";
import { loginMessages, loginModule, loginStorage } from ".";

vi.mock("@quarvel/platform/connection", async (original) => ({
  ...(await original<object>()),
  isOffline: async () => true,
}));

it("who starts offline reads so, and isn't offered the password, which would cost the saved sign-in", async () => {
  await loginStorage.saveUserInfo({ userId: "jane", isAutoLoginPossible: true });
  vi.spyOn(host.bridge, "performGetUserInfoForUser").mockRejectedValue(new HttpFailure("no-connection"));
  loginModule.init();
  // `init` isn't awaited, so the expectation is repeated until the message has arrived.
  await vi.waitFor(() => expect(loginMessages.value).toEqual({ kind: "offline", isSaved: true }));
  expect(await loginStorage.getAutoLoginUserId()).toBe("jane");
});
