/*
 * Shows the built-in animations with their names, and the loading area below them. The rows come
 * from the collection itself, so a new animation appears without a change here.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { AppAnimationPlayer } from "./AppAnimationPlayer";
import { lotties } from "./lotties";
import { ProgressIndicator } from "./ProgressIndicator";

export default function AnimationSheet() {
  // The deep colour goes behind animations whose name ends in "White", which would not stand out
  // on the light page. A new white animation needs that ending to get it.
  const [background, deep] = useColors("uiRibbonBackgroundWhite", "fixedSurfaceInverseInfo");
  return (
    <View style={{ padding: Space.lg, gap: Space.sm, backgroundColor: background }}>
      {Object.entries(lotties).map(([name, source]) => (
        <View key={name} style={{ flexDirection: "row", alignItems: "center", gap: Space.md }}>
          <View style={{ padding: Space.xs, backgroundColor: name.endsWith("White") ? deep : undefined }}>
            <AppAnimationPlayer
              type="lottie"
              source={source}
              autoPlay
              loop={false}
              style={{ width: 64, height: 64 }}
            />
          </View>
          <Text text={name} />
        </View>
      ))}
      <ProgressIndicator />
    </View>
  );
}
