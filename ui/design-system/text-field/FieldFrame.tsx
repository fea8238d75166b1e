import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { FloatingLabel } from "./FloatingLabel";
import { type FieldSituation, useFieldMotion } from "./useFieldMotion";

type FieldFrameProps = FieldSituation & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  labelPlaceStyle?: StyleProp<ViewStyle>;
  labelTestID?: string;
  disabled?: boolean;
  /** In place of the colours that tell focus and errors. */
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** The input, and what stands at its end. */
  children: ReactNode;
};

/** The outline and the label that all fields of the app have, in either kit. */
export function FieldFrame(props: FieldFrameProps) {
  const { label, labelStyle, labelPlaceStyle, labelTestID, disabled, borderColor, style, testID, children } =
    props;
  const styles = useStyles();
  const motion = useFieldMotion(props);
  return (
    <Animated.View
      testID={testID}
      style={[
        styles.frame,
        !!label && styles.labelled,
        disabled && styles.disabled,
        borderColor ? { borderColor } : motion.frameStyle,
        style,
      ]}
    >
      {children}
      {!!label && (
        <FloatingLabel
          {...motion.label}
          {...{ disabled, labelStyle }}
          text={label}
          style={labelPlaceStyle}
          testID={labelTestID}
        />
      )}
    </Animated.View>
  );
}

/** Of the input in a frame, and of the line under it. */
export const fieldStyles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, paddingVertical: Space.md - 1, paddingLeft: Space.md },
  note: { marginTop: Space._2Xs, paddingHorizontal: Space.md },
});

const useStyles = getStylesWithColorsHook((colors, fontScale) => ({
  frame: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingRight: Space.md,
    borderRadius: BorderRadius._8,
    borderWidth: BorderWidth.borderWidthUIFormsNeutral,
    backgroundColor: colors.uiFormsBackplate,
  },
  // Room for the upper half of the raised label.
  labelled: { marginTop: 10 * Math.min(fontScale, 2) },
  disabled: { backgroundColor: colors.uiFormsBackplateDisabled },
}));
