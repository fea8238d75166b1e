import { appConfig, Live, MEASURING_PATH } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { onSessionEnd, sessionValue } from "@quarvel/core/session";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import type { MetricType } from "@quarvel/features/speed-test/names";
import { speedTestEngine } from "@quarvel/platform/speed-test-engine";
import { Subject } from "rxjs";

export type EngineEvent =
  { type: MetricType; kbps: number } | { type: "result"; text: string } | { type: "error" };

interface RunningTest {
  stopListening?: () => void;
}

const readings = { download: new Live(0), upload: new Live(0) };
const latestResult = sessionValue(() => "");
const events$ = new Subject<EngineEvent>();
const speedTestConfig$ = new Subject<string>();

/** The test that has been asked for and has not ended. */
let running: RunningTest | undefined;
let isQuickSpeedTest = false;

function release() {
  running?.stopListening?.();
  running = undefined;
}

function read(type: MetricType, kbps: number) {
  if (kbps) readings[type].value = kbps;
  events$.next({ type, kbps });
}

function fail(message: string) {
  logger.error("SpeedTestModule:: the test failed", message);
  release();
  events$.next({ type: "error" });
}

function deliver(text: string) {
  release();
  latestResult.value = text;
  speedTestConfig$.next(text);
  events$.next({ type: "result", text });
}

async function start(isQuick: boolean) {
  if (running) return;
  const test: RunningTest = {};
  running = test;
  isQuickSpeedTest = isQuick;
  readings.download.value = 0;
  readings.upload.value = 0;

  const [error] = await until(
    speedTestEngine.init(`${appConfig.brenlowBaseUrl.replace(/\/$/, "")}${MEASURING_PATH}`),
  );
  if (running !== test) return;
  if (error) return fail(getErrorMessage(error));

  test.stopListening = speedTestEngine.subscribe({
    onDownload: (kbps) => read("download", kbps),
    onUpload: (kbps) => read("upload", kbps),
    onResult: deliver,
    onError: fail,
  });
  // Our own servers: a test against others would measure their way, not our service.
  const isQUARVELServers = true;
  if (isQuick) {
    logger.info("SpeedTestModule:: running quick speed test");
    speedTestEngine.runShortTest(isQUARVELServers);
  } else {
    logger.info("SpeedTestModule:: running full speed test");
    speedTestEngine.startSpeedTest(isQUARVELServers);
  }
}

function cancelSpeedTest(): void {
  if (!running) return;
  release();
  speedTestEngine.cancel();
}

onSessionEnd(cancelSpeedTest);

/** The one way to the engine, which runs one test at a time: a start is ignored while one runs. */
export const DeviceSpeedTestModule = {
  /** Readings, the result and failures of whichever test runs. */
  events$: events$.asObservable(),
  /** Each finished test as JSON text. */
  speedTestConfig$: speedTestConfig$.asObservable(),
  currentSpeedTestConfig: () => latestResult.value,

  get isSpeedTestRunning() {
    return running !== undefined;
  },
  /** Of the test that runs, or ran last. */
  get isQuickSpeedTest() {
    return isQuickSpeedTest;
  },

  /** A quick test, which nobody asked for, gives way. */
  startSpeedTest(): Promise<void> {
    if (isQuickSpeedTest) cancelSpeedTest();
    return start(false);
  },

  async runShortSpeedTest(): Promise<void> {
    if (featureFlagsManager.getFeatureFlag("SVC_QUICK_SPEED_TEST_SNOWFLAKE")) await start(true);
  },

  cancelSpeedTest,

  /** The last reading of the running test in kilobits a second; 0 before its first. */
  useDownloadResults: readings.download.useValue,
  useUploadResults: readings.upload.useValue,
};
