import { BorderRadius, getStylesWithColorsHook, Opacity, Spacing, shadow } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

/** The box of a dashboard's card; each lays its own style over it. */
export const CommonMsdbCardStyle: ViewStyle = {
  marginHorizontal: Spacing.L,
  marginVertical: Spacing.S / 2,
  padding: Spacing.M,
  borderRadius: BorderRadius.L,
};

interface CardProps {
  children: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
}

/** A card through which its ground shows a little. */
export function BlurCardWrapper({ children, customStyle }: CardProps) {
  const styles = useStyles();
  return <View style={[CommonMsdbCardStyle, styles.surface, styles.blur, customStyle]}>{children}</View>;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  surface: {
    ...shadow.sm,
    borderWidth: 1,
    borderColor: colors.OUTLINE,
    backgroundColor: colors.FLOATING_CARD,
  },
  blur: { opacity: Opacity.XL, overflow: "hidden" },
}));
