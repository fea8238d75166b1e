/*
 * Puts together the page of one store: header, small map, address and phone, hours and services.
 * The store's record comes whole in the route's params, and each section gets just the parts and
 * labels it shows. The saved state lives in a hook whose flag and toggle go to the header, while
 * one set of coordinates serves both the map and the map link.
 */
import type {
  StoreDetailsAnalytics,
  StoreDetailsLabels,
  StoreRecord,
} from "@quarvel/features/store-finder/names";
import {
  formatPhysicalAddressLines,
  getPhone,
  placeOf,
  useIsPreferredStore,
} from "@quarvel/features/store-finder/records";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { FindAStoreAddressAndPhone } from "./FindAStoreAddressAndPhone";
import { StoreHours } from "./hours/StoreHours";
import { MyStoreHeader } from "./MyStoreHeader";
import { StoreDetailsMap } from "./map/StoreDetailsMap";
import { FindAStoreServicesDetails } from "./services/FindAStoreServicesDetails";

/** Degrees that the small map spans: the streets around the store. */
const MAP_SPAN = 0.008;

export function StoreDetails({ route }: ScreenProps<"ShopMakeoverStoreDetails">) {
  // Labels and analytics may be left out of the params. Empty objects let the sections read each
  // field as undefined, which for the call label, say, means a row without a button.
  const { store, labels = {}, analytics = {} } = route.params;
  return <Details {...{ store, labels, analytics }} />;
}

interface DetailsProps {
  store: StoreRecord;
  labels: StoreDetailsLabels;
  analytics: StoreDetailsAnalytics;
}

function Details({ store, labels, analytics }: DetailsProps) {
  usePageLoad(analytics.pageLoad);
  const { isPreferredStore, togglePreferred } = useIsPreferredStore(store, { findStoreDetails: analytics });
  const place = placeOf(store);
  // A store without a place gives no coordinates, and the address row then drops its map button.
  // Otherwise the point gets the same span both ways, 0.008 degrees.
  const coordinates = place && { ...place, latitudeDelta: MAP_SPAN, longitudeDelta: MAP_SPAN };
  return (
    <Page isFullWidth>
      <MyStoreHeader
        title={store.storeName}
        isSavedStore={isPreferredStore}
        myStoreLabel={labels.myPreferredStore}
        setAsMyStoreLabel={labels.setStore}
        onSaveStorePress={togglePreferred}
      />
      <StoreDetailsMap
        coordinates={coordinates}
        storeFrontImageUrl={store.storeFrontImageUrl}
        mapRuduLabel={labels.mapRuduLabel}
        shopImageRuduLabel={labels.shopImageRuduLabel}
        closeButtonRuduLabel={labels.closeButtonRuduLabel}
      />
      <FindAStoreAddressAndPhone
        coordinates={coordinates}
        physicalAddress={formatPhysicalAddressLines(store.storeLocation?.physicalAddress)}
        phoneNumber={getPhone(store)}
        mapItLabel={labels.mapItLabel}
        callLabel={labels.callLabel}
        analytics={analytics}
      />
      <StoreHours data={store} hoursLabel={labels.hoursLabel} />
      <FindAStoreServicesDetails services={store.services} />
    </Page>
  );
}
