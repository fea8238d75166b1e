/*
 * Draws a button with a label or custom content, and optionally an icon, a chevron or a spinner.
 * ButtonFrame does the framing: it hands back the border width, from which the padding is worked
 * out, and the content color for what is drawn inside. While the spinner shows, the content stays
 * in place but invisible, so it still gives the button its size.
 */
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { ButtonFrame, type CommonButtonProps } from "./ButtonFrame";
import { ButtonSpinner } from "./ButtonSpinner";
import { CustomChevronRight } from "./CustomChevronRight";

export type TextButtonProps = CommonButtonProps & {
  size?: keyof typeof SIZE_MAP;
  /**
   * Also serves as the accessibility label, even when children are drawn in its place. Children of
   * null or undefined bring the label back; false draws neither.
   */
  label?: string;
  /** Stands in the label's place. */
  children?: ReactNode;
  /** Drawn before the label. */
  icon?: ReactNode;
  showChevron?: boolean;
  /** Shows that the action is under way: the button keeps its size and takes no presses. */
  showSpinner?: boolean;
  /**
   * A color in here goes to the chevron as well, but not to the icon or the spinner.
   */
  textStyle?: StyleProp<TextStyle>;
  labelTestID?: string;
} & Pick<TextProps, "allowFontScaling">;

/** Space above and below the content. */
const SIZE_MAP = { small: Space._2Xs, default: Space.sm, large: Space.md };

/**
 * The rest is spread after the accessibility label and the hit area, so a caller can replace those
 * two, but not the busy state or the shape. The border is taken off the padding to keep outer
 * sizes equal: a padding of 12 with a border of 2 leaves 10.
 */
export function TextButton({
  size = "default",
  label,
  children,
  icon,
  showChevron = false,
  showSpinner = false,
  textStyle,
  labelTestID,
  allowFontScaling = true,
  ...rest
}: TextButtonProps) {
  // Default and large share the height of 48 and the text style; they differ in padding alone.
  const isSmall = size === "small";
  return (
    <ButtonFrame
      accessibilityLabel={label}
      // Fingers need 44 points, a small button is 32 high.
      hitSlop={isSmall ? { top: 6, bottom: 6 } : undefined}
      {...rest}
      isBusy={showSpinner}
      shape={(borderWidth) => ({
        minHeight: isSmall ? 32 : 48,
        paddingVertical: SIZE_MAP[size] - borderWidth,
        paddingHorizontal: Space.lg - borderWidth,
      })}
    >
      {(contentColor) => (
        <>
          <View style={[styles.pressableContainer, showSpinner && styles.hidden]}>
            {icon && <View style={styles.iconContainer}>{icon}</View>}
            {children ?? (
              <Text
                text={label}
                testID={labelTestID}
                styleName={isSmall ? "bodySmMedium" : "bodyBaseMedium"}
                allowFontScaling={allowFontScaling}
                customStyle={[styles.label, { color: contentColor }, textStyle]}
              />
            )}
            {showChevron && (
              <CustomChevronRight
                color={StyleSheet.flatten(textStyle)?.color ?? contentColor}
                size={IconSize._MD}
              />
            )}
          </View>
          {showSpinner && (
            <View style={styles.spinnerContainer}>
              <ButtonSpinner color={contentColor} />
            </View>
          )}
        </>
      )}
    </ButtonFrame>
  );
}

/**
 * The spinner is laid over the content, so it adds nothing to the size. The label may shrink,
 * which lets a long text wrap beside an icon or a chevron.
 */
const styles = StyleSheet.create({
  pressableContainer: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  iconContainer: { alignItems: "center", justifyContent: "center", marginRight: Space.sm },
  label: { flexShrink: 1, textAlign: "center" },
  spinnerContainer: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  hidden: { opacity: Opacity.none },
});
