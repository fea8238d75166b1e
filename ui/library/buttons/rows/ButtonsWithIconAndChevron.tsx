/*
 * Stacks a list of button descriptions as rows on one rounded card, handing every description on
 * unchanged as the props of its row.
 */
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { ButtonWithIconAndChevron, type ButtonWithIconAndChevronProps } from "./ButtonWithIconAndChevron";

/**
 * Without a list the default empty array applies, and the card is still drawn with no rows in it.
 */
type ButtonsWithIconAndChevronProps = { buttons?: readonly ButtonWithIconAndChevronProps[] };

/** Some rows to choose from, on one card. */
export function ButtonsWithIconAndChevron({ buttons = [] }: ButtonsWithIconAndChevronProps) {
  const { NESTED_CARD_FL_ALT } = useColors();
  return (
    <View style={[styles.group, { backgroundColor: NESTED_CARD_FL_ALT }]}>
      {buttons.map((button, index) => (
        <ButtonWithIconAndChevron key={index} {...button} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: {
    justifyContent: "space-evenly",
    paddingLeft: Spacing.M,
    paddingRight: Spacing.XS,
    borderRadius: BorderRadius.L,
  },
});
