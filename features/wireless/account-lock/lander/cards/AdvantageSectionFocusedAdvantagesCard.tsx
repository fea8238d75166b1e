/*
 * Shows a heading and a row of cards that scrolls sideways and stops card by card. The card's
 * width is fixed in proportion to the screen, and both the item's style and the scroll view's
 * snapping are worked out from it. Titles and subtitles come from the data, the icons from this
 * module.
 */
import { Card, CardHeight, CardSize, GraphicShape } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { SCREEN_WIDTH, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Advantage, FocusedAdvantagesData } from "../cardData";
import { wirelessAccountLockTestIds } from "../testIds";

const testIds = wirelessAccountLockTestIds.WAL_ADVANTAGE_SECTION_FOCUSED_ADVANTAGES_CARD;

/**
 * On a screen 390 wide a card takes 312, which leaves 78 for the padding, the gap and the edge of
 * the next card.
 */
const CARD_WIDTH = SCREEN_WIDTH * 0.8;
/**
 * Icons go by position and not by content: the first card gets `MaliciousActor`, the second
 * `FingerId`, and from the third on it is `IdBadge`. Reordered data leaves the icons where they
 * are.
 */
const FIRST_ICONS = ["MaliciousActor", "FingerId"];

export default function AdvantageSectionFocusedAdvantagesCard({ title, data = [] }: FocusedAdvantagesData) {
  const color = useColors("textHeading");
  // The snap interval has to equal the item's width plus the row's `gap`, as card n, counted from
  // 0, lies n such steps from the first. A change to either style without the other would make the
  // row stop between cards.
  return (
    <View style={styles.section}>
      <Text
        accessibilityRole="header"
        styleName="uiHeadingPage"
        text={title}
        customStyle={[styles.title, { color }]}
      />
      {/* The design system's carousel turns whole pages; here the next card peeks in. */}
      <ScrollView
        testID={testIds.carousel}
        horizontal
        role="group"
        aria-label={title}
        tabIndex={0}
        snapToInterval={CARD_WIDTH + Space.md}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {data.map((advantage, index) => (
          <CarouselItem key={index} {...advantage} iconName={FIRST_ICONS[index] ?? "IdBadge"} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The width sits on the wrapper around the card, since the snapping counts on it.
 */
function CarouselItem({ title, subTitle, iconName }: Advantage & { iconName: string }) {
  const colors = useColors();
  return (
    <View testID={testIds.carouselItemWrapper} style={styles.item}>
      <Card
        variation="horizontal"
        size={CardSize.small}
        cardHeight={CardHeight.full}
        graphic={{
          variation: "icon",
          iconName,
          graphicShape: GraphicShape.SQUARE,
          backgroundColor: colors.uiBadgesSecondaryBgActive,
        }}
        content={{
          items: [
            { inputType: "text", styleName: "headingXsMedium", text: title, color: colors.textHeading },
            { inputType: "text", styleName: "bodySmRegular", text: subTitle },
          ],
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.sm, paddingTop: Space.lg },
  title: { marginHorizontal: Space.lg },
  row: { gap: Space.md, paddingHorizontal: Space.lg, paddingVertical: Space._2Xs },
  item: { width: CARD_WIDTH },
});
