import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

type SectionProps = { title: string; pictures: Readonly<Record<string, ReactNode>>; width?: number };

/** Pictures side by side, each with its name. */
export function Section({ title, pictures, width = 62 }: SectionProps) {
  const colors = useColors();
  const text = { color: colors.textBody };
  return (
    <View style={[styles.section, { backgroundColor: colors.uiGenericBackgroundBase }]}>
      <Text style={[styles.title, text]}>{title}</Text>
      {Object.entries(pictures).map(([name, picture]) => (
        <View key={name} style={[styles.cell, { width }]}>
          {picture}
          <Text style={[styles.name, text]}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 8, paddingBottom: 12 },
  title: { width: "100%", fontSize: 14, paddingVertical: 8 },
  cell: { alignItems: "center", marginBottom: 8 },
  name: { fontSize: 7, textAlign: "center", marginTop: 2 },
});
