import { useIsDark } from "@quarvel/platform/appearance";
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import type { MapViewProps } from "./types";

/** In place of a map that would end the app: the lists and cards around it go on working. */
export function PlainGround({ style, testID, accessibilityLabel, onReady }: MapViewProps) {
  const tellReady = useEffectEvent(() => onReady?.());
  useEffect(() => tellReady(), []);
  const backgroundColor = useIsDark() ? "#1a242b" : "#eef1ec";
  return <View {...{ testID, accessibilityLabel }} style={[{ backgroundColor }, style]} />;
}
