import { useState } from "react";
import type { LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from "react-native";
import { AXIS_TEXT_LINE_HEIGHT } from "./graphConstants";

export type FloatingYAxisOptions = {
  /** How many labels there are; the last one stands at `maxValue`. */
  count: number;
  maxValue: number;
  height: number;
  labelWidth: number;
  /** Between the chart's edge and the labels. */
  floatingMargin?: number;
  /** Lifts all labels. */
  verticalOffset?: number;
  textStyle?: StyleProp<TextStyle>;
  formatText?: (value: number) => string;
};

/** Each label's middle stands at the height of its value. */
export function useFloatingYAxisView({
  count,
  maxValue,
  height,
  labelWidth,
  floatingMargin = 0,
  verticalOffset = 0,
  textStyle,
  formatText = String,
}: FloatingYAxisOptions) {
  const [labelHeight, setLabelHeight] = useState<number>(AXIS_TEXT_LINE_HEIGHT);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setLabelHeight(nativeEvent.layout.height);

  const labelConfigs = Array.from({ length: Math.max(0, count) }, (_, index) => {
    const share = (index + 1) / count;
    const bottom = height * share - labelHeight / 2 + verticalOffset;
    return {
      key: String(share),
      customStyle: [{ position: "absolute", bottom, width: labelWidth }, textStyle] as StyleProp<TextStyle>,
      formattedValue: formatText(maxValue * share),
      onLayout,
    };
  });
  const containerStyle: ViewStyle = {
    position: "absolute",
    left: floatingMargin,
    bottom: 0,
    width: labelWidth,
    height,
  };
  return { labelConfigs, containerStyle };
}
