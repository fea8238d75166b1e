/*
 * Shows usage as a card with two lines of heading, a cluster of bubbles and an optional link row.
 * The outer component decides whether there is anything to show; the content component holds which
 * bubble is expanded, hands it to the cluster and gets taps back through the setter. The heading
 * lines fade in by themselves, apart from the bubbles' own movement.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { RoundCard } from "@quarvel/ui/library/choice/cards";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import {
  Durations,
  FontSize,
  getStylesWithColorsHook,
  LineHeight,
  Spacing,
  useColors,
} from "@quarvel/ui/theme";
import { type ReactNode, useEffect, useState } from "react";
import { View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { BubbleCluster } from "./BubbleCluster";
import type { BubbleKind, UsageBubble } from "./bubbles";
import { WirelessDataUsageWidgetTestIds as testIds } from "./testIds";

const DELAY_HEADER_MS = 0;
/**
 * The second line starts 50 ms after the first, so the two arrive in turn.
 */
const DELAY_SUB_HEADER_MS = 50;

/**
 * Keyed by bubble kind, because the cluster looks up each test id that way.
 */
const BUBBLE_TEST_IDS = {
  mobileData: testIds.mobileDataBubble,
  textMessages: testIds.textMessageBubble,
  hotspot: testIds.hotSpotDataBubble,
};

interface UsageLink {
  label: string;
  cta: NativeFlowRequest;
  linkClick?: LinkClick;
}

/**
 * Every field may be missing: without bubbles the cluster gets an empty list and draws nothing,
 * and without a link the bottom row is left out.
 */
export interface WirelessUsageData {
  header?: string;
  subHeader?: string;
  bubbles?: UsageBubble[];
  link?: UsageLink;
}

/** What a line has used in this bill cycle. */
export default function WirelessDataUsageWidget({ data }: CmsCard<WirelessUsageData>) {
  const styles = useStyles();
  const isEnabled = useFeatureFlagEnabled("SVC_WIRELESS_DATA_USAGE_WIDGET");
  // Stands after the hooks, since React needs the same hooks to run on each render, whatever the
  // flag or the data say.
  if (!isEnabled || !data) return null;
  return (
    <RoundCard containerCustomStyle={styles.place} cardContentCustomStyle={styles.card}>
      <WirelessDataUsageContent {...data} />
    </RoundCard>
  );
}

function WirelessDataUsageContent({ header, subHeader, bubbles = [], link }: WirelessUsageData) {
  const styles = useStyles();
  // Undefined means that no bubble is expanded, as at the start. The choice outlasts new data
  // while the card stays mounted, and is lost when the flag or missing data takes the content
  // away.
  const [expandedKind, setExpandedKind] = useState<BubbleKind>();
  return (
    <>
      <Arriving delayMs={DELAY_HEADER_MS}>
        <TextWithStyle
          testID={testIds.header}
          accessibilityRole="header"
          styleName="bodyLgMedium"
          maxFontSizeMultiplier={1.5}
          customStyle={styles.header}
          text={header}
        />
      </Arriving>
      <Arriving delayMs={DELAY_SUB_HEADER_MS}>
        <TextWithStyle
          testID={testIds.subHeader}
          styleName="bodyRegular"
          customStyle={styles.subHeader}
          text={subHeader}
        />
      </Arriving>
      <View style={styles.cluster}>
        <BubbleCluster
          testID={testIds.bubbleCluster}
          testIds={BUBBLE_TEST_IDS}
          bubbles={bubbles}
          expandedKind={expandedKind}
          onExpand={setExpandedKind}
        />
      </View>
      {link && <WirelessDataUsageNavRow {...link} />}
    </>
  );
}

/**
 * Fades its children in and lets them grow to full size, once after mounting. New text does not
 * start it again, because the effect depends only on the delay and the shared value.
 */
function Arriving({ delayMs, children }: { delayMs: number; children: ReactNode }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withDelay(delayMs, withTiming(1, { duration: Durations.M }));
  }, [delayMs, progress]);
  // Halfway through, the opacity is 0.5 and the scale 0.95 + 0.025 = 0.975.
  const arriving = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ scale: 0.95 + 0.05 * progress.value }],
  }));
  return <Animated.View style={arriving}>{children}</Animated.View>;
}

function WirelessDataUsageNavRow({ label, cta, linkClick }: UsageLink) {
  const styles = useStyles();
  const { BLUE } = useColors();

  // The click is reported first, so the report is already under way when the navigation leaves
  // this screen. A link without linkClick passes undefined to it.
  function open() {
    reportClick(linkClick);
    nativeFlowNavigationHandler.navigate(cta);
  }

  // The label takes all the free width, which keeps the chevron at the far end of the row.
  return (
    <Touchable testID={testIds.bottomNav} onPress={open} style={styles.navRow}>
      <TextWithStyle styleName="bodyMedium" customStyle={styles.navLabel} text={label} />
      <MyQuarvelIcons.ChevronRight color={BLUE} size={Spacing.L} />
    </Touchable>
  );
}

/**
 * The card gives up its side and bottom padding so that the link row and its top border reach the
 * edges. The heading lines and the cluster therefore bring side margins of their own, and anything
 * added beside them needs the same.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { marginHorizontal: Spacing.L, marginVertical: Spacing.S / 2 },
  card: { paddingHorizontal: 0, paddingBottom: 0 },
  header: {
    fontSize: FontSize["3XL"],
    lineHeight: LineHeight.XL,
    color: colors.HIGH_EMPHASIS,
    marginHorizontal: Spacing.M,
  },
  subHeader: { lineHeight: LineHeight.L, color: colors.MEDIUM_EMPHASIS, marginHorizontal: Spacing.M },
  cluster: { marginHorizontal: Spacing.S, marginVertical: Spacing.XS },
  navRow: {
    flexDirection: "row",
    alignItems: "center",
    padding: Spacing.M,
    borderTopWidth: 1,
    borderTopColor: colors.OUTLINE,
  },
  navLabel: { flex: 1, color: colors.HIGH_EMPHASIS },
}));
