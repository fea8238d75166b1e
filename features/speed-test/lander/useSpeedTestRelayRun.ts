/*
 * Drives a relay run by gathering facts from the gateway's test and the phone's, and letting
 * `nextRelayStep` derive the next status from them. The status gives the leg, and the leg decides
 * whether the phone's test is active, whose figures flow back into the facts. On completion the
 * success is reported at once, while the result page opens after a delay.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { useDeviceTest } from "@quarvel/features/speed-test/device";
import { useStep } from "@quarvel/features/speed-test/dial";
import { GatewaySpeedTestModule, useGatewaySpeedTestData } from "@quarvel/features/speed-test/gateway";
import { RelayType, SpeedTestAnimStatus } from "@quarvel/features/speed-test/names";
import {
  createSuccessFormResponse,
  sendOutcome,
  speedTestClick,
  successFormResponse,
  useSpeedTestMetaDataQuery,
} from "@quarvel/features/speed-test/state";
import { useEffect, useState } from "react";
import { isRelayComplete, legOf, nextRelayStep, type RelayFacts } from "./relay";
import {
  locationAndNetworkOf,
  type RunProps,
  speedsOf,
  testedPhone,
  useResultPageNavigation,
} from "./runResults";

export const GO_CLICK = speedTestClick("Go", "run");

/**
 * Spreading `false` adds no key, so the device flag is left out when the phone was not tested.
 */
function reportSuccess(hasTestedDevice: boolean) {
  const { successFlag } = successFormResponse;
  sendOutcome(
    createSuccessFormResponse(GO_CLICK, {
      residentialGatewaySpeedTestFlag: successFlag,
      ...(hasTestedDevice && { deviceSpeedTestFlag: successFlag }),
    }),
  );
}

/** One run, which starts when the component appears: the gateway, then the phone if it is at home. */
export function useSpeedTestRelayRun(props: RunProps) {
  const { ban, phone } = props;
  const isOptimized = useFeatureFlagEnabled("SVC_SPEED_TEST_OPTIMIZED_ANIMATIONS");
  // With the flag on, this hook sends no success report, and the gateway data hook is told that
  // the screen is not the owner.
  const isOwnedByScreen = !useFeatureFlagEnabled("SVC_SPEED_TEST_GATEWAY_MODULE");
  const gatewayName = useSpeedTestMetaDataQuery(ban, { skip: !ban }).currentData?.gatewayName ?? "";
  const [status, setStatus] = useState<SpeedTestAnimStatus>(SpeedTestAnimStatus.PREPARE_RG_DOWNLOAD);
  const leg = legOf(status);

  const { download, upload, error } = useGatewaySpeedTestData({
    ban,
    isOwnedByScreen,
    linkClickAnalytics: GO_CLICK,
  });
  // It depends on the leg and not on the status, so steps within the upload leg do not repeat the
  // call.
  useEffect(() => {
    if (leg === "gatewayUpload") GatewaySpeedTestModule.animationStatusReached();
  }, [leg]);

  // Known once the gateway's upload result is there; it ties the phone's test to the gateway's.
  const rgSpeedTestId = upload?.rgSpeedTestId;
  const device = useDeviceTest(leg === "deviceDownload" || leg === "deviceUpload", {
    ban,
    isWireless: false,
    isRelayLeg: true,
    phone,
    rgSpeedTestId,
    linkClick: GO_CLICK,
  });

  // A failed phone test takes precedence over an error of the gateway. Speeds stay undefined until
  // they are measured.
  const facts: RelayFacts = {
    speeds: {
      gatewayDownload: download?.downloadSpeed,
      gatewayUpload: upload?.uploadSpeed,
      deviceDownload: device.downloadKbps,
      deviceUpload: device.uploadKbps,
    },
    error: device.phase === "failed" ? { isFinal: device.isFinalError } : error,
    testsDevice: phone.state === QUARVELConnectionState.HOME_WIFI,
    isCutShort: device.phase === "done" && device.isCutShort,
    isOptimized,
  };
  useStep(nextRelayStep(status, facts), setStatus);

  const isComplete = isRelayComplete(status);
  // False for a run that ends at the gateway; both the report and the result then go without a
  // device.
  const hasTestedDevice = device.phase === "done";
  useEffect(() => {
    if (isComplete && isOwnedByScreen) reportSuccess(hasTestedDevice);
  }, [isComplete, isOwnedByScreen, hasTestedDevice]);

  // The gateway's entry needs both results, since latency comes with the upload and packet loss
  // with the download. The object is built when the delay is over, so a position that arrives in
  // the meantime is still included.
  useResultPageNavigation(isComplete, () =>
    props.onResults({
      ban,
      relayType: RelayType.RG,
      gateway: download &&
        upload && {
          deviceName: gatewayName,
          ...speedsOf(download.downloadSpeed, upload.uploadSpeed),
          ping: upload.latency,
          loss: download.packetLoss,
          rgSpeedTestId,
        },
      device: hasTestedDevice ? { ...testedPhone(device, phone), rgSpeedTestId } : undefined,
      locationAndNetworkStatus: locationAndNetworkOf(props),
    }),
  );

  return { status, facts, gatewayName };
}
