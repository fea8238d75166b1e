/*
 * Draws a sample sheet from fixed data: a carousel of three offers, then one page control for each
 * entry of `PAGE_CONTROL_VARIANTS`.
 */
import { Card } from "@quarvel/ui/design-system/card";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { Carousel } from "./Carousel";
import { PAGE_CONTROL_VARIANTS, PageControl } from "./PageControl";

/**
 * Handed to `Carousel` as the component for a page, so the entries of `OFFERS` have to keep the
 * shape of these props.
 */
const OfferPage = ({ title, second }: { title: string; second: string }) => (
  <View style={{ padding: Space._2Xs }}>
    <Card
      content={{
        items: [
          { inputType: "text", text: title, styleName: "headingSmMedium" },
          { inputType: "text", text: second, styleName: "bodySmRegular" },
        ],
      }}
    />
  </View>
);

const OFFERS = [
  { title: "Trade in, trade up", second: "Get credit for the phone you have." },
  { title: "Second line, half price", second: "For the first three months." },
  { title: "Faster home internet", second: "Fiber 2 GIG is in your street." },
];

/**
 * Each page control has six pages and takes its place in the list as `selected`, so the third
 * variant gets 2 and the samples differ in the marked page too.
 */
export default function CarouselSheet() {
  // The colours come back in the order of the keys; `plate` goes behind the `fixedNeutralLight`
  // sample alone.
  const [background, plate] = useColors("uiRibbonBackgroundGray", "grays500");
  return (
    <View style={{ padding: Space.lg, gap: Space.lg, backgroundColor: background }}>
      <Carousel item={OfferPage} itemData={OFFERS} pageControlOptions={{ variation: "brand" }} />
      {PAGE_CONTROL_VARIANTS.map((variation, index) => (
        <View
          key={variation}
          style={{
            padding: Space.xs,
            backgroundColor: variation === "fixedNeutralLight" ? plate : undefined,
          }}
        >
          <PageControl size={6} selected={index} variation={variation} />
        </View>
      ))}
    </View>
  );
}
