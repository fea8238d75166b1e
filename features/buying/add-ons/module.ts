/*
 * Makes both add-ons pages and their cards known to the frame when `init` runs. Pages and cards
 * are handed over as functions with a dynamic import, so their code is loaded when such a function
 * is called and not with this module. Cards are registered by name, most with a placeholder beside
 * them, and a link of the site is led to the newer page.
 */
import { NativeUrl } from "@quarvel/core/types";
import { AddOnCardNames } from "@quarvel/features/buying/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  AalAddonsPdpAccessoriesCardSkeleton,
  AalAddonsPdpDeviceCardSkeleton,
  AalAddonsPdpInsuranceCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { wirelessAddOnsFSOptionsBuilder as header } from "./headers";
import { lineOf as belongsTo, WirelessAddOnsFSCards } from "./names";

/**
 * Each function takes the one component out of its file, since the registry is given components
 * and not modules. Both device cards live in one file, which is loaded once for the two.
 */
const classicCard = {
  accessories: () => import("./classic/AddOnAccessoriesCard").then((file) => file.AddOnAccessoriesCard),
  insurance: () => import("./classic/AddOnInsuranceCard").then((file) => file.AddOnInsuranceCard),
  upgradeDevice: () => import("./classic/AddOnDeviceCards").then((file) => file.AddOnDeviceCard),
  newLineDevice: () => import("./classic/AddOnDeviceCards").then((file) => file.AddOnAllDeviceCard),
  price: () => import("./classic/AddOnPriceCard").then((file) => file.AddOnPriceCard),
};

const newerCard = {
  insurance: () =>
    import("./full-screen/WirelessAddOnsInsuranceCard").then((file) => file.WirelessAddOnsInsuranceCard),
  accessories: () =>
    import("./full-screen/WirelessAddOnsAccessoriesCard").then((file) => file.WirelessAddOnsAccessoriesCard),
  price: () => import("./full-screen/WirelessAddOnsPriceCard").then((file) => file.WirelessAddOnsPriceCard),
};

const loadClassicPage = () => import("./classic/AddOnPage").then((file) => file.AddOnPage);
const loadNewerPage = () =>
  import("./full-screen/WirelessAddOnsFSPage").then((file) => file.WirelessAddOnsFSPage);

/**
 * These are imported directly, since a placeholder has to be there while the code of its card is
 * still loading. Both pages' cards share them.
 */
const Accessories = AalAddonsPdpAccessoriesCardSkeleton;
const Device = AalAddonsPdpDeviceCardSkeleton;
const Insurance = AalAddonsPdpInsuranceCardSkeleton;

export default {
  init() {
    // `belongsTo` is `lineOf`, which tells which line of the cart the params are about. Both `{
    // losgID: "7" }` and `{ context: { losgId: "7" } }` give "7".
    register.screen("AddOnPage", { at: "root", load: loadClassicPage, header, belongsTo });
    register.screen("WirelessAddOnsFSPage", { at: "root", load: loadNewerPage, header, belongsTo });
    urlNavigationHandler.registerUrlNavigationConsumer(
      {
        // The link's fields are passed at the top level, without being wrapped in a `context`;
        // `pageStateOf` and `lineOf` read them from there when no context is given. Missing
        // `pageParams` spread to an empty object.
        onUrlNavigate: ({ pageParams }) => rootNavigation.navigate("WirelessAddOnsFSPage", { ...pageParams }),
      },
      NativeUrl.WIRELESS_ADDONS,
    );

    register.skeletonCard(AddOnCardNames.ADD_ONS_ACCESSORIES_CARD, classicCard.accessories, Accessories);
    register.skeletonCard(AddOnCardNames.ADD_ONS_INSURANCE_CARD, classicCard.insurance, Insurance);
    // The phone has two card names because its details have two sources: this card draws the back
    // end's data, the next one the page's state.
    register.skeletonCard(AddOnCardNames.ADD_ONS_DEVICE_CARD, classicCard.upgradeDevice, Device);
    register.skeletonCard(AddOnCardNames.ADD_ONS_ALL_FLOW_DEVICE_CARD, classicCard.newLineDevice, Device);
    // The price cards are registered without a placeholder, here and for the newer page.
    register.skeletonCard(AddOnCardNames.ADD_ONS_PRICE_CARD, classicCard.price);

    // These names differ from the older ones, so both sets can be registered side by side and a
    // skeleton gets the look whose names it uses.
    const newer = WirelessAddOnsFSCards;
    register.skeletonCard(newer.WIRELESS_ADD_ONS_INSURANCE_CARD, newerCard.insurance, Insurance);
    register.skeletonCard(newer.WIRELESS_ADD_ONS_ACCESSORIES_CARD, newerCard.accessories, Accessories);
    register.skeletonCard(newer.WIRELESS_ADD_ONS_PRICE_CARD, newerCard.price);
  },
};
