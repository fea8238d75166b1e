/*
 * Wraps its children in a rounded, shadowed surface in the theme's card colour, and derives its
 * test id from the one it is given.
 */
import { getPanelContainerTestId } from "@quarvel/ui/library/test-ids";
import { BorderRadius, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

type PanelContainerProps = { children?: ReactNode; testID?: string };

export const PANEL_MARGIN_TOP_STANDARD = 10;

/** A card that fills its parent and throws a soft shadow. */
export function PanelContainer({ children, testID }: PanelContainerProps) {
  const { FLOATING_CARD } = useColors();
  return (
    <View testID={getPanelContainerTestId(testID)} style={[styles.panel, { backgroundColor: FLOATING_CARD }]}>
      {children}
    </View>
  );
}

/**
 * With `flex: 1` the height comes from the parent, and the top margin is taken out of it: a parent
 * 200 high leaves 190 for the panel.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    marginTop: PANEL_MARGIN_TOP_STANDARD,
    borderRadius: BorderRadius.L,
    boxShadow: "0px 2px 6px #13232D1A",
  },
});
