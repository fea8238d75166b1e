/*
 * Stacks the characters of a column and slides the stack upwards as the shared progress advances.
 * The view around it is one line high, but does not clip; that is left to the parent, as the row
 * in `Countdown` does.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { type TextStyleKey, textStyles } from "@quarvel/ui/theme";
import { useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";

type AnimatedDigitProps = {
  /** What the column shows, from the first to the last. */
  sequence: readonly string[];
  /** From 0 to 1. */
  animationProgress: SharedValue<number>;
  styleName?: TextStyleKey;
  customStyle?: StyleProp<TextStyle>;
  /** Moves up to the place of a column that has gone blank. */
  adjustX?: boolean;
};

/** One column of a mechanical counter. */
export function AnimatedDigit({
  sequence,
  animationProgress,
  styleName = "bodyRegular",
  customStyle,
  adjustX = false,
}: AnimatedDigitProps) {
  const [width, setWidth] = useState(0);
  // Flattened, because a style may be a nested list. The text is not scaled with the system font
  // size, so that it fits this height.
  const lineHeight = StyleSheet.flatten(customStyle)?.lineHeight ?? textStyles[styleName].lineHeight;
  // With 4 characters and a line height of 24, the stack travels 72, and at progress 0.5 it stands
  // at -36.
  const travel = (sequence.length - 1) * lineHeight;
  const roll = useAnimatedStyle(() => ({ transform: [{ translateY: -animationProgress.value * travel }] }));
  // The shift begins in the later half, over at most the last five: from position 2 of 4, from 7
  // of 12.
  const firstAdjusted = Math.max(sequence.length / 2, sequence.length - 5);

  return (
    <View style={{ height: lineHeight }}>
      <Animated.View style={roll}>
        {sequence.map((character, position) => (
          <View
            key={position}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            style={[
              { height: lineHeight },
              adjustX && position >= firstAdjusted && { transform: [{ translateX: -width / 3 }] },
            ]}
          >
            <TextWithStyle
              text={character}
              styleName={styleName}
              customStyle={customStyle}
              allowFontScaling={false}
              maxFontSizeMultiplier={1}
            />
          </View>
        ))}
      </Animated.View>
    </View>
  );
}
