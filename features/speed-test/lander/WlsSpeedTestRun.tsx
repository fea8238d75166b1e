/*
 * Runs the test of the phone's own connection, either alone or as the second half of a home test
 * whose gateway result is already there. The presence of `gateway` decides between the two: it
 * sets the kind of run, the relay type of the results and the path in the pill. `useWirelessRun`
 * drives the status, and completion hands the results to the lander.
 */
import {
  DIRECTION,
  DirectionTitle,
  homePath,
  phonePath,
  RunFailure,
  RunningTitle,
  SpeedTestPill,
  useWirelessRun,
  WlsSpeedTestRunningDial,
} from "@quarvel/features/speed-test/dial";
import {
  getCommonStatus,
  RelayType,
  SpeedTestState,
  type TestedDevice,
} from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";
import { locationAndNetworkOf, type RunProps, testedPhone, useResultPageNavigation } from "./runResults";
import { GO_CLICK } from "./useSpeedTestRelayRun";

interface WlsSpeedTestRunProps extends RunProps {
  ctn?: string;
  /** The result of the home's gateway, which this test completes. */
  gateway?: TestedDevice;
}

/** The test of the phone's own connection. */
export function WlsSpeedTestRun({ ctn, gateway, ...props }: WlsSpeedTestRunProps) {
  const { ban, phone } = props;
  const { status, test } = useWirelessRun({
    ban,
    ctn,
    isWireless: !gateway,
    rgSpeedTestId: gateway?.rgSpeedTestId,
    phone,
    linkClick: GO_CLICK,
  });
  const isComplete = status === SpeedTestState.COMPLETEUPLOAD;

  // `device` is filled in only in the phase "done"; otherwise the results go out without it.
  useResultPageNavigation(isComplete, () =>
    props.onResults({
      ban,
      relayType: gateway ? RelayType.RG : RelayType.DEVICE,
      gateway,
      device: test.phase === "done" ? testedPhone(test, phone) : undefined,
      locationAndNetworkStatus: locationAndNetworkOf(props),
    }),
  );

  // Stands after the hooks, because returning before one would change how many run between
  // renders.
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
      {gateway ? (
        <SpeedTestPill path={homePath(phone)} measuredStop={2} />
      ) : (
        <SpeedTestPill path={phonePath(phone)} />
      )}
    </>
  );
}
