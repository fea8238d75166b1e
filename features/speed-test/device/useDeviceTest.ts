import type { LinkClick } from "@quarvel/core/analytics";
import type { DeviceTestRecord } from "@quarvel/features/speed-test/names";
import {
  createFailFormResponse,
  createSuccessFormResponse,
  failFormResponse,
  SpeedTestErrorCodes,
  sendOutcome,
  successFormResponse,
} from "@quarvel/features/speed-test/state";
import { useEffect, useEffectEvent, useState } from "react";
import { type DeviceTest, type FinishedDeviceTest, runDeviceTest } from "./deviceTest";
import { buildConnectionFlags, type PhoneConnection } from "./phoneConnection";
import { postDeviceSpeedTest } from "./postDeviceSpeedTest";

/** Whose test it is, and where it runs. */
export interface DeviceTestSetting
  extends Pick<DeviceTestRecord, "ban" | "ctn" | "isWireless" | "rgSpeedTestId"> {
  phone: PhoneConnection;
  /** Of the control that started it. */
  linkClick?: LinkClick;
  /** A relay run reports the success of its legs together. */
  isRelayLeg?: boolean;
}

const flagsOf = ({ state, serviceName }: PhoneConnection, successFlag: number) =>
  buildConnectionFlags({ accessPoint: serviceName, connectionState: state, successFlag });

function keep(test: FinishedDeviceTest, { phone, linkClick, isRelayLeg, ...owner }: DeviceTestSetting) {
  if (!isRelayLeg)
    sendOutcome(createSuccessFormResponse(linkClick, flagsOf(phone, successFormResponse.successFlag)));
  // A guest has no history.
  if (!owner.ban) return;
  const { deviceName, deviceType, macAddress, serviceName } = phone;
  void postDeviceSpeedTest({
    ...owner,
    ...{ deviceName, deviceType, macAddress, accessPoint: serviceName },
    ...{ downloadSpeed: test.downloadKbps, uploadSpeed: test.uploadKbps, latency: test.pingMs },
  });
}

/** One test, which runs while it is wanted and its screen is there. Its outcome is reported, and a result is saved. */
export function useDeviceTest(isWanted: boolean, setting: DeviceTestSetting): DeviceTest {
  const [test, setTest] = useState<DeviceTest>({ phase: "idle" });

  const follow = useEffectEvent((next: DeviceTest) => {
    setTest(next);
    if (next.phase === "done") keep(next, setting);
    if (next.phase !== "failed") return;
    const flags = flagsOf(setting.phone, failFormResponse.successFlag);
    sendOutcome(
      createFailFormResponse(SpeedTestErrorCodes.DEVICE_SPEED_TEST_ERROR, setting.linkClick, flags),
    );
  });

  useEffect(() => (isWanted ? runDeviceTest((next) => follow(next)) : undefined), [isWanted]);
  return test;
}
