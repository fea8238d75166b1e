/*
 * Lays out samples on one sheet: four capacity options in different states, three colours to
 * choose and two category options, one of them loading. The states are fixed and the press
 * handlers of the capacities do nothing, so a press doesn't change the selection there.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { CategoryMenuOption } from "./CategoryMenuOption";
import { ColorOption } from "./ColorOption";
import { MenuOptionsDefault } from "./MenuOptionsDefault";

/**
 * Replaces the flex of 1 that the right text has by default, so the price gets 1.4 parts of the
 * row's free width to the left text's 1.
 */
const price = { text: "$27.78 a month", customStyle: { flex: 1.4 } };
/**
 * The names serve as React keys and accessibility labels. Order counts: the first is drawn
 * selected and the third looks disabled.
 */
const COLORS = { Midnight: "#13232D", Cloud: "#F3F7F9", Berry: "#C93B7B" };
/**
 * A data URI keeps the picture inside the code, so it needs no network.
 */
const PICTURE =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 48 48'%3E%3Crect x='14' y='4' width='20' height='40' rx='4' fill='%230079B1'/%3E%3C/svg%3E";

export default function MenuSheet() {
  const { BACKGROUND } = useColors();
  // The position also sets the capacity: 128 * 2 ** index gives 128, 256, 512 and 1024 GB.
  const options = [{ isSelected: true }, {}, { visuallyDisabled: true }, { disabled: true }];
  return (
    <View style={{ paddingVertical: Spacing.L, backgroundColor: BACKGROUND }}>
      {options.map((state, index) => (
        <MenuOptionsDefault
          key={index}
          leftText={{ text: `${128 * 2 ** index} GB` }}
          rightText={price}
          menuOptionsProps={{ index, onPress: () => {}, ...state }}
        >
          {index === 0 && <TextWithStyle styleName="legalRegular" text="For 36 months, 0% APR" />}
        </MenuOptionsDefault>
      ))}
      <View style={{ flexDirection: "row", paddingHorizontal: Spacing.M, marginBottom: Spacing.M }}>
        {Object.entries(COLORS).map(([name, color], index) => (
          <ColorOption
            key={name}
            accessibilityLabel={name}
            index={index}
            color={color}
            isSelected={index === 0}
            visuallyDisabled={index === 2}
          />
        ))}
      </View>
      <CategoryMenuOption textProps={{ text: "Phones" }} imageURI={PICTURE} />
      <CategoryMenuOption isLoading />
    </View>
  );
}
