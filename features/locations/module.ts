/*
 * Registers the location feature: its card on the activity dashboard, the full-screen map, the
 * empty screen and the native link that opens the map. Components are given as import functions,
 * so registering alone doesn't load their code. The two screens differ in place and header: the
 * map sits at the root without one, the empty screen in the tabs with one.
 */
import { NativeUrl } from "@quarvel/core/types";
import { ActivityLanderStackScreenName } from "@quarvel/features/activity/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { ActivityDashboardCards } from "@quarvel/frame/pages/card-factory/names";
import { lazyComponent, register } from "@quarvel/frame/register";
import { LOCATION_EXPANDED_SCREEN } from "./names";
import { title } from "./titles";

/**
 * The map screen draws its own back button, also while it loads.
 */
const activityLanderLocationExpanded = (): HeaderOptions => ({
  headerShown: false,
  shouldReplaceHeader: true,
});

export default {
  init() {
    // The skeleton is a named export, so it is picked from its module before lazyComponent gets
    // it.
    register.skeletonCard(
      ActivityDashboardCards.ACTIVITY_FAMILY_LOCATION_CARD,
      () => import("./card/LocationCard"),
      lazyComponent<object>(() => import("./card/LocationRibbon").then((file) => file.LocationCardSkeleton)),
    );
    register.screen(LOCATION_EXPANDED_SCREEN, {
      at: "root",
      load: () => import("./map/ExpandedLocationScreen"),
      header: activityLanderLocationExpanded,
    });
    register.screenLink(NativeUrl.DEVICE_LOCATIONS, LOCATION_EXPANDED_SCREEN);
    register.screen(ActivityLanderStackScreenName.ACTIVITY_EMPTY_LOCATION, {
      at: "tabs",
      load: () => import("./LocationEmptyScreen"),
      // As a function, it looks the title up when the header is asked for, not during init.
      header: () => ({
        title: title("locationTitles.locations"),
        headerShown: true,
        headerBackButtonShown: true,
        headerBackButtonOptions: { labelVisible: false },
        headerRightShown: false,
      }),
    });
  },
};
