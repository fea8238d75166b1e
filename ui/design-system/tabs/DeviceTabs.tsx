/*
 * Draws a menu button, a scrolling row of equally wide tabs and a sheet that lists the same tabs.
 * The owner holds the active index; one hook receives it with the owner's callbacks and hands back
 * the handlers for the button, the row and the sheet. Tapping a tab and picking one in the sheet
 * therefore both go through that hook. A device tab also carries a picture.
 */
import { truncateWithEllipsis } from "@quarvel/ui/design-system/chip";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, svgIcon } from "@quarvel/ui/icons/ds";
import { outlines } from "@quarvel/ui/icons/outlines";
import { glyphDrawing } from "@quarvel/ui/icons/picture";
import { useCallback } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { TabsSheet } from "./TabsSheet";
import { type Tab, TabType } from "./tab";
import {
  ACTIVE_TAB,
  CONTENT_WIDTH_LARGE,
  CONTENT_WIDTH_NORMAL,
  DEVICE_IMAGE_HEIGHT,
  DEVICE_IMAGE_WIDTH,
  HAMBURGER_ICON_SIZE,
  INACTIVE_TAB,
  INSETS_WIDTH,
  TAB_TEXT_MAX_CHARS,
  TAB_WIDTH,
  TABS_HEIGHT,
} from "./tabsConstants";
import { translate } from "./texts";
import { useTabsScroll } from "./useTabsScroll";

/**
 * Without an activeIndex no tab is drawn as active.
 */
export type DeviceTabsProps = {
  /**
   * The ids serve as React keys and must differ; the position in this list is the index that
   * activeIndex refers to.
   */
  tabs: readonly Tab[];
  /** The owner holds it and changes it in `onTabSelect`. */
  activeIndex?: number;
  onTabSelect: (tab: Tab, index: number) => void;
  /** Opens and closes the sheet with all tabs from outside. */
  bottomSheetVisible?: boolean;
  onHamburgerPress?: () => void;
  onCloseBottomSheet?: () => void;
  testID?: string;
};

const HamburgerIcon = svgIcon(glyphDrawing(outlines.list, { canvas: HAMBURGER_ICON_SIZE }));

/** Between the content's width and the tab's. */
const TAB_MARGIN = TAB_WIDTH - CONTENT_WIDTH_NORMAL;

/** Tabs in a row that scrolls; a button opens a sheet with all of them. */
export function DeviceTabs({
  tabs,
  activeIndex,
  onTabSelect,
  bottomSheetVisible,
  onHamburgerPress,
  onCloseBottomSheet,
  testID,
}: DeviceTabsProps) {
  const styles = useStyles();
  // At normal text size this is exactly TAB_WIDTH. Large text adds the difference between the two
  // content widths, and the margin stays the same.
  const tabWidth = TAB_MARGIN + (useIsTextLarge() ? CONTENT_WIDTH_LARGE : CONTENT_WIDTH_NORMAL);
  // Tab 3 begins at three tab widths. This holds because the tabs share one width and the row has
  // no gap or padding; adding either to the styles means changing this sum too. useCallback keeps
  // the function the same until the width changes.
  const getTabOffset = useCallback((index: number) => index * tabWidth, [tabWidth]);
  // The sheet's visibility is read from what this returns, not from the bottomSheetVisible prop
  // directly, because the menu button here has a part in it as well as the owner.
  const strip = useTabsScroll<Tab>(
    activeIndex,
    getTabOffset,
    onTabSelect,
    bottomSheetVisible,
    onHamburgerPress,
    onCloseBottomSheet,
  );

  return (
    <View testID={testID} style={styles.strip}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate("tabs.showAll")}
        onPress={strip.handleHamburgerPress}
        style={({ pressed }) => [styles.menu, pressed && styles.pressed]}
      >
        <HamburgerIcon size={HAMBURGER_ICON_SIZE} colorKey="iconLink" />
      </Pressable>
      <ScrollView
        ref={strip.scrollRef}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        <View accessibilityRole="tablist" style={styles.tabs}>
          {tabs.map((tab, index) => (
            <DeviceTab
              key={tab.id}
              tab={tab}
              width={tabWidth}
              isActive={index === activeIndex}
              onPress={() => strip.handleTabPress(index, tab)}
            />
          ))}
        </View>
      </ScrollView>
      <TabsSheet
        isVisible={strip.isBottomSheetVisible}
        title={translate("tabs.choose")}
        tabs={tabs}
        activeIndex={activeIndex}
        onSelect={strip.handleSelectItem}
        onClose={strip.handleCloseBottomSheet}
      />
    </View>
  );
}

type DeviceTabProps = { tab: Tab; width: number; isActive: boolean; onPress: () => void };

/**
 * The width comes from the parent, which also computes the scroll offsets from it; a tab that
 * sized itself to its label would no longer match them.
 */
function DeviceTab({ tab, width, isActive, onPress }: DeviceTabProps) {
  const styles = useStyles();
  const isDevice = tab.type === TabType.DEVICE;
  // Handed to RemoteImage as the fallback for a device's image, which includes tabs that have no
  // imageUrl.
  const picture = (
    <MyQuarvelIcons.Smartphone size={DEVICE_IMAGE_HEIGHT} colorKey="iconNeutralSubtle" style={styles.icon} />
  );
  // Later styles win, so the active style replaces the height and the bottom border of the plain
  // tab. The label is cut to TAB_TEXT_MAX_CHARS for the eye, while the text's accessibility label
  // keeps it whole.
  return (
    <ChoicePressable
      kind="tab"
      isOn={isActive}
      accessibilityLabel={tab.accessibilityLabel}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tab,
        { width },
        isActive && styles.activeTab,
        pressed && styles.pressed,
      ]}
    >
      {isDevice && (
        <RemoteImage uri={tab.imageUrl ?? ""} fallback={picture} resizeMode="contain" style={styles.device} />
      )}
      <Text
        text={truncateWithEllipsis(tab.label, TAB_TEXT_MAX_CHARS)}
        accessibilityLabel={tab.label}
        styleName={isActive ? "subtitleSmBold" : "subtitleSmMedium"}
        numberOfLines={2}
        maxFontSizeMultiplier={1.5}
        customStyle={[styles.label, isActive && styles.activeLabel]}
      />
    </ChoicePressable>
  );
}

/**
 * The row aligns its tabs at the bottom, so tabs of different heights share a lower edge. Half of
 * INSETS_WIDTH on each side leaves the tab's width less INSETS_WIDTH for the content. When space
 * runs short the label shrinks and the fallback icon keeps its size.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  strip: { flexDirection: "row", height: TABS_HEIGHT, backgroundColor: colors.uiRibbonBackgroundGray },
  menu: { width: TABS_HEIGHT, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: Opacity._80 },
  tabs: { flexDirection: "row", alignItems: "flex-end" },
  tab: {
    height: INACTIVE_TAB,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Space.xs,
    paddingHorizontal: INSETS_WIDTH / 2,
    borderBottomWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  activeTab: {
    height: ACTIVE_TAB,
    borderBottomWidth: BorderWidth.none,
    borderTopLeftRadius: BorderRadius._16,
    borderTopRightRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersFullWidth,
  },
  device: { width: DEVICE_IMAGE_WIDTH, height: DEVICE_IMAGE_HEIGHT },
  icon: { flexShrink: 0 },
  label: { flexShrink: 1, color: colors.textBodySubtle },
  activeLabel: { color: colors.textHeading },
}));
