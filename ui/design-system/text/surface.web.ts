import { useFontScale } from "@quarvel/platform/appearance";
import type { KeyboardEvent } from "react";
import type { GestureResponderEvent, TextProps } from "react-native";

type ScalingProps = Pick<TextProps, "allowFontScaling" | "maxFontSizeMultiplier">;

/** Browsers leave texts of a fixed size as they are, so we follow the customer's font size ourselves. */
export function useTextScale({ allowFontScaling = true, maxFontSizeMultiplier }: ScalingProps): number {
  const fontScale = useFontScale();
  if (!allowFontScaling) return 1;
  return maxFontSizeMultiplier ? Math.min(fontScale, maxFontSizeMultiplier) : fontScale;
}

/** Names the whole page; browsers know headings by their level. */
export const pageTitle: object = { "aria-level": 1 };
const SECTION_TITLE = { "aria-level": 2 };

/** A pressable text can be reached and pressed with the keyboard; one that is a button can by itself. */
export function surfaceProps({ onPress, accessibilityRole }: TextProps): object {
  if (!onPress || accessibilityRole === "button") return accessibilityRole === "header" ? SECTION_TITLE : {};
  return {
    role: "link",
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      if (event.key === "Enter") onPress(event as unknown as GestureResponderEvent);
    },
  };
}
