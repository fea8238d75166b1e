import { SHEET_REACH } from "@quarvel/ui/design-system/modal";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import type { PanGesture } from "react-native-gesture-handler";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ModalShell, type ModalShellProps } from "./ModalShell";

interface SheetShellProps extends Omit<ModalShellProps, "style" | "contentStyle"> {
  /** How much of the page stays visible above the highest sheet; by default the status bar. */
  freeAbove?: number;
  isFullHeight?: boolean;
  sheetStyle?: StyleProp<ViewStyle>;
  sheetTestID?: string;
}

/** A modal whose content is a sheet on the lower edge. The content is given the gesture that pulls it down. */
export function SheetShell({
  freeAbove,
  isFullHeight = false,
  sheetStyle,
  sheetTestID,
  children,
  ...shell
}: SheetShellProps & { children: (pull: PanGesture) => ReactNode }) {
  const { FLOATING_CARD } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const maxHeight = useWindowDimensions().height - (freeAbove ?? top + Spacing.M) + SHEET_REACH;
  return (
    <ModalShell {...shell} style={styles.place}>
      {(pull) => (
        <View
          testID={sheetTestID}
          style={[
            styles.sheet,
            { backgroundColor: FLOATING_CARD, maxHeight, paddingBottom: bottom + SHEET_REACH },
            isFullHeight && { height: maxHeight },
            sheetStyle,
          ]}
        >
          {children(pull)}
        </View>
      )}
    </ModalShell>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: "flex-end", margin: 0 },
  sheet: {
    marginBottom: -SHEET_REACH,
    overflow: "hidden",
    borderTopLeftRadius: BorderRadius.XL,
    borderTopRightRadius: BorderRadius.XL,
  },
});
