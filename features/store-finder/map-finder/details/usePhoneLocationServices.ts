/*
 * Makes up to two rows for the details of a store, one with its address and one with its phone
 * number. Pressing either sends its report first and then opens the map or the phone, without
 * waiting for the outcome.
 */
import { openPhone } from "@quarvel/core/utils/urls";
import { openMap } from "@quarvel/features/map-app";
import {
  type StoreFinderAnalytics,
  type StoreRecord,
  StoreServices,
} from "@quarvel/features/store-finder/names";
import { getFullAddress, getPhone, sendLinkClickAnalytics } from "@quarvel/features/store-finder/records";
import { text } from "../texts";
import type { StoreServiceItemProps } from "./StoreServiceItem";

/** The ways to reach a store. One without a phone has no row for it. */
export function usePhoneLocationServices(
  store: StoreRecord,
  analytics?: StoreFinderAnalytics,
): StoreServiceItemProps[] {
  const { mapItLinkClickAnalyticsV2, callLinkClickAnalyticsV2 } = analytics?.findStoreDetails ?? {};
  // A store without coordinates still shows its address, but the row has no link words.
  const { latLon } = store.storeLocation ?? {};
  const phone = getPhone(store);

  const toTheStore = {
    id: StoreServices.PINPOINT,
    title: getFullAddress(store.storeLocation),
    buttonText: latLon && text("storeDetails.map"),
    // The report is sent with or without coordinates; the map needs them, and takes them as
    // strings.
    onPress() {
      sendLinkClickAnalytics(mapItLinkClickAnalyticsV2);
      if (latLon) void openMap({ latitude: String(latLon.latitude), longitude: String(latLon.longitude) });
    },
  };
  // From here on the phone is known to be there, for the press below as well, as it is a constant.
  if (!phone) return [toTheStore];
  return [
    toTheStore,
    {
      id: StoreServices.PHONE,
      title: phone,
      buttonText: text("storeDetails.call"),
      onPress() {
        sendLinkClickAnalytics(callLinkClickAnalyticsV2);
        void openPhone(phone);
      },
    },
  ];
}
