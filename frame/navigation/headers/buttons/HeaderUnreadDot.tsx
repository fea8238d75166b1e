import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

/** Tells on a header button that something new waits behind it; goes among the button's `children`. */
export function HeaderUnreadDot({ testID }: { testID?: string }) {
  const backgroundColor = useColors("colorBrandMint");
  return <View testID={testID} style={[styles.dot, { backgroundColor }]} />;
}

const styles = StyleSheet.create({
  dot: {
    position: "absolute",
    top: 9,
    right: 10,
    zIndex: 1,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 2,
    // The ribbon's colour behind the icon, so that the dot seems cut out of it.
    borderColor: "#0272A8",
  },
});
