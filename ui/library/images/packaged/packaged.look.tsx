/*
 * Shows each export of the packaged pictures in a wrapping grid of equal squares. A picture added
 * to that module appears here by itself, so the module must export nothing but image sources.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { Image, View } from "react-native";
import * as pictures from "./pictures";

export default function PackagedPicturesSheet() {
  const { BACKGROUND } = useColors();
  return (
    <View
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        padding: Spacing.L,
        gap: Spacing.M,
        backgroundColor: BACKGROUND,
      }}
    >
      {Object.entries(pictures).map(([name, source]) => (
        <Image key={name} source={source} resizeMode="contain" style={{ width: 100, height: 100 }} />
      ))}
    </View>
  );
}
