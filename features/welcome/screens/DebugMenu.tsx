/*
 * Lays a debug preview with a close button over the welcome page. It is absent from store builds,
 * and a flag can hide it elsewhere.
 */
import { appConfig } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ZIndex } from "@quarvel/ui/theme";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { newWelcomeTestIds } from "./testIds";

/**
 * Loaded through a dynamic import, as the panel is often not drawn at all.
 */
const DebugPreview = lazyComponent(() =>
  import("@quarvel/features/debug/preview").then((room) => room.DebugPreview),
);

/** The testers' panel over the welcome page, until they close it. */
export function DebugMenu() {
  const isHidden = useFeatureFlagEnabled("SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL");
  const hasGlobalHeader = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");
  const [isClosed, setIsClosed] = useState(false);

  // This return has to stay below the hooks, which React needs in the same order on each render.
  // Closing is kept in component state only, so a fresh mount shows the panel again.
  if (isHidden || isClosed || appConfig.isStoreBuild) return null;
  return (
    <View
      testID={newWelcomeTestIds.debugWrapper}
      style={[styles.overlay, { top: hasGlobalHeader ? 120 : 30 }]}
    >
      <DebugPreview />
      <Pressable
        testID={newWelcomeTestIds.closeDebugMenuButton}
        accessibilityRole="button"
        onPress={() => setIsClosed(true)}
        style={styles.close}
      >
        <Text styleName="bodyLgRegular" text="X" />
      </Pressable>
    </View>
  );
}

/**
 * The close button comes after the preview and is absolute, so it lies over the preview's top
 * right corner.
 */
const styles = StyleSheet.create({
  overlay: {
    position: "absolute",
    left: 0,
    right: 0,
    paddingHorizontal: Space.xs,
    zIndex: ZIndex.CONTENT_ON_TOP_OF_MODAL,
  },
  close: {
    position: "absolute",
    top: 0,
    right: 10,
    width: 44,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
  },
});
