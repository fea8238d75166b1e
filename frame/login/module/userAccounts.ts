import { type UserAccount, type UserAccountsInfo, UserType } from "@quarvel/frame/login/types";

/** The account named as primary; only a record that names none is searched for a flagged one. */
export function primaryAccountOf(info?: UserAccountsInfo): UserAccount | undefined {
  const accounts = info?.accounts ?? [];
  return info?.primaryAccountId
    ? accounts.find(({ ban }) => ban === info.primaryAccountId)
    : accounts.find(({ isPrimary }) => isPrimary);
}

export function accountOfTypeAndStatus(
  info: UserAccountsInfo | undefined,
  type: string,
  status: string,
): UserAccount | undefined {
  const fits = (account?: UserAccount) => account?.type === type && account.status === status;
  const primary = primaryAccountOf(info);
  return fits(primary) ? primary : info?.accounts?.find(fits);
}

export function banOfLine(info: UserAccountsInfo | undefined, ctn: string): string | undefined {
  const wanted = digitsOf(ctn);
  if (!wanted) return undefined;
  return info?.accounts?.find(({ subscribers }) => subscribers?.some((line) => digitsOf(line.ctn) === wanted))
    ?.ban;
}

/** Letters name accounts masked ("****0417") or in code, too. Where that may mean several, it means none. */
export function accountLike(info: UserAccountsInfo | undefined, named = ""): UserAccount | undefined {
  const accounts = info?.accounts ?? [];
  const known = accounts.find(({ ban }) => ban === named);
  if (known || /^\d*$/.test(named)) return known;
  const ending = /^[\Wx]+(\d+)$/i.exec(named)?.[1] ?? "";
  const meant = accounts.length > 1 ? accounts.filter(({ ban }) => ban.endsWith(ending)) : accounts;
  return meant.length === 1 ? meant[0] : undefined;
}

/**
 * Whoever has bought or closed an account has other ones, too: only a record that shares none is another customer's. Where
 * one has no accounts at all, the name tells.
 */
export function isAnotherCustomers(info: UserAccountsInfo, known: UserAccountsInfo): boolean {
  const bansOf = ({ accounts = [] }: UserAccountsInfo) => accounts.map(({ ban }) => ban);
  const [bans, knownBans] = [bansOf(info), bansOf(known)];
  if (bans.length > 0 && knownBans.length > 0) return !bans.some((ban) => knownBans.includes(ban));
  const [name, knownName] = [info, known].map(({ firstName = "" }) => firstName.trim().toLowerCase());
  return Boolean(name && knownName) && name !== knownName;
}

export function isUnsupportedUserType(userType = ""): boolean {
  const type = userType.toLowerCase();
  return type === UserType.RIVEVUR || type === UserType.VIGILON;
}

/** "555-010-0142_1" and "5550100142" are the same line. */
const digitsOf = (ctn = "") => (ctn.split("_")[0] ?? "").replace(/\D/g, "");
