/*
 * Sets a title over a carousel inside a gradient ribbon. The facts go to the carousel untouched,
 * and it draws them with `CarouselItem`, so what a page looks like is decided there and the
 * colours and spacing around it here.
 */
import type { TrialFact } from "@quarvel/features/trial/names";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { LightColor, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { CarouselItem } from "./CarouselItem";

interface CarouselCardProps {
  title: string;
  /**
   * Left out, the title stands alone. An empty list still mounts the carousel, since an empty
   * array counts as true.
   */
  items?: readonly TrialFact[];
}

/** A bright band with a title and pages to turn. */
export function CarouselCard({ title, items }: CarouselCardProps) {
  // White is renamed to `color` so that it can go straight into the title's style.
  const { colorWhite: color, fixedBrandBlue } = useColors();
  return (
    <RibbonContainer
      type="gradient"
      gradientColors={[LightColor.surfaceActive, fixedBrandBlue]}
      gradientEnd={{ x: 0, y: 1 }}
      mirror
      hasTopCap={false}
      topLeftRadius={0}
      hasBottomCap={false}
      bottomLeftRadius={0}
      style={styles.fill}
    >
      <View style={styles.band}>
        <Text
          styleName="uiHeadingPage"
          text={title}
          {...pageTitle}
          accessibilityRole="header"
          customStyle={[styles.words, { color }]}
        />
        {items && (
          <Carousel
            item={CarouselItem}
            itemData={items}
            pageControlOptions={{ variation: "fixedNeutralLight", containerStyle: styles.dots }}
          />
        )}
      </View>
    </RibbonContainer>
  );
}

/**
 * Both the ribbon and the band inside it grow; without either, the band would not fill the free
 * height and its content would not sit in the middle.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  band: { flexGrow: 1, justifyContent: "center", gap: Space.md, paddingVertical: Space._3Xl },
  words: { marginHorizontal: Space.lg, textAlign: "center" },
  dots: { alignSelf: "center" },
});
