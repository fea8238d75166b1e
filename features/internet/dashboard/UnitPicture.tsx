/*
 * Draws the picture of a unit inside a tinted circle and lays whatever children it is given over
 * the lower right corner.
 */
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

const SIZE = 144;

/** A gateway or extender on a round tint, with a mark at its foot. */
export function UnitPicture({ imageUrl = "", children }: { imageUrl?: string; children?: ReactNode }) {
  const backgroundColor = useColors("iconContainedBackplate");
  // The circle is hidden from screen readers, but the mark lies outside that view and stays
  // readable.
  return (
    <View style={styles.place}>
      <View aria-hidden style={[styles.picture, { backgroundColor }]}>
        <RemoteImage uri={imageUrl} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.mark}>{children}</View>
    </View>
  );
}

/**
 * Half of 144 gives a radius of 72, which makes the square a circle. The same style rounds the
 * image too.
 */
const styles = StyleSheet.create({
  place: { alignSelf: "center" },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  mark: { position: "absolute", right: 0, bottom: 0 },
});
