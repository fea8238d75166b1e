/*
 * Draws the cart's title as an accessible header and reports its height to the page after layout.
 * The height is taken from the outer view, so it includes the padding, and it is reported again
 * when the layout changes, as with a larger font.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { text } from "./texts";

/** Of the classic page, above its cards. */
export function CartTitle({ onHeight }: { onHeight: (height: number) => void }) {
  const styles = useStyles();
  return (
    <View style={styles.title} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      <TextWithStyle
        styleName="headingMdBold"
        accessibilityRole="header"
        text={text("fiberCartPage.title")}
        customStyle={styles.text}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  title: { padding: Spacing.M, backgroundColor: colors.FULL_WIDTH_CARD },
  text: { color: colors.HIGH_EMPHASIS },
}));
