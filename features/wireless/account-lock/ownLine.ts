import { kobrixService } from "@quarvel/frame/login/line-number";
import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountType } from "@quarvel/frame/login/types";

const accountsOf = (types: UserAccountType[]) =>
  loginModule.getAccountInfo()?.accounts?.filter(({ type }) => types.includes(type)) ?? [];

/** The customer's first account of these types that has the line of the phone in hand. */
export function accountOfOwnLine(...types: UserAccountType[]) {
  const { ctn } = kobrixService;
  if (!ctn) return undefined;
  return accountsOf(types).find(({ subscribers }) => subscribers?.some((line) => line.ctn === ctn));
}

/** The account that is meant where none is named: that of the phone in hand, else the only one there is. */
export function likelyAccount() {
  const types = [UserAccountType.WIRELESS, UserAccountType.BAP_WIRELESS];
  const [first, ...others] = accountsOf(types);
  return accountOfOwnLine(...types) ?? (others.length === 0 ? first : undefined);
}
