import { useColors } from "@quarvel/ui/design-system/tokens";
import { interpolateColor, type SharedValue, useAnimatedProps } from "react-native-reanimated";
import type { TabDrawing } from "./tabDrawing";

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
