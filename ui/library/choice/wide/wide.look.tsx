/*
 * Shows two pickers on one sheet, one with text cards and one with menu options, each keeping its
 * own choice. The cards carry no index, selection or handler here, because `WideCardListPicker`
 * adds these to each.
 */
import { MenuOptionsDefault } from "@quarvel/ui/library/choice/menu";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { SelectionTitle } from "./SelectionTitle";
import { TextWideCard } from "./TextWideCard";
import { WideCardListPicker } from "./WideCardListPicker";

/**
 * Text cards have no vertical margin of their own, unlike menu options, so the gap is given here.
 */
const below = { marginBottom: Spacing.S };

export default function WideCardsSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ paddingVertical: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <SelectionTitle text="Where is your gateway?" customStyle={{ padding: Spacing.L }} />
      <WideCardListPicker initialSelection={1}>
        <TextWideCard text="In the living room" customStyle={below} />
        <TextWideCard text="In the basement" customStyle={below} />
        <TextWideCard text="I don't have one yet" customStyle={below} />
      </WideCardListPicker>
      <WideCardListPicker initialSelection={0}>
        <MenuOptionsDefault leftText={{ text: "128 GB" }} rightText={{ text: "$27.78" }} />
        <MenuOptionsDefault leftText={{ text: "256 GB" }} rightText={{ text: "$30.56" }} />
      </WideCardListPicker>
    </View>
  );
}
