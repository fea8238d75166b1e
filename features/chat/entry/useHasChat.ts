import { useAppSelector } from "@quarvel/core/store";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { selectIsChatRefused } from "./state";

/** Customers have the chat, unless the service refuses them. */
export function useHasChat(): boolean {
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  const isRefused = useAppSelector(selectIsChatRefused);
  return isSignedIn && !isRefused;
}
