import { checker, number, oneOf, optional, record, text } from "@quarvel/core/checks";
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

export const validateRouterStatus = checker<RouterStatusAnswer>(
  "RouterStatusValidator",
  record({ status: oneOf(RouterStatus.ONLINE, RouterStatus.OFFLINE) }),
);

export const validateDownloadSpeed = checker<DownloadResult>(
  "getRouterDownloadSpeed",
  record({ downloadSpeed: number }),
);

export const validateUploadSpeed = checker<UploadResult>(
  "getRouterUploadSpeed",
  record({ uploadSpeed: number, rgSpeedTestId: optional(text) }),
);

export const validateExtenderStatus = checker<ExtenderStatusAnswer>("getExtenderStatus", record({}));
