import { logger } from "@quarvel/core/logger";
import { BorderRadius, Spacing, shadow, useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import { TooltipOverlay, type TooltipOverlayProps } from "./TooltipOverlay";
import { topAdjustmentOf } from "./topAdjustment";

type CommonTooltipProps = TooltipOverlayProps & {
  customTooltipStyle?: StyleProp<ViewStyle>;
  customContentStyle?: StyleProp<ViewStyle>;
  customTopAdjustment?: number;
};

const logTouch = () =>
  logger.info("User clicked on screen. Tooltip onClose called, but no action was taken.");

/** A dark bubble beside its anchor. Without an `onClose` of its owner's, its content must offer the way out. */
export function CommonTooltip({
  customTooltipStyle,
  customContentStyle,
  customTopAdjustment = 0,
  placement = "top",
  ...rest
}: CommonTooltipProps) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <TooltipOverlay
      placement={placement}
      topAdjustment={topAdjustmentOf(placement, customTopAdjustment)}
      tooltipStyle={[shadow.lg, ROUND, customTooltipStyle]}
      contentStyle={[CONTENT, ROUND, { backgroundColor: HIGH_EMPHASIS }, customContentStyle]}
      onClose={logTouch}
      {...rest}
    />
  );
}

const CONTENT: ViewStyle = {
  flexDirection: "row",
  gap: Spacing.S,
  padding: Spacing.M,
};

/** Of the bubble's content and of the shadow behind it. */
const ROUND: ViewStyle = { borderRadius: BorderRadius.M };
