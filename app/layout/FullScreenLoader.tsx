/*
 * Centres its children in a transparent modal that is visible for as long as the loader service
 * says so. The caller only chooses what turns in the middle; there is no prop to show or hide it,
 * so that has to go through the service.
 */
import { translate } from "@quarvel/core/i18n";
import { Modal } from "@quarvel/platform/modal";
import { FullScreenLoaderService } from "@quarvel/ui/library/full-screen-loader";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** Covers the screen while the loader service asks for it. */
export function FullScreenLoader({ children }: { children: ReactNode }) {
  const isShown = FullScreenLoaderService.useShouldShowLoader();
  return (
    <Modal transparent visible={isShown} accessibilityLabel={translate("loading.spinner")}>
      <View style={styles.screen}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: "center", justifyContent: "center" } });
