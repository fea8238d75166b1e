import { scaleTextStyle, useTextScale } from "@quarvel/ui/design-system/text";
import {
  customEasing,
  Durations,
  FontSize,
  FontsFamily,
  LineHeight,
  MAX_FONT_SIZE_MULTIPLIER,
  Spacing,
  useColors,
} from "@quarvel/ui/theme";
import { isValidElement, type ReactElement, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { InputToolTip, type InputToolTipProps } from "./InputToolTip";

export type FieldTitleProps = {
  fieldTitle?: string;
  /** An element is shown while the information button is on; a record is the button's own properties. */
  toolTip?: ReactElement | InputToolTipProps;
  customLabelStyle?: StyleProp<TextStyle>;
  customLabelContainerStyle?: StyleProp<ViewStyle>;
};

/** How far below its place in a filled field the title rests in an empty one. */
const REST = 22;
const MOTION = { duration: Durations.S, easing: customEasing.supportiveInOutApp };

/** The name of a field: small above what is typed, larger in its place while there is nothing. */
export function FieldTitle({
  fieldTitle,
  toolTip,
  customLabelStyle,
  customLabelContainerStyle,
  isResting,
}: FieldTitleProps & { isResting: boolean }) {
  const { MEDIUM_EMPHASIS } = useColors();
  const scale = useTextScale({ maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER });
  const rest = useSharedValue(isResting ? 1 : 0);
  useEffect(() => {
    rest.value = withTiming(isResting ? 1 : 0, MOTION);
  }, [isResting, rest]);

  const place = useAnimatedStyle(() => ({ transform: [{ translateY: rest.value * REST }] }));
  const size = useAnimatedStyle(() => ({ fontSize: interpolate(rest.value, [0, 1], [14, 20]) * scale }));
  return (
    <View style={[styles.row, customLabelContainerStyle]}>
      <Animated.View style={[styles.words, place]}>
        <Animated.Text
          // The input says its name itself.
          aria-hidden
          importantForAccessibility="no"
          maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
          style={[scaleTextStyle([styles.title, { color: MEDIUM_EMPHASIS }, customLabelStyle], scale), size]}
        >
          {fieldTitle}
        </Animated.Text>
      </Animated.View>
      {toolTip && <FieldToolTip toolTip={toolTip} />}
    </View>
  );
}

function FieldToolTip({ toolTip }: Required<Pick<FieldTitleProps, "toolTip">>) {
  const [isShown, setIsShown] = useState(false);
  if (!isValidElement(toolTip)) return <InputToolTip {...(toolTip as InputToolTipProps)} />;
  return <InputToolTip toolTipInfo={isShown && toolTip} onToolTipPress={() => setIsShown(!isShown)} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  words: { flexShrink: 1 },
  title: { fontFamily: FontsFamily.SANS_MEDIUM, fontSize: FontSize.S, lineHeight: LineHeight.S },
});
