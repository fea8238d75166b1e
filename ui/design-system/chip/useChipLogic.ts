/*
 * Keeps whether a chip is selected and picks the styles that go with it. A press flips the state
 * and passes its new name to the caller. The styles follow from the boolean alone, so a component
 * that keeps the selection itself can call the style hook without the state.
 */
import { BorderWidth, getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";

export const ChipSelectedState = { SELECTED: "selected", DEFAULT: "default" } as const;

export type ChipState = (typeof ChipSelectedState)[keyof typeof ChipSelectedState];

type ChipLogicOptions = {
  /** Told the state that the press led to. */
  onPress?: (state: ChipState) => void;
  /** Where the chip starts; afterwards only presses change it. */
  isSelected?: boolean;
};

export function useChipLogic({ onPress, isSelected: initial = false }: ChipLogicOptions) {
  const [isSelected, setIsSelected] = useState(initial);
  return {
    isSelected,
    ...useChipStyles(isSelected),
    onPress: () => {
      setIsSelected(!isSelected);
      // The flag still holds the value from before the press, so a selected chip reports "default"
      // here and an unselected one "selected".
      onPress?.(isSelected ? ChipSelectedState.DEFAULT : ChipSelectedState.SELECTED);
    },
  };
}

export function useChipStyles(isSelected: boolean) {
  const styles = useStyles();
  return {
    selectedChipStyle: isSelected ? styles.selectedChip : styles.chip,
    selectedTextStyle: isSelected ? styles.selectedText : styles.text,
    selectedIconStyle: isSelected ? styles.selectedIcon : styles.icon,
  };
}

/**
 * The two looks swap fill for outline: selected has a background and no border, unselected a
 * border in that same colour.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  selectedChip: { borderWidth: BorderWidth.none, backgroundColor: colors.surfaceActive },
  selectedText: { color: colors.textInverseHeading },
  selectedIcon: { color: colors.iconInverseNeutral },
  chip: { borderWidth: BorderWidth.md, borderColor: colors.surfaceActive },
  text: { color: colors.textHeading },
  icon: { color: colors.iconLink },
}));
