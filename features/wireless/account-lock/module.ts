/*
 * Registers the account lock with the app: a native link, two root screens and the cards of the
 * lander page. `init` only hands over names and functions; the screens, cards and link handler are
 * imported when those functions are called. The lander's loader also prepares its cards, so the
 * page does not open ahead of them.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/tab-titles";
import { NativeUrl } from "@quarvel/core/types";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { templateRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { register } from "@quarvel/frame/register";
import {
  WirelessAccountLockCardNames as Cards,
  WalStackScreenName,
  WirelessAccountLockStackScreenName,
} from "./names";

const walOptionsBuilder = (): HeaderOptions => ({
  title: translate("headerTitles.ZidaRuduWirelessLander"),
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});

/**
 * Handed over as a function, so the flag is read when the header is built and not when `init`
 * runs.
 */
const zidaRuduWalOptionsBuilder = (): HeaderOptions => ({
  title: translate("headerTitles.ZidaRuduWirelessLander"),
  headerShown: true,
  // The ribbon brings its own ground; the older header's dark title would be lost on the page's top.
  headerTransparent: featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER"),
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});

/**
 * The swipe card has a name but no component here: the lander's hook reads its data, and the page
 * draws it in the foot, outside the page builder.
 */
function initCards() {
  register.pageBuilderCard(Cards.TOP_SECTION_TITLE_CARD, () => import("./lander/cards/TopSectionTitleCard"));
  register.pageBuilderCard(
    Cards.ADVANTAGE_SECTION_FOCUSED_ADVANTAGES_CARD,
    () => import("./lander/cards/AdvantageSectionFocusedAdvantagesCard"),
  );
  register.pageBuilderCard(
    Cards.ADVANTAGE_SECTION_LIST_ADVANTAGES_CARD,
    () => import("./lander/cards/AdvantageSectionListAdvantagesCard"),
  );
  register.pageBuilderCard(
    Cards.DEVICES_SECTION_DEVICE_LIST_CARD,
    () => import("./lander/cards/DevicesSectionDeviceListCard"),
  );
}

/**
 * Both loads start together, and the navigator is handed over only when both are done. If either
 * fails, the whole load fails.
 */
async function loadLander() {
  const [lander] = await Promise.all([
    import("./lander/WalNavigator"),
    templateRegistry.prepareCards(Object.values(Cards)),
  ]);
  return lander;
}

export const WalLanderPageModule = {
  init() {
    register.nativeUrl(NativeUrl.ACCOUNT_LOCK, () => import("./openAccountLock"));
    // It names no screens that it holds: nothing may open a later step past the intro's check.
    register.screen(WirelessAccountLockStackScreenName.WAL_STACK_NAVIGATOR, {
      at: "root",
      load: () => import("./flow/WirelessAccountLockeNavigator"),
      header: walOptionsBuilder,
    });
    // The key is spelled like the one above, but the values differ: `WalStackNavigator` there,
    // `WAL_STACK_NAVIGATOR` here. They are two screens, each with its own loader and header.
    register.screen(WalStackScreenName.WAL_STACK_NAVIGATOR, {
      at: "root",
      load: loadLander,
      header: zidaRuduWalOptionsBuilder,
    });
    initCards();
  },
};
