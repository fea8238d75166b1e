/*
 * Supplies sample parameters for opening the store details screen with one made-up store.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

/**
 * A single mappedHours row covers the whole week, so allDaysDifferent is left out and no row is
 * marked as today's.
 */
const store = {
  storeId: "78704-1",
  storeName: "Main Street",
  storeLocation: {
    latLon: { latitude: "30.245", longitude: "-97.765" },
    physicalAddress: { street: "412 Main Street", city: "Austin", state: "TX", postal: "78704" },
  },
  phoneNumber: "5125551000",
  dailyOperatingHours: [{ day: "Monday", opens: "10:00 a.m.", closes: "8:00 p.m." }],
  mappedHours: [{ day: "Monday – Sunday", hours: "10:00 a.m. – 8:00 p.m." }],
  services: [{ icon: "car", title: "Curbside pickup" }],
};

export default [{ screen: "ShopMakeoverStoreDetails", params: { store } }] satisfies ScreenSample[];
