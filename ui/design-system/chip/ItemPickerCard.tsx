/*
 * Draws one entry as a radio card: an animated ground, then the image, the words and, on the
 * chosen card, a check mark. The card keeps no state; it compares its position with the chosen one
 * and reports a press by the entry's id.
 */
import { useListItemAnimatedStyles } from "@quarvel/ui/design-system/list";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

export type ItemPickerEntry = {
  /** Its own within the list; a choice is reported by it. */
  id: string;
  title: string;
  description?: string;
  /**
   * Left out, no room is kept for an image and the fallback is not shown either.
   */
  imageUrl?: string;
};

type ItemPickerCardProps = {
  item: ItemPickerEntry;
  /**
   * Serves only the comparison with `selectedIndex`; the press does not report it.
   */
  index: number;
  selectedIndex?: number;
  onSelect?: (value: string) => void;
  /** Stands in for an image that cannot be loaded. */
  imageFallback?: ReactNode;
};

/**
 * The spoken label leaves out a missing description, so "Another device" has no trailing comma,
 * while "Leo's phone" with a number becomes "Leo's phone, (555) 014-7724". The ground comes first
 * among the children because later ones are painted over it.
 */
export function ItemPickerCard({ item, index, selectedIndex, onSelect, imageFallback }: ItemPickerCardProps) {
  const styles = useStyles();
  // Without a `selectedIndex` this is false for each card, as no position equals undefined.
  const isSelected = index === selectedIndex;
  // The hook is told the state, and its style goes to an `Animated.View`, since a plain view does
  // not follow animated styles.
  const { background } = useListItemAnimatedStyles(isSelected);
  return (
    <ChoicePressable
      kind="radio"
      isOn={isSelected}
      accessibilityLabel={[item.title, item.description].filter(Boolean).join(", ")}
      onPress={() => onSelect?.(item.id)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Animated.View style={[styles.ground, background]} />
      {item.imageUrl !== undefined && (
        <RemoteImage uri={item.imageUrl} fallback={imageFallback} resizeMode="contain" style={styles.image} />
      )}
      <View style={styles.words}>
        <Text text={item.title} styleName="headingXsMedium" customStyle={styles.title} />
        <Text text={item.description} styleName="bodySmRegular" customStyle={styles.description} />
      </View>
      {isSelected && <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="iconActive" />}
    </ChoicePressable>
  );
}

/**
 * `ground` fills the whole card, padding included, and carries the border and the corners, so
 * `card` itself has none. `words` takes the width that is left, which pushes the check mark to the
 * far end.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 56, padding: Space.md },
  pressed: { opacity: Opacity._80 },
  ground: { ...StyleSheet.absoluteFill, borderRadius: BorderRadius._16, borderWidth: BorderWidth.md },
  image: { width: Space._3Xl, height: Space._3Xl },
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  description: { color: colors.textBodySubtle },
}));
