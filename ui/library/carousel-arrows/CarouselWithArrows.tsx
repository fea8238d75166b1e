/*
 * Shows its children as pages of a carousel with dots, and on request with arrows over them. One
 * inner component holds the current index and lends it to the carousel, the dots and the arrows,
 * which all report back through the same function. The two exported components differ only in
 * whether they hand it a way to draw arrows.
 */
import { useWindowSize } from "@quarvel/platform/appearance";
import { Carousel } from "@quarvel/ui/library/carousel";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { Children, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CarouselScrollIndicator } from "./CarouselScrollIndicator";
import { NavigationArrows } from "./NavigationArrows";
import { translate } from "./texts";

/** Where the dots stand. */
export const ScrollIndicatorPositon = { TOP: "top", BOTTOM: "bottom" } as const;
/**
 * Shares its name with the object above, so callers may write `ScrollIndicatorPositon.TOP` or
 * plain "top".
 */
export type ScrollIndicatorPositon = (typeof ScrollIndicatorPositon)[keyof typeof ScrollIndicatorPositon];

type BasicCarouselWithIndicatorProps = {
  /** One page each. */
  children?: ReactNode;
  /** Names the pages for screen readers. */
  itemName?: string;
  indicatorPosition?: ScrollIndicatorPositon;
  /**
   * Told the index on each move, but not the first index, 0, at the start.
   */
  onIndexChange?: (index: number) => void;
};

/** Pages as wide as the screen, and a dot for each. */
export function BasicCarouselWithIndicator(props: BasicCarouselWithIndicatorProps) {
  return <PagesWithDots {...props} />;
}

export type CarouselWithArrowsProps = BasicCarouselWithIndicatorProps & {
  /** How far the header has collapsed, from 0 to 1. */
  animationRange?: number;
};

/** The same with an arrow on either side. */
export function CarouselWithArrows({ animationRange, ...props }: CarouselWithArrowsProps) {
  const { HIGH_EMPHASIS, GRAY_400 } = useColors();
  return (
    <PagesWithDots
      {...props}
      drawArrows={(index, count, goTo) => (
        <NavigationArrows
          cardIndex={index}
          cardsLength={count}
          onPress={goTo}
          enabledArrowColor={HIGH_EMPHASIS}
          disabledArrowColor={GRAY_400}
          animationRange={animationRange}
        />
      )}
    />
  );
}

type PagesWithDotsProps = BasicCarouselWithIndicatorProps & {
  /**
   * Called inside the view that holds only the carousel, so the arrows are placed against the
   * pages and the dots do not count.
   */
  drawArrows?: (index: number, count: number, goTo: (index: number) => void) => ReactNode;
};

function PagesWithDots({
  children,
  itemName = translate("carouselArrows.slide"),
  indicatorPosition = ScrollIndicatorPositon.BOTTOM,
  onIndexChange,
  drawArrows,
}: PagesWithDotsProps) {
  // The carousel and each page must get the same width, or the pages would not line up with the
  // steps between them.
  const { width } = useWindowSize();
  const [currentIndex, setCurrentIndex] = useState(0);
  // Null, undefined and booleans are dropped here, so a page left out by a condition gets no dot
  // and does not count for the arrows.
  const pages = Children.toArray(children);
  // Swipes, dots and arrows all end here, which keeps the state and the owner's view of it
  // together. Pressing the dot of the current page reports the same index once more. The direction
  // that the arrows also send is ignored.
  const goTo = (index: number) => {
    setCurrentIndex(index);
    onIndexChange?.(index);
  };
  // Only the drawing is reversed for dots on top; in the tree they still come after the pages.
  const isOnTop = indicatorPosition === ScrollIndicatorPositon.TOP;
  return (
    <View style={[styles.column, isOnTop && styles.dotsOnTop]}>
      <View>
        <Carousel
          cards={pages}
          cardWidth={width}
          currentIndex={currentIndex}
          onCardIndexChange={goTo}
          ignoreAccessibilityFocus
        >
          {pages.map((page, index) => (
            <View key={index} style={[styles.page, { width }]}>
              {page}
            </View>
          ))}
        </Carousel>
        {drawArrows?.(currentIndex, pages.length, goTo)}
      </View>
      <CarouselScrollIndicator
        data={pages.map(() => ({ order: itemName }))}
        currentIndex={currentIndex}
        onPress={goTo}
        testId="carouselDot"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.M },
  dotsOnTop: { flexDirection: "column-reverse" },
  page: { flexDirection: "row", justifyContent: "center" },
});
