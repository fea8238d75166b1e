import { appConfig } from "@quarvel/core/config";
import { useStatusBarAppearance } from "@quarvel/frame/navigation/stack";
import { useEffect } from "react";

/** Links that have come in since the launch were waiting for the main page. */
export function useMainPagePresented(): void {
  useStatusBarAppearance();
  useEffect(() => {
    appConfig.mainScreenPresentedAfterLaunch = true;
  }, []);
}
