/*
 * Chooses a tile's looks: an icon by service id and a gradient by name.
 */
import { BaseColor } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import type { ComponentType } from "react";
import type { shopLanderV2CombinedServicesId } from "./combinedServices";

/**
 * The satisfies check demands an icon for each service id, while the map's string keys allow a
 * lookup with any id.
 */
const fallbackIconById = new Map<string, ComponentType<{ size: number }>>(
  Object.entries({
    BundleNSave: MyQuarvelPictograms.Devices2,
    InternetPlans: MyQuarvelIcons.Wifi,
    WirelessPlans: MyQuarvelIcons.PhonePlans,
    AddOns: MyQuarvelIcons.HighMeter,
    BringYourDevice: MyQuarvelIcons.CallPull,
    PhoneNDevices: MyQuarvelIcons.Smartphone,
    Accessories: MyQuarvelPictograms.Earbuds,
  } satisfies Record<shopLanderV2CombinedServicesId, unknown>),
);

/**
 * Unknown ids get the general Devices icon.
 */
export function getFallbackIcon(id: string, size: number) {
  const Icon = fallbackIconById.get(id) ?? MyQuarvelIcons.Devices;
  return <Icon size={size} />;
}

const ON_GRADIENT = ["phoneanddevices", "accessories"];

/**
 * Case and spaces don't count: "Phone and Devices" becomes "phoneanddevices" and gets the
 * gradient. A missing name gets none.
 */
export function getCombinedServicesGradientColors(name = ""): string[] | undefined {
  const key = name.toLowerCase().replace(/[\s&]/g, "");
  return ON_GRADIENT.includes(key) ? [BaseColor.fixedBrandBlue000, BaseColor.fixedBrandBlue200] : undefined;
}
