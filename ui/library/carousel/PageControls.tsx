/*
 * Draws a centred row of dots for a range of pages that `dotWindow` picks, and marks the one that
 * equals `selectedPage`. It keeps no state: the owner passes both the page in view and the one
 * before it. The row is hidden from screen readers.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { PageDot } from "@quarvel/ui/design-system/carousel";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { dotWindow } from "./dotWindow";

type PageControlsProps = {
  maxDots: number;
  dotCount: number;
  selectedPage: number;
  /** The page before; −1 for none. */
  prevSelectedPage?: number;
};

export const pageControlsTestIds = {
  dotView: getGeneratedTestID("dotView", "PageControls"),
  view: getGeneratedTestID("view", "PageControls"),
};

/** Dots that tell which page is in view; with many pages, those around it. */
export function PageControls({ maxDots, dotCount, selectedPage, prevSelectedPage = -1 }: PageControlsProps) {
  // These are page numbers, not positions in the row, so as keys they let a dot keep its view when
  // the range moves on.
  const pages = dotWindow({ maxDots, dotCount, selectedPage, prevSelectedPage });
  return (
    <View testID={pageControlsTestIds.view} aria-hidden style={styles.row}>
      {pages.map((page) => (
        <View key={page} testID={pageControlsTestIds.dotView}>
          <PageDot isSelected={page === selectedPage} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: Spacing.XS },
});
