/*
 * Centres a spinner with a line of text over its parent, which shows and hides it by mounting it
 * or not.
 */
import { translate } from "@quarvel/core/i18n";
import { StyleSheet, View } from "react-native";
import { SpinnerLoaderWithText } from "./SpinnerLoaderWithText";

/** Covers its parent until an action is done. */
export function PleaseWaitLoader() {
  return (
    <View testID="pleaseWaitLoader" style={styles.layer}>
      <SpinnerLoaderWithText text={translate("loading.pleaseWaitText")} resizeMode="contain" />
    </View>
  );
}

/**
 * Absolute, so it takes no room in the parent's layout.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
