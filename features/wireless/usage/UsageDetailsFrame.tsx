/*
 * Lays out the device page's usage card around a slot for the figures: headings and period above
 * it, the bottom text and an optional link row below. Talk usage follows as a second card of its
 * own. The callers spread their whole card data in, so `figures` arrives here too but is left to
 * them to draw.
 */
import { FloatingCard, followLink, HubText, LinkRow, MarkedText } from "@quarvel/features/wireless/hub-parts";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { Spacing, textStyles } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PhoneIcon } from "./icons";
import { DataUsageCardTestIds as ids } from "./testIds";
import type { UsageDetailsData } from "./usage";

/** All of the device page's usage card but its figures, which each generation draws in its own way. */
export function UsageDetailsFrame({ children, ...card }: UsageDetailsData & { children: ReactNode }) {
  // Read during render because a hook cannot be called in the press handler, where `followLink`
  // needs the value.
  const line = usePageSubject();
  const { moreInfoCTA, talkUsageTitle } = card;
  // `as const` keeps the two names as literal types instead of widening them to `string`.
  const quiet = { styleName: "bodySmRegular", colorKey: "MEDIUM_EMPHASIS" } as const;
  // The talk card appears only for a title that is not empty. `!!` turns an empty string into
  // `false`, since React Native does not accept a bare string outside a text element.
  return (
    <>
      <FloatingCard style={moreInfoCTA && styles.endsInRow}>
        <HubText
          testID={ids.header}
          text={card.header}
          styleName="headingSmMedium"
          accessibilityRole="header"
        />
        <HubText {...quiet} testID={ids.subTitle} text={card.subTitle} />
        <View style={styles.period}>
          <HubText testID={ids.dataTitle} text={card.dataTitle} styleName="bodySmMedium" />
          <HubText {...quiet} testID={ids.dataTimeRangeTitle} text={card.dataTimeRangeTitle} />
        </View>
        {children}
        <UsageBottomSection text={card.bottomText} />
        {moreInfoCTA && (
          <LinkRow
            testID={ids.moreInfoCTA}
            title={moreInfoCTA.title}
            onPress={() => followLink(moreInfoCTA, line)}
          />
        )}
      </FloatingCard>
      {!!talkUsageTitle && (
        <FloatingCard style={styles.talk}>
          <PhoneIcon />
          <HubText
            testID={ids.talkUsageTitle}
            text={talkUsageTitle}
            styleName="bodyMedium"
            customStyle={styles.grows}
          />
        </FloatingCard>
      )}
    </>
  );
}

/**
 * The wrapping view is drawn even without a text, so its margins stay between the figures and
 * whatever ends the card.
 */
const UsageBottomSection = ({ text }: { text?: string }) => (
  <View testID={ids.bottomSection} style={styles.bottom}>
    <MarkedText text={text} markedStyle={textStyles.bodyXsMedium} />
  </View>
);

/**
 * `endsInRow` applies only when there is a link row to end the card; otherwise the card keeps its
 * usual bottom padding.
 */
const styles = StyleSheet.create({
  endsInRow: { paddingBottom: 0 },
  period: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: Spacing.S,
    marginVertical: Spacing.M,
  },
  bottom: { marginVertical: Spacing.S },
  talk: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  grows: { flex: 1 },
});
