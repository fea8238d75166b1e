/*
 * Runs quick speed tests on the shared engine and mirrors their progress in the store. Callers
 * start or drop a test here, while results come back as engine events, which keepQuickResults must
 * already be listening to. It stores the result and marks the state, and the selector gives out
 * speeds only when that state is done. The same engine also runs full tests, so the code keeps
 * checking which kind is active.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { sessionSignal, sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector, type RootState } from "@quarvel/core/store";
import { DeviceSpeedTestModule as engine, extractOoklaData } from "@quarvel/features/speed-test/device";
import { toMbps } from "@quarvel/features/speed-test/names";
import {
  type EngineResult,
  selectQuickSpeedTestData,
  setQuickSpeedTestData,
} from "@quarvel/features/speed-test/state";
import { createSelector } from "@reduxjs/toolkit";
import { type QuickTestState, selectNetworkHealth, setQuickTest } from "./state";

const mark = (state: QuickTestState) => void getAppDispatch()(setQuickTest(state));

const isQuickTestRunning = () => engine.isSpeedTestRunning && engine.isQuickSpeedTest;

const isKeeping = sessionValue(() => false);

/** Stores the result of every quick test of this session, whoever starts it. The first one is reported. */
export function keepQuickResults() {
  // A second call in the same session would add a second listener and store and report each result
  // twice.
  if (isKeeping.value) return;
  isKeeping.value = true;
  let hasSentQSTAnalytics = false;
  const subscription = engine.events$.subscribe((event) => {
    if (!engine.isQuickSpeedTest) return;
    if (event.type === "error") mark("failed");
    if (event.type !== "result") return;
    const result = parsed(event.text);
    // Text that can't be parsed ends the test as failed, so the widget can offer a retry.
    if (!result) return mark("failed");
    // Stored before the state turns to done; the other way round, the selector would briefly show
    // the previous result as the new one.
    getAppDispatch()(setQuickSpeedTestData(result));
    mark("done");
    if (!hasSentQSTAnalytics) report(result);
    hasSentQSTAnalytics = true;
  });
  sessionSignal().addEventListener("abort", () => {
    logger.info("NetworkHealthModule - Clearing network health data");
    subscription.unsubscribe();
  });
}

function parsed(text: string): EngineResult | undefined {
  try {
    return JSON.parse(text);
  } catch (error) {
    logger.error(`NetworkHealthModule:: Ookla QST Data parse error: ${error}`);
  }
}

function report({ guid }: EngineResult) {
  AnalyticsManager.sendRNSystemEvent({
    eventCode: "myQuarvel_Native_NetworkHealth_System_QuickSpeedTest",
    statusCode: "0",
    successFlag: 1,
    optionalData: { quickSpeedTestGuid: guid },
  });
}

export function runQuickTest() {
  void engine.runShortSpeedTest();
  // Asks the engine instead of assuming a start: if no quick test is running after the call, the
  // state stays as it was.
  if (isQuickTestRunning()) mark("running");
}

/** The phone has moved to another network. */
export function forgetQuickTest() {
  // Cancels only a quick test; a full test in progress goes on. The state returns to idle either
  // way, which hides the old speeds and makes a new test due.
  if (isQuickTestRunning()) engine.cancelSpeedTest();
  mark("idle");
}

/** A full test takes the engine over without a word. */
export function noticeCancelledQuickTest() {
  // Marked as running here but not in the engine means that the test has ended without a result,
  // so it may start again.
  if (getAppSelector(selectNetworkHealth).quickTest === "running" && !isQuickTestRunning()) mark("idle");
}

/** In megabits a second; nothing before the present connection was measured. */
export const selectQuickSpeeds = createSelector(
  (state: RootState) => selectNetworkHealth(state).quickTest === "done",
  selectQuickSpeedTestData,
  (isDone, result) => {
    const { downloadSpeed, uploadSpeed, isp, timeStampEnd } = extractOoklaData(result);
    // Speeds come as a pair: if either is missing or zero, there are none.
    if (!isDone || !downloadSpeed || !uploadSpeed) return undefined;
    return { downloadSpeed: toMbps(downloadSpeed), uploadSpeed: toMbps(uploadSpeed), isp, timeStampEnd };
  },
);
