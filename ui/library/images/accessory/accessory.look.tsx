/*
 * Shows the fallback image of each accessory category in a row. The one for "Next-bestselling-SKU"
 * has no drawing and so shows the general bitmap.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { AccessoryCategory } from "./accessoryCategory";
import { FallBackImage } from "./FallBackImage";

export default function AccessorySheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View
      style={{ flexDirection: "row", padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}
    >
      {Object.values(AccessoryCategory).map((category) => (
        <FallBackImage key={category} category={category} />
      ))}
    </View>
  );
}
