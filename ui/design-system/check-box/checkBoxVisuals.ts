/**
 * Turns the state of a checkbox into the colour of its mark, so that looks with different palettes
 * follow the same rules.
 */
export const CHECKBOX_DEFAULT_SIZE = 24;

export type CheckBoxStatus = "default" | "error";

type Colored = { color: string };

/** The colour of the mark in each state. */
type CheckBoxMarkStyles = {
  selected: Colored;
  selectedDisabled: Colored;
  errorSelected: Colored;
  errorSelectedDisabled: Colored;
};

/**
 * The status picks a pair of styles and `disabled` picks within it: error and disabled give
 * `errorSelectedDisabled`. Unselected, the colour is undefined whatever the rest says.
 */
export function getCheckBoxVisuals(
  styles: CheckBoxMarkStyles,
  selected: boolean,
  disabled: boolean,
  status: CheckBoxStatus,
) {
  const [enabledStyle, disabledStyle] =
    status === "error"
      ? [styles.errorSelected, styles.errorSelectedDisabled]
      : [styles.selected, styles.selectedDisabled];
  return {
    selectedIconBgColor: selected ? (disabled ? disabledStyle : enabledStyle).color : undefined,
    isDisabled: disabled,
  };
}
