export { DeviceTabs, type DeviceTabsProps } from "./DeviceTabs";
export { Tabs, type TabsProps, TabsVariations } from "./Tabs";
export { type Tab, TabType } from "./tab";
export {
  ACTIVE_TAB,
  CHECK_ICON_SIZE,
  CONTENT_WIDTH_LARGE,
  CONTENT_WIDTH_NORMAL,
  checkIconTestID,
  DEVICE_IMAGE_HEIGHT,
  DEVICE_IMAGE_WIDTH,
  HAMBURGER_ICON_SIZE,
  IMAGE_SIZE_64,
  INACTIVE_TAB,
  INSETS_WIDTH,
  MODAL_EXIT_DELAY_MSECS,
  TAB_TEXT_MAX_CHARS,
  TAB_WIDTH,
  TABS_HEIGHT,
} from "./tabsConstants";
export { useTabsScroll } from "./useTabsScroll";
