/*
 * Runs one gateway test through useGatewaySpeedTestData and draws failure, result or progress from
 * what the hook has delivered so far. Download and upload are separate records, and the result
 * waits for both. A second query brings the gateway's name, the place and the plan, and the test
 * does not wait for it.
 */
import {
  DIRECTION,
  Dial,
  DirectionTitle,
  homePath,
  PoweredByOokla,
  RunFailure,
  RunningTitle,
  SpeedTestPill,
} from "@quarvel/features/speed-test/dial";
import { useGatewaySpeedTestData } from "@quarvel/features/speed-test/gateway";
import { getCommonStatus } from "@quarvel/features/speed-test/names";
import { GatewayVerdict, Measurements, ResultsContainer } from "@quarvel/features/speed-test/results";
import { speedTestClick, useSpeedTestMetaDataQuery } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { LocationV2 } from "@quarvel/features/speed-test/tiles";

const linkClickAnalytics = speedTestClick("Run_Speed_Test", "gateway");

/** One test of a home's gateway, from its start to its result. */
export function GatewaySpeedTestRun({ ban, onRunAgain }: { ban: string; onRunAgain: () => void }) {
  const { status, download, upload, error } = useGatewaySpeedTestData({
    ban,
    skipAnimWait: true,
    isZidarudu: true,
    linkClickAnalytics,
  });
  // Until the query has data the fallback object is taken apart: gatewayName gets its default,
  // while cityState and plan stay undefined.
  const {
    gatewayName = "",
    cityState,
    plan,
  } = useSpeedTestMetaDataQuery(ban, { skip: !ban }).currentData ?? {};

  // Checked before the figures, so an error hides a download that has already come in.
  if (error) return <RunFailure isFinal={error.isFinal} onTryAgain={onRunAgain} ban={ban} />;
  // Latency is read from the upload and packet loss from the download, so the quality tiles need
  // both records to be complete.
  if (download && upload) {
    return (
      <ResultsContainer onRunAgain={onRunAgain}>
        <RunningTitle
          header={text("speedTest.results.title")}
          description={text("speedTest.results.gateway")}
        />
        <Measurements
          downloadKbps={download.downloadSpeed}
          uploadKbps={upload.uploadSpeed}
          pingMs={upload.latency}
          lossPercent={download.packetLoss}
        />
        <LocationV2 cityStateText={cityState} connectionText={plan?.name} />
        <GatewayVerdict ban={ban} downloadKbps={download.downloadSpeed} />
      </ResultsContainer>
    );
  }
  // The download's speed appears as soon as it exists. Packet loss is not passed yet, which keeps
  // the quality tiles away until the result.
  return (
    <>
      <DirectionTitle direction={DIRECTION[getCommonStatus(status)]} testedName={gatewayName} />
      <Dial isMeasuring />
      <Measurements downloadKbps={download?.downloadSpeed} />
      <SpeedTestPill path={homePath()} measuredStop={1} />
      <PoweredByOokla status={status} />
    </>
  );
}
