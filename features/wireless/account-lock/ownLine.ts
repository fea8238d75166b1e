import { kobrixService } from "@quarvel/frame/login/line-number";
import { loginModule } from "@quarvel/frame/login/module";
import type { UserAccountType } from "@quarvel/frame/login/types";

/** The customer's first account of these types that has the line of the phone in hand. */
export function accountOfOwnLine(...types: UserAccountType[]) {
  const { ctn } = kobrixService;
  if (!ctn) return undefined;
  return loginModule
    .getAccountInfo()
    ?.accounts.find(
      ({ type, subscribers }) => types.includes(type) && subscribers?.some((line) => line.ctn === ctn),
    );
}
