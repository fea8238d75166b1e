/*
 * Registers the wireless dashboard's page and its cards, with their code loaded on demand. `init`
 * ties names to loaders; opening the page then runs `loadPage`, which waits for the cards before
 * it hands over the page component.
 */
import * as names from "@quarvel/features/wireless/names";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { templateRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { register } from "@quarvel/frame/register";
import { wirelessDashboardOptionsBuilder } from "./header";

/**
 * Each value must be the name of an export of `./index`. `as const` keeps the names literal, so
 * that `all[card]` is checked against those exports.
 */
const CARDS = {
  [names.WIRELESS_DASHBOARD_DEVICE_DETAILS_CARD]: "WirelessTabsContainerCard",
  [names.PLAN_CARD]: "WirelessPlanCard",
  [names.WIRELESS_INSTALLMENTS_CARD]: "WirelessDashboardInstallmentsCard",
  [names.WIRELESS_DASHBOARD_ADDONS_CARD]: "AddonsSection",
  [names.WIRELESS_DASHBOARD_REFRESH_CARD]: "RefreshConnectionCard",
  [names.WIRELESS_DASHBOARD_DEVICE_INFO_CARD]: "DeviceInfoCard",
  [names.WIRELESS_DASHBOARD_DEVICE_PROTECTION_CARD]: "DeviceProtectionCard",
  [names.WIRELESS_DASHBOARD_WARRANTY_CARD]: "WarrantyCard",
} as const;

/**
 * Page and cards share this import, and repeated calls resolve to the same module.
 */
const room = () => import("./index");

// The cards come with the page: none of them is still to be fetched when its data is there.
async function loadPage() {
  await templateRegistry.prepareCards(Object.keys(CARDS));
  return (await room()).WirelessDashboardPage;
}

export const WirelessDashboardModule = {
  init() {
    register.screen(names.WirelessDashboardScreens.MAIN_PAGE, {
      at: "tabs",
      load: loadPage,
      header: wirelessDashboardOptionsBuilder,
    });
    // The card's export is looked up when its loader runs, not during `init`.
    for (const [name, card] of Object.entries(CARDS))
      register.pageBuilderCard(name, () => room().then((all) => all[card]), SlimCardSkeleton);
  },
};
