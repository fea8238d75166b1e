import { PressableSurface } from "@quarvel/ui/design-system/press";
import { BoxShadow } from "@quarvel/ui/design-system/tokens";
import { Drawable, TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Opacity, Spacing, useColors, useSingleStyleWithColors } from "@quarvel/ui/theme";
import { type ReactNode, useMemo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

export type RoundCardProps = {
  title?: string;
  children?: ReactNode;
  /** Of the card; colours may be named by their keys. */
  cardContentCustomStyle?: StyleProp<ViewStyle>;
  /** Around the card. */
  containerCustomStyle?: StyleProp<ViewStyle>;
  /** Leaves out the line and the shadow that set the card off from a light page. */
  hasDarkBackground?: boolean;
  /** Makes the card one button. */
  onPress?: () => void;
  /** For a card that stands for something one can choose. */
  isSelected?: boolean;
  testID?: string;
};

/** Content on a card with round corners. */
export function RoundCard({
  title,
  children,
  cardContentCustomStyle,
  containerCustomStyle,
  hasDarkBackground = false,
  onPress,
  isSelected,
  testID,
}: RoundCardProps) {
  const { FLOATING_CARD, HIGH_EMPHASIS, NESTED_CARD_STROKE } = useColors();
  const own = useSingleStyleWithColors(
    useMemo(
      () => ({
        card: StyleSheet.flatten(cardContentCustomStyle),
        container: StyleSheet.flatten(containerCustomStyle),
      }),
      [cardContentCustomStyle, containerCustomStyle],
    ),
  );
  return (
    <View style={own.container}>
      <PressableSurface
        testID={testID}
        onPress={onPress}
        isChosen={isSelected}
        style={(pressed) => [
          styles.card,
          { backgroundColor: FLOATING_CARD, borderColor: NESTED_CARD_STROKE },
          hasDarkBackground ? styles.plain : styles.setOff,
          own.card,
          pressed && styles.pressed,
        ]}
      >
        <TextWithStyle
          text={title}
          styleName="headingSmBold"
          customStyle={[styles.title, { color: HIGH_EMPHASIS }]}
        />
        <Drawable content={children} />
      </PressableSurface>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: Spacing.M, borderRadius: BorderRadius.L },
  setOff: { borderWidth: 1, ...BoxShadow.shadowSm },
  plain: { borderWidth: 0 },
  title: { marginBottom: Spacing.S },
  pressed: { opacity: Opacity.L },
});
