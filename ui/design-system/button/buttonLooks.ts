/*
 * Works out the colors and the border of a button from its variant and from whether it is pressed
 * or disabled. A table of twelve looks, four variants in three states, is built from the palette,
 * and the hook picks one by the key that buttonState makes.
 */
import { BorderWidth, type Palette, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { type ButtonLookName, type ButtonVariant, getButtonState, getVariantKey } from "./buttonState";

type ButtonLook = {
  backgroundColor: string;
  /**
   * Left out, together with the color, where the look has no border.
   */
  borderWidth?: number;
  borderColor?: string;
  /** Of the label and the icon. */
  contentColor: string;
};

const NO_FILL = "transparent";

const framed = (color: string): ButtonLook => ({
  backgroundColor: NO_FILL,
  borderWidth: BorderWidth.md,
  borderColor: color,
  contentColor: color,
});

/**
 * The Record type asks for an entry under each name, so a new variant does not compile until its
 * three looks are here. In disabledTertiary the background has to follow the spread, or the
 * transparent one would win.
 */
const buttonLooks = (colors: Palette): Record<ButtonLookName, ButtonLook> => ({
  primary: { backgroundColor: colors.uiButtonsPrimaryBg, contentColor: colors.iconInverseNeutral },
  secondary: framed(colors.uiButtonsPrimaryBg),
  tertiary: { backgroundColor: colors.graysWhite, contentColor: colors.uiButtonsPrimaryBg },
  frameless: { backgroundColor: NO_FILL, contentColor: colors.textLink },
  pressedPrimary: { backgroundColor: colors.fixedSurfaceActive, contentColor: colors.iconInverseNeutral },
  pressedSecondary: framed(colors.surfaceActive),
  pressedTertiary: { backgroundColor: colors.colorQuarvelblue000, contentColor: colors.uiButtonsPrimaryBg },
  pressedFrameless: { backgroundColor: NO_FILL, contentColor: colors.iconActive },
  disabledPrimary: { backgroundColor: colors.grays600, contentColor: colors.iconInverseNeutral },
  disabledSecondary: framed(colors.grays600),
  disabledTertiary: { ...framed(colors.grays600), backgroundColor: colors.graysWhite },
  disabledFrameless: { backgroundColor: NO_FILL, contentColor: colors.grays600 },
});

type Situation = { variant: ButtonVariant; pressed: boolean; disabled: boolean };

/**
 * An unknown variant falls back to primary in the same state: a pressed "promo" gives
 * "pressedPromo", which the table lacks, and so gets pressedPrimary.
 */
export function useButtonLook({ variant, pressed, disabled }: Situation): ButtonLook {
  const colors = useColors();
  const looks = useMemo(() => buttonLooks(colors), [colors]);
  const state = getButtonState({ pressed, disabled });
  // The server names the variant of some buttons.
  return looks[getVariantKey(variant, state)] ?? looks[getVariantKey("primary", state)];
}
