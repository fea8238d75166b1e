// What the app hands to the phone's system, and what it gets from there.
import { beforeEach, expect, it, jest } from "@jest/globals";
import { openPhone } from "@quarvel/core/utils/urls";
import { host } from "@quarvel/platform/host";
import { open } from "@quarvel/platform/links";
import { deleteChosenFiles, deleteOwnFiles, NotWritten } from "@quarvel/platform/own-files";
import { permission } from "@quarvel/platform/permissions";
import { dismissPushes, followPushes } from "@quarvel/platform/push";
import { share } from "@quarvel/platform/share";
import { playAudio } from "@quarvel/platform/video";
import { Alert, AppState, Linking, Platform, Share } from "react-native";

type Report = (response: object) => void;
/**
 * `jest.requireMock` hands out the same mocked module that the app's code gets, so spies set on
 * this object see what the app calls.
 */
const notifications = jest.requireMock<{
  addNotificationResponseReceivedListener(report: Report): object;
  getLastNotificationResponse(): object;
  setNotificationChannelAsync(id: string, channel: { name: string }): Promise<object>;
  getBadgeCountAsync(): Promise<number>;
  setBadgeCountAsync(count: number): Promise<boolean>;
}>("expo-notifications");
const { createVideoPlayer } = jest.requireMock<{ createVideoPlayer: jest.Mock<(source: object) => object> }>(
  "expo-video",
);

const { openBrowserAsync } = jest.requireMock<{ openBrowserAsync: jest.Mock<(url: string) => unknown> }>(
  "expo-web-browser",
);

/**
 * The fake disk, as a set of addresses. Jest lifts `jest.mock` above the other statements and lets
 * a factory use only those variables of the file whose names begin with `mock`.
 */
const mockFiles = new Set<string>();
jest.mock("expo-file-system", () => {
  class Entry {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join("/");
    }
    get exists() {
      return [...mockFiles].some((uri) => uri.startsWith(this.uri));
    }
    create = () => void mockFiles.add(this.uri);
    /**
     * What is written is not kept. The entry `full disk` is a switch in the same set that makes
     * each write fail.
     */
    write() {
      if (mockFiles.has("full disk")) throw new Error("No space left on device");
    }
    /**
     * Takes along all that lies below a folder. A Set may lose entries while it is walked through
     * without others being skipped.
     */
    delete() {
      for (const uri of mockFiles) if (uri.startsWith(this.uri)) mockFiles.delete(uri);
    }
  }
  return { File: Entry, Directory: Entry, Paths: { cache: "file:///cache", document: "file:///documents" } };
});
jest.mock("expo-constants", () => ({
  __esModule: true,
  default: { expoConfig: require("../../app/app.json").expo },
}));
jest.mock("expo-image-picker", () => ({
  getMediaLibraryPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
}));
const mockHost: { getLastCredentials?: () => Promise<object> } = {};
jest.mock("../../platform/host/nativeModule", () => ({
  // A getter, because the factory can run while the imports load, before `mockHost` has its value.
  get nativeModule() {
    return mockHost;
  },
}));
jest.mock("expo-sharing", () => ({ shareAsync: async () => {} }));

beforeEach(() => mockFiles.clear());

it("a mail with the network's password has a subject, and Android's sheet says what it shares", async () => {
  const opening = jest.spyOn(Share, "share").mockResolvedValue({ action: Share.sharedAction });
  await share({ title: "Our Wi-Fi", message: "Network: blue-heron" });
  expect(opening.mock.lastCall?.[1]).toMatchObject({ subject: "Our Wi-Fi", dialogTitle: "Our Wi-Fi" });
});

it("what was written to share or play it, and each copy of a photo, is gone after the sign-out", async () => {
  mockFiles.add("file:///cache/ImagePicker/bill.jpg");
  await share({ url: "data:application/pdf;base64,JVBERg==", fileName: "Bill.pdf" });
  playAudio("data:audio/wav;base64,UklGRg==");
  // iPhones play no address that holds the sound itself.
  expect(createVideoPlayer.mock.lastCall?.[0]).toEqual({ uri: expect.stringMatching(/^file:/) });
  // The photo's copy, and the two entries that sharing and playing have added.
  expect(mockFiles.size).toBe(3);
  // A start leaves nothing of what was chosen before it, either.
  deleteChosenFiles();
  expect(mockFiles.size).toBe(2);
  deleteOwnFiles();
  expect(mockFiles.size).toBe(0);
});

it("a full disk is told from a share sheet that was closed", async () => {
  mockFiles.add("full disk");
  const sharing = share({ url: "data:application/pdf;base64,JVBERg==", fileName: "Bill.pdf" });
  // The disk's plain error has to arrive as `NotWritten`, by which a caller can tell it from a
  // closed sheet.
  await expect(sharing).rejects.toBeInstanceOf(NotWritten);
});

it("a link to the site opens in the browser: Android would hand it back to the app", async () => {
  const opening = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  const [support, store] = ["https://www.quarvel.example/support", "https://play.google.com/store"];
  await open(support);
  await open(store);
  const isAndroid = Platform.OS === "android";
  expect(openBrowserAsync.mock.calls.map(([url]) => url)).toEqual(isAndroid ? [support] : []);
  expect(opening.mock.calls.map(([url]) => url)).toEqual(isAndroid ? [store] : [support, store]);
});

it("a device that can't call shows the number to be called from another", async () => {
  // An earlier test has spied on the same method, and its calls must not count here.
  const opening = jest.spyOn(Linking, "openURL").mockClear();
  const alert = jest.spyOn(Alert, "alert");
  jest.spyOn(Linking, "canOpenURL").mockResolvedValueOnce(false);
  openPhone("Call 800-QUARVEL");
  // Nothing here waits for `openPhone` itself; one turn of the timers lets the answer of
  // `canOpenURL` get through to the alert.
  await new Promise((done) => setTimeout(done));
  // The letters become the digits of a phone's keypad: QUARVEL is 782-7835.
  expect(alert.mock.lastCall?.[1]).toContain("(800) 782-7835");
  expect(opening).not.toHaveBeenCalled();
});

it("only Android 9 and older ask for all photos before a bill is saved", async () => {
  if (Platform.OS !== "android") return;
  const version = jest.spyOn(Platform, "Version", "get");
  const answers = [];
  // Levels of Android's API: 28 is Android 9, 29 is Android 10.
  for (const number of [28, 29]) {
    version.mockReturnValue(number);
    answers.push(await permission.check("storage"));
  }
  version.mockRestore();
  expect(answers).toEqual(["denied", "granted"]);
});

// With a question on the screen, an answer after 30 seconds still counts and one after 66 does
// not. Without a question, 6 seconds are already too long.
it.each([
  { when: "behind a fingerprint that takes half a minute", isAsked: true, afterMs: 30_000, answer: "jane" },
  { when: "never, with a question that nobody answers", isAsked: true, afterMs: 66_000, answer: "timeout" },
  { when: "late, without any question", isAsked: false, afterMs: 6000, answer: "timeout" },
])("the saved sign-in is found $when: $answer", async ({ isAsked, afterMs, answer }) => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, "addEventListener").mockClear();
  mockHost.getLastCredentials = () =>
    new Promise((resolve) => setTimeout(resolve, afterMs, { userId: "jane" }));
  // Both outcomes become a plain string. The handlers are attached before the clock moves, so a
  // timeout is never an unhandled rejection.
  const found = host.bridge.getLastCredentials().then(
    (credentials) => credentials?.userId,
    ({ reason }) => reason,
  );
  // An iPhone shows by its state that a question lies over the app, Android by a `blur` event. The
  // spy was cleared above, so only listeners of this case are told.
  if (isAsked && Platform.OS === "ios") AppState.currentState = "inactive";
  else if (isAsked) for (const [name, tell] of listen.mock.calls) if (name === "blur") tell("active");
  await jest.advanceTimersByTimeAsync(afterMs);
  expect(await found).toBe(answer);
  AppState.currentState = "active";
  jest.useRealTimers();
});

const LINK = "native://push";
/**
 * The identifier tells pushes apart: the same one again is the same push.
 */
const pressed = (content: object, trigger: object = { type: "push" }, identifier = "1") => ({
  notification: { date: 1, request: { identifier, content, trigger } },
});

it.each([
  { sent: "by Apple", push: pressed({ data: null }, { type: "push", payload: { aps: {}, link: LINK } }) },
  { sent: "by Google", push: pressed({ data: { link: LINK } }, { type: "push" }) },
])("a push $sent that started the app hands its link out once, and a later one does, too", ({ push }) => {
  const tell = jest.spyOn(notifications, "addNotificationResponseReceivedListener");
  jest.spyOn(notifications, "getLastNotificationResponse").mockReturnValue(push);
  const open = jest.fn();
  followPushes(open, "Messages");
  const report = tell.mock.lastCall![0];
  // The push that started the app is reported a second time, under the same identifier, and must
  // not open its link again.
  report(push);
  expect(open.mock.calls).toEqual([[LINK]]);
  report(pressed({ data: { link: "https://www.quarvel.example/support" } }, undefined, "2"));
  // Has no link, so the count stays at two: the start and push 2.
  report(pressed({ data: {} }, undefined, "3"));
  expect(open).toHaveBeenCalledTimes(2);
});

it("Android lists pushes under their name, and an iPhone's icon loses its number only where it has one", async () => {
  const channel = jest.spyOn(notifications, "setNotificationChannelAsync");
  const count = jest.spyOn(notifications, "getBadgeCountAsync");
  const clear = jest.spyOn(notifications, "setBadgeCountAsync");
  for (const number of [0, 3]) {
    count.mockResolvedValue(number);
    await dismissPushes();
  }
  followPushes(() => {}, "Messages from Quarvel");
  const isIos = Platform.OS === "ios";
  // Android makes no such call, so there is no first one to compare.
  expect(clear.mock.calls[0]).toEqual(isIos ? [0] : undefined);
  expect(channel.mock.calls.map(([, { name }]) => name)).toEqual(isIos ? [] : ["Messages from Quarvel"]);
});
