import { BlurView } from "expo-blur";
import type { ReactElement } from "react";
import { Platform, useColorScheme, View } from "react-native";
import type { BlurProps } from "./types";

const GROUNDS = { light: "#FFFFFF", dark: "#141C22" };

export function Blur(props: BlurProps): ReactElement {
  return Platform.OS === "android" ? <OpaqueGround {...props} /> : <BlurView {...props} />;
}

/** Android does not blur: through a mere tint, what lies beneath would run into what stands on it. */
function OpaqueGround({ tint = "default", style, children, testID }: BlurProps) {
  const scheme = useColorScheme() === "dark" ? "dark" : "light";
  return (
    <View style={[style, { backgroundColor: GROUNDS[tint === "default" ? scheme : tint] }]} testID={testID}>
      {children}
    </View>
  );
}
