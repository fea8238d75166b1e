/*
 * Draws a hint as an icon, a text and, if the caller can take it away, a close button. It does not
 * remember being closed: the button only calls onClose, and the hint stays until the caller stops
 * drawing it or passes no text.
 */
import { setTestID } from "@quarvel/core/utils/pure";
import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

/**
 * Gives the ids of all the parts the same second argument, so they change together.
 */
const idOf = (part: string) => setTestID(part, "tooltip_text_and_icon_id");

export const tooltipIndicatorIds = {
  icon: idOf("icon"),
  wrapper: idOf("wrapper"),
  closeBtn: idOf("close_btn"),
};

type TooltipTextAndIconProps = {
  text?: string;
  /** With it the hint can be put away. */
  onClose?: () => void;
  customStyle?: StyleProp<ViewStyle>;
};

/** A hint in one line beside what it explains. */
export function TooltipTextAndIcon({ text, onClose, customStyle }: TooltipTextAndIconProps) {
  const { UTILITY_BLUE, HIGH_EMPHASIS } = useColors();
  // An empty text counts as none, so no coloured box with a lone icon is left behind. The return
  // has to stay below the hook, which must run on every render.
  if (!text) return null;
  return (
    <View
      testID={tooltipIndicatorIds.wrapper}
      style={[styles.row, { backgroundColor: UTILITY_BLUE }, customStyle]}
    >
      <MyQuarvelIcons.InformationCircleFilled testID={tooltipIndicatorIds.icon} size={24} colorKey="BLUE" />
      <TextWithStyle
        text={text}
        styleName="bodySmRegular"
        customStyle={[styles.text, { color: HIGH_EMPHASIS }]}
      />
      {onClose && (
        <CloseButton
          testID={tooltipIndicatorIds.closeBtn}
          onPress={onClose}
          customContainerStyle={styles.close}
        />
      )}
    </View>
  );
}

/**
 * The text takes all the room the others leave, so the close button stays at the end of the row
 * even after a short hint.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    padding: Spacing.S,
    borderRadius: BorderRadius.M,
  },
  text: { flex: 1 },
  close: { paddingTop: Spacing["2XS"] },
});
