/*
 * Draws one card of a choice as a `RoundCard` whose border colour tells whether it is selected. It
 * holds no state: the owner passes `selected` and acts on `onCardPress`. Its width is 140 at a
 * font scale of 1 and grows with the scale up to the theme's limit.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { useFontScale } from "@quarvel/platform/appearance";
import { Drawable } from "@quarvel/ui/library/text";
import { MAX_FONT_SIZE_MULTIPLIER, Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { RoundCard, type RoundCardProps } from "./RoundCard";

/** How a card looks in one of its states; what it leaves out is the kit's. */
export type SelectionCardLook = Partial<Omit<RoundCardProps, "children">>;

/**
 * The card draws only `componentTree`; the analytics are for the owner to send on a press.
 */
export type SelectionCardItem = { componentTree?: ReactNode; linkClickAnalytics?: LinkClick };

type RoundSelectionCardProps = {
  item?: SelectionCardItem;
  index: number;
  selected?: boolean;
  onCardPress?: () => void;
  cardProps?: SelectionCardLook;
  selectedCardProps?: SelectionCardLook;
  title?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
};

export function RoundSelectionCard({
  item,
  index,
  selected = false,
  onCardPress,
  cardProps,
  selectedCardProps,
  title = "",
  onLayout,
}: RoundSelectionCardProps) {
  // As many letters find room when they are large.
  const width = 140 * Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  // The look is spread last, so a prop it names replaces the one above as a whole. A look with its
  // own `cardContentCustomStyle` thus loses the width, padding and border given here and has to
  // bring what it needs.
  return (
    <View onLayout={onLayout}>
      <RoundCard
        title={title}
        testID={`RoundSelectionCard_${index}`}
        onPress={onCardPress}
        isSelected={selected}
        cardContentCustomStyle={[styles.card, { width, borderColor: selected ? "BLUE" : "GRAY_300" }]}
        containerCustomStyle={styles.container}
        {...(selected ? selectedCardProps : cardProps)}
      >
        <Drawable content={item?.componentTree} />
      </RoundCard>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.XL, borderWidth: 1.5 },
  container: { marginVertical: Spacing.S, marginHorizontal: Spacing.XS },
});
