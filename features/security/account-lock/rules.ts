import { featureFlagsManager } from "@quarvel/core/flags";
import { getAppSelector } from "@quarvel/core/store";
import type { GroupAnimation, Slide } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import {
  type MsdbDevice,
  selectMsdbDeviceDetails,
  selectMsdbDevices,
  selectMsdbLabels,
} from "@quarvel/features/security/state";
import { loginModule } from "@quarvel/frame/login/module";
import { type AccountStatusMap, selectSafeGuardStatus } from "./state";

/** The server may open the lock to some lines only. Without a list it is open to all. */
function isLineApproved(): boolean {
  if (!featureFlagsManager.getFeatureFlag("SVC_USE_WAL_APPROVED_CTNS_LIST")) return true;
  const { safeGuardCtns = [] } = getAppSelector(selectMsdbLabels);
  const devices = getAppSelector(selectMsdbDevices);
  return safeGuardCtns.length === 0 || devices.some(({ ctn }) => !!ctn && safeGuardCtns.includes(ctn));
}

/** Whether the account lock is offered to this customer. */
export function isSafeguardFlagsEnabled(): boolean {
  if (!isLineApproved()) return false;
  const isForEmployees = featureFlagsManager.getFeatureFlag("SVC_LIMIT_SAFEGUARD_FOR_EMPLOYEES");
  if (isForEmployees && loginModule.getAccountInfo()?.isEmployee) return true;
  return featureFlagsManager.getFeatureFlag("SVC_ENABLE_SAFEGUARD");
}

/** Whether any account is locked. */
export const enableLockIcon = (status?: AccountStatusMap): boolean =>
  Object.values(status ?? getAppSelector(selectSafeGuardStatus).safeGuardStatus ?? {}).some(
    ({ banSafeguardEnabled }) => banSafeguardEnabled,
  );

/** Whoever has agreed to the terms and has proven who they are knows the lock, and begins with the accounts. */
export function firstSafeguardStep() {
  const isProofNeeded = featureFlagsManager.getFeatureFlag("SVC_ENABLE_SAFEGUARD_EAP");
  const isProven = !isProofNeeded || getAppSelector(selectSafeGuardStatus).hasAccessToken;
  const { hasTermsAndConditionsAccepted } = getAppSelector(selectMsdbDeviceDetails);
  return hasTermsAndConditionsAccepted && isProven ? Names.SAFEGUARD_ACCOUNT_LIST : Names.SAFEGUARD_INTRO;
}

/** What the icon of the lock's button says. */
export const SafeguardIconActionType = {
  /** It is not known yet. */
  settings: "settings",
  locked: "locked",
  unlocked: "unlocked",
} as const;

export interface AccountLine {
  ctn?: string;
  isPrimary: boolean;
  deviceImage?: string;
  deviceDisplayName?: string;
  nickName?: string;
}

type AccountData = Record<string, { ctns: AccountLine[]; isLocked: boolean }>;

/** The phones by their accounts. Those without one are left out. */
export function generateAccountData(devices: readonly MsdbDevice[]): AccountData {
  const accounts: AccountData = {};
  for (const { ban, ctn, imageUrl, deviceDisplayName, nickName } of devices) {
    if (!ban) continue;
    accounts[ban] ??= { ctns: [], isLocked: false };
    accounts[ban].ctns.push({ ctn, isPrimary: false, deviceImage: imageUrl, deviceDisplayName, nickName });
  }
  return accounts;
}

const AFTER_THE_LIST: readonly (string | undefined)[] = [
  Names.SAFEGUARD_MORE_INFO,
  Names.SAFEGUARD_TERMS_AND_CONDITIONS,
  Names.SAFEGUARD_ACCOUNT_LIST,
];

/** Going back to the list, it comes from where it went. */
export const calculateSafeGuardAnimationIn: GroupAnimation["calculateAnimationIn"] = (own, group) =>
  group.activeModal === Names.SAFEGUARD_ACCOUNT_LIST && AFTER_THE_LIST.includes(group.previousModal)
    ? "slideInLeft"
    : own;

export const calculateSafeGuardAnimationOut = (own: Slide): Slide => own;
