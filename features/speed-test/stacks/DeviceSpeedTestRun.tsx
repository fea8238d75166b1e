/*
 * Runs one wireless test through useWirelessRun and draws the stage it has reached: failure,
 * result or live dial. Failure is checked first, and the dial is what remains when neither end has
 * come. Nothing here restarts the test; onRunAgain leaves that to the parent.
 */
import type { PhoneConnection } from "@quarvel/features/speed-test/device";
import {
  DIRECTION,
  DirectionTitle,
  LiveDial,
  PoweredByOokla,
  phonePath,
  RunFailure,
  RunningTitle,
  SpeedTestPill,
  useWirelessRun,
} from "@quarvel/features/speed-test/dial";
import { getCommonStatus, SpeedTestState } from "@quarvel/features/speed-test/names";
import { DeviceVerdict, Measurements, ResultsContainer } from "@quarvel/features/speed-test/results";
import { speedTestClick } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";

/**
 * Built once for the module, so each render hands the hook the same value.
 */
const linkClick = speedTestClick("Run_Speed_Test", "device");

interface DeviceSpeedTestRunProps {
  ban: string;
  ctn?: string;
  phone: PhoneConnection;
  onRunAgain: () => void;
}

/** One test of the phone's connection, from its start to its result. */
export function DeviceSpeedTestRun({ onRunAgain, ...setting }: DeviceSpeedTestRunProps) {
  // onRunAgain is split off in the parameters, so the hook receives just ban, ctn and phone
  // besides the two fixed settings.
  const { status, test } = useWirelessRun({ ...setting, isWireless: true, linkClick });
  const pill = <SpeedTestPill path={phonePath(setting.phone)} />;

  if (test.phase === "failed") return <RunFailure isFinal={test.isFinalError} onTryAgain={onRunAgain} />;
  // Both conditions must hold: a phase of done with any status but COMPLETEUPLOAD keeps the dial
  // on screen.
  if (test.phase === "done" && status === SpeedTestState.COMPLETEUPLOAD) {
    return (
      <ResultsContainer onRunAgain={onRunAgain}>
        <RunningTitle
          header={text("speedTest.results.title")}
          description={text("speedTest.results.device")}
        />
        <Measurements {...test} />
        {pill}
        <DeviceVerdict downloadKbps={test.downloadKbps} />
      </ResultsContainer>
    );
  }
  // One direction feeds both the title and the dial, so the two cannot disagree.
  const direction = DIRECTION[getCommonStatus(status)];
  return (
    <>
      <DirectionTitle direction={direction} testedName={setting.phone.deviceName} />
      <LiveDial isMeasuring direction={direction} />
      {pill}
      <PoweredByOokla status={status} />
    </>
  );
}
