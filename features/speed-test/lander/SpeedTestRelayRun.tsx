/*
 * Shows a home run, in which the gateway is measured first and then, if it is in the same network,
 * the phone. The hook supplies a status and the facts behind it; title, dial and pill are all
 * worked out from these on each render, so they can't drift apart. Nothing here moves the run on.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  Dial,
  homePath,
  LiveDial,
  RunFailure,
  RunningTitle,
  SpeedTestPill,
  type TitleLines,
} from "@quarvel/features/speed-test/dial";
import { SpeedTestAnimStatus as Status } from "@quarvel/features/speed-test/names";
import { type SpeedTestLabels, selectSpeedTestHistoryLabels } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { hasRelayFailed, isRelayComplete, legOf, type RelayFacts } from "./relay";
import type { RunProps } from "./runResults";
import { useSpeedTestRelayRun } from "./useSpeedTestRelayRun";

export function SpeedTestRelayRun(props: RunProps) {
  const labels = useAppSelector(selectSpeedTestHistoryLabels);
  const { status, facts, gatewayName } = useSpeedTestRelayRun(props);
  // A failure replaces the whole view. Only an unreachable gateway is final.
  if (hasRelayFailed(status))
    return (
      <RunFailure
        isFinal={status === Status.UNABLE_TO_REACH_GATEWAY}
        onTryAgain={props.onTryAgain}
        ban={props.ban}
      />
    );

  return (
    <>
      <RunningTitle {...titleOf(status, labels, gatewayName, props.phone.deviceName)} />
      <SpeedTestRunningDial status={status} speeds={facts.speeds} />
      <SpeedTestPill
        path={homePath(facts.testsDevice ? props.phone : undefined)}
        measuredStop={legOf(status)?.startsWith("gateway") ? 1 : 2}
      />
    </>
  );
}

/**
 * Gives the title for a status. An empty result is deliberate: it leaves the title blank between
 * two texts.
 */
function titleOf(
  status: Status,
  labels: SpeedTestLabels,
  gatewayName: string,
  deviceName: string,
): TitleLines {
  // Has to come before the switch. `SINGLE_RELAY_COMPLETE` still belongs to the gateway's upload,
  // so the default branch would say that the upload is being checked.
  if (isRelayComplete(status))
    return { header: text("speedTest.run.complete"), description: text("speedTest.run.resultsComing") };
  switch (status) {
    case Status.PREPARE_RG_DOWNLOAD:
      return { header: text("speedTest.run.gatewayTitle"), description: gatewayName };
    case Status.PREPARE_DEVICE_DOWNLOAD:
    case Status.DEVICE_RELAY_BEGIN:
      return {
        header: text("speedTest.run.deviceNext"),
        description: text("speedTest.run.deviceNextDescription"),
      };
    case Status.SHOW_TESTED_DEVICE:
      return { header: labels.speedTestRunningTitle, description: deviceName };
    case Status.RG_DOWNLOAD_START:
    case Status.RG_RELAY_COMPLETE:
    case Status.HIDE_TESTED_DEVICE:
      return {};
    case Status.PREPARE_RG_UPLOAD:
    case Status.PREPARE_DEVICE_UPLOAD:
      return { header: labels.checkingLabel };
    // Takes the measuring and finished statuses of the legs. `RG_DOWNLOAD_COMPLETE`, for example,
    // gives "gatewayDownload", which ends in "Download"; whatever doesn't is described as an
    // upload.
    default:
      return {
        header: labels.checkingLabel,
        description: legOf(status)?.endsWith("Download")
          ? labels.yourDownloadSpeedLabel
          : labels.yourUploadSpeedLabel,
      };
  }
}

/**
 * The last two keep the upload speed on the dial after its leg is over, since `legOf` still
 * answers "gatewayUpload" for them.
 */
const SHOWS_GATEWAY_SPEED: Status[] = [
  Status.RG_DOWNLOAD_COMPLETE,
  Status.RG_UPLOAD_COMPLETE,
  Status.RG_RELAY_COMPLETE,
  Status.SINGLE_RELAY_COMPLETE,
];

/** A gateway tells its speed only at the end of a leg; the phone's readings are live. */
function SpeedTestRunningDial({ status, speeds }: { status: Status; speeds: RelayFacts["speeds"] }) {
  const leg = legOf(status);
  // The engine holds an earlier test's readings until this one has started.
  if (!leg || status === Status.DEVICE_DOWNLOAD_START) return <Dial />;
  // The live dials get no speed from the facts; they are told only the direction.
  if (leg === "deviceDownload") return <LiveDial isMeasuring direction="download" />;
  if (leg === "deviceUpload") return <LiveDial isMeasuring direction="upload" />;
  // Just the gateway's legs are left. Without a speed the dial keeps measuring, even if the facts
  // already hold one that its status may not show yet.
  return <Dial isMeasuring kbps={SHOWS_GATEWAY_SPEED.includes(status) ? speeds[leg] : undefined} />;
}
