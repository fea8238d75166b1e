/*
 * Draws one pressable choice and shows whether it is chosen by its border, an optional tint and an
 * optional check mark. It keeps no state: the parent passes in isOn and changes it in answer to
 * onPress. The content is the parent's too, and the mark follows it at the end of the row.
 */
import { useThemeContext } from "@quarvel/features/chat/theme";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { layout } from "../pieces";

interface ChoiceCardProps {
  kind: "radio" | "checkbox";
  isOn: boolean;
  /** Whether a box or a ring shows the choice, beside the border. */
  hasMark?: boolean;
  /**
   * Has an effect only while isOn is true; otherwise the plain background stays.
   */
  isTinted?: boolean;
  disabled?: boolean;
  /**
   * Applied last, so it overrides the card's own look, for example its row direction.
   */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  children: ReactNode;
}

/** One of the things that a list offers. */
export function ChoiceCard({ kind, isOn, hasMark, isTinted, style, children, ...press }: ChoiceCardProps) {
  const { colors } = useThemeContext();
  const { uiListBackplateActive, uiFormsStrokeNeutral, surfaceActive } = useColors();
  return (
    <ChoicePressable
      kind={kind}
      isOn={isOn}
      {...press}
      style={({ pressed }) => [
        styles.card,
        isOn && styles.chosen,
        {
          borderColor: isOn ? colors.buttonBorderColor : colors.borderColor,
          backgroundColor: isOn && isTinted ? uiListBackplateActive : colors.background,
        },
        pressed && layout.faded,
        style,
      ]}
    >
      {children}
      {hasMark && (
        <View
          style={[
            styles.mark,
            kind === "radio" && styles.ring,
            isOn
              ? { borderColor: surfaceActive, backgroundColor: surfaceActive }
              : { borderColor: uiFormsStrokeNeutral },
          ]}
        >
          {isOn && <MyQuarvelIcons.Checkmark colorKey="iconInverseNeutral" size={16} />}
        </View>
      )}
    </ChoicePressable>
  );
}

/**
 * Border and padding take Space.sm + 1 on each side in both states: 1 + Space.sm at rest, 2 +
 * (Space.sm - 1) when chosen. Change the two styles together, and keep chosen after card in the
 * style array.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    padding: Space.sm,
    borderWidth: 1,
    borderRadius: BorderRadius._12,
  },
  // The thicker border must not move what it surrounds.
  chosen: { borderWidth: 2, padding: Space.sm - 1 },
  mark: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderRadius: BorderRadius._4,
  },
  ring: { borderRadius: BorderRadius.full },
});
