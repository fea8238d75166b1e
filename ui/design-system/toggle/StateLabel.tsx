/*
 * Writes the state of a switch in words, in the customer's language. The state picks the text and
 * has no say in the colour, which depends on the variation and on whether the switch is disabled.
 * The hook returns only what differs from the basic label style, and the component lays that on
 * top.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { translate } from "./texts";
import { isOnBlue, ToggleState, type ToggleVariation } from "./toggleVariations";

type StateLabelProps = { isOn: boolean; variation?: ToggleVariation; disabled?: boolean };

/** Says on or off beside the switch. */
export function StateLabel({ isOn, variation, disabled = false }: StateLabelProps) {
  const styles = useStyles();
  const stateStyle = useStateLabel(variation, disabled, styles);
  // The key is built from the state, "toggle.on" or "toggle.off", so the values of ToggleState
  // must match the keys in the text files. The state's style comes last in the list because its
  // colour must win over the label's.
  return (
    <Text
      testID={getGeneratedTestID("toggleButtonStateLabelID")}
      text={translate(`toggle.${isOn ? ToggleState.ON : ToggleState.OFF}`)}
      styleName="bodySmRegular"
      customStyle={[styles.label, stateStyle]}
    />
  );
}

type LabelStyles = ReturnType<typeof useStyles>;

/** What the surface and the state change about the label's colour. */
export function useStateLabel(
  variation: ToggleVariation | undefined,
  disabled: boolean,
  styles: LabelStyles,
) {
  return useMemo(() => {
    // Blue is settled first because it has its own colour for the disabled state too.
    if (isOnBlue(variation)) return disabled ? styles.onBlueDisabled : styles.onBlue;
    // Undefined leaves the label's own colour in force.
    return disabled ? styles.disabled : undefined;
  }, [variation, disabled, styles]);
}

const useStyles = getStylesWithColorsHook((colors) => ({
  label: { textAlign: "left", color: colors.textBody },
  disabled: { color: colors.textDisabled },
  onBlue: { color: colors.fixedTextInverseBody },
  onBlueDisabled: { color: colors.fixedTextInverseBodySubtle },
}));
