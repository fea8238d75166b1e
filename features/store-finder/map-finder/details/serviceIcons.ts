/*
 * Finds the icon for a service by its id. The icon names are checked against IconName, so a
 * misspelt one does not compile.
 */
import { StoreServices } from "@quarvel/features/store-finder/names";
import type { IconName } from "@quarvel/ui/icons/ds";

/** What a row of a store's details shows before its words. */
const StoreIcons = {
  SHOPPING_BAG: "ShoppingBag",
  CAR: "Car",
  RETAIL_STORE: "RetailStore",
  ENGLISH_SPANISH: "EnglishSpanish",
  PERSONAL_DELIVERY: "PersonalDelivery",
  PINPOINT: "Pinpoint",
  PHONE: "Phone",
  EMPTY: "",
} as const satisfies Record<string, IconName | "">;

/**
 * A service needs an entry here to get an icon; the type admits any string as a key and does not
 * point out one that is missing.
 */
const ICON_OF: Record<string, IconName> = {
  [StoreServices.IN_STORE_SHOPPING]: StoreIcons.SHOPPING_BAG,
  [StoreServices.IN_STORE_PICKUP]: StoreIcons.RETAIL_STORE,
  [StoreServices.CURBSIDE_PICKUP]: StoreIcons.CAR,
  [StoreServices.DELIVERY]: StoreIcons.PERSONAL_DELIVERY,
  [StoreServices.MESSAGE_TWO]: StoreIcons.ENGLISH_SPANISH,
  [StoreServices.PINPOINT]: StoreIcons.PINPOINT,
  [StoreServices.PHONE]: StoreIcons.PHONE,
};

/**
 * No id, or one without an entry, gives the empty name instead of undefined.
 */
export const parseIconName = (serviceId = ""): IconName | "" => ICON_OF[serviceId] ?? StoreIcons.EMPTY;
