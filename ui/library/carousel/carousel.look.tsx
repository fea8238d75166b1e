/*
 * Draws the carousel parts below each other on one sheet: a plain `Carousel` with `Card` children,
 * one preset carousel for each card type, and a row of dots. The same three offers fill them all,
 * so that only the shapes differ.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Card } from "./Card";
import { Carousel } from "./Carousel";
import { CardType, CarouselWithPreSetCards } from "./CarouselWithPreSetCards";
import { PageControls } from "./PageControls";

const offers = ["Add a line", "Protect your phone", "Upgrade early"];
/**
 * Built once and shared, as elements may be drawn in several places. The keys are the texts, which
 * therefore have to differ.
 */
const content = offers.map((text) => (
  <View key={text} style={{ padding: Spacing.M }}>
    <TextWithStyle text={text} styleName="headingMedium" />
  </View>
));

/**
 * The floating carousel starts at its second card, the others at the first. Going through
 * `CardType` means that a new type shows up here by itself.
 */
export default function CarouselSheet() {
  const { BACKGROUND } = useColors();
  return (
    <View style={{ gap: Spacing.M, paddingVertical: Spacing.L, backgroundColor: BACKGROUND }}>
      <Carousel cards={offers} cardWidth={300} height={120}>
        {content.map((child, index) => (
          <Card key={offers[index]} width={300} height={120} isLast={index === offers.length - 1}>
            {child}
          </Card>
        ))}
      </Carousel>
      {Object.values(CardType).map((cardType) => (
        <CarouselWithPreSetCards
          key={cardType}
          cards={offers}
          cardWidth={cardType === "small" ? 160 : 390}
          cardType={cardType}
          currentIndex={cardType === "floating" ? 1 : 0}
        >
          {content}
        </CarouselWithPreSetCards>
      ))}
      <PageControls maxDots={5} dotCount={3} selectedPage={1} />
    </View>
  );
}
