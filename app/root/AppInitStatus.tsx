import { useFonts } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { useStartupState } from "../startup";
import { StartupFailure } from "./StartupFailure";

/** The gate: nothing of the app is drawn before start-up is done. */
export function AppInitStatus({ children }: { children: ReactNode }) {
  const state = useStartupState();
  const areFontsReady = useFonts();
  if (!areFontsReady) return null;
  if (state === "failed") return <StartupFailure />;
  return state === "ready" ? children : null;
}
