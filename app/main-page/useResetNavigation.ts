import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { useEffect, useRef } from "react";

/** Closes every screen of a customer who signs out. Gives two functions: pause and resume. */
export function useResetNavigation(): [pause: () => void, resume: () => void] {
  const loginState = loginModule.useLoginState();
  const previous = useRef<LoginState>(LoginState.LOGGED_OUT);
  const isEnabled = useRef(true);

  useEffect(() => {
    const before = previous.current;
    previous.current = loginState;
    const hasSignedOut =
      loginState === LoginState.LOGGED_OUT &&
      before !== LoginState.LOGGED_OUT &&
      before !== LoginState.CHECK_AUTO_LOGIN;
    if (hasSignedOut && isEnabled.current) {
      rootNavigation.resetRoot({ index: 0, routes: [{ name: MainStackScreenName.MAIN_PAGE }] });
    }
    // The attempt that a pressed tab had started is over: the next sign-out must close the screens again.
    if (hasSignedOut || loginState === LoginState.LOGGED_IN) isEnabled.current = true;
  }, [loginState]);

  return useRef<[() => void, () => void]>([
    () => {
      isEnabled.current = false;
    },
    () => {
      isEnabled.current = true;
    },
  ]).current;
}
