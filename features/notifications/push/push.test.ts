/*
 * Checks when the push registration sends, what it sends and when it holds back, by reading the
 * bodies that reached the test back end. The phone's token and permission are simulated, and each
 * test starts with a fresh handler. `appConfig` is shared by the tests, so the fields they change
 * are set again before each one.
 */
import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { notificationPermissionRequest } from "@quarvel/frame/prompts/permissions";
import { type PermissionStatus, permission } from "@quarvel/platform/permissions";
import { onPushToken, pushToken } from "@quarvel/platform/push";
import { startAs } from "@quarvel/testing/services";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { currentDeviceToken } from "./deviceToken";
import { PushNotificationRegistrationHandler } from "./PushNotificationRegistrationHandler";

const { pushTokenUrl, storeTokenUrl, registerLiveActivityUpdateToken } = API_ROUTES.PUSH_NOTIFICATIONS;

// The phone has no token of its own here. `onPushToken` just records its callback, which a test
// can take out and call as the phone would.
vi.mock("@quarvel/platform/push", async (importOriginal) => ({
  ...(await importOriginal<object>()),
  pushToken: vi.fn(async () => undefined),
  onPushToken: vi.fn(),
}));

let status: PermissionStatus;
let handler: PushNotificationRegistrationHandler;

beforeEach(() => {
  status = "granted";
  vi.spyOn(permission, "check").mockImplementation(async () => status);
  // Asking also changes `status`, so that a later check agrees with the answer.
  vi.spyOn(permission, "request").mockImplementation(async () => {
    status = "granted";
    return status;
  });
  // With a token already in place, `currentDeviceToken` does not ask the phone.
  Object.assign(appConfig, { deviceToken: "first-token", liveActivityStartPushToken: "" });
  handler = new PushNotificationRegistrationHandler();
});

const bodies = async (world: Awaited<ReturnType<typeof startAs>>, path = pushTokenUrl) =>
  (await world.journal(path)).map(({ body }) => body);

it("holds a repeat back, but not the next customer", async () => {
  const world = await startAs("jane");
  // The second attempt runs after the first has updated the debounce, and so is held back. Side by
  // side, both would find it empty and send.
  await Promise.all([handler.sendTokens(), handler.sendTokens()]);
  expect(await bodies(world)).toHaveLength(1);
  await world.signIn("ravi");
  await handler.sendTokens();
  expect(await bodies(world)).toHaveLength(2);
});

it("does not queue a customer behind the open request of the one who left", async () => {
  const world = await startAs("jane", {
    faults: [{ route: `POST ${pushTokenUrl}`, delayMs: 30_000, times: 1 }],
  });
  const sent = vi.spyOn(globalThis, "fetch");
  void handler.sendTokens();
  // Jane's request must really be under way before Ravi signs in, or there would be nothing open
  // to queue behind.
  await vi.waitUntil(() => sent.mock.calls.some(([url]) => String(url).includes(pushTokenUrl)));
  await world.signIn("ravi");
  await handler.sendTokens();
  expect(JSON.stringify(await bodies(world))).toContain("first-token");
});

it("names the last real token as the old one, through an empty token and a failure", async () => {
  const world = await startAs("jane", { flagSet: "legacy" });
  await handler.sendTokens();
  // The empty token is registered but not stored, so "first-token" remains the old one for the
  // next attempt.
  appConfig.deviceToken = "";
  await handler.sendTokens();
  appConfig.deviceToken = "second-token";
  await world.haveFaults({ route: `POST ${storeTokenUrl}`, status: 503, times: 3 });
  await handler.sendTokens();
  await handler.sendTokens();

  const renewal = { deviceToken: "second-token", oldDeviceToken: "first-token" };
  // Six bodies in all: the first token, the empty one, then three that got a 503 and one that
  // succeeded. Two calls made those four, so a request is repeated below the handler.
  expect(await bodies(world, storeTokenUrl)).toMatchObject([
    {},
    { deviceToken: "" },
    ...Array(4).fill(renewal),
  ]);
});

it("waits for a guest's answer to the system's question", async () => {
  status = "denied";
  const world = await startAs();
  const attempt = handler.sendTokens();
  // Once the permission has been checked, the attempt has come as far as the question. An empty
  // journal then means that it waits, not that it has yet to start.
  await vi.waitUntil(() => vi.mocked(permission.check).mock.calls.length > 0);
  expect(await bodies(world)).toEqual([]);
  await notificationPermissionRequest();
  await attempt;
  expect(await bodies(world)).toMatchObject([{ notificationEnabled: true }]);
});

it("registers where there are no notifications, with the start token that a guest's phone got", async () => {
  status = "unavailable";
  const world = await startAs();
  // A guest has no account, so the start token is kept and nothing is sent until the next
  // registration.
  await handler.handleLiveActivityTokens({ startToken: "start-token" });
  expect(await bodies(world)).toEqual([]);
  await handler.sendTokens();
  expect(await bodies(world)).toMatchObject([
    { notificationEnabled: false, liveActivityDeviceToken: "start-token" },
  ]);
});

it("sends an activity's token once for each session, and again after a failure", async () => {
  const faults = [{ route: `POST ${registerLiveActivityUpdateToken}`, status: 503, times: 3 }];
  const world = await startAs("jane", { faults });
  for (const session of ["visit", "visit", "visit", "order"]) {
    await handler.handleLiveActivityTokens({ updateTokens: { [session]: "update-token" } });
  }
  // Three failures and one success make four entries for "visit"; after the success the same token
  // is held back. "order" is another session, so it sends the same token once.
  expect(await bodies(world, registerLiveActivityUpdateToken)).toMatchObject(
    ["visit", "visit", "visit", "visit", "order"].map((liveActivitySessionId) => ({ liveActivitySessionId })),
  );
});

it("waits a moment for a phone that does not tell its token, and knows it when it comes late", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  appConfig.deviceToken = "";
  const phone = Promise.withResolvers<string>();
  vi.mocked(pushToken).mockReturnValueOnce(phone.promise);
  const token = currentDeviceToken();
  // Five seconds are more than the three that `currentDeviceToken` waits, so it answers with an
  // empty token.
  await vi.advanceTimersByTimeAsync(5000);
  expect(await token).toBe("");
  // The first question is still open. Its late answer is stored, and the second call finds it.
  phone.resolve("late-token");
  expect(await currentDeviceToken()).toBe("late-token");
});

it("registers again once a phone has its first token, and not for any later one", async () => {
  appConfig.deviceToken = "";
  const world = await startAs("jane");
  handler.init();
  await handler.sendTokens();
  // The callback that `init` gave to the phone, here called by hand.
  const [report] = vi.mocked(onPushToken).mock.lastCall ?? [];
  report?.("late-token");
  const sent = [{ deviceToken: "" }, { deviceToken: "late-token" }];
  // The debounce lets the second one through, because another token makes another fingerprint.
  await vi.waitFor(async () => expect(await bodies(world)).toMatchObject(sent));

  const send = vi.spyOn(handler, "sendTokens");
  // A token is already there, so this one replaces it without calling back.
  report?.("newer-token");
  expect(send).not.toHaveBeenCalled();
});
