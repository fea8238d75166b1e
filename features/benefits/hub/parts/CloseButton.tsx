/*
 * Draws a round button that goes back through the root navigation, so a screen can place it
 * without passing any props. It is positioned absolutely and has to come after the scrolling
 * content in its parent, since later siblings are drawn on top.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { text } from "../texts";

/**
 * Width and height alike; half of it, 22, is the corner radius that makes the square a disc.
 */
const SIZE = 44;

/** In a modal's top left corner, on a disc that shows on any picture and over the scrolling content. */
export function CloseButton() {
  // The top inset is added to the offset to keep the button below the status bar or a notch.
  const { top } = useSafeAreaInsets();
  const { ALWAYS_WHITE, ALWAYS_GRAY_800 } = useColors();
  return (
    <Touchable
      accessibilityLabel={text("benefitsHub.close")}
      onPress={() => rootNavigation.goBack()}
      style={[styles.button, { top: top + Spacing.XS + Spacing["3XS"], backgroundColor: ALWAYS_GRAY_800 }]}
    >
      <MyQuarvelIcons.Close size={Spacing.L} color={ALWAYS_WHITE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    left: Spacing.S,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
