/*
 * Plays an animation from an address made of the configured base, a fixed folder, the suffix and
 * ".json": "snow" ends in "snow.json". The overlay ignores touches, so they reach the content
 * below.
 */
import { appConfig } from "@quarvel/core/config";
import { AppAnimationPlayer } from "@quarvel/ui/design-system/animation";
import { StyleSheet, View } from "react-native";

/**
 * Ends with a slash, so the suffix needs none in front.
 */
const SKINS = "/brenlowassets/service/myquarvel/appImages/dynamicskins/";

/** A seasonal animation over its parent. */
export function SkinAnimation({ lottieUrlSuffix }: { lottieUrlSuffix: string }) {
  return (
    <View pointerEvents="none" style={styles.overlay}>
      <AppAnimationPlayer
        type="lottie"
        source={{ uri: `${appConfig.brenlowBaseUrl}${SKINS}${lottieUrlSuffix}.json` }}
        autoPlay
        style={styles.animation}
      />
    </View>
  );
}

/**
 * The overlay fills the parent, but the animation takes only the top 250 of it.
 */
const styles = StyleSheet.create({
  overlay: { position: "absolute", width: "100%", height: "100%", zIndex: 1 },
  animation: { width: "100%", height: 250 },
});
