/*
 * Draws the choice cards on one sheet: plain cards on a light and a dark ground, a row to choose
 * from, and two wide cards. The row keeps its own choice, whereas the wide cards have a fixed
 * `selected` and no press handler, so they show one state each.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { RoundCard } from "./RoundCard";
import { RoundSelectionCard } from "./RoundSelectionCard";
import { SelectionScrollCards } from "./SelectionScrollCards";

const content = (text: string) => <TextWithStyle styleName="bodyMedium" text={text} />;
const wide = { width: "100%", borderWidth: 1.5, borderRadius: 8 } as const;
/**
 * A look's style replaces the kit's, so it has to name width and border itself; "100%" stands in
 * place of the width that follows the font scale. `GRAY_300` is the key of a theme colour, looked
 * up when the card is drawn.
 */
const wideLook = { cardContentCustomStyle: { ...wide, borderColor: "GRAY_300" } };
const selectedWideLook = {
  cardContentCustomStyle: { ...wide, borderColor: "BLUE", backgroundColor: "UTILITY_BLUE" },
};

export default function CardsSheet() {
  const { ALWAYS_COBALT, BACKGROUND } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: BACKGROUND }}>
      <RoundCard title="Data usage">{content("4.2 GB of 10 GB")}</RoundCard>
      <View style={{ padding: Spacing.M, backgroundColor: ALWAYS_COBALT }}>
        <RoundCard hasDarkBackground title="Paused devices">
          {content("Two of nine")}
        </RoundCard>
      </View>
      <SelectionScrollCards
        horizontal
        data={["Phone", "Tablet", "Watch"].map((name) => ({ componentTree: content(name) }))}
      />
      <View>
        <RoundSelectionCard
          index={0}
          selected
          item={{ componentTree: content("Keep my number") }}
          selectedCardProps={selectedWideLook}
        />
        <RoundSelectionCard
          index={1}
          item={{ componentTree: content("Get a new number") }}
          cardProps={wideLook}
        />
      </View>
    </View>
  );
}
