/*
 * Draws a thin line in the palette's OUTLINE colour with a BorderWrapper, inside margins that the
 * caller can change.
 */
import { BorderWrapper, type BorderWrapperProps } from "@quarvel/ui/library/layout";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";

/**
 * A customStyle inside additionalAttributes replaces the whole style list, default margins
 * included, while the plain customStyle replaces only the margins that it names.
 */
export type DividerProps = {
  customStyle?: StyleProp<ViewStyle>;
  /** Win over everything that the divider sets. */
  additionalAttributes?: BorderWrapperProps;
};

const MARGINS: ViewStyle = {
  marginTop: Spacing.XL,
  marginHorizontal: Spacing.M,
  marginBottom: Spacing.L,
};

/** A hairline between two sections. */
export function Divider({ customStyle, additionalAttributes }: DividerProps) {
  const { OUTLINE } = useColors();
  return (
    <BorderWrapper
      hideTop
      borderColor={OUTLINE}
      borderWidth={0.5}
      customStyle={[MARGINS, customStyle]}
      {...additionalAttributes}
    />
  );
}
