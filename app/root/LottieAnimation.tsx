import { appConfig } from "@quarvel/core/config";
import { isWeb } from "@quarvel/platform/device";
import { useEffect, useRef, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { LaunchPicture } from "../launch";
import { useIsFirstScreenShown } from "./firstScreen";

const FADE_MS = 200;

/** The launch picture above everything; it goes once there is something to show beneath it, on phones by fading. */
export function LottieAnimation() {
  const isOver = useIsFirstScreenShown();
  const [isGone, setIsGone] = useState(false);
  const opacity = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    if (!isOver) return;
    const finish = () => {
      setIsGone(true);
      appConfig.isFirstQuarvelAnimationFinished = true;
    };
    if (isWeb) return finish();
    const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: true });
    fade.start(finish);
    return () => fade.stop();
  }, [isOver, opacity]);

  if (isGone) return null;
  return (
    <Animated.View testID="launchPicture" pointerEvents="none" style={[StyleSheet.absoluteFill, { opacity }]}>
      <LaunchPicture />
    </Animated.View>
  );
}
