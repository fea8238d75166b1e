/*
 * Draws the top of the dashboard from labels in the store: a title, the card with the state of
 * call blocking, and the spam alert. It takes no props and keeps no state, so it changes only with
 * the store and the theme's colours.
 */
import { useAppSelector } from "@quarvel/core/store";
import { filterHtmlTags } from "@quarvel/core/utils/pure";
import { msdbTestIds, SpamAlert } from "@quarvel/features/security/pieces";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { CallStateCard } from "@quarvel/features/security/summary";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontsFamily, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

/** The dashboard's head: how call blocking stands, and where it is set. */
export function OverviewCard() {
  const styles = useStyles();
  // The title passes through the tag filter below, while the alert's text is handed to SpamAlert
  // as it stands.
  const { manageSecurityOverviewTitle, spamBlockAlertText } = useAppSelector(selectMsdbLabels);
  return (
    <View testID="msdbHeader" style={styles.head}>
      <TextWithStyle
        testID="title"
        accessibilityRole="header"
        text={filterHtmlTags(manageSecurityOverviewTitle).join("")}
        customStyle={styles.title}
      />
      <CallStateCard customStyle={styles.state} warningCustomStyle={styles.state} />
      <SpamAlert testID={msdbTestIds.spamBlockAlert} label={spamBlockAlertText} />
    </View>
  );
}

/**
 * The state style goes to CallStateCard twice, for its usual look and for its warning, so that
 * both have the same ground and the same distance to the alert below.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  head: { paddingTop: Spacing.L, paddingHorizontal: Spacing.M, gap: Spacing.XS },
  title: { fontFamily: FontsFamily.SANS_BOLD, fontSize: 26, lineHeight: 32, color: colors.HIGH_EMPHASIS },
  state: { marginBottom: 16, backgroundColor: colors.FLOATING_CARD },
}));
