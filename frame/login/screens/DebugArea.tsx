/*
 * Lays registered debug tools over the login together with a button that closes them. The tools
 * come in through a module variable, so this screen needs no import of them and draws nothing
 * where none were registered.
 */
import { appConfig } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { type ComponentType, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { loginTestids } from "./testIds";
import { translate } from "./texts";

let DebugTools: ComponentType | undefined;

/** The debug tools stand above the login and hand themselves in, in builds for testers. */
export function registerSignInDebugTools(tools: ComponentType) {
  // Setting a variable redraws nothing, so tools have to be registered before the login is first
  // drawn to appear at once.
  DebugTools = tools;
}

/** Lets testers choose an environment before they sign in. */
export function DebugArea() {
  const isHidden = useFeatureFlagEnabled("SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL");
  // Closing lasts as long as this component stays mounted; a new mount starts open again.
  const [isOpen, setIsOpen] = useState(true);
  if (isHidden || appConfig.isStoreBuild || !DebugTools || !isOpen) return null;
  return (
    <>
      <View style={styles.overlay} pointerEvents="box-none" testID={loginTestids.debugWrapper}>
        <DebugTools />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate("signIn.closeDebugMenu")}
        onPress={() => setIsOpen(false)}
        style={styles.close}
        testID={loginTestids.closeDebugMenuButton}
      />
    </>
  );
}

/**
 * The close button has no look of its own: it is a strip 20 wide and 400 high at the right edge,
 * stacked above the tools.
 */
const styles = StyleSheet.create({
  overlay: { position: "absolute", top: 30, left: 0, right: 0 },
  close: { position: "absolute", top: 0, right: 0, width: 20, height: 400, zIndex: 2 },
});
