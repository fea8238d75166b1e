/*
 * Names the elements of the lock flow for tests: `createIdsMap` gets the list of names and
 * `WirelessAccountLock` as their common word.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const wirelessAccountLockTestIds = createIdsMap(
  [
    "WalIntroScreen",
    "WalSkeletonLoader",
    "WalIntroItem",
    "WalProgressHeader",
    "WalProgressBarCancelButton",
    "WalContinueButton",
    "WalAccountsList",
    "WalAccountItem",
    "WalDeviceItem",
    "WalBackButton",
    "LockUnlockAccountScreen",
    "TermsAndConditionsScreen",
    "TermsLink",
    "TermsCheckboxLink",
  ],
  "WirelessAccountLock",
);
