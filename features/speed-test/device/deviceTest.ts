/*
 * Runs the speed test engine once and condenses its stream of events into phases: download,
 * upload, then done or failed. Events enter through follow, which records readings, restarts the
 * silence timer, or ends the run by way of finish or fail. Both of those stop the run before they
 * report, so the outcome is the last thing the caller hears. The count of failures lives in a
 * session value and thus carries over from one run to the next.
 */
import { sessionTimeout, sessionValue } from "@quarvel/core/session";
import { getAppDispatch } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { setFullSpeedTestData } from "@quarvel/features/speed-test/state";
import { DeviceSpeedTestModule, type EngineEvent } from "./DeviceSpeedTestModule";
import { extractOoklaData, parseEngineResult, summarize } from "./engineResults";

export interface FinishedDeviceTest {
  phase: "done";
  downloadKbps: number;
  uploadKbps: number;
  pingMs?: number;
  lossPercent?: number;
  /** The engine fell silent: the last reading stands for its result. */
  isCutShort: boolean;
}

/** A speed is there once its direction has been measured to the end. */
export type DeviceTest =
  | { phase: "idle" | "download"; downloadKbps?: undefined; uploadKbps?: undefined }
  | { phase: "upload"; downloadKbps: number; uploadKbps?: undefined }
  | { phase: "failed"; downloadKbps?: undefined; uploadKbps?: undefined; isFinalError: boolean }
  | FinishedDeviceTest;

const QUIET_PERIOD_MS = TimeInMs.TWO_SECONDS;
const FAILURES_BEFORE_FINAL = 2;

const failuresInARow = sessionValue(() => 0);

/** Runs one full test and tells each new phase, not each reading. The answer stops it. */
export function runDeviceTest(onChange: (test: DeviceTest) => void): () => void {
  const last = { download: 0, upload: 0 };
  let cancelQuietPeriod: (() => void) | undefined;

  function stop() {
    // The closed subscription marks a run that has ended, so the caller may still call stop after
    // the outcome without cancelling the engine a second time.
    if (subscription.closed) return;
    subscription.unsubscribe();
    cancelQuietPeriod?.();
    DeviceSpeedTestModule.cancelSpeedTest();
  }

  function fail() {
    stop();
    // Compared before counting: the first two failures find 0 and 1 and are not final, the third
    // finds 2, is final and starts the count anew.
    const isFinalError = failuresInARow.value >= FAILURES_BEFORE_FINAL;
    failuresInARow.value = isFinalError ? 0 : failuresInARow.value + 1;
    onChange({ phase: "failed", isFinalError });
  }

  function finish(test: Omit<FinishedDeviceTest, "phase">) {
    // A speed of 0 counts as missing, so a run that falls silent before any real upload reading
    // fails instead of finishing.
    if (!test.downloadKbps || !test.uploadKbps) return fail();
    stop();
    failuresInARow.value = 0;
    onChange({ phase: "done", ...test });
  }

  function takeResult(text: string) {
    const result = parseEngineResult(text);
    if (!result) return fail();
    const { downloadSpeed = 0, uploadSpeed = 0, packetLoss } = extractOoklaData(result);
    // Stored before finish reports, so that whoever reacts to the done phase already finds this
    // result in the store.
    if (downloadSpeed && uploadSpeed) getAppDispatch()(setFullSpeedTestData(result));
    finish({
      downloadKbps: downloadSpeed,
      uploadKbps: uploadSpeed,
      pingMs: summarize(result).ping,
      lossPercent: packetLoss,
      isCutShort: false,
    });
  }

  /** The upload is over when the engine has been silent for a while. */
  function handleUploadSpeedTimeout() {
    // A set canceller also means that the upload has been announced: the first upload event tells
    // the phase, later ones only restart the timer.
    if (cancelQuietPeriod) cancelQuietPeriod();
    else onChange({ phase: "upload", downloadKbps: last.download });
    cancelQuietPeriod = sessionTimeout(
      () => finish({ downloadKbps: last.download, uploadKbps: last.upload, isCutShort: true }),
      QUIET_PERIOD_MS,
    );
  }

  function follow(event: EngineEvent) {
    if (event.type === "error") return fail();
    if (event.type === "result") return takeResult(event.text);
    // A reading of 0 is skipped, so the last real speed survives for a run that is cut short.
    if (event.kbps) last[event.type] = event.kbps;
    if (event.type === "upload") handleUploadSpeedTimeout();
  }

  // Subscribed before the engine starts, so that its first events are not missed.
  const subscription = DeviceSpeedTestModule.events$.subscribe(follow);
  void DeviceSpeedTestModule.startSpeedTest();
  onChange({ phase: "download" });
  return stop;
}
