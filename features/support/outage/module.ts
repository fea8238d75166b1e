/*
 * Registers the two outage screens with the app's navigation and declares the parameters they
 * take. Each screen is imported inside `load`, so registering does not pull in its code.
 */
import { registerTexts } from "@quarvel/core/i18n";
import { type OutageArea, OutageScreens } from "@quarvel/features/support/outage-area";
import { register } from "@quarvel/frame/register";

declare module "@quarvel/frame/navigation/screens" {
  // This merges into the shared `Screens` interface, which ties the parameters to the screen
  // names. Both entries allow undefined, so a screen must cope without parameters.
  interface Screens {
    OutageDetails: { accountNumber?: string; outageArea?: OutageArea } | undefined;
    OutageMap: { accountNumber?: string } | undefined;
  }
}

const title = registerTexts({
  en: { outageMapTitle: "Outage map" },
  es: { outageMapTitle: "Mapa de interrupciones" },
});

export const OutageModule = {
  init() {
    register.screen(OutageScreens.OUTAGE_DETAILS, {
      at: "root",
      load: () => import("./details/OutageDetailsScreen"),
      // The sheet reaches the top of the screen, and has the way out.
      header: () => ({ headerShown: false }),
    });
    register.screen(OutageScreens.OUTAGE_MAP, {
      at: ["root", "tabs"],
      load: () => import("./map-view/OutageMapView"),
      header: () => ({
        title: title("outageMapTitle"),
        headerShown: true,
        headerRightShown: false,
        headerBackButtonOptions: { labelVisible: false },
      }),
    });
  },
};
