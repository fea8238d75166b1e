/*
 * Lays a previous and a next arrow over a carousel and reports the card to go to, with the
 * direction. The index belongs to the owner, who must pass the new one back. At the first and the
 * last card the arrow that leads nowhere is disabled and changes colour, and both arrows rise
 * together as the header collapses.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import { Direction } from "@quarvel/ui/library/nav-buttons";
import { carouselLeftArrowTestId, carouselRightArrowTestId } from "@quarvel/ui/library/test-ids";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { translate } from "./texts";

/** Of a header that has collapsed; the arrows rise with it. */
export const HEADER_MIN_HEIGHT = 74;

/**
 * Each arrow is measured against its own edge: 0 for the left one, the last index for the right
 * one. With three cards, index 2 gives the right arrow the disabled colour and the left one the
 * enabled colour.
 */
export const getChevronColor = (
  edgeIndex: number,
  cardIndex: number,
  disabledColor: string,
  enabledColor: string,
) => (cardIndex === edgeIndex ? disabledColor : enabledColor);

type NavigationArrowsProps = {
  cardIndex: number;
  cardsLength: number;
  /** Told the card to go to. */
  onPress: (index: number, direction: Direction) => void;
  enabledArrowColor: string;
  disabledArrowColor: string;
  /** How far the header has collapsed, from 0 to 1. */
  animationRange?: number;
  arrowWidth?: number;
  arrowHeight?: number;
};

/** Lies over a carousel and leads to the card on either side. */
export function NavigationArrows({
  cardIndex,
  cardsLength,
  onPress,
  enabledArrowColor,
  disabledArrowColor,
  animationRange = 0,
  arrowWidth,
  arrowHeight,
}: NavigationArrowsProps) {
  // With a single card this is 0, so both arrows are disabled.
  const lastIndex = cardsLength - 1;
  // A size of 0 also falls back to 24.
  const size = { width: arrowWidth || 24, height: arrowHeight || 24 };
  const colorAt = (edge: number) => getChevronColor(edge, cardIndex, disabledArrowColor, enabledArrowColor);
  // The layer itself lets touches through, so the carousel can still be swiped between the arrows.
  // It rises by a third of the header's 74: about 12 at half way, about 25 when fully collapsed.
  return (
    <View
      pointerEvents="box-none"
      style={[styles.layer, { transform: [{ translateY: (-HEADER_MIN_HEIGHT / 3) * animationRange }] }]}
    >
      <Touchable
        testID={carouselLeftArrowTestId}
        accessibilityLabel={translate("carouselArrows.previous")}
        hitSlop={Spacing.S}
        disabled={cardIndex === 0}
        onPress={() => onPress(Math.max(cardIndex - 1, 0), Direction.LEFT)}
      >
        <MyQuarvelIcons.ChevronLeft {...size} color={colorAt(0)} testID={`svg-${carouselLeftArrowTestId}`} />
      </Touchable>
      <Touchable
        testID={carouselRightArrowTestId}
        accessibilityLabel={translate("carouselArrows.next")}
        hitSlop={Spacing.S}
        disabled={cardIndex === lastIndex}
        onPress={() => onPress(cardIndex >= lastIndex ? cardIndex : cardIndex + 1, Direction.RIGHT)}
      >
        <MyQuarvelIcons.ChevronRight
          {...size}
          color={colorAt(lastIndex)}
          testID={`svg-${carouselRightArrowTestId}`}
        />
      </Touchable>
    </View>
  );
}

/**
 * Being absolute, the layer adds nothing to the height of the pages under it.
 */
const styles = StyleSheet.create({
  layer: {
    position: "absolute",
    top: "50%",
    left: 16,
    right: 16,
    flexDirection: "row",
    justifyContent: "space-between",
  },
});
