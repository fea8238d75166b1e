/*
 * Shows the same image in two boxes, held to the top and to the bottom, and a third box that has
 * only a placeholder to show. The grey ground makes the bounds of the boxes visible.
 */
import { hikerLightMode, imagePlaceholder } from "@quarvel/ui/library/images/packaged";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { AutoResizeImage } from "./AutoResizeImage";

export default function AutoResizeSheet() {
  const { FULL_WIDTH_CARD, GRAY_300 } = useColors();
  const box = { width: 300, height: 140, backgroundColor: GRAY_300 };
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <AutoResizeImage style={box} source={hikerLightMode} />
      <AutoResizeImage style={box} source={hikerLightMode} alignBottom />
      <AutoResizeImage style={box} defaultSource={imagePlaceholder} />
    </View>
  );
}
