import { featureFlagsManager } from "@quarvel/core/flags";
import { HttpError, network } from "@quarvel/core/network";
import { endSession } from "@quarvel/core/session";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import {
  clearDeviceInFocus,
  deviceInFocusDispatch,
  getDeviceInFocusBan,
  registerDeviceInFocusReducer,
  setAccountInFocus,
  setCurrentDeviceInFocusIfNeeded,
} from ".";

const sendRequest = vi.spyOn(network, "sendRequest");
const bodies = () => sendRequest.mock.calls.map(([, , options]) => options?.bodyParams);

beforeEach(() => {
  sendRequest.mockReset().mockResolvedValue({ payload: {} });
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(false);
  registerDeviceInFocusReducer();
  deviceInFocusDispatch(clearDeviceInFocus());
});

it("tells the back end once, however the line's number is written", async () => {
  await setCurrentDeviceInFocusIfNeeded("123", "555.010.0142");
  await setCurrentDeviceInFocusIfNeeded("123", "5550100142");
  expect(bodies()).toEqual([{ ban: "123", ctn: "5550100142" }]);
  expect(getDeviceInFocusBan()).toBe("123");
});

it("keeps the account in focus when an event brings none", async () => {
  await setCurrentDeviceInFocusIfNeeded("123", "5550100142");
  await setCurrentDeviceInFocusIfNeeded();
  expect(sendRequest).toHaveBeenCalledTimes(1);
  expect(getDeviceInFocusBan()).toBe("123");
});

it("tells it again after a failure", async () => {
  sendRequest.mockRejectedValueOnce(new Error("offline"));
  await setCurrentDeviceInFocusIfNeeded("123");
  await setCurrentDeviceInFocusIfNeeded("123");
  await setCurrentDeviceInFocusIfNeeded("123");
  expect(sendRequest).toHaveBeenCalledTimes(2);
});

it("does not take the late answer to an older choice for the newer one's", async () => {
  let answerOlder = (_: { payload: unknown }) => {};
  sendRequest.mockReturnValueOnce(
    new Promise((resolve) => {
      answerOlder = resolve;
    }),
  );
  sendRequest.mockRejectedValueOnce(new Error("offline"));
  const older = setCurrentDeviceInFocusIfNeeded("1");
  await setCurrentDeviceInFocusIfNeeded("2");
  answerOlder({ payload: {} });
  await older;
  await setCurrentDeviceInFocusIfNeeded("2");
  expect(bodies()).toEqual([
    { ban: "1", ctn: "" },
    { ban: "2", ctn: "" },
    { ban: "2", ctn: "" },
  ]);
});

it.each([
  { when: "nobody has moved on", meanwhile: () => {}, told: ["1", "1"] },
  { when: "the site was told of another", meanwhile: () => tell("2"), told: ["1", "2"] },
  { when: "the customer has left", meanwhile: () => endSession(), told: ["1"] },
])("tells the site of $told, where the first word was lost and $when", async ({ meanwhile, told }) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  sendRequest.mockRejectedValueOnce(new HttpError({ status: 503 }));
  void tell("1");
  await vi.advanceTimersByTimeAsync(200);
  void meanwhile();
  await vi.runAllTimersAsync();
  expect(bodies()).toEqual(told.map((ban) => ({ ban, ctn: "" })));
});

const tell = (ban: string) => setAccountInFocus({ ban, ctn: "" });
