import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";
import { interpolateColor, type SharedValue, useAnimatedProps } from "react-native-reanimated";

/** What a tab drawing's shape is painted with: a plain colour, or one that follows the tab's focus. */
export type TabFill = { fill?: string; fillOpacity?: number };

/** Draws the idle shape; the solid one that a focused tab shows comes over it when it has a fill of its own. */
export type TabDrawing = (idle: TabFill, focused?: TabFill) => ReactElement;

/** 0 while the tab is idle, 1 while it is focused. */
export type TabIconProps = { fillProgress: SharedValue<number> };

/** Makes a tab's icon from a drawing; it follows the tab's focus without drawing the screen again. */
export function getSvgIcon(drawing: TabDrawing) {
  return function TabIcon({ fillProgress }: TabIconProps) {
    const [active, idle] = useColors("iconActive", "iconNeutralSubtle");
    const outline = useAnimatedProps(
      () => ({
        fill: interpolateColor(fillProgress.value, [0, 1], [idle, active]),
        fillOpacity: 1 - fillProgress.value,
      }),
      [idle, active],
    );
    const solid = useAnimatedProps(
      () => ({
        fill: interpolateColor(fillProgress.value, [0, 1], [idle, active]),
        fillOpacity: fillProgress.value,
      }),
      [idle, active],
    );
    return drawing(outline, solid);
  };
}
