/*
 * Draws a row of radio buttons that switch the usage range between the hours, the week and, where
 * allowed, the billing cycles. The range itself lives in the usage context: a press goes through
 * `useChooseRange`, which reports the click and then sets the range, and the row reads back from
 * the same context which button to mark. `useChooseRange` is exported, so a range can also be
 * chosen, with the same report, without this row.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { NetworkUsageTagType, useUsage } from "@quarvel/features/home-network/usage-data";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { NetworkUsageTagsTestId } from "./testIds";
import { useRangeName } from "./useRangeWords";

const { HOURLY, WEEKLY, BILLING_CYCLE } = NetworkUsageTagType;

/**
 * Keys into the `internetUsageDetails` of the analytics content. The `satisfies` makes a range
 * type without a click name a compile error, so DAILY has one although the row offers no button
 * for it.
 */
const CLICKS = {
  HOURLY: "showLast24Hours",
  WEEKLY: "showLast7Days",
  DAILY: "showLast31Days",
  BILLING_CYCLE: "showBillingCycle",
} as const satisfies Record<NetworkUsageTagType, string>;

/** Shows a range, and reports that it was asked for. */
export function useChooseRange(): (usageType: NetworkUsageTagType) => void {
  const { setRange, dataUsageAnalytics } = useUsage();
  return (usageType) => {
    // The details may be absent. The click is then sent with undefined, and the range is set all
    // the same.
    AnalyticsManager.sendRNLinkClick(dataUsageAnalytics?.internetUsageDetails?.[CLICKS[usageType]]);
    setRange({ usageType });
  };
}

/** Bill cycles are counted for the whole home only, and need the room of a page. */
export function NetworkUsageTags({ isCardView }: { isCardView?: boolean }) {
  const styles = useStyles();
  const { usageType, selectedRange, isDeviceSpecific } = useUsage();
  // The flag hook stands first in the condition because it has to run on every render; behind the
  // `&&` it would be skipped for a device or a card, and React would lose count of the hooks.
  const hasCycles =
    useFeatureFlagEnabled("SVC_NETWORK_BILLING_CYCLE_GRAPH") && !isDeviceSpecific && !isCardView;
  const nameOf = useRangeName();
  const choose = useChooseRange();

  return (
    <View role="radiogroup" style={styles.row}>
      {[HOURLY, WEEKLY, ...(hasCycles ? [BILLING_CYCLE] : [])].map((tag) => {
        // A chosen span has a type as well: March 3 to March 5 is WEEKLY, yet it is not the last
        // seven days. So no button is marked while a span is shown.
        const isActive = tag === usageType && !selectedRange;
        return (
          <ChoicePressable
            key={tag}
            kind="radio"
            isOn={isActive}
            testID={NetworkUsageTagsTestId[tag]}
            onPress={() => choose(tag)}
            style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
          >
            <View style={[styles.tag, isActive && styles.active]}>
              <Text
                styleName="bodyXsMedium"
                text={nameOf(tag)}
                customStyle={isActive && styles.activeLabel}
              />
            </View>
          </ChoicePressable>
        );
      })}
    </View>
  );
}

/**
 * The touch area is at least 44 high even where the visible pill is lower. Its vertical padding
 * also parts the lines when the row wraps, which is why only a column gap is set.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: Space.xs },
  touch: { minHeight: 44, paddingVertical: Space._2Xs, justifyContent: "center" },
  pressed: { opacity: Opacity._80 },
  tag: {
    paddingHorizontal: Space.sm,
    paddingVertical: Space.xs,
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  active: { borderColor: colors.uiButtonsPrimaryBg, backgroundColor: colors.uiButtonsPrimaryBg },
  activeLabel: { color: colors.textInverseHeading },
}));
