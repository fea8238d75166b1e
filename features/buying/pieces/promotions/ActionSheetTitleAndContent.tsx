import { getFontSize } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import { isAndroid } from "@quarvel/platform/device";
import { HtmlView, orderedListStyles, transformOrderedListsForV5 } from "@quarvel/ui/library/html";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, FontsFamily, LineHeight, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

const WITHOUT_MARGIN = { p: { marginTop: 0, marginBottom: 0 }, li: { marginBottom: 0 } };

interface ActionSheetTitleAndContentProps {
  title?: string;
  /** HTML. */
  content?: string;
}

/** The words of an offer in a sheet of the older look. */
export function ActionSheetTitleAndContent({ title = "", content = "" }: ActionSheetTitleAndContentProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const fontScale = useFontScale();
  const words = {
    color: MEDIUM_EMPHASIS,
    fontFamily: FontsFamily.SANS_REGULAR,
    fontSize: getFontSize(fontScale, FontSize.M),
    lineHeight: getFontSize(fontScale, isAndroid ? LineHeight.M : LineHeight.S),
  };
  return (
    <View style={styles.words}>
      <TextWithStyle
        testID="titleTestId"
        accessibilityRole="header"
        styleName="heading3XlBoldDeprecated"
        text={title.trim()}
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <HtmlView
        html={transformOrderedListsForV5(content)}
        baseStyle={words}
        tagsStyles={WITHOUT_MARGIN}
        classesStyles={orderedListStyles}
      />
    </View>
  );
}

const styles = StyleSheet.create({ words: { gap: Spacing.M } });
