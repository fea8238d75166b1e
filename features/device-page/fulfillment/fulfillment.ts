/** How the chosen phone can reach the customer. Days and times are worded by the back end. */
interface Fulfillment {
  deliveryDate?: string;
  pickupStore?: {
    name?: string;
    /** Today's. */
    operatingHours?: { isOpen?: boolean; openTime?: string; closeTime?: string };
  };
}

/**
 * The wording around the data. `toLabel` serves twice: before the address of a delivery, and
 * between the opening and closing time of a store.
 */
interface FulfillmentLabels {
  deliveryLabel?: string;
  toLabel?: string;
  asSoonAsLabel?: string;
  legalForArrival?: string;
  legalForPickup?: string;
  availableForPickup?: string;
  openLabel?: string;
  todayLabel?: string;
  untilLabel?: string;
  tomorrowLabel?: string;
  fromLabel?: string;
  notAvailableInStores?: string;
}

export interface FulfillmentCardData {
  title?: string;
  subtitle?: string;
  disclaimer?: string;
  fulfillment?: Fulfillment;
  labels?: FulfillmentLabels;
  /** Where it would be delivered. */
  address?: string;
  isFulfillmentSameDayDelivery?: boolean;
}

/**
 * Drops undefined and empty parts before joining, so a missing label leaves no double space:
 * "Arrives", undefined, "Friday" becomes "Arrives Friday". With nothing left the result is "".
 */
const sentence = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(" ");

/**
 * `toLabel` is used only together with an address; otherwise the sentence would break off after
 * "to".
 */
export const getDeliveryText = (
  { deliveryDate }: Fulfillment,
  { deliveryLabel, toLabel, asSoonAsLabel }: FulfillmentLabels,
  address?: string,
): string =>
  address
    ? sentence(deliveryLabel, toLabel, address, asSoonAsLabel, deliveryDate)
    : sentence(deliveryLabel, asSoonAsLabel, deliveryDate);

/** "8 p.m." stays on one line. */
const unbroken = (time?: string) => time?.replaceAll(" ", "\u00a0");

/**
 * The less is known of the store, the shorter the text: no store, then a store without hours, then
 * one with hours. A missing `isOpen` counts as closed.
 */
export function getPickupText(data: Fulfillment, labels: FulfillmentLabels): string {
  const { pickupStore } = data;
  if (!pickupStore) return labels.notAvailableInStores ?? "";
  if (!pickupStore.operatingHours) return sentence(labels.availableForPickup, pickupStore.name);
  return pickupStore.operatingHours.isOpen
    ? setOpenNowText(data, labels)
    : setOpeningHoursTextWhenStoreClose(data, labels);
}

const setOpenNowText = ({ pickupStore }: Fulfillment, labels: FulfillmentLabels): string =>
  sentence(
    labels.availableForPickup,
    pickupStore?.name,
    labels.openLabel,
    labels.todayLabel,
    labels.untilLabel,
    unbroken(pickupStore?.operatingHours?.closeTime),
  );

/**
 * The full stop is joined to the name beforehand, because `sentence` would put a space in front of
 * it. "Ready at", "Elm Street", "Open", "tomorrow", "from", "8 a.m.", "to", "8 p.m." becomes
 * "Ready at Elm Street. Open tomorrow from 8 a.m. to 8 p.m."
 */
const setOpeningHoursTextWhenStoreClose = ({ pickupStore }: Fulfillment, labels: FulfillmentLabels): string =>
  sentence(
    labels.availableForPickup,
    `${pickupStore?.name ?? ""}.`,
    labels.openLabel,
    labels.tomorrowLabel,
    labels.fromLabel,
    unbroken(pickupStore?.operatingHours?.openTime),
    labels.toLabel,
    unbroken(pickupStore?.operatingHours?.closeTime),
  );
