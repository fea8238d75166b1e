import { appState, onAppState } from "@quarvel/platform/app-state";
import { useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";

/** The splash screen's, so that the app looks as at its start. */
const COLOR = "#0B4A6E";

/**
 * Lies over everything beneath it while the customer is away: the phone's app switcher shows a picture of the app, with
 * the password, card or bill that was open. Each window needs one of its own, as none reaches over another.
 */
export function AppCover() {
  const isAway = useSyncExternalStore(onAppState, appState) !== "active";
  if (!isAway) return null;
  return <View testID="appCover" style={[StyleSheet.absoluteFill, { backgroundColor: COLOR }]} />;
}
