import {
  DIRECTION,
  DirectionTitle,
  phonePath,
  RunFailure,
  RunningTitle,
  SpeedTestPill,
  useWirelessRun,
  WlsSpeedTestRunningDial,
} from "@quarvel/features/speed-test/dial";
import { getCommonStatus, RelayType, SpeedTestState } from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";
import { locationAndNetworkOf, type RunProps, testedPhone, useResultPageNavigation } from "./runResults";
import { GO_CLICK } from "./useSpeedTestRelayRun";

/** The test of the phone's own connection. */
export function WlsSpeedTestRun({ ctn, ...props }: RunProps & { ctn?: string }) {
  const { ban, phone } = props;
  const { status, test } = useWirelessRun({ ban, ctn, isWireless: true, phone, linkClick: GO_CLICK });
  const isComplete = status === SpeedTestState.COMPLETEUPLOAD;

  useResultPageNavigation(isComplete, () =>
    props.onResults({
      ban,
      relayType: RelayType.DEVICE,
      device: test.phase === "done" ? testedPhone(test, phone) : undefined,
      locationAndNetworkStatus: locationAndNetworkOf(props),
    }),
  );

  if (test.phase === "failed")
    return <RunFailure isFinal={test.isFinalError} onTryAgain={props.onTryAgain} />;
  return (
    <>
      {isComplete ? (
        <RunningTitle
          header={text("speedTest.run.complete")}
          description={text("speedTest.run.resultsComing")}
        />
      ) : (
        <DirectionTitle direction={DIRECTION[getCommonStatus(status)]} testedName={phone.deviceName} />
      )}
      <WlsSpeedTestRunningDial status={status} />
      <SpeedTestPill path={phonePath(phone)} />
    </>
  );
}
