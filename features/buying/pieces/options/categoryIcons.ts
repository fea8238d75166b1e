import type { MyQuarvelIcons } from "@quarvel/ui/icons/ds";

type IconName = keyof typeof MyQuarvelIcons;

/** The icon of a device category, by every spelling that the back end has for it. */
export const DEVICE_CATEGORIES_ICON_MAP: Partial<Record<string, IconName>> = {
  phone: "Smartphone",
  tablet: "Tablet",
  tabletpc: "Tablet",
  tablet_or_pc: "Tablet",
  tabletorpc: "Tablet",
  tabletorpclegacy: "Tablet",
  tabletOrPc: "Tablet",
  smartwatch: "Smartwatch",
  hotspotsandmore: "Hotspot",
  hotspots_and_more: "Hotspot",
  hotspotsAndMore: "Hotspot",
};
