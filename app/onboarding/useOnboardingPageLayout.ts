/*
 * Brings together a panel, its measured heights and the font scale, and returns the layout for its
 * page. The page has to attach the returned handlers to its parts: each new height changes the
 * state, and the layout is computed again with the next drawing. Until the content has reported
 * its height, the page doesn't scroll.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { WINDOW_HEIGHT } from "@quarvel/ui/design-system/tokens";
import type { ViewStyle } from "react-native";
import type { OnboardingPanel } from "../setup/onboardingData";
import {
  DISABLE_SCROLL_AT_FONT_SCALE,
  FONT_SCALE_EPSILON,
  FOOTER_SAFE_PADDING,
  SCROLL_THRESHOLD_RATIO,
} from "./onboardingConstants";
import { computeOnboardingLayout } from "./onboardingLayout";
import { useMeasuredHeights } from "./useMeasuredHeights";

const constants = {
  windowHeight: WINDOW_HEIGHT,
  footerSafePadding: FOOTER_SAFE_PADDING,
  scrollThresholdRatio: SCROLL_THRESHOLD_RATIO,
};

type ContainerStyles = Record<"contentContainer" | "imageContainerTop" | "imageContainerBottom", ViewStyle>;

export function useOnboardingPageLayout(panel: OnboardingPanel, imageFailed: boolean) {
  const fontScale = useFontScale();
  const { heights, handlers } = useMeasuredHeights();
  const layout = computeOnboardingLayout({
    panel,
    imageFailed,
    heights,
    constants,
    fontScale,
    disableScrollAtFontScale: DISABLE_SCROLL_AT_FONT_SCALE,
    fontScaleEpsilon: FONT_SCALE_EPSILON,
  });
  // The caller keeps its own style sheet and only has the matching pair picked. A failed picture
  // leads to the bottom style as well.
  const stylesSelector = (styles: ContainerStyles) => ({
    contentStyle: [
      styles.contentContainer,
      layout.treatAsBottom ? styles.imageContainerBottom : styles.imageContainerTop,
    ],
  });
  return { ...layout, handlers, stylesSelector };
}
