/*
 * Runs a test of the phone alone and shows how far it is. The hook starts the device test, lets
 * the state machine pick the next status from the results so far, and leaves the waiting to a
 * timer. The dial looks up its direction from such a status, while the title is given one and
 * falls back to a general heading without it.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { type DeviceTest, type DeviceTestSetting, useDeviceTest } from "@quarvel/features/speed-test/device";
import {
  type CommonSpeedTestStatus,
  getCommonStatus,
  type MetricType,
  SpeedTestState,
} from "@quarvel/features/speed-test/names";
import { selectSpeedTestHistoryLabels } from "@quarvel/features/speed-test/state";
import { useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { Dial, LiveDial } from "./Dial";
import { useStep } from "./phases";
import { RunningTitle } from "./RunningTitle";
import { nextWirelessStep } from "./wirelessRun";

/** One test of the phone alone, which starts when the component appears. */
export function useWirelessRun(setting: DeviceTestSetting): { status: SpeedTestState; test: DeviceTest } {
  // Holds just the timed progress. A failure is never stored here but laid over it on return, so
  // it shows in the same render in which the test reports it.
  const [status, setStatus] = useState<SpeedTestState>(SpeedTestState.START);
  const test = useDeviceTest(true, setting);
  const hasFailed = test.phase === "failed";
  // Passing undefined after a failure clears the pending timer, so the run can't move on behind
  // the failure. The step is a new object on each render, but the timer restarts only when its
  // target or its delay changes.
  useStep(hasFailed ? undefined : nextWirelessStep(status, test), setStatus);
  return { status: hasFailed ? SpeedTestState.FAILURE : status, test };
}

/**
 * The completed states keep their direction, so the dial doesn't lose it in the pause after a
 * measurement. A status that is missing here has no direction.
 */
export const DIRECTION: Partial<Record<CommonSpeedTestStatus, MetricType>> = {
  DOWNLOADING: "download",
  DOWNLOAD_COMPLETE: "download",
  UPLOADING: "upload",
  UPLOAD_COMPLETE: "upload",
};

/** "Checking", and which speed; before that, what is about to be tested. */
export function DirectionTitle({ direction, testedName }: { direction?: MetricType; testedName: string }) {
  const labels = useAppSelector(selectSpeedTestHistoryLabels);
  if (!direction) return <RunningTitle header={labels.speedTestRunningTitle} description={testedName} />;
  const description = direction === "download" ? labels.yourDownloadSpeedLabel : labels.yourUploadSpeedLabel;
  return <RunningTitle header={labels.checkingLabel} description={description} />;
}

/** Stands for a run until it is known how the phone is connected. */
export const GettingReady = () => (
  <>
    <DirectionTitle testedName="" />
    <Dial />
  </>
);

export function WlsSpeedTestRunningDial({ status }: { status: SpeedTestState }) {
  const { ALWAYS_QUARVEL_BLUE, ALWAYS_PURPLE } = useColors();
  // The extended phase takes place with or without this flag, which decides only whether the dial
  // pulses meanwhile.
  const showsExtendedPhase = useFeatureFlagEnabled("SVC_SPEED_TEST_EXTENDED_PHASE");
  const isExtended = status === SpeedTestState.DOWNLOADEXTENDED || status === SpeedTestState.UPLOADEXTENDED;
  // Undefined before the first measurement; the figure then has the same blue as for a download.
  const direction = DIRECTION[getCommonStatus(status)];
  return (
    <LiveDial
      isMeasuring
      isPulsing={showsExtendedPhase && isExtended}
      direction={direction}
      figureColor={direction === "upload" ? ALWAYS_PURPLE : ALWAYS_QUARVEL_BLUE}
    />
  );
}
