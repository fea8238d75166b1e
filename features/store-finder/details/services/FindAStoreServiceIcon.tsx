/*
 * Turns the icon name that comes with a store service into an icon component, and draws an empty
 * view for a name it does not know.
 */
import { FindAStoreIconsTypes } from "@quarvel/features/store-finder/names";
import { CarIcon } from "@quarvel/ui/icons/outline-a";
import {
  Message2Icon,
  PersonalDeliveryIcon,
  RetailStoreIcon,
  ShoppingBagIcon,
} from "@quarvel/ui/icons/outline-b";
import { FontSize } from "@quarvel/ui/theme";
import type { ComponentType } from "react";
import { View } from "react-native";
import { servicesListItemTestId } from "../testIds";

/**
 * The keys are the values of FindAStoreIconsTypes, which must equal the icon strings in the
 * service data.
 */
const ICONS: Record<string, ComponentType<{ svgProps?: { height: number } }>> = {
  [FindAStoreIconsTypes.SHOPPING_BAG]: ShoppingBagIcon,
  [FindAStoreIconsTypes.CAR]: CarIcon,
  [FindAStoreIconsTypes.RETAIL_STORE]: RetailStoreIcon,
  [FindAStoreIconsTypes.MESSAGE_TWO]: Message2Icon,
  [FindAStoreIconsTypes.PERSONAL_DELIVERY]: PersonalDeliveryIcon,
};

export function FindAStoreServiceIcon({ itemIconType = "" }: { itemIconType?: string }) {
  // The own-property check keeps inherited names out: a plain lookup of constructor would find
  // Object's and try to render it.
  const Icon = Object.hasOwn(ICONS, itemIconType) ? ICONS[itemIconType] : undefined;
  if (!Icon) return <View testID={servicesListItemTestId.fallback} />;
  return <Icon svgProps={{ height: FontSize.XL }} />;
}
