/*
 * Checks at which sign-in the permission question is asked, and that the experiment arm is
 * reported whether it is asked or not. Each row sets the request time and the number of sign-ins,
 * and the prompt itself is replaced.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { loginStorage } from "@quarvel/frame/login/module";
import * as permissions from "@quarvel/frame/prompts/permissions";
import { expect, it, vi } from "vitest";
import { requestNotificationPermissionIfNeeded } from "./requestNotificationPermission";

// The rest of the module stays real, because the test and the code under test both read the
// request time enum from it.
vi.mock("@quarvel/frame/prompts/permissions", async (original) => ({
  ...(await original<typeof permissions>()),
  getNotificationPermissionRequestTime: vi.fn(),
  notificationPermissionRequest: vi.fn(async () => "granted"),
}));
const { ONBOARDING, ON_1ST_LOGIN, ON_2ND_LOGIN } = permissions.NotificationPermissionRequestTime;

// Only the rows whose sign-in count matches their arm expect "granted"; the others expect
// undefined.
it.each([
  { time: ONBOARDING, logins: 1, answer: undefined, counted: "NotificationAfterInstall" },
  { time: ON_1ST_LOGIN, logins: 1, answer: "granted", counted: "NotificationFirstLogin" },
  { time: ON_1ST_LOGIN, logins: 2, answer: undefined, counted: "NotificationFirstLogin" },
  { time: ON_2ND_LOGIN, logins: 1, answer: undefined, counted: "NotificationSecondLogin" },
  { time: ON_2ND_LOGIN, logins: 2, answer: "granted", counted: "NotificationSecondLogin" },
])("at time $time and sign-in $logins the answer is $answer", async ({ time, logins, answer, counted }) => {
  vi.mocked(permissions.getNotificationPermissionRequestTime).mockResolvedValue(time);
  vi.spyOn(loginStorage, "getSuccessfulLoginsNumber").mockResolvedValue(logins);
  const sent = vi.spyOn(AnalyticsManager, "sendRNImpression").mockReturnValue();
  expect(await requestNotificationPermissionIfNeeded()).toBe(answer);
  // Looks at the last call, since the spy may still hold calls from earlier rows.
  expect(sent.mock.lastCall?.[0]).toMatchObject({ contentFriendlyName: counted });
});
