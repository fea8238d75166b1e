/*
 * Guards the changes to the BAN overrides and reads which accounts are in effect. The customer's
 * own BANs come from the login module and are passed to banOverrides at each call.
 */
import { appConfig } from "@quarvel/core/config";
import { banOverrides } from "@quarvel/core/utils/overrides";
import { loginModule } from "@quarvel/frame/login/module";

export const allowedMutateAccounts = (): boolean => !appConfig.isStoreBuild;

/** The customer's own accounts. */
export const getCurrentBans = (): string[] =>
  (loginModule.getAccountInfo()?.accounts ?? [])
    .map(({ ban }): unknown => ban)
    .filter((ban): ban is string => typeof ban === "string");

export const getEffectiveBansForDebug = (): string[] => banOverrides.getEffectiveBans(getCurrentBans());

/**
 * In a store build the left side is false, so banOverrides is not even called and the caller sees
 * a refusal.
 */
export const addBanAccount = (ban: string): boolean => allowedMutateAccounts() && banOverrides.addBan(ban);

export const removeBanAccount = (ban: string): boolean =>
  allowedMutateAccounts() && banOverrides.removeBan(ban);

export function replaceAccountsWithOriginal(): void {
  if (allowedMutateAccounts()) banOverrides.clear();
}
