/*
 * Gives the device-info screens a common scrolling frame; the safe-area inset is added to the
 * bottom padding so that the last content can scroll clear of the screen's edge.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

export function InfoPage({ children }: { children: ReactNode }) {
  const { FLOATING_CARD } = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={{ backgroundColor: FLOATING_CARD }}
      contentContainerStyle={{ padding: Spacing.L, paddingBottom: bottom + Spacing.XL }}
    >
      {children}
    </ScrollView>
  );
}
