/*
 * Turns the engine's JSON text into a result and reads from it what the app needs. Parsing checks
 * little more than that there is a config object, so later steps treat the other parts as possibly
 * absent. extractOoklaData flattens the nested result and fills most gaps with defaults; summarize
 * builds on it, converting the speeds and averaging the pings.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_ANDROID, isRecord } from "@quarvel/core/utils/pure";
import { toMbps } from "@quarvel/features/speed-test/names";
import type { EngineResult } from "@quarvel/features/speed-test/state";

const CELLULAR_OOKLA_TYPE = "MOBILE";
const WIFI_OOKLA_TYPE = "WIFI";
const OoklaConnectionTypes = { UNKNOWN: "UNKNOWN" } as const;
const SIM_READY = 5;

export function parseEngineResult(text: string): EngineResult | undefined {
  try {
    const result: unknown = JSON.parse(text);
    // The throw lands in the catch below, so text without a config is logged and answered with
    // undefined just like broken JSON.
    if (!isRecord(result) || !isRecord(result.config)) throw new Error("It has no config");
    return result;
  } catch (error) {
    logger.error("Failed to parse speed test config: ", getErrorMessage(error));
    return undefined;
  }
}

export function getCarrier(result: EngineResult | undefined, isAndroid = IS_ANDROID): string {
  const sims = result?.start?.extended?.telephony?.telephonyManager?.instances;
  // Only the host's engine on Android can read SIM cards.
  if (!isAndroid || !sims) return result?.config?.isp ?? "";
  // A SIM in the ready state wins, else the first one listed; an empty list gives an empty name.
  return (sims.find(({ simState }) => simState === SIM_READY) ?? sims[0])?.simCarrierIdName ?? "";
}

/** What screens show of a result. Speeds are kilobits a second. */
export function extractOoklaData(result: EngineResult = {}) {
  const { network = {}, extended, timestamp = "" } = result.start ?? {};
  const { typeName = "", subtypeName = "" } = extended?.connectivity?.activeNetworkInfo ?? {};
  // On a mobile network the subtype says more: MOBILE with subtype LTE gives LTE, while WIFI stays
  // WIFI.
  const fallbackType = typeName === CELLULAR_OOKLA_TYPE ? subtypeName : typeName;
  // An empty detailed type falls back too, hence || and not ??. Wi-Fi becomes WI-FI and then WIFI,
  // the spelling that the carrier check below relies on.
  const connectionDetailedType = (network.connectionDetailedType || fallbackType)
    .toUpperCase()
    .replace("WI-FI", WIFI_OOKLA_TYPE);
  return {
    downloadSpeed: result.download?.speed,
    uploadSpeed: result.upload?.server?.speed,
    connectionType: network.connectionType ?? OoklaConnectionTypes.UNKNOWN,
    wifiSSID: network.wifi?.ssid ?? network.wifiSsid ?? "",
    isp: result.config?.isp ?? "",
    connectionDetailedType,
    cellularDetailedType: network.cellularDetailedType ?? subtypeName,
    timeStamp: timestamp,
    timeStampEnd: result.end?.timestamp ?? "",
    carrier: connectionDetailedType === WIFI_OOKLA_TYPE ? "" : getCarrier(result),
    deviceModel: result.device?.model ?? "",
    packetLoss: result.packetLoss?.lost,
    latency: result.latency?.pings ?? [],
    isOnVpn: result.config?.connections?.isVpn ?? false,
  };
}

/**
 * Rounded to two decimals: 10, 11 and 11 give 10.67. An empty list would give NaN, so callers
 * check for values first.
 */
const mean = (values: number[]) =>
  Math.round((values.reduce((sum, value) => sum + value, 0) / values.length) * 100) / 100;

/** Speeds are megabits a second; the jitter is the pings' mean distance from their mean. */
export function summarize(result: EngineResult) {
  const { downloadSpeed, uploadSpeed, latency } = extractOoklaData(result);
  // Pings of 10 and 14 give a ping of 12 and, both being 2 away from it, a jitter of 2.
  const ping = latency.length > 0 ? mean(latency) : undefined;
  return {
    providerName: result.config?.providerDisplayName,
    downloadSpeed: downloadSpeed ? toMbps(downloadSpeed) : undefined,
    uploadSpeed: uploadSpeed ? toMbps(uploadSpeed) : undefined,
    ping,
    jitter: ping ? mean(latency.map((one) => Math.abs(one - ping))) : undefined,
    wifiName: result.start?.network?.wifi?.ssid,
  };
}
