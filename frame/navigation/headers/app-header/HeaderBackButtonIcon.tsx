/*
 * Draws the back arrow in a ring that grows with the system's font size and gets a shadow once the
 * page is scrolled.
 */
import { useIsFontFactorOverThreshold, useIsPageScrolled } from "@quarvel/core/utils/hooks";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { BorderRadius, Spacing, shadow, type ThemePalette, useColors } from "@quarvel/ui/theme";
import { View, type ViewStyle } from "react-native";
import { BORDER_WIDTH } from "./headerStyles";
import { headerTestIds } from "./headerTestIds";

interface HeaderBackButtonIconProps {
  /**
   * Called with the current palette, so what it returns can follow the theme. It comes last in the
   * ring's styles and overrides them.
   */
  styleBuilder?: (colors: ThemePalette) => { iconWrapper?: ViewStyle };
  color?: string;
}

export function HeaderBackButtonIcon({ styleBuilder, color }: HeaderBackButtonIconProps) {
  const colors = useColors();
  const isPageScrolled = useIsPageScrolled();
  const { isFontFactorOverThreshold } = useIsFontFactorOverThreshold(1);

  // The border adds to the size, so its width is taken off the padding. If the spacing is 8, each
  // side has 7.5 + 0.5 = 8, and the ring is 24 + 2 * 8 = 40 across.
  const ring: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    padding: (isFontFactorOverThreshold ? Spacing.M : Spacing.XS) - BORDER_WIDTH,
    borderRadius: BorderRadius["5XL"],
    borderWidth: BORDER_WIDTH,
    borderColor: colors.OUTLINE,
    backgroundColor: colors.FLOATING_CARD,
  };

  return (
    <View
      testID={headerTestIds.backButtonIconID}
      // Over a scrolled page the ring needs to stand out from what passes beneath it.
      style={[ring, isPageScrolled && shadow.omni, styleBuilder?.(colors).iconWrapper]}
    >
      <MyQuarvelIcons.CustomChevronLeft size={24} color={color ?? colors.GRAY_800} />
    </View>
  );
}
