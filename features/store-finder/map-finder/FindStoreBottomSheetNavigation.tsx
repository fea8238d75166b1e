/*
 * Gives the bottom sheet a small navigation of its own, from the list of stores to the details of
 * one. Its ref belongs to the finder, so openStore can move the sheet from a marker on the map as
 * well as from a row. The page data is dealt out to the two routes as their initial parameters.
 */
import { useBackHandler } from "@quarvel/core/utils/hooks";
import type { StoreFinderData } from "@quarvel/features/store-finder/names";
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { useAppTheme } from "@quarvel/frame/navigation/root";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { BaseNavigationContainer, NavigationIndependentTree } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { StoreDetailsPage } from "./details/StoreDetailsPage";
import { useFinder } from "./finder";
import { StoreListPage } from "./list/StoreListPage";
import { FindStoreBottomSheetRouteNames as Routes, type SheetRoutes } from "./sheetRoutes";

const Stack = createStackNavigator<SheetRoutes>();

/** Apart from the app's navigation: going back in the sheet leaves the finder open. */
export function FindStoreBottomSheetNavigation({ data }: { data: StoreFinderData }) {
  const { navigationRef } = useFinder();
  const theme = useAppTheme();
  const background = useColors("uiContainersFullWidth");
  // These reach the pages as initialParams, which the library merges with the parameters of a
  // later navigate. That is why openStore can pass the store alone.
  const { analytics, errors, searchStoresInputLabels, storeDetailsLabels, storeListLabels } = data;

  // The library's usual container would take Android's back button from every other page, too.
  useBackHandler(() => {
    // False leaves the press to whoever handles it next, so on the list the back button leads out
    // of the finder. The ref is asked whether it is ready first, as it cannot answer before its
    // container has mounted.
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  });

  return (
    <NavigationIndependentTree>
      <BaseNavigationContainer
        ref={navigationRef}
        theme={{ ...theme, colors: { ...theme.colors, background } }}
      >
        <Stack.Navigator
          initialRouteName={Routes.StoreList}
          screenLayout={pageLayout}
          screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
        >
          <Stack.Screen
            name={Routes.StoreList}
            component={StoreListPage}
            initialParams={{ storeListLabels, errorLabels: errors, searchStoresInputLabels }}
          />
          <Stack.Screen
            name={Routes.StoreDetails}
            component={StoreDetailsPage}
            initialParams={{ storeDetailsLabels, analytics }}
          />
        </Stack.Navigator>
      </BaseNavigationContainer>
    </NavigationIndependentTree>
  );
}
