import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { getSubscriptionType, membershipOf } from "./membership";

/** The signed-in customer's programme and its accounts; nothing for somebody who is no member. */
export function useMembership() {
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  const accounts = (isSignedIn && loginModule.getAccountInfo()?.accounts) || [];
  const subscriptionType = getSubscriptionType(accounts);
  if (!subscriptionType) return undefined;
  const associatedBans = accounts
    .filter((account) => membershipOf(account) === subscriptionType)
    .flatMap(({ ban }) => ban ?? []);
  return { subscriptionType, associatedBans };
}
