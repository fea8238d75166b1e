/*
 * Keeps which cards are chosen and draws a `RoundSelectionCard` for each item. A press updates the
 * flags through the helper shared with the choice groups, then sends the item's analytics and last
 * tells the owner. The owner is only told and cannot set the choice from outside.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { getInitialSelectedIndexes, setSelectedIndexesArray } from "@quarvel/ui/library/choice/group";
import { useState } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { RoundSelectionCard, type SelectionCardItem, type SelectionCardLook } from "./RoundSelectionCard";

export type SelectionScrollCardsProps = {
  data?: readonly SelectionCardItem[];
  multiSelect?: boolean;
  horizontal?: boolean;
  cardProps?: SelectionCardLook;
  selectedCardProps?: SelectionCardLook;
  customStyle?: StyleProp<ViewStyle>;
  /** Told the chosen card, -1 when none is left; with `multiSelect`, the card that was pressed. */
  onChangeIndex?: (index: number) => void;
};

/** Cards to choose from, in a row that scrolls or one below the other. */
export function SelectionScrollCards({
  data,
  multiSelect = false,
  horizontal = false,
  cardProps,
  selectedCardProps,
  customStyle,
  onChangeIndex,
}: SelectionScrollCardsProps) {
  // Layouts may bring something else than a list at run time; that draws no cards instead of
  // failing in `map`.
  const items = Array.isArray(data) ? (data as readonly SelectionCardItem[]) : [];
  const [chosen, setChosen] = useState<readonly boolean[]>([]);
  const selectedIndexes = getInitialSelectedIndexes(items.length, chosen);

  function press(index: number) {
    setSelectedIndexesArray({
      setSelectedIndexes: setChosen,
      selectedIndex: index,
      selectedIndexes,
      multiSelect,
    });
    // An entry may be null, hence the fallback. The click is sent for a press that takes the
    // choice back, too.
    const { linkClickAnalytics } = items[index] ?? {};
    if (linkClickAnalytics) AnalyticsManager.sendRNLinkClick({ ...linkClickAnalytics });
    // `selectedIndexes` is still that of the last render, from before this press. If card 1 is
    // marked there, pressing it clears it and tells -1; with `multiSelect` it tells 1 either way.
    onChangeIndex?.(!multiSelect && selectedIndexes[index] ? -1 : index);
  }

  const cards = items.map((item, index) => (
    <RoundSelectionCard
      key={index}
      item={item}
      index={index}
      selected={selectedIndexes[index]}
      onCardPress={() => press(index)}
      cardProps={cardProps}
      selectedCardProps={selectedCardProps}
    />
  ));
  if (!horizontal) return <View style={customStyle}>{cards}</View>;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={customStyle}
    >
      {cards}
    </ScrollView>
  );
}
