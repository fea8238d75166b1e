import { appConfig } from "@quarvel/core/config";
import { useEffect, useRef, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { LaunchPicture } from "../launch";
import { useIsFirstScreenShown } from "./firstScreen";

const FADE_MS = 200;

/** The launch picture above everything; it fades once there is something to show beneath it. */
export function LottieAnimation() {
  const isOver = useIsFirstScreenShown();
  const [isGone, setIsGone] = useState(false);
  const opacity = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    if (!isOver) return;
    const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: true });
    fade.start(() => {
      setIsGone(true);
      appConfig.isFirstQuarvelAnimationFinished = true;
    });
    return () => fade.stop();
  }, [isOver, opacity]);

  if (isGone) return null;
  return (
    <Animated.View testID="launchPicture" pointerEvents="none" style={[StyleSheet.absoluteFill, { opacity }]}>
      <LaunchPicture />
    </Animated.View>
  );
}
