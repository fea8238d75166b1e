/*
 * Derives the layouts of a button from the look of its role. Every builder spreads the layout's
 * styles over the role's in new objects, so the layout wins and the role it was given stays
 * unchanged. Each does this twice, for the enabled and the disabled look, and returns a disabled
 * look even if the role had none.
 */
import { Spacing, type ThemePalette } from "@quarvel/ui/theme";
import type { TextStyle, ViewStyle } from "react-native";
import { type ButtonSize, bySize } from "./buttonSize";

/** What a button hands to the icon in it. */
export type ChildrenProps = { size?: number; color?: string; style?: ViewStyle };

type Look = { containerStyle?: ViewStyle; textStyle?: TextStyle; childrenProps?: ChildrenProps };

/**
 * The style around the icon is not part of Look: ButtonWithStyle reads it from the enabled variant
 * in both states.
 */
export type ButtonStyleVariant = Look & {
  /** Around the icon; pins it to the left edge. */
  childrenContainerStyle?: ViewStyle;
  /**
   * Stands in for the enabled look as a whole and is not merged with it, so it must repeat widths,
   * paddings and margins.
   */
  disabled?: Look;
};

type IconPalette = Pick<ThemePalette, "BLUE" | "BLUE_DISABLED">;

/**
 * Spread after the role's container style, this replaces the side padding that was chosen by size.
 */
const FULL_WIDTH: ViewStyle = { alignSelf: "stretch", paddingHorizontal: Spacing["4XL"] };
const BEFORE_LABEL: TextStyle = { marginLeft: Spacing.XS };

const iconIn = (color: string): ChildrenProps => ({ size: 24, color, style: { alignSelf: "center" } });

/**
 * Passes on no childrenProps, so an icon put into this layout gets neither size nor colour from
 * it.
 */
export const buildTextFW = ({
  containerStyle,
  textStyle,
  disabled,
}: ButtonStyleVariant): ButtonStyleVariant => ({
  containerStyle: { ...containerStyle, ...FULL_WIDTH },
  textStyle,
  disabled: {
    containerStyle: { ...disabled?.containerStyle, ...FULL_WIDTH },
    textStyle: disabled?.textStyle,
  },
});

/** The icon stands before the label. */
export const buildTextWithIcon = (
  { BLUE, BLUE_DISABLED }: IconPalette,
  { containerStyle, textStyle, disabled }: ButtonStyleVariant,
): ButtonStyleVariant => ({
  containerStyle,
  textStyle: { ...textStyle, ...BEFORE_LABEL },
  childrenProps: iconIn(BLUE),
  disabled: {
    containerStyle: disabled?.containerStyle,
    textStyle: { ...disabled?.textStyle, ...BEFORE_LABEL },
    childrenProps: iconIn(BLUE_DISABLED),
  },
});

/** The icon stands at the left edge, so that the label stays in the middle. */
export const buildTextWithIconFW = (
  { BLUE, BLUE_DISABLED }: IconPalette,
  { containerStyle, textStyle, disabled }: ButtonStyleVariant,
  size?: ButtonSize,
): ButtonStyleVariant => ({
  containerStyle: { ...containerStyle, ...FULL_WIDTH },
  textStyle: { ...textStyle },
  childrenProps: { size: 24, color: BLUE },
  childrenContainerStyle: {
    position: "absolute",
    left: bySize(size, { small: Spacing.M, medium: Spacing.L, large: Spacing.L }),
  },
  disabled: {
    containerStyle: { ...disabled?.containerStyle, ...FULL_WIDTH },
    textStyle: { ...disabled?.textStyle, ...BEFORE_LABEL },
    childrenProps: { size: 24, color: BLUE_DISABLED },
  },
});

export function buildIconSolo(
  { containerStyle, childrenProps, disabled }: ButtonStyleVariant,
  size?: ButtonSize,
): ButtonStyleVariant {
  // Without a size, 12 + 24 + 12 gives 48 around an icon of 24, the least height of a medium
  // button; large gives 16 + 24 + 16 = 56.
  const padding = bySize(size, { small: Spacing.XS, medium: 12, large: Spacing.M });
  // Both directions are named because the role sets them too, and a plain padding would lose to
  // those.
  const even: ViewStyle = { paddingVertical: padding, paddingHorizontal: padding, alignSelf: "center" };
  return {
    containerStyle: { ...containerStyle, ...even },
    childrenProps,
    disabled: {
      containerStyle: { ...disabled?.containerStyle, ...even },
      childrenProps: disabled?.childrenProps,
    },
  };
}

/**
 * Keeps the role's vertical padding, unlike buildIconSolo, and like it returns no text style.
 */
export const buildIconSoloFW = ({
  containerStyle,
  childrenProps,
  disabled,
}: ButtonStyleVariant): ButtonStyleVariant => ({
  containerStyle: { ...containerStyle, ...FULL_WIDTH },
  childrenProps,
  disabled: {
    containerStyle: { ...disabled?.containerStyle, ...FULL_WIDTH },
    childrenProps: disabled?.childrenProps,
  },
});

/** As wide as the label was, so that the button does not jump when its spinner comes. */
export function buildSpinner(
  { containerStyle, disabled }: ButtonStyleVariant,
  size?: ButtonSize,
): ButtonStyleVariant {
  // The width is fixed by size alone and does not follow the actual label: 142 for "S", 192
  // without a size.
  const box: ViewStyle = bySize(size, {
    small: { width: 142, paddingVertical: Spacing.XS },
    medium: { width: 192, paddingVertical: 12 },
    large: { width: 178, paddingVertical: Spacing.M },
  });
  // Text style and childrenProps are left out; a caller that also shows a label has to add them
  // from the role.
  return {
    containerStyle: { ...containerStyle, ...box },
    disabled: { containerStyle: { ...disabled?.containerStyle, ...box } },
  };
}
