import { useScopedSelector } from "@quarvel/core/store";
import { CLASSIC_HEADER_ROW_HEIGHT } from "@quarvel/frame/navigation/headers/app-header";
import { selectHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { gradientColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { View } from "react-native";

/** With its curved corner. */
export const BAND_HEIGHT = 444;

/** The first card below stands a little over the band's curved corner. */
const OVERLAP = 18;

interface BandProps {
  title?: string;
  children: ReactNode;
}

/** The blue band at a page's top. It lies under the header, which is clear, and bears the title itself. */
export function Band({ title, children }: BandProps) {
  const styles = useStyles();
  const headerHeight = useScopedSelector(selectHeaderHeight) ?? CLASSIC_HEADER_ROW_HEIGHT;
  return (
    <RibbonContainer
      type="gradient"
      gradientColors={gradientColors.ALWAYS_QUARVEL_BLUE_GRADIENT}
      hasTopCap={false}
      topLeftRadius={0}
      style={styles.band}
    >
      <View style={[styles.title, { height: headerHeight }]}>
        <Text
          styleName="headingMdBold"
          text={title}
          accessibilityRole="header"
          maxFontSizeMultiplier={1}
          customStyle={styles.titleText}
        />
      </View>
      {children}
    </RibbonContainer>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  band: { minHeight: BAND_HEIGHT, marginBottom: -OVERLAP },
  title: { justifyContent: "flex-end", alignItems: "center" },
  titleText: {
    height: CLASSIC_HEADER_ROW_HEIGHT,
    lineHeight: CLASSIC_HEADER_ROW_HEIGHT,
    color: colors.fixedGraysWhite,
  },
}));
