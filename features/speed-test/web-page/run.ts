import { isRecord } from "@quarvel/core/utils/pure";
import { DomivoSpeedTestStatus as Status } from "@quarvel/features/home-network/names";
import type { Speeds } from "./names";

export interface WebRun {
  /** Nothing while the gateway's download is measured. */
  status?: Status;
  gateway: Speeds;
  device: Speeds;
  rgSpeedTestId?: string;
  /** The last round trip that was measured, in milliseconds. */
  latency?: number;
}

export const NEW_RUN: WebRun = { gateway: {}, device: {} };

/** What the test's page posts. Speeds are kilobits a second. */
export interface PageMessage {
  error?: unknown;
  stageName?: string;
  speed?: number;
  finalValue?: boolean;
  latency?: number;
}

const measured = (value: unknown) => (typeof value === "number" && value >= 0 ? value : undefined);

export function parseMessage(data: string): PageMessage {
  try {
    const message: unknown = JSON.parse(data);
    return isRecord(message) ? message : {};
  } catch {
    return {};
  }
}

const FINISHED = { download: Status.DEVICE_DOWNLOAD, upload: Status.DEVICE_UPLOAD };

/** A failure is never taken back, and a run that is complete stays as it is. */
export function afterMessage(
  run: WebRun,
  { error, stageName, speed, finalValue, latency }: PageMessage,
): WebRun {
  if (run.status === Status.DEVICE_UPLOAD) return run;
  const hasFailed = Boolean(error) || run.status === Status.ERROR;
  if (stageName !== "download" && stageName !== "upload")
    return hasFailed ? { ...run, status: Status.ERROR } : run;

  const device = { ...run.device, [stageName]: measured(speed) ?? run.device[stageName] };
  const status = finalValue ? FINISHED[stageName] : run.status;
  const lacksSpeed = status === Status.DEVICE_UPLOAD && !(device.download && device.upload);
  return {
    ...run,
    device,
    latency: measured(latency) ?? run.latency,
    status: hasFailed || lacksSpeed ? Status.ERROR : status,
  };
}

// This test counts in steps of 1024, unlike the newer ones.
const STEP = 1024;

export function getFormattedSpeed(kbps: number): number {
  if (kbps < STEP) return kbps;
  return Math.round(kbps < STEP ** 2 ? kbps / STEP : kbps / STEP ** 2);
}

export function getSpeedQuantity(kbps = STEP): string {
  if (kbps < STEP) return "Kbps";
  return kbps < STEP ** 2 ? "Mbps" : "Gbps";
}
