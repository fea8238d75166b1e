/*
 * Shows the default error page and gives it the retry function from the surrounding page's
 * context.
 */
import { RetryContext } from "@quarvel/frame/pages/skeleton-page/page";
import { IADefaultErrorPage } from "@quarvel/ui/library/errors";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";

export const BroadbandAddonDetailsErrorPage = () => (
  <View style={styles.page}>
    <IADefaultErrorPage refetchData={useContext(RetryContext)} />
  </View>
);

/**
 * A margin in percent is measured against the parent's width, not its height.
 */
const styles = StyleSheet.create({ page: { position: "absolute", width: "100%", marginTop: "50%" } });
