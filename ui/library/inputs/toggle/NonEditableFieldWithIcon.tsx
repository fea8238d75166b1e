/*
 * Draws a pressable box with a title, a value below it and an icon at the end; nothing can be
 * typed into it. The value decides the title's look: small above a value, large when alone. Being
 * disabled blocks the press and greys the title and icon. The caller keeps the value and reacts to
 * onPress.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, type ThemeColorKey, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CalendarIconSvg } from "./CalendarIconSvg";

export enum NonEditableIcon {
  /**
   * The value 0 is falsy, so an icon must be compared with the enum and not tested for truth.
   */
  CALENDAR = 0,
}

type NonEditableFieldWithIconProps = {
  /**
   * Stays in view as a small line on top once there is a value.
   */
  fieldTitle?: string;
  /** Without it the title stands alone. */
  fieldValue?: string;
  /**
   * When false, the value keeps its usual color; only the title and the icon turn to the lighter
   * grey.
   */
  enabled?: boolean;
  onPress?: () => void;
  /**
   * Without it the icon's box is still laid out, with its margin but no picture.
   */
  icon?: NonEditableIcon;
  testID?: string;
  /**
   * Placed after the default box style and background, so it can replace both.
   */
  customStyle?: StyleProp<ViewStyle>;
  customIconStyle?: StyleProp<ViewStyle>;
};

/** Looks like a field, and opens a picker. */
export function NonEditableFieldWithIcon({
  fieldTitle,
  fieldValue,
  enabled = true,
  onPress,
  icon,
  testID,
  customStyle,
  customIconStyle,
}: NonEditableFieldWithIconProps) {
  const { GRAY_200, GRAY_500, GRAY_600, GRAY_800 } = useColors();
  return (
    <Touchable testID={testID} disabled={!enabled} onPress={() => onPress?.()}>
      <View style={[styles.box, { backgroundColor: GRAY_200 }, customStyle]}>
        <View style={styles.texts}>
          <TextWithStyle
            text={fieldTitle}
            styleName={fieldValue ? "bodySmMedium" : "bodyLgRegular"}
            customStyle={[
              fieldValue ? styles.titleOverValue : styles.titleAlone,
              { color: enabled ? GRAY_600 : GRAY_500 },
            ]}
          />
          <TextWithStyle
            text={fieldValue}
            styleName="bodyLgRegular"
            customStyle={[styles.value, { color: GRAY_800 }]}
          />
        </View>
        <View style={[styles.icon, customIconStyle]}>
          <IconForNonEditableField icon={icon} fillColorKey={enabled ? "BLACK" : "GRAY_500"} />
        </View>
      </View>
    </Touchable>
  );
}

type FieldIconProps = { icon?: NonEditableIcon; fillColorKey?: ThemeColorKey };

/**
 * Gives null for a missing icon. A missing color key is passed on as undefined, which makes the
 * calendar use its own default, "BLACK".
 */
export function IconForNonEditableField({ icon, fillColorKey }: FieldIconProps) {
  return icon === NonEditableIcon.CALENDAR ? <CalendarIconSvg fillColorKey={fillColorKey} size={24} /> : null;
}

/**
 * The vertical padding is shared out by case: a lone title has it above and below, while with a
 * value the title pads the top and the value pads the bottom.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: Spacing.M,
    borderRadius: BorderRadius.M,
  },
  texts: { flexShrink: 1 },
  titleOverValue: { paddingTop: Spacing.S },
  titleAlone: { paddingVertical: Spacing.L },
  value: { paddingBottom: Spacing.S },
  icon: { marginStart: Spacing.S, alignSelf: "center" },
});
