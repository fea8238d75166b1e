/*
 * Shows pictures in titled groups, each above its name. drawAll turns a table of components into a
 * record of elements, and Section lays such a record out; since it takes finished elements,
 * callers can mix drawAll's results with elements they build themselves.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ComponentType, ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

type DrawnWith = { size?: number; fill?: string; color?: string };

/** Draws everything that a table holds. */
export function drawAll(table: Readonly<Record<string, unknown>>, props: DrawnWith = {}) {
  // Every component gets the same props, and the names stay as the keys of the result.
  return Object.fromEntries(
    Object.entries(table).map(([name, value]) => {
      // The cast is unchecked, so the table must hold components only. The capital letter matters:
      // JSX would take a lower-case tag for a built-in element.
      const Picture = value as ComponentType<DrawnWith>;
      return [name, <Picture key={name} {...props} />];
    }),
  );
}

/** Lets a long name break before its capitals. */
const breakable = (name: string) => name.replace(/([a-z])([A-Z])/g, "$1\u200b$2");

type SectionProps = {
  title: string;
  /**
   * The key serves both as the caption and as React's key.
   */
  pictures: Readonly<Record<string, ReactNode>>;
  width?: number;
  /** For pictures that stand on ribbons. */
  isOnRibbon?: boolean;
};

/** Pictures side by side, each with its name. */
export function Section({ title, pictures, width = 62, isOnRibbon }: SectionProps) {
  const colors = useColors();
  const text = { color: isOnRibbon ? colors.fixedTextInverseBody : colors.textBody };
  const backgroundColor = isOnRibbon ? colors.fixedSurfaceInverseInfo : colors.uiGenericBackgroundBase;
  return (
    <View style={[styles.section, { backgroundColor }]}>
      <Text style={[styles.title, text]}>{title}</Text>
      {Object.entries(pictures).map(([name, picture]) => (
        <View key={name} style={[styles.cell, { width }]}>
          {picture}
          <Text style={[styles.name, text]}>{breakable(name)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The title's full width fills the first line of the wrapping row, so the pictures start below it.
 */
const styles = StyleSheet.create({
  section: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 8, paddingBottom: 12 },
  title: { width: "100%", fontSize: 14, paddingVertical: 8 },
  cell: { alignItems: "center", marginBottom: 8 },
  name: { fontSize: 7, textAlign: "center", marginTop: 2 },
});
