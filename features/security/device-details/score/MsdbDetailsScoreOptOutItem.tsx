/*
 * Shows a row with a title and a chevron that reports the press and then navigates by the data in
 * optInCta. ScoreSummary and MsdbScoreCard both place it, and both do so only when the title has
 * words.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { MAX_FONT_SIZE_MULTIPLIER } from "@quarvel/core/utils/pure";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { useFontScale } from "@quarvel/platform/appearance";
import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import type { OptInCta } from "../cardData";

/** Leads to what would better the score. */
export function MsdbDetailsScoreOptOutItem({ optInCta }: { optInCta: OptInCta }) {
  const styles = useStyles();
  // The chevron grows in one step with the text: 16 below MAX_FONT_SIZE_MULTIPLIER, 30 from that
  // scale on.
  const height = useFontScale() < MAX_FONT_SIZE_MULTIPLIER ? 16 : 30;

  // The click is reported before the navigation starts; without analyticsLinkClick the row still
  // navigates.
  function follow() {
    if (optInCta.analyticsLinkClick) AnalyticsManager.sendRNLinkClick(optInCta.analyticsLinkClick);
    nativeFlowNavigationHandler.navigate(optInCta);
  }

  return (
    <Touchable onPress={follow} style={styles.row}>
      <TextWithStyle text={optInCta.title} styleName="subtitleMedium" customStyle={styles.title} />
      <MyQuarvelIcons.CustomChevronRight height={height} width={height} colorKey="BLUE" />
    </Touchable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.XS,
    minHeight: 48,
    paddingVertical: Spacing.S,
    borderTopWidth: 1,
    borderTopColor: colors.OUTLINE,
  },
  title: { flexShrink: 1, color: colors.HIGH_EMPHASIS },
}));
