import { useFonts } from "@quarvel/ui/theme";
import { type ReactNode, Suspense } from "react";
import { Initializer } from "../startup";
import { FirstScreenMark } from "./firstScreen";
import { StartupFailure } from "./StartupFailure";

/** The gate: nothing of the app is drawn before start-up is done. */
export function AppInitStatus({ children }: { children: ReactNode }) {
  const state = Initializer.useStartupState();
  const areFontsReady = useFonts();
  if (state === "starting" || !areFontsReady) return null;
  return (
    <Suspense fallback={null}>
      {state === "failed" ? <StartupFailure /> : children}
      <FirstScreenMark />
    </Suspense>
  );
}
