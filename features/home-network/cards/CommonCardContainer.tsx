/*
 * Wraps a card's content in the shared surface, with margins to the page's sides and to the next
 * card.
 */
import { cardSurface } from "@quarvel/ui/design-system/card";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { CommonCardContainerTestIds } from "./testIds";

interface CommonCardContainerProps {
  customContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of the home network's cards. It brings the page's inset. */
export function CommonCardContainer({ customContainerStyle, children }: CommonCardContainerProps) {
  const styles = useStyles();
  // The caller's style comes last and so wins over the card's own margins, padding and colour.
  return (
    <View testID={CommonCardContainerTestIds.container} style={[styles.card, customContainerStyle]}>
      {children}
    </View>
  );
}

/**
 * `cardSurface` is spread first, so the values below it replace any of the same name.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    ...cardSurface(colors),
    marginHorizontal: Space.lg,
    marginBottom: Space.md,
    padding: Space.md,
    backgroundColor: colors.surfaceNeutral,
  },
}));
