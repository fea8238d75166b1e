/*
 * Shows three blank cards in a scroll view, in place of the content that is being loaded.
 */
import { BlankTwoRowImage, BlankTwoRowSideImage } from "@quarvel/ui/library/blank-cards";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { ScrollView } from "react-native";

/** The grey shape of a page that is still to come. */
export function PageLoader() {
  const { BACKGROUND } = useColors();
  // The padding belongs to the content, so it scrolls with the cards and leaves room below the
  // last one.
  return (
    <ScrollView
      testID="loadingLayout"
      contentInsetAdjustmentBehavior="automatic"
      style={{ backgroundColor: BACKGROUND }}
      contentContainerStyle={{ paddingHorizontal: Spacing.M, paddingBottom: Spacing.M }}
    >
      <BlankTwoRowSideImage />
      <BlankTwoRowImage />
      <BlankTwoRowImage />
    </ScrollView>
  );
}
