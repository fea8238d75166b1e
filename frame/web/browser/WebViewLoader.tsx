/*
 * Draws a layer over its whole parent with two looping animations in the middle, and presents it
 * to screen readers as one progress bar. It keeps no timer or state, so whoever renders the
 * element decides when it goes away.
 */
import { translate } from "@quarvel/core/i18n";
import { AppLottiePlayer, lotties } from "@quarvel/ui/design-system/animation";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import "./texts";

/** Covers the whole screen while a sales page loads. */
export function WebViewLoader() {
  const backgroundColor = useColors("ALWAYS_BLACK");
  const insets = useSafeAreaInsets();
  return (
    <View
      accessible
      accessibilityLabel={translate("inAppBrowser.loading")}
      accessibilityRole="progressbar"
      style={[StyleSheet.absoluteFill, styles.layer, { backgroundColor, paddingTop: insets.top }]}
    >
      <AppLottiePlayer autoPlay loop source={lotties.auralisWhite} style={styles.aura} />
      <AppLottiePlayer autoPlay loop source={lotties.spinfinityWhite} style={styles.ring} />
    </View>
  );
}

/** A fresh loader for a link's `customLoader`. */
export const getWebViewLoader = () => <WebViewLoader />;

/**
 * The ring is absolute, so it takes no room in the layout and lies over the aura instead of below
 * it.
 */
const styles = StyleSheet.create({
  layer: { alignItems: "center", justifyContent: "center", zIndex: 2 },
  aura: { width: 160, height: 160 },
  ring: { position: "absolute", width: 200, height: 200 },
});
