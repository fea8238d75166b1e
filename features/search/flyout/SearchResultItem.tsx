/*
 * Draws one row of the flyout: a link with the keyword highlighted in its label, an optional
 * category and, for removable rows, a cross at the end. The row holds no state and hands presses
 * back to the list through its two callbacks. The new-search flag changes how the keyword is
 * matched, not what the row contains.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { TextHighlighter } from "@quarvel/ui/library/text-highlighter";
import { getStylesWithColorsHook, Opacity, Spacing } from "@quarvel/ui/theme";
import { Pressable, View } from "react-native";
import { getSearchFlyoutTestIdByText, searchFlyoutTestIds } from "../testIds";
import { text } from "../texts";
import { CrossButton } from "./CrossButton";

interface SearchResultItemProps {
  keyword: string;
  label: string;
  /**
   * An empty string leaves out the whole category part, its introductory words included.
   */
  category: string;
  onItemPress: () => void;
  /** Makes the row removable. */
  onDelete?: () => void;
}

export function SearchResultItem({ keyword, label, category, onItemPress, onDelete }: SearchResultItemProps) {
  const styles = useStyles();
  // Under the flag the highlighter is asked to match the keyword's words separately instead of as
  // one phrase.
  const isNewSearch = useFeatureFlagEnabled("SVC_ENABLE_NEW_SEARCH");
  // The cross stands beside the link rather than inside it, so pressing it removes the row without
  // opening the page, and a screen reader meets two controls. Its spoken label includes the row's
  // own label, which tells the crosses of several rows apart.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="link"
        onPress={onItemPress}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <TextHighlighter
          textToHighlight={label}
          searchWords={keyword}
          matchWordsSeparately={isNewSearch}
          overrideTextStyle={styles.label}
          testID={getSearchFlyoutTestIdByText(label)}
        />
        {category !== "" && (
          <View style={styles.category}>
            <TextWithStyle
              styleName="bodySmRegular"
              text={text("search.incategory")}
              customStyle={styles.quiet}
            />
            <TextWithStyle
              styleName="bodySmMedium"
              text={category}
              testID={searchFlyoutTestIds.internalTextTestId}
              customStyle={styles.quiet}
            />
          </View>
        )}
      </Pressable>
      {onDelete && (
        <CrossButton
          label={text("search.remove", { label })}
          testID={searchFlyoutTestIds.removeItem}
          onPress={onDelete}
        />
      )}
    </View>
  );
}

/**
 * The link takes the width that the cross leaves. Its content wraps, so a category that doesn't
 * fit beside a long label moves to the next line; `baseline` lines up their differing text styles.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", borderTopWidth: 1, borderTopColor: colors.OUTLINE },
  link: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    columnGap: Spacing.XS,
    paddingVertical: Spacing.M,
  },
  pressed: { opacity: Opacity.L },
  label: { flexShrink: 1, color: colors.GRAY_800 },
  category: { flexDirection: "row", gap: Spacing["2XS"] },
  quiet: { color: colors.MEDIUM_EMPHASIS },
}));
