/*
 * Gathers the heights that a panel's parts report as they are laid out into one state for the
 * layout rules. Each handler replaces its own height and keeps the others, so the parts may report
 * in any order.
 */
import { useCallback, useMemo, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import type { MeasuredHeights } from "./onboardingLayout";

const NOTHING_MEASURED: MeasuredHeights = {
  contentHeight: 0,
  topImageHeight: 0,
  bottomImageHeight: 0,
  disclaimerHeight: 0,
  hasMeasured: false,
};

type Height = Exclude<keyof MeasuredHeights, "hasMeasured">;

/** The parts of a panel report their heights; the text, which every panel has, completes the measuring. */
export function useMeasuredHeights() {
  const [heights, setHeights] = useState(NOTHING_MEASURED);

  const report = useCallback(
    (name: Height) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        setHeights((known) => {
          // Once true it stays true, whichever part reports next.
          const hasMeasured = known.hasMeasured || name === "contentHeight";
          const isSame = known[name] === layout.height && known.hasMeasured === hasMeasured;
          // Handing back the same object tells React that nothing changed, so a repeated layout
          // event starts no new round of drawing and measuring.
          return isSame ? known : { ...known, [name]: layout.height, hasMeasured };
        }),
    [],
  );
  const handlers = useMemo(
    () => ({
      onContentLayout: report("contentHeight"),
      onTopImageLayout: report("topImageHeight"),
      onBottomImageLayout: report("bottomImageHeight"),
      onDisclaimerLayout: report("disclaimerHeight"),
    }),
    [report],
  );
  return { heights, handlers };
}
