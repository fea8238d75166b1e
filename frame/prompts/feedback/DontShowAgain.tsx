/*
 * Draws a checkbox with its label as one pressable row, so a press on the words counts as well. It
 * holds no state: the caller says whether it is ticked and changes that in onPress.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

interface DontShowAgainProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

/** From here on the label wraps beside its box. */
const WRAPS_FROM = 1.5;

export function DontShowAgain({ label, isSelected, onPress }: DontShowAgainProps) {
  const styles = useStyles();
  // At a scale of 1.5 the label keeps its own width and the row stays centred. Above that, say at
  // 1.6, it gets flex: 1, fills the room beside the box and breaks into lines.
  const fontScale = useFontScale();
  return (
    <ChoicePressable
      kind="checkbox"
      isOn={isSelected}
      aria-label={label}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.box, isSelected && styles.selectedBox]}>
        {isSelected && <MyQuarvelIcons.Checkmark size={16} colorKey="iconInverseNeutral" />}
      </View>
      <Text
        styleName="bodyBaseRegular"
        text={label}
        customStyle={fontScale > WRAPS_FROM && styles.wrappingLabel}
      />
    </ChoicePressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: Space.sm, minHeight: 44 },
  box: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._4,
    borderWidth: BorderWidth.lg,
    borderColor: colors.uiFormsStrokeNeutral,
  },
  selectedBox: { backgroundColor: colors.surfaceActive, borderColor: colors.surfaceActive },
  wrappingLabel: { flex: 1 },
}));
