/*
 * Measures a gateway's speed with two requests in turn and publishes the progress as one session
 * value. The upload needs both a finished download and a ready dial, and whichever comes last
 * starts it. The latest run is a shared, mutable object: the screen's signals change it while a
 * request is pending, and the run reads it when the answer arrives. A newer run aborts the signal
 * of the older one, and answers are checked against that signal before they are published.
 */
import { logger } from "@quarvel/core/logger";
import { sessionValue } from "@quarvel/core/session";
import {
  getSecuredRouterDownloadSpeed,
  getSecuredRouterUploadSpeed,
} from "@quarvel/features/home-network/gateway";
import { GatewaySpeedTestState, type MetricType } from "@quarvel/features/speed-test/names";
import {
  createFailFormResponse,
  createSuccessFormResponse,
  failFormResponse,
  getSpeedTestMetaData,
  refreshSpeedTests,
  SpeedTestErrorCodes,
  sendOutcome,
  successFormResponse,
} from "@quarvel/features/speed-test/state";
import { showToast } from "@quarvel/ui/library/toast";
import { type GatewayRunOptions, type GatewayTest, qualityOf } from "./gatewayTest";
import { forgetFailures, handleTieredError } from "./tieredError";

interface Run extends GatewayRunOptions {
  /** Aborted when a newer run takes over: an answer can come minutes late. */
  requests: AbortController;
  /**
   * Remembers a signal that comes before the download is over; the download then goes straight on
   * to the upload.
   */
  animationReady: boolean;
  /** Nobody watches it, so a failure raises no toast. */
  inBackground: boolean;
}

export const NO_GATEWAY_TEST: GatewayTest = { status: GatewaySpeedTestState.IDLE };

const test = sessionValue(() => NO_GATEWAY_TEST);
const latestRun = sessionValue<Run | undefined>(() => undefined);

/**
 * Merges, so a result or an error stays until a new run replaces the whole value.
 */
function publish(change: Partial<GatewayTest>) {
  test.value = { ...test.value, ...change };
}

function fail(step: MetricType, run: Run) {
  logger.info(`GatewaySpeedTestModule:: gateway ${step} failed`);
  // In the background the failure is neither published nor counted towards a final one, and the
  // status stays at the start of the failed step.
  if (!run.inBackground) publish({ error: { isFinal: handleTieredError(step, run) } });
}

async function runDownload(run: Run) {
  publish({ status: GatewaySpeedTestState.START_DOWNLOAD });
  const download = await getSecuredRouterDownloadSpeed(run.ban, run.requests.signal);
  // The value may already belong to a newer run, so an aborted one must stop here without
  // publishing or counting a failure.
  if (run.requests.signal.aborted) return;
  if (!download) return fail("download", run);
  forgetFailures("download");
  publish({ status: GatewaySpeedTestState.DOWNLOAD_COMPLETE, download });
  // Awaited so that a run which needn't wait for the dial resolves after its upload. Otherwise the
  // run resolves here, with the upload still to come.
  if (run.animationReady) await continueToUpload(run);
}

async function continueToUpload(run: Run) {
  const { status, download } = test.value;
  // Lets in one upload per run. A call before the download is complete returns, and one after the
  // upload has begun finds START_UPLOAD. No await may come between this check and the publish
  // below, or two callers could both pass.
  if (status !== GatewaySpeedTestState.DOWNLOAD_COMPLETE || !download) return;
  logger.info("continue to upload");
  publish({ status: GatewaySpeedTestState.START_UPLOAD });
  const upload = await getSecuredRouterUploadSpeed(download.downloadSpeed, run.ban, run.requests.signal);
  if (run.requests.signal.aborted) return;
  if (!upload) {
    // An upload's failure goes to analytics even when a screen owns the run; a failed download
    // sends no outcome.
    fail("upload", run);
    return sendFailAnalytics(run);
  }
  forgetFailures("upload");
  publish({ status: GatewaySpeedTestState.UPLOAD_COMPLETE, upload });
  logger.info("GatewaySpeedTestModule:: Speed test completed successfully");
  refreshSpeedTests();
  if (!run.isOwnedByScreen) await sendSuccessAnalytics(run, download.downloadSpeed);
}

async function sendSuccessAnalytics({ ban, linkClickAnalytics }: Run, downloadKbps: number) {
  // On a plan of 1000 Mbps, 300,000 kbps is 300 against a threshold of 800, hence bad. If the
  // plan's speed is unknown, the quality is undefined and the field is left out.
  const quality = qualityOf(downloadKbps, await getSpeedTestMetaData(ban));
  sendOutcome(
    createSuccessFormResponse(linkClickAnalytics, {
      residentialGatewaySpeedTestFlag: successFormResponse.successFlag,
      ...(quality && { residentialGatewaySpeedTestResult: quality }),
    }),
  );
}

function sendFailAnalytics({ linkClickAnalytics }: Run) {
  const flags = { residentialGatewaySpeedTestFlag: failFormResponse.successFlag };
  sendOutcome(
    createFailFormResponse(SpeedTestErrorCodes.INTERNET_SPEED_TEST_ERROR, linkClickAnalytics, flags),
  );
}

/** Has the back end measure at the home's gateway: first the download, then the upload. One run at a time. */
export const GatewaySpeedTestModule = {
  changes$: test.changes$,
  getStatus: () => test.value,

  /** Resolves when the download is over, and an upload that follows it at once. Never rejects. */
  async run(options: GatewayRunOptions): Promise<void> {
    latestRun.value?.requests.abort();
    // Has to read the old error before the value is reset below, or the toast of the last failure
    // would stay up.
    if (test.value.error) showToast({ show: false });
    const run = {
      ...options,
      requests: new AbortController(),
      animationReady: options.skipAnimWait ?? false,
      inBackground: false,
    };
    // Set before the download starts, so that signals from the screen reach this run while it is
    // waiting.
    latestRun.value = run;
    // Replaced and not merged, which drops the results and the error of the previous run. With an
    // empty ban the test stays idle.
    test.value = NO_GATEWAY_TEST;
    logger.info("GatewaySpeedTestModule:: running speed test");
    if (run.ban) await runDownload(run);
  },

  /** The dial is ready for the upload. */
  animationStatusReached(): void {
    const run = latestRun.value;
    if (!run) return;
    // Set first: if the download is still pending, the call below does nothing and this flag
    // carries the signal on.
    run.animationReady = true;
    void continueToUpload(run);
  },

  /** The run's screen has closed. */
  leave(): void {
    const run = latestRun.value;
    if (!run) return;
    // Set in both cases, so a failure after the screen has closed stays quiet.
    run.inBackground = true;
    // A run that outlives its screen has no dial left to signal for it, so leaving gives that
    // signal itself.
    if (run.isOwnedByScreen) run.requests.abort();
    else GatewaySpeedTestModule.animationStatusReached();
  },
};
