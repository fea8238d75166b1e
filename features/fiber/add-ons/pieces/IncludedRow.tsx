/*
 * Sets a name and description beside a mode and bundle label, or puts the two groups one above the
 * other when text is large. The text size is read through a hook, and the styles follow from it on
 * each render.
 */
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

interface IncludedRowProps {
  title?: string;
  description?: string;
  /** "Included" */
  modeLabel?: string;
  /** "with Lumaro Pro" */
  bundleLabel?: string;
}

/** Something that costs nothing, and what it comes with: side by side, or stacked in large text. */
export function IncludedRow({ title, description, modeLabel, bundleLabel }: IncludedRowProps) {
  // React Native skips false entries in a style, so in large text both groups lose their flex
  // shares, and `stacked` overrides `row` because it stands later in the array.
  const isTextLarge = useIsTextLarge();
  return (
    <View style={[styles.row, isTextLarge && styles.stacked]}>
      <View style={!isTextLarge && styles.start}>
        <Words styleName="headingXsMedium" text={title} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
      </View>
      <View style={!isTextLarge && styles.end}>
        <Words styleName="bodyXsRegular" color="textBodySubtle" text={modeLabel} />
        <Words styleName="bodyXsRegular" color="textBodySubtle" text={bundleLabel} />
      </View>
    </View>
  );
}

/**
 * Side by side the groups share the width 3 to 2: of 300 points left after the gap, the start gets
 * 180 and the end 120.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.md },
  stacked: { flexDirection: "column", alignItems: "stretch", gap: Space._3Xs },
  start: { flex: 3 },
  end: { flex: 2, alignItems: "flex-end" },
});
