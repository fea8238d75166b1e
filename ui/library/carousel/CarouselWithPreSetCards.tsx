/*
 * Wraps its children one by one in two nested views and hands them to `Carousel`, which does the
 * scrolling and paging. The outer view sets width, least height and the space around the card; the
 * inner one has the colours, border and shadow. The first look is a constant, the second comes
 * from a hook because it needs the theme's colours, and both are found by the same card type. The
 * caller's styles come last in either view and so win.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { Children } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Carousel, type CarouselProps } from "./Carousel";

/**
 * The values double as keys of `SHAPES` and of the styles below, so a new type needs an entry in
 * both.
 */
export const CardType = {
  FULL_WIDTH: "full_width",
  SMALL: "small",
  LARGE: "large",
  FLOATING: "floating",
} as const;
export type CardType = (typeof CardType)[keyof typeof CardType];

/** A preset card has two parts with a style of their own. */
export const cardStyleType = { container: "container", body: "body" } as const;

export const carouselWithPreSetCardsTestIds = {
  cardContainer: getGeneratedTestID("cardContainer", "CarouselWithPreSetCards"),
  cardBody: getGeneratedTestID("cardBody", "CarouselWithPreSetCards"),
};

type CarouselWithPreSetCardsProps = CarouselProps & {
  cardType?: CardType;
  cardContainerCustomStyle?: StyleProp<ViewStyle>;
  cardBodyContainerCustomStyle?: StyleProp<ViewStyle>;
};

/** A carousel that puts each of its children into a card of the given shape. */
export function CarouselWithPreSetCards({
  cardType = CardType.FLOATING,
  cardContainerCustomStyle,
  cardBodyContainerCustomStyle,
  children,
  ...carousel
}: CarouselWithPreSetCardsProps) {
  const styles = useStyles();
  // A type that is none of the four at run time gets the floating look, while `SHAPES` gives it
  // undefined, which a style list skips.
  const look = styles[cardType] ?? styles.floating;
  return (
    <Carousel {...carousel}>
      {Children.map(children, (child) => (
        <View
          testID={carouselWithPreSetCardsTestIds.cardContainer}
          style={[{ width: carousel.cardWidth }, SHAPES[cardType], cardContainerCustomStyle]}
        >
          <View
            testID={carouselWithPreSetCardsTestIds.cardBody}
            style={[styles.body, look, cardBodyContainerCustomStyle]}
          >
            {child}
          </View>
        </View>
      ))}
    </Carousel>
  );
}

/**
 * Space between cards is padding, which lies inside `cardWidth`. A margin would make the cards
 * wider than the step that the carousel pages by.
 */
const SHAPES: Record<CardType, ViewStyle> = {
  full_width: {},
  small: { minHeight: 160, paddingHorizontal: Spacing["2XS"] },
  large: { minHeight: 320, paddingHorizontal: Spacing.XS },
  floating: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.XS },
};

const useStyles = getStylesWithColorsHook((colors) => {
  const card: ViewStyle = {
    borderWidth: 1,
    borderRadius: BorderRadius.L,
    borderColor: colors.NESTED_CARD_STROKE,
    backgroundColor: colors.FLOATING_CARD,
  };
  return {
    body: { flexGrow: 1, justifyContent: "center" },
    full_width: { backgroundColor: colors.FULL_WIDTH_CARD },
    small: card,
    large: card,
    floating: { ...card, boxShadow: "0px 2px 6px #13232D1A" },
  };
});
