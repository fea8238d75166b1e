import {
  BorderRadius,
  BoxShadow,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";

export interface PageCardProps {
  children?: ReactNode;
  /** Makes the whole card one button. */
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The surface of a card in a page's list, with its distance from the page's edges and from its neighbours. */
export function PageCard({ children, onPress, style, ...rest }: PageCardProps) {
  const styles = useStyles();
  if (!onPress) {
    return (
      <View {...rest} style={[styles.card, style]}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      {...rest}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    marginHorizontal: Space.lg,
    marginVertical: Space.sm / 2,
    padding: Space.md,
    borderWidth: 1,
    borderRadius: BorderRadius._16,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
    ...BoxShadow.shadowSm,
  },
  pressed: { opacity: Opacity._80 },
}));
