/*
 * Draws a close button whose mark may be the caller's icon, words or a cross. CloseButton keeps
 * the press, label and container for itself and passes the remaining props to CloseMark, which
 * picks the mark. A new prop for the mark therefore belongs in CloseMarkProps, and reaches it
 * without being named in CloseButton.
 */
import { CustomClose } from "@quarvel/ui/design-system/message";
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode, Ref } from "react";
import {
  type GestureResponderEvent,
  type ImageStyle,
  type Insets,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type View,
  type ViewStyle,
} from "react-native";
import { translate } from "./texts";

interface CloseMarkProps {
  /** Like that of an image: its tint is the cross's colour. */
  customIconStyle?: StyleProp<ImageStyle>;
  /** Stands in the cross's place. */
  customIcon?: ReactNode;
  /** Words in the cross's place; an icon of the caller's comes first. */
  textLabelButton?: string;
  textLabelButtonStyle?: StyleProp<TextStyle>;
  additionalTextAttributes?: Partial<TextWithStyleProps>;
}

export interface CloseButtonProps extends CloseMarkProps {
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * The default stands in only for undefined, so an empty string is kept. It stays "close" beside
   * textLabelButton too, so a caller with other words passes its own label.
   */
  accessibilityLabel?: string;
  testID?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
  customHitSlop?: Insets;
  ref?: Ref<View>;
}

export function CloseButton({
  onPress,
  accessibilityLabel = translate("navButtons.close"),
  testID = "closeBtn",
  customContainerStyle,
  customHitSlop,
  ref,
  ...mark
}: CloseButtonProps) {
  return (
    <Pressable
      ref={ref}
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onPress}
      hitSlop={customHitSlop}
      style={({ pressed }) => [styles.button, customContainerStyle, pressed && styles.pressed]}
    >
      <CloseMark {...mark} />
    </Pressable>
  );
}
CloseButton.displayName = "CloseButton";

function CloseMark({
  customIconStyle,
  customIcon,
  textLabelButton,
  textLabelButtonStyle,
  additionalTextAttributes,
}: CloseMarkProps) {
  const { HIGH_EMPHASIS } = useColors();
  if (customIcon) return customIcon;
  // An empty string is no label and leads on to the cross.
  if (textLabelButton) {
    // The caller's attributes can replace styleName, but not text or customStyle, which follow
    // them.
    return (
      <TextWithStyle
        styleName="bodyMedium"
        {...additionalTextAttributes}
        text={textLabelButton}
        customStyle={textLabelButtonStyle}
      />
    );
  }
  // The tint is split off as the cross's colour and the rest places it: { tintColor: BLUE,
  // marginLeft: 16 } gives color BLUE and style { marginLeft: 16 }. Without a style, flatten
  // returns undefined, hence the empty object.
  const { tintColor = HIGH_EMPHASIS, ...box } = StyleSheet.flatten(customIconStyle) ?? {};
  return <CustomClose size={CROSS_SIZE} color={tintColor} style={box as ViewStyle} />;
}

const CROSS_SIZE = 24;

const styles = StyleSheet.create({
  button: { padding: Spacing["2XS"], paddingTop: Spacing["2XL"] },
  pressed: { opacity: Opacity.L },
});
