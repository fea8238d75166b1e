/*
 * Draws a section's title and, if the caller passes `onClear`, a button at the end of the same
 * line. The header doesn't know which section it heads: the handler's presence alone decides on
 * the button.
 */
import { translate } from "@quarvel/core/i18n";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { Pressable, View } from "react-native";
import { getSearchFlyoutTestIdByText } from "../testIds";
import { text } from "../texts";

export function SearchSectionHeader({ title, onClear }: { title: string; onClear?: () => void }) {
  const styles = useStyles();
  // The visible word is a generic one, so the button has a fuller spoken label that says what is
  // cleared.
  return (
    <View style={styles.header}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingMdBold"
        text={title}
        testID={getSearchFlyoutTestIdByText(title)}
        customStyle={styles.title}
      />
      {onClear && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text("search.clearHistory")}
          onPress={onClear}
          style={styles.clear}
        >
          <TextWithStyle
            styleName="bodySmMedium"
            text={translate("genericTexts.clearText")}
            customStyle={styles.clearText}
          />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The button's minimum of 44 fits within the header's 48, so it doesn't make the header taller.
 * `flex-end` keeps a short word at the edge of that wider touch area.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: { flexDirection: "row", alignItems: "center", gap: Spacing.S, minHeight: 48, marginTop: Spacing.S },
  title: { flex: 1, color: colors.HIGH_EMPHASIS },
  clear: { minWidth: 44, minHeight: 44, alignItems: "flex-end", justifyContent: "center" },
  clearText: { color: colors.BLUE },
}));
