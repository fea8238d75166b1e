import { onAppState } from "@quarvel/platform/app-state";
import { useSyncExternalStore } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { isCustomerAway } from "./systemQuestion";

/** The splash screen's, so that the app looks as at its start. */
const COLOR = "#0B4A6E";

/**
 * Lies over everything beneath it while the customer is away: the app switcher of iPhones shows a picture of the app,
 * with the password, card or bill that was open. Each window needs one of its own, as none reaches over another.
 * Android stops drawing before it could lie there; `app/native/mainActivity.js` keeps the picture away.
 */
export function AppCover() {
  const isAway = useSyncExternalStore(onAppState, isCustomerAway);
  if (!isAway || Platform.OS === "android") return null;
  return <View testID="appCover" style={[StyleSheet.absoluteFill, { backgroundColor: COLOR }]} />;
}
