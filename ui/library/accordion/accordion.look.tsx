/*
 * Shows the accordion with its mock items and, below it, a formatted text by itself.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Accordion } from "./Accordion";
import { accordionMockData } from "./accordionMockData";
import { FormattedText } from "./FormattedText";

/**
 * The padding of Spacing.M matches the negative margin of the items' lines, which therefore reach
 * the sheet's edges.
 */
export default function AccordionSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.M, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <Accordion items={accordionMockData} />
      <FormattedText text="A plain text, **bold words** and [[a link]]." />
    </View>
  );
}
