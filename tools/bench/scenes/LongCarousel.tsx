/*
 * Draws a carousel of 1000 slides made from one array, so that scrolling sideways through many
 * items can be measured.
 */
import { Carousel, type CarouselItemProps } from "@quarvel/ui/design-system/carousel";
import { Text } from "@quarvel/ui/design-system/text";
import { View } from "react-native";

/**
 * Titles run from "Offer 1" to "Offer 1000"; lists.mts waits for the first before it scrolls.
 */
const offers = Array.from({ length: 1000 }, (_, index) => ({ title: `Offer ${index + 1}` }));

export default function LongCarousel() {
  return <Carousel item={Offer} itemData={offers} />;
}

function Offer({ title, carouselWidth }: { title: string } & CarouselItemProps) {
  return (
    <View style={{ width: carouselWidth, height: 400, padding: 24 }}>
      <Text styleName="headingLgBold" text={title} />
      <Text text="Trade in your phone and get up to $800 off a new one." />
    </View>
  );
}
