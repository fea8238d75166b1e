/*
 * Draws an icon, looked up by its name, in the middle of a rounded square.
 */
import { BorderRadius, IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";

/** An icon on a soft tint, before a row's words. */
export function IconTile({ name }: { name: string }) {
  // The tint is read at render and added to the fixed styles below, since a static stylesheet
  // cannot follow the current colours.
  const { iconContainedBackplate: backgroundColor } = useColors();
  return (
    <View style={[styles.tile, { backgroundColor }]}>
      <MyQuarvelIconByName name={name} size={IconSize._MD} colorKey="iconContained" />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: IconSize._3XL,
    height: IconSize._3XL,
    borderRadius: BorderRadius._12,
    alignItems: "center",
    justifyContent: "center",
  },
});
