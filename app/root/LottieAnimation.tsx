import { appConfig } from "@quarvel/core/config";
import { isWeb } from "@quarvel/platform/device";
import { useEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { LaunchPicture } from "../launch";
import { useIsFirstScreenShown } from "./firstScreen";

const FADE_MS = 200;

/** Browsers don't fade: there the picture stands in the first screen's place, and goes with the drawing that brings it. */
export function LaunchStandIn() {
  if (!isWeb) return null;
  return (
    <View testID="launchPicture" style={StyleSheet.absoluteFill}>
      <LaunchPicture />
    </View>
  );
}

/** The launch picture above everything; it fades once there is something to show beneath it. */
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

  if (isGone || isWeb) return null;
  return (
    <Animated.View testID="launchPicture" pointerEvents="none" style={[StyleSheet.absoluteFill, { opacity }]}>
      <LaunchPicture />
    </Animated.View>
  );
}
