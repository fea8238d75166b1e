import { QuarvelMark } from "@quarvel/ui/brand";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { text } from "./texts";

/** From here on a start is slow enough to show that it goes on. */
const PATIENCE_MS = 3000;

/** The maker's mark on its own ground, as the phone and the browser show it before the first script runs. */
export function LaunchPicture() {
  const [backgroundColor, color] = useColors("fixedBrandCobalt", "fixedGraysWhite");
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.ground, { backgroundColor }]}>
      <QuarvelMark />
      {isSlow && (
        <View style={styles.progress}>
          <ActivityIndicator color={color} accessibilityLabel={text("launch.progress")} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: "center", justifyContent: "center" },
  // Beside the mark, which must not move when it appears.
  progress: { position: "absolute", top: "50%", marginTop: Space._7Xl },
});
