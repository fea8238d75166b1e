/*
 * Lays out a bottom sheet, measures its parts and animates it between a bar and an open sheet.
 * Layout callbacks feed useDrawerSize, which turns the measured parts into two heights; these go
 * with the row's widths to useDrawerMotion, whose values drive the animated styles. Touches on the
 * grip and the close button go back to the same motion object. The look, the contents and the
 * button come from the caller, so both designs share one behaviour.
 */
import { useOwnWidth } from "@quarvel/core/utils/hooks";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { reportClick, ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useState } from "react";
import {
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { type DerivedValue, useAnimatedStyle } from "react-native-reanimated";
import { text } from "../texts";
import { BroadbandCartCostSummaryCardMode, calculateModalMaxHeight, type DrawerValues } from "./geometry";
import type { BroadbandCartCostSummaryProps } from "./record";
import {
  closedDrawerXButtonID,
  collapsedCostSummaryContentContainerID,
  costSummaryCardViewFooterHeaderContainerID,
  costSummaryFooterContainerID,
  expandedCostSummaryContentContainerID,
  expandedCostSummaryScrollViewID,
} from "./testIds";
import { useCostSummaryCardState } from "./useCostSummaryCardState";
import { useDrawerMotion } from "./useDrawerMotion";

/** What the two designs draw differently. */
interface DrawerLook {
  sheet: ViewStyle;
  handleColor: string;
  title: ReactNode;
  closeIcon: ReactNode;
}

interface CostSummaryDrawerProps extends Pick<BroadbandCartCostSummaryProps, "analytics"> {
  look: DrawerLook;
  /** With large text the prices stand above the button. */
  isStacked?: boolean;
  /**
   * Plain nodes serve for the bar and the button, but the open content is a function, because its
   * parts fade with values that exist only inside this component.
   */
  collapsedContent: ReactNode;
  expandedContent: (values: DerivedValue<DrawerValues>) => ReactNode;
  button: ReactNode;
}

/**
 * Used as the sheet's top padding, as the header's offset, in the measuring of the parts and in
 * the closed height. These have to agree, or the bar would cut off its footer or leave a strip.
 */
const HANDLE_ROOM = Space.md;
const GAP = Space.md;
/**
 * Share of the window's height that the open sheet may take: in a window 800 high it stops at 680,
 * and longer content scrolls.
 */
const LARGEST_SHARE = 0.85;

/** A bar at the page's lower edge that opens into a sheet with all costs. */
export function CostSummaryDrawer(props: CostSummaryDrawerProps) {
  const { look, isStacked = false, collapsedContent, expandedContent, button, analytics } = props;
  const { paddingBottom } = useBottomPaddingStyle();
  const row = useOwnWidth();
  const { parts, collapsedHeight, expandedHeight, contentHeight, setStackedHeight } =
    useDrawerSize(isStacked);
  // Side by side, prices and button split the row: with a row of 336 and a gap of 16, each gets
  // 160. By calculateAnimationValuesOnDrag the open button then grows to twice the half width,
  // 336, while the prices shrink to 0. Stacked, the closed width is already the whole row, so the
  // button keeps its width.
  const motion = useDrawerMotion(
    {
      collapsedHeight,
      expandedHeight,
      halfWidth: row.width / 2,
      collapsedWidth: isStacked ? row.width : (row.width - GAP) / 2,
    },
    (mode) =>
      reportClick(
        mode === BroadbandCartCostSummaryCardMode.EXPANDED ? analytics?.openDrawer : analytics?.closeDrawer,
      ),
  );
  const { values, height, isCollapsed } = motion;
  // One unit of tolerance keeps rounding in the layout from making the list scrollable: content of
  // 300.4 in a room of 300 does not count, content of 320 does.
  const isScrollable = parts.expandedCostSummaryHeight > contentHeight + 1;

  // A height of 0 means nothing has been measured yet. With "auto" the sheet then takes its height
  // from the footer, the one part in the flow, as the grip, header and list are positioned
  // absolutely. A fixed 0 would hide the bar.
  const sheetStyle = useAnimatedStyle(() => ({ height: height.value || "auto" }));
  const handleStyle = useAnimatedStyle(() => ({ width: values.value.topLineWidth }));
  const headerStyle = useAnimatedStyle(() => ({ opacity: values.value.titleOpacity }));
  // The outer view narrows and clips, while the view inside it keeps its full closed width. So the
  // text never wraps anew during the movement, and the footer's measured height stays the same.
  const pricesStyle = useAnimatedStyle(() => ({
    width: values.value.collapsedPriceSummaryWidth,
    opacity: values.value.collapsedTextOpacity,
  }));
  const priceTextStyle = useAnimatedStyle(() => ({
    transform: [{ scale: values.value.collapsedTextScale }],
  }));
  const buttonStyle = useAnimatedStyle(() => ({ width: values.value.buttonWidth }));

  // Later siblings lie above earlier ones, so the grip is at the bottom and spans the whole sheet.
  // The parts over it let touches through with "none" or "box-none" wherever they have nothing to
  // press, which makes a drag on the prices reach the grip. Removing one of these settings blocks
  // the drag there.
  return (
    <>
      {/* The page ends above the bar, and runs on under its round corners. */}
      <ScreenFooter style={{ height: Math.max(0, collapsedHeight - BorderRadius._24) }} />
      <View pointerEvents="box-none" style={styles.place}>
        <Animated.View testID={costSummaryFooterContainerID} style={[styles.sheet, look.sheet, sheetStyle]}>
          <GestureDetector gesture={motion.drag}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={text("broadbandCart.allCosts")}
              aria-expanded={!isCollapsed}
              onPressIn={motion.touch}
              onPress={motion.tap}
              style={styles.grip}
            >
              <Animated.View style={[styles.handle, { backgroundColor: look.handleColor }, handleStyle]} />
            </Pressable>
          </GestureDetector>

          <Animated.View
            testID={costSummaryCardViewFooterHeaderContainerID}
            pointerEvents={isCollapsed ? "none" : "box-none"}
            {...hiddenWhile(isCollapsed)}
            onLayout={parts.editHeaderHeight}
            style={[styles.header, headerStyle]}
          >
            <View pointerEvents="none" style={styles.title}>
              {look.title}
            </View>
            <Pressable
              testID={closedDrawerXButtonID}
              accessibilityRole="button"
              accessibilityLabel={text("broadbandCart.close")}
              disabled={isCollapsed}
              onPress={motion.collapse}
              style={styles.close}
            >
              {look.closeIcon}
            </Pressable>
          </Animated.View>

          <ScrollView
            testID={expandedCostSummaryScrollViewID}
            // Where there is nothing to scroll, a drag on the prices moves the sheet.
            pointerEvents={isCollapsed || !isScrollable ? "none" : "auto"}
            {...hiddenWhile(isCollapsed)}
            nestedScrollEnabled
            style={[styles.content, { top: parts.headerHeight, height: contentHeight }]}
          >
            <View
              testID={expandedCostSummaryContentContainerID}
              onLayout={parts.onExpandedCostSummaryHeightChange}
              style={styles.inset}
            >
              {expandedContent(values)}
            </View>
          </ScrollView>

          <View
            testID={collapsedCostSummaryContentContainerID}
            pointerEvents="box-none"
            onLayout={parts.onCollapsedCostSummaryHeightChange}
            style={[styles.footer, { paddingBottom: paddingBottom + Space.md }]}
          >
            <View
              ref={row.view}
              onLayout={row.onLayout}
              pointerEvents="box-none"
              style={isStacked ? styles.stacked : styles.sideBySide}
            >
              <Animated.View
                pointerEvents="none"
                {...hiddenWhile(!isCollapsed)}
                onLayout={
                  isStacked ? ({ nativeEvent }) => setStackedHeight(nativeEvent.layout.height) : undefined
                }
                style={[styles.prices, pricesStyle]}
              >
                <Animated.View
                  style={[{ width: isStacked ? row.width : (row.width - GAP) / 2 }, priceTextStyle]}
                >
                  {collapsedContent}
                </Animated.View>
              </Animated.View>
              <Animated.View style={buttonStyle}>{button}</Animated.View>
            </View>
          </View>
        </Animated.View>
      </View>
    </>
  );
}

/** For parts that are there while they cannot be seen. */
const hiddenWhile = (isHidden: boolean): ViewProps => ({
  "aria-hidden": isHidden,
  importantForAccessibility: isHidden ? "no-hide-descendants" : "auto",
});

/** The sheet's two heights, as its parts ask for them. */
function useDrawerSize(isStacked: boolean) {
  const window = useWindowDimensions();
  const parts = useCostSummaryCardState(HANDLE_ROOM);
  // Set only in the stacked layout; side by side it stays 0 and the whole footer counts.
  const [stackedHeight, setStackedHeight] = useState(0);
  const footer = parts.collapsedCostSummaryHeight;
  // Prices above the button leave their room to the open sheet's content.
  const openFooter = isStacked ? footer - stackedHeight : footer;
  // With a header of 60, content of 400 and a stacked footer of 120 that holds prices of 50, the
  // open footer is 70 and the sheet wants 530. In a window 800 high that fits, and the content
  // gets its 400. Content of 600 would want 730, is held at 680, and scrolls within 550.
  const wanted = calculateModalMaxHeight(parts.headerHeight, parts.expandedCostSummaryHeight, openFooter);
  const largest = window.height * LARGEST_SHARE;
  // An unmeasured footer gives 0 and not the handle's room alone, so no false closed height gets
  // out before the first layout.
  const collapsedHeight = footer && footer + HANDLE_ROOM;
  const expandedHeight = wanted === "auto" ? largest : Math.min(wanted, largest);
  // The open sheet is never lower than the bar, and the content's room never negative, even in a
  // very low window.
  return {
    parts,
    setStackedHeight,
    collapsedHeight,
    expandedHeight: Math.max(expandedHeight, collapsedHeight),
    contentHeight: Math.max(0, expandedHeight - parts.headerHeight - openFooter),
  };
}

/**
 * The sheet aligns its footer to its lower edge and hides what overflows, so the header and the
 * list, which are laid out at full size even when closed, come into view as the height grows.
 */
const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, zIndex: 2, justifyContent: "flex-end" },
  sheet: { width: "100%", overflow: "hidden", paddingTop: HANDLE_ROOM, justifyContent: "flex-end" },
  grip: { ...StyleSheet.absoluteFill, alignItems: "center", paddingTop: Space.xs },
  handle: { height: 5, borderRadius: BorderRadius.full },
  header: {
    position: "absolute",
    top: HANDLE_ROOM,
    left: 0,
    right: 0,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: Space.lg,
    paddingRight: Space.sm,
    paddingVertical: Space._2Xs,
  },
  title: { flex: 1 },
  close: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  content: { position: "absolute", left: 0, right: 0 },
  inset: { paddingHorizontal: Space.lg, paddingVertical: Space.xs },
  footer: { paddingHorizontal: Space.lg, paddingTop: Space.xs },
  sideBySide: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  stacked: { gap: Space.sm },
  prices: { overflow: "hidden" },
});
