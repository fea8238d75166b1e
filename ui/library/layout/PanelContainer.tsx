import { getPanelContainerTestId } from "@quarvel/ui/library/test-ids";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

export type PanelContainerProps = { children?: ReactNode; testID?: string };

export const PANEL_MARGIN_TOP_STANDARD = 10;

/** A panel that fills its parent and throws a soft shadow. */
export function PanelContainer({ children, testID }: PanelContainerProps) {
  return (
    <View testID={getPanelContainerTestId(testID)} style={styles.panel}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, marginTop: PANEL_MARGIN_TOP_STANDARD, boxShadow: "0px 2px 6px #13232D1A" },
});
