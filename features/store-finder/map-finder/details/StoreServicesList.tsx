/*
 * Lists what a store offers, followed by the ways to reach it, all as the same kind of row. A row
 * is keyed by its id, or by its title if it has none, so these must differ within one store.
 */
import type { StoreFinderAnalytics, StoreRecord } from "@quarvel/features/store-finder/names";
import { View } from "react-native";
import { StoreServiceItem } from "./StoreServiceItem";
import { usePhoneLocationServices } from "./usePhoneLocationServices";

interface StoreServicesListProps {
  store: StoreRecord;
  analytics?: StoreFinderAnalytics;
}

export function StoreServicesList({ store, analytics }: StoreServicesListProps) {
  const waysThere = usePhoneLocationServices(store, analytics);
  return (
    <View>
      {[...(store.services ?? []), ...waysThere].map((service) => (
        <StoreServiceItem key={service.id ?? service.title} {...service} />
      ))}
    </View>
  );
}
