/*
 * Reads the trial's record from the secure store and derives its status. A missing or damaged
 * record is replaced by one with just the account number from the host's general store, if that
 * has one.
 */
import { logger } from "@quarvel/core/logger";
import { host } from "@quarvel/platform/host";
import { secureStore } from "@quarvel/platform/secure-store";

const ACTIVATION_KEY = "tryQUARVEL.activation";

export const TrialStatus = { NONE: 0, REGISTERED: 1, ACTIVATED: 2 } as const;
export type TrialStatus = (typeof TrialStatus)[keyof typeof TrialStatus];

export interface TrialActivationData {
  ban?: string;
  subscriberNumber?: string;
  iccid?: string;
  activationCode?: string;
  expirationDate?: string;
  activated?: boolean;
}

/** The trial on this device. Its account number is kept a second time, where it survives a new installation. */
export async function getTrialActivationData(): Promise<TrialActivationData | null> {
  const stored = await secureStore.get(ACTIVATION_KEY);
  if (stored) {
    try {
      return JSON.parse(stored);
    } catch {
      // A damaged record is logged and then treated like a missing one.
      logger.error("Invalid JSON data in Keychain - ignoring");
    }
  }
  const ban = await host.general.getValue(ACTIVATION_KEY);
  return ban ? { ban } : null;
}

export async function getTrialStatus(record?: TrialActivationData | null): Promise<TrialStatus> {
  try {
    // Null counts as not given, so the stored record is read then too.
    return statusOf(record ?? (await getTrialActivationData()));
  } catch {
    return TrialStatus.NONE;
  }
}

function statusOf(record: TrialActivationData | null): TrialStatus {
  if (!record?.ban) return TrialStatus.NONE;
  // An account with a card number or an activation code is still to be installed until `activated`
  // is set; an account alone counts as installed.
  const isInstalled = record.activated || (!record.iccid && !record.activationCode);
  return isInstalled ? TrialStatus.ACTIVATED : TrialStatus.REGISTERED;
}
