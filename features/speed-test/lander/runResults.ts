import type { FinishedDeviceTest, PhoneConnection } from "@quarvel/features/speed-test/device";
import { connectionKind } from "@quarvel/features/speed-test/dial";
import {
  type LocationAndNetworkStatus,
  type SpeedTestResultParams,
  type TestedDevice,
  toMbps,
} from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";
import type { Coordinates } from "@quarvel/platform/location";
import { useEffect, useEffectEvent } from "react";

/** What the lander knows, and hands to a run. */
export interface RunProps {
  ban: string;
  phone: PhoneConnection;
  position?: Coordinates;
  onResults: (results: SpeedTestResultParams) => void;
  onTryAgain: () => void;
}

export const speedsOf = (
  downloadKbps: number,
  uploadKbps: number,
): Pick<TestedDevice, "download" | "upload" | "units"> => ({
  download: {
    label: text("speedTest.download"),
    speed: downloadKbps,
    speedFormatted: toMbps(downloadKbps).toFixed(1),
  },
  upload: {
    label: text("speedTest.upload"),
    speed: uploadKbps,
    speedFormatted: toMbps(uploadKbps).toFixed(1),
  },
  units: "Mbps",
});

export const testedPhone = (test: FinishedDeviceTest, { deviceName, macAddress }: PhoneConnection) => ({
  deviceName,
  macAddress,
  ...speedsOf(test.downloadKbps, test.uploadKbps),
  ping: test.pingMs,
  loss: test.lossPercent,
});

/** Screens' parameters show in a browser's address: the position is as coarse as it is shown. */
export const locationAndNetworkOf = ({ phone, position }: RunProps): LocationAndNetworkStatus => ({
  lat: position && Number(position.latitude.toFixed(3)),
  long: position && Number(position.longitude.toFixed(3)),
  accessPoint: phone.serviceName,
  connectionType: connectionKind(phone),
});

const RESULT_DELAY_MS = 2000;

/** The last speed stays on the dial for a moment. Whoever leaves meanwhile is not led anywhere. */
export function useResultPageNavigation(isComplete: boolean, open: () => void): void {
  const openResults = useEffectEvent(open);
  useEffect(() => {
    if (!isComplete) return;
    const timer = setTimeout(() => openResults(), RESULT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isComplete]);
}
