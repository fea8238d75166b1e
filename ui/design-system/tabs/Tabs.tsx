import { pickVariation } from "@quarvel/ui/design-system/variations";
import { DeviceTabs, type DeviceTabsProps } from "./DeviceTabs";

export const TabsVariations = {
  DEFAULT: "default",
  DEVICE_TABS: "deviceTabs",
  STANDARD_TABS: "standardTabs",
} as const;

const variationsMap = { default: DeviceTabs, deviceTabs: DeviceTabs };

export type TabsProps = DeviceTabsProps & { variation?: string };

/** A strip of tabs. */
export function Tabs(props: TabsProps) {
  const TabsVariation = pickVariation(variationsMap, props.variation, "default");
  return <TabsVariation {...props} />;
}
