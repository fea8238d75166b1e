import { translate } from "@quarvel/core/i18n";
import { ButtonFrame, ButtonSpinner } from "@quarvel/ui/design-system/button";
import { useColors as useDesignColors } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { Children, cloneElement, Fragment, isValidElement, type ReactNode, useMemo } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import type { ChildrenProps } from "./builders";
import { ButtonSize } from "./buttonSize";
import { type ButtonVariantName, getButtonStyleVariants } from "./buttonStyleVariants";

type ButtonWithStyleProps = {
  /** Layouts from the server may name a look that does not exist: it is then the main one. */
  variant?: ButtonVariantName | (string & {});
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  size?: ButtonSize;
  /** Shows that the action is under way. */
  showSpinner?: boolean;
  customSpinnerStyle?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  testID?: string;
  /** An icon beside the label; it gets its size and colour from the look. */
  children?: ReactNode;
} & Pick<TextWithStyleProps, "maxFontSizeMultiplier" | "numberOfLines">;

/** A button whose whole look follows from the name of its variant. */
export function ButtonWithStyle({
  variant = "btnDefPrimary",
  text,
  onPress,
  disabled = false,
  size,
  showSpinner = false,
  customSpinnerStyle,
  customStyle,
  customTextStyle,
  accessibilityLabel,
  testID,
  children,
  ...label
}: ButtonWithStyleProps) {
  const variants = useButtonStyleVariants(size);
  const enabled = Object.hasOwn(variants, variant)
    ? variants[variant as ButtonVariantName]
    : variants.btnDefPrimary;
  const look = (disabled && enabled.disabled) || enabled;
  const spinnerColor =
    StyleSheet.flatten([look.textStyle, customTextStyle]).color ?? look.childrenProps?.color;

  return (
    <ButtonFrame
      accessibilityLabel={
        accessibilityLabel ?? (text || (showSpinner ? translate("loadingIndicators.loading") : undefined))
      }
      testID={testID}
      disabled={disabled}
      isBusy={showSpinner}
      onPress={() => onPress?.()}
      hitSlop={size === ButtonSize.S ? SMALL_BUTTON_SLOP : undefined}
      shape={() => styles.row}
      // What takes no presses lets them through to the surface that it lies on.
      style={[look.containerStyle, customStyle, disabled && styles.untouchable]}
    >
      {() => (
        <>
          {children && (
            <View style={enabled.childrenContainerStyle}>{withLook(children, look.childrenProps)}</View>
          )}
          <TextWithStyle
            {...label}
            text={text || (showSpinner && EMPTY_LINE)}
            customStyle={[styles.label, look.textStyle, customTextStyle]}
          />
          {showSpinner && (
            <View style={[!!text && styles.besideLabel, customSpinnerStyle]}>
              <ButtonSpinner color={String(spinnerColor)} />
            </View>
          )}
        </>
      )}
    </ButtonFrame>
  );
}

function useButtonStyleVariants(size?: ButtonSize) {
  const theme = useColors();
  const design = useDesignColors();
  return useMemo(() => getButtonStyleVariants({ ...theme, ...design }, size), [theme, design, size]);
}

const withLook = (children: ReactNode, props?: ChildrenProps) =>
  Children.map(children, (child) =>
    isValidElement(child) && child.type !== Fragment ? cloneElement(child, props) : child,
  );

/** As high as the label was, however large the letters are; the button does not shrink around its spinner. */
const EMPTY_LINE = "\u200B";

/** Fingers need 44 points, a small button is 36 high. */
const SMALL_BUTTON_SLOP = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  label: { flexShrink: 1, textAlign: "center" },
  besideLabel: { marginLeft: Spacing.XS },
  untouchable: { pointerEvents: "none" },
});
