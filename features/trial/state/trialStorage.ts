import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { host } from "@quarvel/platform/host";
import { secureStore } from "@quarvel/platform/secure-store";

const ACTIVATION_KEY = "tryQUARVEL.activation";

export const TrialStatus = {
  NONE: "NONE",
  /** The eSIM is not installed yet. */
  REGISTERED: "REGISTERED",
  ACTIVATED: "ACTIVATED",
} as const;
export type TrialStatus = keyof typeof TrialStatus;

/** Whatever else the trial service sends is kept with it. */
export interface TrialActivationData {
  ban?: string;
  subscriberNumber?: string;
  iccid?: string;
  /** How often to ask for the activation code, and how long to wait after each time. */
  retryCount?: number;
  retryIntervalInSeconds?: number;
  activationCode?: string;
  expirationDate?: string;
  activated?: boolean;
}

interface TrialData {
  inTrial: boolean;
  ban?: string;
  expireDate?: string;
  /** By these the back end answers for the trial's account. */
  headers?: Record<string, string>;
}

/** The account number is kept a second time, where it survives a new installation. */
export async function storeTrialActivationData(record: TrialActivationData): Promise<void> {
  const { ban } = record;
  await secureStore.set(ACTIVATION_KEY, JSON.stringify(record));
  await (ban ? host.general.setValue(ACTIVATION_KEY, ban) : host.general.deleteValue(ACTIVATION_KEY));
}

/** The trial on this device. */
export async function getTrialActivationData(): Promise<TrialActivationData | null> {
  const stored = await secureStore.get(ACTIVATION_KEY);
  if (stored) {
    try {
      return JSON.parse(stored);
    } catch {
      logger.error("Invalid JSON data in Keychain - ignoring");
    }
  }
  const ban = await host.general.getValue(ACTIVATION_KEY);
  return ban ? { ban } : null;
}

/** The whole record, or with `keepBan` all but the account number. */
export async function deleteStoredTrial({ keepBan = false } = {}): Promise<void> {
  await secureStore.delete(ACTIVATION_KEY);
  if (!keepBan) await host.general.deleteValue(ACTIVATION_KEY);
}

export function statusOf(record: TrialActivationData | null): TrialStatus {
  if (!record?.ban) return TrialStatus.NONE;
  const isInstalled = record.activated || (!record.iccid && !record.activationCode);
  return isInstalled ? TrialStatus.ACTIVATED : TrialStatus.REGISTERED;
}

/** Of the given record, else of the stored one. */
export async function getTrialStatus(record?: TrialActivationData): Promise<TrialStatus> {
  try {
    return statusOf(record ?? (await getTrialActivationData()));
  } catch {
    return TrialStatus.NONE;
  }
}

export async function getTrialData(): Promise<TrialData> {
  if (!featureFlagsManager.getFeatureFlag("SVC_ACCR_TRYQUARVEL_ENABLED")) return { inTrial: false };
  const record = await getTrialActivationData().catch(() => null);
  if (statusOf(record) !== TrialStatus.ACTIVATED) return { inTrial: false };
  const { ban = "", expirationDate } = record ?? {};
  return { inTrial: true, ban, expireDate: expirationDate, headers: { "tryquarvel-ban": ban } };
}
