/*
 * Draws grey blocks in the layout of the settings while they load: a title bar, then a card of
 * shimmering rows, each with two lines of words and a block the size of a toggle. The outer view
 * is one accessible element, so a screen reader gets the loading label instead of a set of empty
 * blocks.
 */
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { RowsCard } from "./RowsCard";

const ROWS = 4;

export function SettingsPlaceholder() {
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text("notificationSettings.loading")}
    >
      <Block width="50%" height={24} colorKey="GRAY_300" radius="S" style={styles.title} />
      <ShimmerEffect>
        <RowsCard>
          {Array.from({ length: ROWS }, (_, index) => (
            <View key={index} style={styles.row}>
              <View style={styles.words}>
                <Block width="55%" height={16} colorKey="GRAY_300" radius="S" />
                <Block width="90%" height={12} colorKey="GRAY_300" radius="S" />
              </View>
              <Block width={48} height={28} colorKey="GRAY_300" radius="XL" />
            </View>
          ))}
        </RowsCard>
      </ShimmerEffect>
    </View>
  );
}

/**
 * The words take the width that the toggle block leaves, so the percentages of their blocks are
 * measured against that remainder.
 */
const styles = StyleSheet.create({
  title: { marginBottom: Space.sm },
  row: { flexDirection: "row", alignItems: "center", gap: Space.md, minHeight: 44 },
  words: { flex: 1, gap: Space.xs },
});
