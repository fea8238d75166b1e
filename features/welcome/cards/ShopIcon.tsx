/*
 * Draws a shopping bag centred on a rounded square, in theme colours. The caller chooses only the
 * test id.
 */
import { BorderRadius, IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

/** The shop's bag on a tinted tile. */
export function ShopIcon({ testID }: { testID?: string }) {
  const { iconContainedBackplate: backgroundColor } = useColors();
  // Used for both width and height, so the tile stays square; the bag has its own size.
  const side = IconSize._2XL;
  return (
    <View
      testID={testID}
      style={{
        backgroundColor,
        width: side,
        height: side,
        borderRadius: BorderRadius._12,
        alignItems: "center",
        justifyContent: "center",
      }}
    >
      <MyQuarvelIcons.ShoppingBag colorKey="iconContained" size={IconSize._MD} />
    </View>
  );
}
