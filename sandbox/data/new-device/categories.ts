/*
 * Answers the screen on which a shopper chooses between a phone and a tablet. Titles and
 * descriptions pass through the caller's language, and each tile borrows its picture from a device
 * on sale in its category. The links are fixed paths for the handoff to the shop, and only the
 * phone tile can gain a second, native route, when the call's flag allows it.
 */
import { NativeUrl } from "@quarvel/core/types";
import { AgnosticIntent } from "@quarvel/features/buying/names";
import type { DeviceCategories } from "@quarvel/features/new-device";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { linkClick } from "../services/reports";
import { devicePictureUrl, devicesOnSale } from "../shop/catalogue/devices";

/** Tablets are sold on the site. Phones have a page in the app, which newer generations share with upgrades. */
export function deviceCategories(call: GuestCall): DeviceCategories {
  const say = speaking(call);
  // Takes the first device of the category in the order of devicesOnSale, so reordering that list
  // can change the tile's picture. With no device of that category the image is undefined, and the
  // tile is still listed.
  const pictureOf = (category: "phone" | "tablet") => {
    const device = devicesOnSale.find((each) => each.category === category);
    return device && devicePictureUrl(call, device);
  };
  // Each path stands twice in a tile, as handoffUrl and in linkClick; change both together, or the
  // report names another destination than the one opened.
  return {
    title: say("What would you like?", "¿Qué te gustaría?"),
    description: say("It comes with a line of its own.", "Viene con su propia línea."),
    categories: [
      {
        name: "phone",
        title: say("Phone", "Teléfono"),
        description: say("With a new number or your own", "Con número nuevo o el tuyo"),
        image: pictureOf("phone"),
        handoffUrl: "/buy/phones",
        analytics: { linkClick: linkClick("Phone", "/buy/phones") },
        agnostic: call.flags.SVC_ENABLE_AGNOSTIC
          ? {
              url: NativeUrl.CATALOG,
              contextParams: { agnosticIntent: AgnosticIntent.AAL },
              isEligibleForAgnosticNativeFlow: true,
            }
          : undefined,
      },
      {
        name: "tablet",
        title: say("Tablet", "Tableta"),
        description: say("Online wherever you are", "En línea donde estés"),
        image: pictureOf("tablet"),
        handoffUrl: "/buy/tablets",
        analytics: { linkClick: linkClick("Tablet", "/buy/tablets") },
      },
    ],
    pageLoad: {
      friendlyPageName: "myQuarvel Native Wireless Device Categories Pg",
      locationUrl: "/myquarvelapp/virtual/buy/categories",
      pageFunction: "Sales",
      lineOfBusiness: "Wireless",
      flowCode: "DSAAL",
    },
  };
}
