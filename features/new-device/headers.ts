import { featureFlagsManager } from "@quarvel/core/flags";
import { BuyANewDeviceStackScreenName as Names } from "@quarvel/features/buying/names";
import type { HeaderBuilder, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { title } from "./titles";

export const categoriesScreen = () =>
  featureFlagsManager.getFeatureFlag("SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU")
    ? Names.BUY_A_NEW_DEVICE_CATEGORIES_FS
    : Names.BUY_A_NEW_DEVICE_CATEGORIES;

/** During a sale each step back leads to the categories, and from there out of the flow. */
export function navigateBasedOnSaleEvent() {
  const isSale = featureFlagsManager.getFeatureFlag("SVC_AAL_SALE_EVENT");
  const categories = categoriesScreen();
  if (isSale && rootNavigation.getCurrentRouteName() !== categories)
    return rootNavigation.navigate(categories);
  if (isSale) rootNavigation.popToTop();
  rootNavigation.goBack();
}

const header = (page: "categories" | "catalogue" | "device") => (): HeaderOptions => ({
  title: title(`newDeviceTitles.${page}`),
  headerShown: true,
  canGoBack: true,
  headerBackButtonOptions: { labelVisible: false, onPress: navigateBasedOnSaleEvent },
  headerButtonsOptions: { hideAllButtons: true },
});

export const categoriesHeader = header("categories");
export const deviceHeader = header("device");

/** Over the page that asked for a phone the way back is the usual one. */
export const catalogueHeader: HeaderBuilder<"DeviceSelection"> = ({ route }) => {
  const options = header("catalogue")();
  return route.params?.previousRoute
    ? { ...options, headerBackButtonOptions: { labelVisible: false } }
    : options;
};
