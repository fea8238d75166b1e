import { logger } from "@quarvel/core/logger";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { TooltipPlacement } from "./placeBubble";
import { TooltipOverlay } from "./TooltipOverlay";
import { topAdjustmentOf } from "./topAdjustment";
import { WalkthroughContent, type WalkthroughContentProps } from "./WalkthroughContent";

type WalkthroughTooltipProps = WalkthroughContentProps & {
  children?: ReactNode;
  isVisible?: boolean;
  placement?: TooltipPlacement;
  customTopAdjustment?: number;
  customStyle?: StyleProp<ViewStyle>;
  parentWrapperCustomStyle?: StyleProp<ViewStyle>;
};

const logTouch = () => logger.info("User clicked on screen");

/** A step of a guided walkthrough beside what it is about, as wide as the screen. */
export function WalkthroughTooltip({
  children,
  isVisible,
  placement,
  customTopAdjustment = 0,
  customStyle,
  parentWrapperCustomStyle,
  ...step
}: WalkthroughTooltipProps) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <TooltipOverlay
      isVisible={isVisible}
      placement={placement}
      topAdjustment={topAdjustmentOf(placement, customTopAdjustment)}
      tooltipStyle={[{ width: "100%", paddingRight: Spacing["2XL"] }, customStyle]}
      contentStyle={{ width: "100%", borderRadius: BorderRadius.M, backgroundColor: HIGH_EMPHASIS }}
      parentWrapperStyle={parentWrapperCustomStyle}
      content={<WalkthroughContent {...step} />}
      onClose={logTouch}
    >
      {children}
    </TooltipOverlay>
  );
}
