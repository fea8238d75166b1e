import { BlurView } from "expo-blur";
import type { ReactElement } from "react";
import { Platform, useColorScheme, View } from "react-native";
import type { BlurProps } from "./types";

export function Blur(props: BlurProps): ReactElement {
  return Platform.OS === "android" ? <OpaqueGround {...props} /> : <BlurView {...props} />;
}

/** Android does not blur: through a mere tint, what lies beneath would run into what stands on it. */
function OpaqueGround({ style }: BlurProps) {
  const backgroundColor = useColorScheme() === "dark" ? "#141C22" : "#FFFFFF";
  return <View style={[style, { backgroundColor }]} />;
}
