/*
 * Shows a line's device above a row of tabs, each of which holds a whole page of its own. All
 * tabs' pages are mounted together and get the same line; the ones not shown are collapsed and put
 * out of reach, so switching doesn't build a page anew. The choice is kept as a page name and
 * matched against the current tabs in each render. The placeholder shares the top area and styles
 * with the card, so the layout holds still when the data comes.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { LinePagePlaceholder, usePageLine } from "@quarvel/features/wireless/line";
import { type PageFooterProps, SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { outOfReach } from "@quarvel/platform/accessibility";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { BackgroundType, CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { text } from "../texts";
import { Masthead, type MastheadData } from "./Masthead";

/**
 * A tab is known by its `pageName`, which serves as React key and as the remembered choice, so it
 * must be unique within the card.
 */
interface DashboardTab {
  /** The page that the tab holds. */
  pageName: string;
  label: string;
  /**
   * Reported when the press changes the tab; without it the switch goes unreported.
   */
  linkClick?: LinkClick;
}

export interface DeviceDetailsData {
  device?: MastheadData;
  /**
   * With a single tab the row is left out, but its page is still shown.
   */
  tabs?: DashboardTab[];
}

/** The line's device, and under it a page for each tab. */
export function WirelessTabsContainerCard({ device, tabs = [] }: DeviceDetailsData) {
  const styles = useStyles();
  const line = usePageLine();
  // Holds the name and not the tab, because fresh data brings new objects and a kept one would no
  // longer equal any of them. It is undefined until the first press.
  const [chosenName, setChosenName] = useState<string>();
  // Falls back to the first tab before a choice and when the chosen page is gone from new data.
  // With no tabs it is undefined, and nothing is drawn below the top area.
  const shown = tabs.find(({ pageName }) => pageName === chosenName) ?? tabs[0];

  function choose(tab: DashboardTab) {
    // A press on the tab that is already open is not a change, so it isn't reported. Both sides
    // come from the same render's list, which makes comparing the objects enough.
    if (tab !== shown && tab.linkClick) AnalyticsManager.sendRNLinkClick(tab.linkClick);
    setChosenName(tab.pageName);
  }

  return (
    <View style={styles.body}>
      <TopArea>{device ? <Masthead {...device} /> : <View style={styles.emptyTop} />}</TopArea>
      {tabs.length > 1 && (
        <View accessibilityRole="tablist" style={styles.tabs}>
          {tabs.map((tab) => (
            <ChoicePressable
              key={tab.pageName}
              kind="tab"
              isOn={tab === shown}
              onPress={() => choose(tab)}
              style={({ pressed }) => [
                styles.tab,
                tab === shown && styles.shownTab,
                pressed && styles.pressed,
              ]}
            >
              <Text
                styleName="bodyBaseMedium"
                text={tab.label}
                customStyle={[styles.label, tab === shown && styles.shownLabel]}
              />
            </ChoicePressable>
          ))}
        </View>
      )}
      {tabs.map((tab) => (
        <View key={tab.pageName} {...outOfReach(tab !== shown)} style={tab !== shown && styles.collapsed}>
          <SkeletonPage
            pageName={tab.pageName}
            pageParams={line}
            scrollEnabled={false}
            firstPageLoader={Placeholder}
            footer={NestedSkeletonRibbonFooter}
            errorTitle={text("wirelessDashboard.tabNotLoaded")}
            errorFooter={ClearOfFooter}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Used by the card and by its placeholder, so both draw the same white band with the same lower
 * edge.
 */
function TopArea({ children }: { children: ReactNode }) {
  const white = useColors("uiRibbonBackgroundWhite");
  return (
    <RibbonContainer
      type={BackgroundType.Solid}
      backgroundColor={white}
      hasTopCap={false}
      topLeftRadius={0}
      mirror
    >
      {children}
    </RibbonContainer>
  );
}

/** The card's own bands, so that they stay where they are when it comes. */
export function DashboardPlaceholder() {
  const styles = useStyles();
  return (
    <>
      <TopArea>
        <View style={styles.mastheadPlace}>
          <LoaderSkeletonElement fixedHeight={120} cornerRadius={BorderRadius._16} shimmer />
        </View>
      </TopArea>
      <View style={[styles.tabs, styles.tabsPlace]} />
      <Placeholder />
    </>
  );
}

/**
 * Stands for a tab's page while it first loads, and for the lower part of the whole card before
 * its data is there.
 */
const Placeholder = () => <LinePagePlaceholder heights={[110, 240]} />;

/**
 * Blank room below a tab's error, as tall as the strip that the nested footer draws.
 */
const ClearOfFooter = () => <View style={{ height: Space._5Xl }} />;

/** Squares off the tab's last band, so that no blue shows where the outer page's footer meets it. */
function NestedSkeletonRibbonFooter({ isLoading }: PageFooterProps) {
  const styles = useStyles();
  // Nothing is drawn while the page loads, as there is no last band to square off yet.
  return isLoading ? null : (
    <View style={styles.footer}>
      <View style={styles.strip} />
    </View>
  );
}

/**
 * The tabs' top margin is reduced by the ribbon's cap, so cap and margin add up to `Space.lg`.
 * `tabsPlace` fixes at 52 the row whose real height comes from tabs of at least 44 plus its
 * padding; change them together. `collapsed` hides a page without unmounting it. `footer` takes no
 * room, and the negative margin of `strip` equals its height, so it lies over the end of the
 * content above.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  body: { backgroundColor: colors.uiRibbonBackgroundBlue },
  emptyTop: { height: Space.xl },
  tabs: {
    flexDirection: "row",
    marginTop: Space.lg - CAP_HEIGHT,
    marginHorizontal: Space.lg,
    marginBottom: Space.xs,
    padding: Space._2Xs,
    borderRadius: BorderRadius._32,
    backgroundColor: colors.uiContainersNested,
  },
  mastheadPlace: { padding: Space.lg },
  tabsPlace: { height: 52 },
  tab: {
    flex: 1,
    minHeight: 44,
    justifyContent: "center",
    padding: Space.xs,
    borderRadius: BorderRadius._32,
  },
  shownTab: { backgroundColor: colors.uiButtonsPrimaryBg },
  pressed: { opacity: Opacity._80 },
  label: { textAlign: "center", color: colors.uiButtonsSecondaryText },
  shownLabel: { color: colors.uiButtonsPrimaryText },
  collapsed: { height: 0, opacity: Opacity.none, overflow: "hidden" },
  footer: { height: 0, overflow: "visible" },
  strip: { height: Space._5Xl, marginTop: -Space._5Xl, backgroundColor: colors.uiRibbonBackgroundGray },
}));
