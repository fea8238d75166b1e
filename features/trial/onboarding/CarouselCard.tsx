import type { TrialFact } from "@quarvel/features/trial/names";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { LightColor, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { CarouselItem } from "./CarouselItem";

interface CarouselCardProps {
  title: string;
  items?: readonly TrialFact[];
}

/** A bright band with a title and pages to turn. */
export function CarouselCard({ title, items }: CarouselCardProps) {
  const { colorWhite: color, fixedBrandBlue } = useColors();
  return (
    <RibbonContainer
      type="gradient"
      gradientColors={[LightColor.surfaceActive, fixedBrandBlue]}
      gradientEnd={{ x: 0, y: 1 }}
      mirror
      hasTopCap={false}
      topLeftRadius={0}
    >
      <View style={styles.band}>
        <Text
          styleName="uiHeadingPage"
          text={title}
          {...pageTitle}
          accessibilityRole="header"
          customStyle={[styles.title, { color }]}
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

const styles = StyleSheet.create({
  band: { gap: Space.md, paddingTop: Space._3Xl, paddingBottom: Space.xs },
  title: { marginHorizontal: Space.lg, textAlign: "center" },
  dots: { alignSelf: "center" },
});
