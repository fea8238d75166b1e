import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

interface BandProps {
  color: "uiRibbonBackgroundBlue" | "uiRibbonBackgroundWhite";
  mirror?: boolean;
  /** Goes on from a band of the same colour, without a curve of its own on top. */
  isContinued?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A section of the lander, pulled up so that it flows into the one before. */
export function Band({ color, isContinued, ...band }: BandProps) {
  return (
    <RibbonContainer
      type={BackgroundType.Solid}
      backgroundColor={useColors(color)}
      shouldUseTapthroughFix
      style={{ marginTop: -Space._5Xl }}
      {...(isContinued && { hasTopCap: false, topLeftRadius: 0 })}
      {...band}
    />
  );
}
