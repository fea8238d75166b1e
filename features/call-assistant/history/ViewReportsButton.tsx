/*
 * Draws a card-like button that opens the history of all calls and reports the click. The time
 * window is fixed at the first render and passed as the screen's parameters on each press. Label,
 * icon and click report come from the back end's data, and the label has a fallback in the app's
 * own texts.
 */
import { DAYS_IN_HISTORY, getBeforeAndAfterTime } from "@quarvel/features/call-assistant/common";
import { PersonalAssistantScreens } from "@quarvel/features/call-assistant/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Opacity, Spacing, shadow, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { ViewReportsData } from "./records";
import { text } from "./texts";

/** Leads to the last days, as they were when it was first drawn. */
export function ViewReportsButton({ callHistoryData }: { callHistoryData: ViewReportsData }) {
  const { FLOATING_CARD, HIGH_EMPHASIS, NESTED_CARD_STROKE } = useColors();
  const bottom = useBottomPaddingStyle();
  // The initializer runs on mount, and no setter is taken, so each press hands over the same
  // window object. Calling the function directly in the body would compute a window at each
  // render. A newly mounted button gets a new one.
  const [window] = useState(() => getBeforeAndAfterTime(DAYS_IN_HISTORY));

  // Navigation comes first and does not wait for the report. `analytics` is optional, so
  // `reportClick` may be handed undefined.
  function open() {
    rootNavigation.navigate(PersonalAssistantScreens.PERSONAL_ASSISTANT_ALL_CALLS_HISTORY, window);
    reportClick(callHistoryData.analytics?.viewAllReportsLinkClick);
  }

  return (
    <View style={bottom}>
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={({ pressed }) => [
          styles.card,
          { backgroundColor: FLOATING_CARD, borderColor: NESTED_CARD_STROKE },
          pressed && { opacity: Opacity.L },
        ]}
      >
        <SvgUriSupportFallbackMemoized
          uri={callHistoryData.viewReportsIcon}
          width={24}
          height={24}
          fill={HIGH_EMPHASIS}
        />
        <TextWithStyle
          text={callHistoryData.viewAllReports || text("callAssistantHistory.viewAll")}
          styleName="subtitleMedium"
          allowFontScaling={false}
          customStyle={{ color: HIGH_EMPHASIS }}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.XS,
    minHeight: 56,
    marginHorizontal: Spacing.L,
    marginBottom: Spacing.M,
    borderWidth: 1,
    borderRadius: BorderRadius.L,
    ...shadow.sm,
  },
});
