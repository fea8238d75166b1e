import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

/** Stands before the words for a curve, in its colour. */
export const CurveDot = ({ color }: { color: string }) => (
  <View style={[styles.dot, { backgroundColor: color }]} />
);

const styles = StyleSheet.create({
  dot: { width: Spacing.S, height: Spacing.S, borderRadius: Spacing.S / 2 },
});
