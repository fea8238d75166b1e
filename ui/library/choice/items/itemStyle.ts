import { useColors, useSingleStyleWithColors } from "@quarvel/ui/theme";
import { useMemo } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

export type ItemContainerStyles = {
  containerStyle?: StyleProp<ViewStyle>;
  selectedContainerStyle?: StyleProp<ViewStyle>;
};

type ItemStyleOptions = { style?: ItemContainerStyles; isSelected?: boolean; fillWithColor?: boolean };

/** The frame and the ground of a row, by whether it is chosen; what the caller's style says comes last. */
export function useMenuItemIsSelectedStyle({
  style,
  isSelected = false,
  fillWithColor = false,
}: ItemStyleOptions): ViewStyle {
  const { BLUE, FLOATING_CARD, GRAY_300, UTILITY_BLUE } = useColors();
  const given = isSelected ? style?.selectedContainerStyle : style?.containerStyle;
  // Layouts from the server name colours by their keys.
  const { own } = useSingleStyleWithColors(useMemo(() => ({ own: StyleSheet.flatten(given) }), [given]));
  return {
    borderColor: isSelected ? BLUE : GRAY_300,
    backgroundColor: isSelected && fillWithColor ? UTILITY_BLUE : FLOATING_CARD,
    ...own,
  };
}
