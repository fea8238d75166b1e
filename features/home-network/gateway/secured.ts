/*
 * Unwraps the `[error, answer]` pairs of the gateway service, so that callers have no error to
 * handle. Status and speed readings copy a few fields of the payload or give null, the changes of
 * name and password give a boolean, and the guest switch gives a status number. The loaders in
 * statusRecords build on the two status readers.
 */
import { logger } from "@quarvel/core/logger";
import { HttpStatusCode } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import { type ExtenderStatus, type GatewayStatus, RouterStatus } from "@quarvel/features/home-network/names";
import type { DownloadResult, UploadResult } from "./answers";
import {
  enableGuestWifi,
  getExtenderStatus,
  getRouterDownloadSpeed,
  getRouterStatus,
  getRouterUploadSpeed,
  updateNetworkPassphrase,
  updateNetworkSSID,
} from "./gatewayService";

// The gateway's calls as screens take them: a small record, or null for whatever went wrong.

export async function getSecuredRouterStatus(ban: string): Promise<GatewayStatus | null> {
  const [error, answer] = await getRouterStatus(ban);
  if (error) logger.error("encountered error during getRouterStatus", error);
  if (!answer) return null;
  const { status, ssids, networks } = answer.payload;
  // A unit may still answer just after it was told to restart, so `rebooting: false` proves
  // little; loadGatewayStatus does not write it over a record that is marked as rebooting.
  return { status, ssids, networks, rebooting: false };
}

/** Also null for an extender that is offline. */
export async function getSecuredExtenderStatus(
  ban: string,
  serialNo: string,
): Promise<ExtenderStatus | null> {
  const [error, answer] = await getExtenderStatus(ban, serialNo);
  if (error) logger.error(error.message);
  // An absent `online` and a failed request give null too, and loadExtenderStatus then leaves the
  // record as it was.
  return answer?.payload.online === true ? { status: RouterStatus.ONLINE, rebooting: false } : null;
}

export async function getSecuredRouterDownloadSpeed(
  ban?: string,
  signal?: AbortSignal,
): Promise<DownloadResult | null> {
  const [error, answer] = await getRouterDownloadSpeed(ban, signal);
  // A request that the caller aborted is no failure worth logging; without an answer the result is
  // still null.
  if (error && !signal?.aborted) logger.error("encountered error during getRouterDownloadSpeed", error);
  // A speed of 0 counts as no measurement, just like a missing one.
  if (!answer?.payload.downloadSpeed) return null;
  const { downloadSpeed, downloadSpeedFormatted, packetLoss } = answer.payload;
  return { downloadSpeed, downloadSpeedFormatted, packetLoss };
}

export async function getSecuredRouterUploadSpeed(
  downloadKbps: number,
  ban?: string,
  signal?: AbortSignal,
): Promise<UploadResult | null> {
  const [error, answer] = await getRouterUploadSpeed(downloadKbps, ban, signal);
  if (error && !signal?.aborted) logger.error("encountered error during getRouterUploadSpeed", error);
  if (!answer?.payload.uploadSpeed) return null;
  const { uploadSpeed, uploadSpeedFormatted, rgSpeedTestId, latency } = answer.payload;
  return { uploadSpeed, uploadSpeedFormatted, rgSpeedTestId, latency };
}

/** Whether the name was changed. */
export async function getSSIDUpdate(ssid: string, id: string, ban?: string): Promise<boolean> {
  // The error is not logged here, and the caller learns only that the change failed.
  const [error] = await updateNetworkSSID(ssid, id, ban);
  return !error;
}

/** Whether the password was changed. */
export async function getPassphraseUpdate(passphrase: string, id: string, ban?: string): Promise<boolean> {
  const [error] = await updateNetworkPassphrase(passphrase, id, ban);
  return !error;
}

/**
 * Negative, so it cannot be mistaken for an HTTP status.
 */
const FAILED = -1;

export async function enableSecuredGuestWifi(enabled: boolean, ban: string): Promise<{ status: number }> {
  // An answer that is falsy without an error also ends as FAILED, but leaves no log entry.
  const [error, isAccepted] = await until(enableGuestWifi(enabled, ban));
  if (error) logger.info(`Error occured while setting guest wifi: ${error.message}`);
  return { status: isAccepted ? HttpStatusCode.OK_200 : FAILED };
}
