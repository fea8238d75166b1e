import { prepareTabStack } from "@quarvel/frame/navigation/tab-stacks";
import { useFonts } from "@quarvel/ui/theme";
import { type ComponentType, Suspense, useEffect, useState } from "react";
import { Initializer } from "../startup";
import { FirstScreenMark } from "./firstScreen";
import { LaunchStandIn } from "./LottieAnimation";
import { StartupFailure } from "./StartupFailure";

/** The gate: nothing of the app is drawn before start-up is done. */
export function AppInitStatus() {
  const state = Initializer.useStartupState();
  const areFontsReady = useFonts();
  const Layout = useLayout(state === "ready");
  const First = state === "failed" ? StartupFailure : Layout;
  if (!First || !areFontsReady) return <LaunchStandIn />;

  return (
    <Suspense fallback={<LaunchStandIn />}>
      <First />
      <FirstScreenMark />
    </Suspense>
  );
}

/**
 * Everything above start-up is loaded once the gate opens: some of it reads flags as it loads. Not by React's `lazy`,
 * which hides what it has waited for up to 0.3 seconds longer.
 */
function useLayout(isGateOpen: boolean): ComponentType | undefined {
  const [Layout, setLayout] = useState<ComponentType>();
  useEffect(() => {
    if (!isGateOpen) return;
    // Everybody begins on the welcome page: loaded only when its tab is drawn, it would cost a second drawing.
    Promise.all([import("../layout"), prepareTabStack("welcome")]).then(
      ([file]) => setLayout(() => file.default),
      // Thrown while drawing, it reaches the boundary that offers another try.
      (error) =>
        setLayout(() => {
          throw error;
        }),
    );
  }, [isGateOpen]);
  return Layout;
}
