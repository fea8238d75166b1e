/*
 * Stands in for a card with a centred spinner inside the same kind of framed box. A caller that
 * knows the height of the real card passes it in; without one, the box is as tall as the spinner
 * and its padding.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

/** A card that is being fetched. Given the height of what it stands for, the page does not jump. */
export function DefaultCardLoader({ height }: { height?: number }) {
  // Space.md comes off a given height before it is applied. With no height the second style is
  // false, which React Native ignores.
  const styles = useStyles();
  return (
    <View style={[styles.card, height !== undefined && { height: height - Space.md }]}>
      <LoadingIndicator variation="spinner" size={IconSize._LG} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook(({ uiContainersNested, uiContainersStroke }) => ({
  card: {
    alignItems: "center",
    justifyContent: "center",
    padding: Space.md,
    marginHorizontal: Space.lg,
    marginVertical: Space.xs,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: uiContainersStroke,
    backgroundColor: uiContainersNested,
    ...BoxShadow.shadowSm,
  },
}));
