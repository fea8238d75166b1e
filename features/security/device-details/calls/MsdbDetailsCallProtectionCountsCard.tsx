/*
 * Sets the counts of calls side by side in equal columns, or leaves the row empty when cubes is
 * missing.
 */
import { CommonMsdbCardStyle } from "@quarvel/features/security/pieces";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import type { CountOfCalls } from "../cardData";
import { RingmoatItem } from "./RingmoatItem";

/**
 * type is taken out to serve as the key, so it must be unique within cubes; the rest goes to
 * RingmoatItem.
 */
export default function MsdbDetailsCallProtectionCountsCard({ cubes = [] }: { cubes?: CountOfCalls[] }) {
  return (
    <View style={[CommonMsdbCardStyle, styles.row]}>
      {cubes.map(({ type, ...cube }) => (
        <View key={type} style={styles.cube}>
          <RingmoatItem {...cube} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: Spacing.S, paddingHorizontal: 0 },
  cube: { flex: 1 },
});
