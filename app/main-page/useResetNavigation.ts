import { onSessionEnd } from "@quarvel/core/session";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { useEffect, useRef } from "react";

type ResetSwitch = [pause: () => void, resume: () => void];

/** Closes every screen of a customer who signs out. While paused, a sign-out leaves the screens as they are. */
export function useResetNavigation(): ResetSwitch {
  const isEnabled = useRef(true);
  const [pause, resume] = useRef<ResetSwitch>([
    () => {
      isEnabled.current = false;
    },
    () => {
      isEnabled.current = true;
    },
  ]).current;

  // The end of a session always closes them. A sign-in that fails half-way has emptied the store too, and
  // what the guest's screens wait for will not come.
  useEffect(() => onSessionEnd(resume), [resume]);

  useEffect(() => {
    let before: LoginState = LoginState.LOGGED_OUT;
    // Heard and not drawn: where one customer follows another, nobody is signed in for too short a time to be drawn.
    const subscription = loginModule.loginState$.subscribe((state) => {
      const hasSignedOut =
        state === LoginState.LOGGED_OUT &&
        before !== LoginState.LOGGED_OUT &&
        before !== LoginState.CHECK_AUTO_LOGIN;
      before = state;
      if (hasSignedOut && isEnabled.current) {
        rootNavigation.resetRoot({ index: 0, routes: [{ name: MainStackScreenName.MAIN_PAGE }] });
      }
      // The sign-in that a pressed tab had asked for was given up: the next sign-out must close the screens again.
      if (hasSignedOut) resume();
    });
    return () => subscription.unsubscribe();
  }, [resume]);

  return [pause, resume];
}
