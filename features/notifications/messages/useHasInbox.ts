/*
 * Tells a component whether the inbox is there for this customer.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";

export function useHasInbox(): boolean {
  // Read before the `&&`, which would skip this hook while the flag is off.
  const isLoggedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  return useFeatureFlagEnabled("SVC_ENABLE_MESSAGE_CENTER") && isLoggedIn;
}
