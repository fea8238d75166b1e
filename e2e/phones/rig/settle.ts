import { screen } from "@testing-library/react-native/pure";
import { Dimensions, StyleSheet } from "react-native";
import { complain } from "./complaints";
import { refusalsIn } from "./nativeRules";
import { traffic } from "./network";

const STEP_MS = 20;
const QUIET_STEPS = 3;
// A screen that polls or streams never comes to rest.
const MOST_STEPS = 150;

const measured = new WeakSet<object>();

/** Nothing lays views out here: each that asks is told once that it has its own size, or else the window's width. */
function measureNewViews(): number {
  const { width, height } = Dimensions.get("window");
  const views = screen.container.queryAll((view) => view.props.onLayout && !measured.has(view));
  for (const view of views) {
    measured.add(view);
    const style = StyleSheet.flatten(view.props.style) ?? {};
    const own = (length: unknown, otherwise: number) => (typeof length === "number" && length) || otherwise;
    const layout = {
      x: 0,
      y: 0,
      width: own(style.width, width),
      height: own(style.height, style.flex ? height : 100),
    };
    view.props.onLayout({ nativeEvent: { layout }, persist() {} });
  }
  return views.length;
}

function inspect() {
  for (const refusal of refusalsIn(screen.container)) complain(refusal);
}

/** Lets the app load and measure what it shows, and holds that against the rules of native code, before and after. */
export async function settle(): Promise<void> {
  for (let step = 0, quiet = 0; quiet < QUIET_STEPS && step < MOST_STEPS; step++) {
    const began = Date.now();
    await new Promise((done) => setTimeout(done, STEP_MS));
    if (step === 0) inspect();
    const isBusy = measureNewViews() > 0 || traffic.open > 0 || traffic.endedAt >= began;
    quiet = isBusy ? 0 : quiet + 1;
  }
  inspect();
}
