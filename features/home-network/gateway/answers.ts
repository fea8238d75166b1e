import { isRecord } from "@quarvel/core/utils/pure";
import { type GatewayStatus, RouterStatus } from "@quarvel/features/home-network/names";

export interface RouterStatusAnswer extends Pick<GatewayStatus, "ssids" | "networks"> {
  status: typeof RouterStatus.ONLINE | typeof RouterStatus.OFFLINE;
}

export interface ExtenderStatusAnswer {
  online?: boolean;
}

export interface DownloadResult {
  /** In kbps. */
  downloadSpeed: number;
  downloadSpeedFormatted?: string;
  packetLoss?: number;
}

export interface UploadResult {
  /** In kbps. */
  uploadSpeed: number;
  uploadSpeedFormatted?: string;
  /** Names the gateway's test when a device's result is saved beside it. */
  rgSpeedTestId?: string;
  latency?: number;
}

/** What each field must be, and how that is said. */
type Rules = Record<string, [isFine: (value: unknown) => boolean, expected: string]>;

/** A refusal names the fields and never their values: a status holds every Wi-Fi password. */
const checker =
  <Answer>(name: string, rules: Rules) =>
  (data: unknown): Answer => {
    if (!isRecord(data)) throw new Error(`${name} should be object`);
    const faults = Object.entries(rules)
      .filter(([field, [isFine]]) => !isFine(data[field]))
      .map(([field, [, expected]]) => `${name}.${field} should be ${expected}`);
    if (faults.length > 0) throw new Error(faults.join(", "));
    return data as Answer;
  };

const isNumber = (value: unknown) => typeof value === "number";

export const validateRouterStatus = checker<RouterStatusAnswer>("RouterStatusValidator", {
  status: [(value) => value === RouterStatus.ONLINE || value === RouterStatus.OFFLINE, "online or offline"],
});

export const validateDownloadSpeed = checker<DownloadResult>("getRouterDownloadSpeed", {
  downloadSpeed: [isNumber, "number"],
});

export const validateUploadSpeed = checker<UploadResult>("getRouterUploadSpeed", {
  uploadSpeed: [isNumber, "number"],
  rgSpeedTestId: [(value) => value === undefined || typeof value === "string", "string"],
});

export const validateExtenderStatus = checker<ExtenderStatusAnswer>("getExtenderStatus", {});
