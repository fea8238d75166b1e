/*
 * Lays out a way to pay as a bordered row: icon, then title with children under it, then whatever
 * stands at the right. The same row is returned bare or wrapped in a Pressable, depending on
 * onPress. The accessible name moves with that choice, so it is given once, to the outermost
 * element.
 */
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";

interface PaymentMethodCardTemplateProps {
  icon?: ReactNode;
  title?: string;
  titleTestID?: string;
  containerTestID?: string;
  /** Makes the whole card one button, so the right side must not hold another. */
  onPress?: () => void;
  rightAction?: ReactNode;
  /** Under the title. */
  children?: ReactNode;
  /** The title, unless the card says more. */
  accessibilityLabel?: string;
  /**
   * Dims the card and keeps touches from everything in it, so a rightAction in a card without
   * onPress stops answering too.
   */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  buttonTestID?: string;
  buttonAccessibilityHint?: string;
}

/**
 * The least height, not a fixed one: a title of two lines or tall children make the card grow.
 */
export const METHOD_CARD_HEIGHT = 103;

export function PaymentMethodCardTemplate(props: PaymentMethodCardTemplateProps) {
  // The title steps in only for an undefined label; an empty string is kept as it is.
  const { title, onPress, disabled = false, accessibilityLabel = title } = props;
  const styles = useStyles();
  const card = (
    <View
      testID={props.containerTestID}
      {...(!onPress && { role: "group", accessibilityLabel })}
      style={[styles.card, props.containerStyle, disabled && styles.disabled]}
    >
      {props.icon}
      <View style={styles.words}>
        <Text testID={props.titleTestID} styleName="headingXsMedium" text={title} numberOfLines={2} />
        {props.children}
      </View>
      {props.rightAction}
    </View>
  );
  // Past this point the Pressable carries role and label, which is why the view inside was given
  // neither.
  if (!onPress) return card;

  return (
    <Pressable
      testID={props.buttonTestID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={props.buttonAccessibilityHint}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {card}
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.md,
    minHeight: METHOD_CARD_HEIGHT,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  words: { flex: 1, gap: Space._2Xs },
  disabled: { opacity: Opacity._40, pointerEvents: "none" },
  button: { borderRadius: BorderRadius._16 },
  pressed: { opacity: 0.7 },
}));
