/*
 * Shows the placeholder page by itself at a fixed height, with the store, safe area and route
 * supplied by hand instead of by a running app.
 */
import { store } from "@quarvel/core/store";
import { NavigationRouteContext } from "@react-navigation/native";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { NotInAppYet } from "./NotInAppYet";

const insets = { top: 47, right: 0, bottom: 0, left: 0 };

/**
 * The route name must be a key of the tab titles: "Shop" gives the header its word, an unknown
 * name would leave it empty.
 */
export default function NotInAppYetLook() {
  return (
    <Provider store={store}>
      <SafeAreaInsetsContext value={insets}>
        <NavigationRouteContext value={{ key: "shop", name: "Shop" }}>
          <View style={{ height: 780 }}>
            <NotInAppYet tab="shop" />
          </View>
        </NavigationRouteContext>
      </SafeAreaInsetsContext>
    </Provider>
  );
}
