/*
 * Lays the brand's mark over the app during start-up, then fades it out and draws nothing more.
 * Any state but "starting" begins the fade, so a start-up that fails uncovers the screen too. When
 * the fade ends, a flag in appConfig tells the rest of the app.
 */
import { appConfig } from "@quarvel/core/config";
import { QuarvelMark } from "@quarvel/ui/brand";
import { useEffect, useRef, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { useStartupState } from "../startup";

const FADE_MS = 200;

/** The launch picture above everything; it fades once there is something to show. */
export function LaunchAnimation() {
  const isStarting = useStartupState() === "starting";
  const [isGone, setIsGone] = useState(false);
  // Kept in a ref so that each drawing goes on with the same value; a new one would jump back to
  // full opacity.
  const opacity = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    if (isStarting) return;
    const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: true });
    fade.start(() => {
      setIsGone(true);
      appConfig.isFirstQuarvelAnimationFinished = true;
    });
    return () => fade.stop();
  }, [isStarting, opacity]);

  if (isGone) return null;
  return (
    <Animated.View
      testID="launchPicture"
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, styles.ground, { opacity }]}
    >
      <QuarvelMark />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: "center", justifyContent: "center", backgroundColor: "#0B4A6E" },
});
