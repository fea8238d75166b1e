/*
 * Frames its children with a border that shows the selection and puts the whole content inside a
 * press area. The role decides which one: `ChoicePressable` for the default radio, `Touchable` for
 * other roles. Both get the same handler and test ID through `touch`.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type AccessibilityRole, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

export type WideCardWrapperProps = {
  /**
   * It is -1 when left out, so a handler can tell a card without a place from the first one, which
   * is 0.
   */
  index?: number;
  isSelected?: boolean;
  onPress?: (index: number) => void;
  testID?: string;
  accessibilityRole?: AccessibilityRole;
  /** Of the frame. */
  customStyle?: StyleProp<ViewStyle>;
  /** Of the content's container. */
  customViewStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The frame of a wide card; all of it can be pressed. */
export function WideCardWrapper({
  index = -1,
  isSelected = false,
  onPress,
  testID,
  accessibilityRole = "radio",
  customStyle,
  customViewStyle,
  children,
}: WideCardWrapperProps) {
  const { BLUE, GRAY_300 } = useColors();
  // Without `onPress` the press area is still there, and a press does nothing.
  const touch = { testID: "TouchableWithoutFeedbackID", onPress: () => onPress?.(index) };
  // The content stays where it is when the frame grows.
  const content = <View style={[{ padding: isSelected ? 0 : 1 }, customViewStyle]}>{children}</View>;
  // Border and padding add up to 2 in both states: 2 + 0 when selected, 1 + 1 otherwise. A border
  // width in `customStyle` or a padding in `customViewStyle` replaces its part of that sum. A
  // frame's test ID built from `testID` changes with the selection.
  return (
    <View
      testID={testID ? `${testID}-innerWideCard-${isSelected}` : "WideCardWrapperID"}
      style={[
        styles.frame,
        isSelected ? { borderColor: BLUE, borderWidth: 2 } : { borderColor: GRAY_300, borderWidth: 1 },
        customStyle,
      ]}
    >
      {accessibilityRole === "radio" ? (
        <ChoicePressable kind="radio" isOn={isSelected} {...touch}>
          {content}
        </ChoicePressable>
      ) : (
        <Touchable withoutFeedback accessibilityRole={accessibilityRole} isChosen={isSelected} {...touch}>
          {content}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { marginHorizontal: Spacing.L, borderRadius: BorderRadius.M } });
