/*
 * Shows both carousels one above the other, with arrows and dots below, and with dots alone on
 * top.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { BasicCarouselWithIndicator, CarouselWithArrows } from "./CarouselWithArrows";

/**
 * The same elements fill both carousels, yet each moves by itself, since the index is kept inside
 * the carousel.
 */
const pages = ["Unbox", "Plug in", "Connect"].map((text) => (
  <View key={text} style={{ padding: Spacing["3XL"] }}>
    <TextWithStyle text={text} styleName="headingMedium" />
  </View>
));

export default function CarouselArrowsSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ gap: Spacing.L, paddingVertical: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <CarouselWithArrows>{pages}</CarouselWithArrows>
      <BasicCarouselWithIndicator indicatorPosition="top">{pages}</BasicCarouselWithIndicator>
    </View>
  );
}
