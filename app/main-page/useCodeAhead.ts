import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { prepareHeaderButtons } from "@quarvel/frame/navigation/headers/registry";
import { prepareTab } from "@quarvel/frame/navigation/tab-stacks";
import { useEffect } from "react";
import type { TabRecord } from "./tabSets";
import { useCustomersHomeStack } from "./useHomeStack";

/** By then the home page has what it needs. */
const HOME_FIRST_MS = 1000;

/** Loads what comes next while the customer is busy: the home page during the sign-in, the other tabs while it is read. */
export function useCodeAhead(tabs: TabRecord[]): void {
  const loginState = loginModule.useLoginState();
  const home = useCustomersHomeStack();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the tabs are new at each drawing, their contents are not
  useEffect(() => {
    if (loginState === LoginState.LOGGING_IN) {
      void prepareTab(home);
      prepareHeaderButtons();
    }
    if (loginState !== LoginState.LOGGED_IN) return;
    const timer = setTimeout(() => {
      for (const { component } of tabs) void prepareTab(component);
    }, HOME_FIRST_MS);
    return () => clearTimeout(timer);
  }, [loginState]);
}
