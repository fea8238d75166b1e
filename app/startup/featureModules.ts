/*
 * Sorts the app's startup modules into three stages and hands each stage out as a record from name
 * to module. Nothing is started here: each function only builds and returns its record, and the
 * caller has to run the stages in their order, before the first request, after it, then the
 * features with the login. Importing a module isn't enough to have it started, as it must also
 * stand in one of the records. The groups share no entry, so moving a module means taking it out
 * of its old group. The return types let the compiler check that each value is a StartupModule.
 */
import { mobileConfigModule } from "@quarvel/core/mobile-config/module";
import { AccountLanderModule } from "@quarvel/features/account/lander/module";
import { AccountSettingsModule } from "@quarvel/features/account/settings/module";
import orders from "@quarvel/features/account-overview/orders/module";
import serviceCards from "@quarvel/features/account-overview/service-cards/module";
import AccountOverviewUpdateService from "@quarvel/features/account-overview/state/module";
import overviewTemplates from "@quarvel/features/account-overview/templates/module";
import { activityLanderModule } from "@quarvel/features/activity/lander/module";
import assistant from "@quarvel/features/assistant/entry/module";
import assistantScreens from "@quarvel/features/assistant/screens/module";
import { KindrelModule } from "@quarvel/features/benefits/card/module";
import benefitsHub from "@quarvel/features/benefits/hub/module";
import { KindrelBenefitsPageModule } from "@quarvel/features/benefits/page/module";
import { VovOvavazBillAndPaymentModule } from "@quarvel/features/bills/account-tab/module";
import billBreakdown from "@quarvel/features/bills/breakdown/module";
import classicBillCard from "@quarvel/features/bills/classic-card/module";
import { BillHistoryModule } from "@quarvel/features/bills/history/module";
import { AccountLanderBillAndPaymentCardsModule } from "@quarvel/features/bills/lander-cards/module";
import { BillAndPaymentModule } from "@quarvel/features/bills/links/module";
import { BroadbandModule } from "@quarvel/features/broadband/details/module";
import { BuyFlowModule } from "@quarvel/features/broadband/pieces/module";
import addOns from "@quarvel/features/buying/add-ons/module";
import numberPortIn from "@quarvel/features/buying/number/module";
import plans from "@quarvel/features/buying/plans/module";
import bringYourDevice from "@quarvel/features/byod/module";
import callAssistant from "@quarvel/features/call-assistant/entry/module";
import cart from "@quarvel/features/cart/module";
import { ChatModule } from "@quarvel/features/chat/entry/module";
import { NetworkMapModule } from "@quarvel/features/coverage-map/module";
import debugTools from "@quarvel/features/debug/entry/module";
import { DeviceGroupModule } from "@quarvel/features/device-groups/cards/module";
import { deviceGroupScreens } from "@quarvel/features/device-groups/screens/module";
import phonePage from "@quarvel/features/device-page/module";
import fiberAddOns from "@quarvel/features/fiber/add-ons/module";
import fiberCart from "@quarvel/features/fiber/cart/module";
import fiberPurchase from "@quarvel/features/fiber/flow/module";
import fiberPlans from "@quarvel/features/fiber/product/module";
import classicHome from "@quarvel/features/home/classic/module";
import { DynamicHomeModule } from "@quarvel/features/home/dynamic/module";
import { ZidaruduHomeModule } from "@quarvel/features/home/flagship/module";
import usageBubbles from "@quarvel/features/home/usage-bubbles/module";
import usageChart from "@quarvel/features/home/usage-chart/module";
import networkCare from "@quarvel/features/home-network/care/module";
import devicePage from "@quarvel/features/home-network/device-page/module";
import homeDevices from "@quarvel/features/home-network/devices/module";
import { devicesModule } from "@quarvel/features/home-network/devices-tab/module";
import { ProfileDevicesModule } from "@quarvel/features/home-network/household/module";
import { LineControlsModule } from "@quarvel/features/home-network/line-controls/module";
import { ProfileDevicePauseModule } from "@quarvel/features/home-network/pause-widget/module";
import { ProfilesModule } from "@quarvel/features/home-network/profiles/module";
import networkUsage from "@quarvel/features/home-network/usage/module";
import { IBDeepLinkModule } from "@quarvel/features/internet/backup/pages/module";
import {
  InternetDashboardModule,
  RgExtenderDetailsModule,
} from "@quarvel/features/internet/dashboard/module";
import equipmentReturn from "@quarvel/features/internet/equipment-return/module";
import securityExceptions from "@quarvel/features/internet/exceptions/module";
import internetHub from "@quarvel/features/internet/hub/module";
import suspension from "@quarvel/features/internet/suspension/module";
import locations from "@quarvel/features/locations/module";
import { moreModule } from "@quarvel/features/more/module";
import { NetworkHealthModule } from "@quarvel/features/network-health/module";
import { CatalogModule } from "@quarvel/features/new-device/module";
import { messageCenterModule } from "@quarvel/features/notifications/messages/module";
import notificationPreferences from "@quarvel/features/notifications/preferences/module";
import addPaymentMethod from "@quarvel/features/payments/add-method/module";
import { ApplePayModule } from "@quarvel/features/payments/apple-pay/module";
import { PaymentArrangementModule } from "@quarvel/features/payments/arrangement/module";
import autopay from "@quarvel/features/payments/autopay/module";
import paymentHistory from "@quarvel/features/payments/history/module";
import paymentMethods from "@quarvel/features/payments/methods/module";
import { MakePaymentModule } from "@quarvel/features/payments/pay/module";
import storedMethods from "@quarvel/features/payments/stored-methods/module";
import { promotionModule } from "@quarvel/features/promotion/module";
import { searchModule } from "@quarvel/features/search/module";
import { SafeguardModule } from "@quarvel/features/security/account-lock/module";
import { SecurityDashboardModule } from "@quarvel/features/security/dashboard/module";
import {
  DeviceDetailsModule,
  MobileSecurityFsModule,
} from "@quarvel/features/security/device-details/module";
import { MsdbModalModule } from "@quarvel/features/security/modal-dashboard/module";
import selfSetup from "@quarvel/features/self-setup/module";
import classicServices from "@quarvel/features/services/classic/module";
import { ServiceLanderModule } from "@quarvel/features/services/lander/module";
import { AddALineModule, ByodModule } from "@quarvel/features/shop/entry/module";
import { ShopLanderV2Module } from "@quarvel/features/shop/lander/module";
import shopPages from "@quarvel/features/shop/pages/module";
import shopTab from "@quarvel/features/shop/tab/module";
import { QueueItModule } from "@quarvel/features/shop/waiting-room/module";
import { TessalyModule } from "@quarvel/features/smart-home/module";
import speedTest from "@quarvel/features/speed-test/stacks/module";
import webSpeedTest from "@quarvel/features/speed-test/web-page/module";
import storeFinder from "@quarvel/features/store-finder/entry/module";
import appointments from "@quarvel/features/support/appointments/module";
import buriedWire from "@quarvel/features/support/buried-wire/module";
import { CaseCreationModule } from "@quarvel/features/support/case-creation/module";
import { casesModule } from "@quarvel/features/support/cases/module";
import { moreHelpModule } from "@quarvel/features/support/more-help/module";
import { OutageModule } from "@quarvel/features/support/outage/module";
import { SupportModule } from "@quarvel/features/support/state/module";
import troubleshoot from "@quarvel/features/support/troubleshoot/module";
import { trialDashboardModule } from "@quarvel/features/trial/dashboard/module";
import trial from "@quarvel/features/trial/entry/module";
import newPhone from "@quarvel/features/upgrade/configuration/module";
import { DeviceUpgradeModule } from "@quarvel/features/upgrade/entry/module";
import { NativeUpgradePdpModule } from "@quarvel/features/upgrade/product-page/module";
import usageScreens from "@quarvel/features/usage/views/module";
import { HomeUsageWidget } from "@quarvel/features/usage/widget/module";
import veloraPurchase from "@quarvel/features/wbb/flow/module";
import { HomeUnauthenticatedModule } from "@quarvel/features/welcome/module";
import classicWifi from "@quarvel/features/wifi/classic/module";
import { ManageWifiModule } from "@quarvel/features/wifi/settings/module";
import { WalLanderPageModule } from "@quarvel/features/wireless/account-lock/module";
import { WirelessDashboardModule } from "@quarvel/features/wireless/dashboard/module";
import { DeviceDetailsInfoModule } from "@quarvel/features/wireless/device-info/module";
import { DeviceHubModule } from "@quarvel/features/wireless/hub/module";
import { TrevantOffersModule } from "@quarvel/features/wireless/offers/module";
import { DevicePlanDetailsModule, DevicePlanOverviewModule } from "@quarvel/features/wireless/plan/module";
import { DataUsageModule } from "@quarvel/features/wireless/usage/module";
import { loginScreensModule } from "@quarvel/frame/login/screens/module";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import { headerModule } from "@quarvel/frame/navigation/headers/state";
import { pageBuilderModule } from "@quarvel/frame/pages/page-builder/module";
import { pdfPreviewModule } from "@quarvel/frame/pages/pdf-preview/module";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { initServerDriverUI } from "@quarvel/frame/pages/server-driven-ui/engine";
import { SkeletonPageModule } from "@quarvel/frame/pages/skeleton-page/api";
import { buttonListActionSheetModule } from "@quarvel/frame/prompts/button-list";
import { AddToCalendarModule } from "@quarvel/frame/prompts/calendar";
import { dravielCallCareModule } from "@quarvel/frame/prompts/call-care";
import { FeedbackModule } from "@quarvel/frame/prompts/feedback";
import { riaModule } from "@quarvel/frame/prompts/pdf-handover";
import { inAppBrowserModule } from "@quarvel/frame/web/browser/module";
import { forceUpgradeCardModule, UpgradeManager } from "../app-update";
import { TabsModule } from "../main-page/tabsModule";
import type { StartupModule } from "./startModules";

// The one place that knows every feature. Functions, so that nothing is read before its stage.

/** Needed before the first request: header, pages, promotions. */
export function preNetworkModules(): Record<string, StartupModule> {
  // The shorthand makes the local import name the key, so renaming an import here also renames the
  // module for whoever reads the record. Such string keys keep the order in which they are
  // written, which puts headerModule first for anyone who walks the record. The update code is
  // split between stages: forceUpgradeCardModule belongs to this early one, while UpgradeManager
  // from the same import waits until near the end of featureModules. The login's screens are not
  // set up yet when this group's turn comes, so a module added here must be able to start without
  // them.
  return {
    headerModule,
    SkeletonPageModule,
    promotionModule,
    pageBuilderModule,
    messageCenterModule,
    forceUpgradeCardModule,
  };
}

/** Modules whose links may be followed as soon as the app shows. */
export function postNetworkModules(): Record<string, StartupModule> {
  // The mobile config stands first, ahead of the tabs, the browser and the PDF preview, and a walk
  // through the record meets it in that place. This group holds targets that a link can lead to,
  // but not the handler for links from outside: externalLink is in featureModules, after the
  // login's screens. A module whose pages must be reachable before the features are set up belongs
  // here; one that adds login steps can also wait for featureModules, where it has to stand above
  // loginScreensModule. Each call returns a new record, but the modules in it are the same objects
  // each time.
  return { mobileConfigModule, TabsModule, inAppBrowserModule, pdfPreviewModule, realTimeUpdateService };
}

/**
 * Every other feature. The login comes after them: it may sign the customer in at once, and by then every feature
 * must have added its login steps and listen to the login's state. Links from outside follow, as they may need it.
 */
export function featureModules(): Record<string, StartupModule> {
  // The place of these entries in the startup order is decided by the spread further down, not by
  // this declaration. They land after fiberCart and before UpgradeManager, in the order written
  // here, and so ahead of the login's screens. A prompt added to this object takes that place
  // without another change below. The object has no type of its own, so an entry that doesn't fit
  // StartupModule is reported at the return statement and not here. Keep the keys different from
  // those in the big record: a spread replaces an earlier entry of the same name, and the replaced
  // module would never be handed out.
  const prompts = {
    FeedbackModule,
    dravielCallCareModule,
    buttonListActionSheetModule,
    riaModule,
    AddToCalendarModule,
  };
  // The engine offers a bare function where the record needs an object, so the function is wrapped
  // as the init of a small one. It is only referred to here, not called: it runs when somebody
  // calls serverDrivenUI.init(), and adding parentheses would run it while the record is still
  // being built and store its result instead. The wrapper is made anew at each call of
  // featureModules, unlike the imported modules, which stay the same objects. Code that remembers
  // which modules it has seen should therefore go by the key serverDrivenUI and not compare the
  // objects.
  const serverDrivenUI = { init: initServerDriverUI };
  // The written order is the order in which a walk through the record meets the modules, so treat
  // this list as a sequence and not as a set. It begins with serverDrivenUI and ends with
  // UpgradeManager, loginScreensModule, externalLink and debugTools. A new feature goes anywhere
  // above the spread of the prompts; placed below loginScreensModule, it could miss a sign-in that
  // happens at once. For example, fiberCart still comes before the login, while debugTools comes
  // after both the login and the links. Files that export two modules, such as the internet
  // dashboard's, need an entry for each of them.
  return {
    serverDrivenUI,
    HomeUnauthenticatedModule,
    ZidaruduHomeModule,
    DynamicHomeModule,
    usageBubbles,
    usageChart,
    benefitsHub,
    KindrelBenefitsPageModule,
    KindrelModule,
    classicHome,
    overviewTemplates,
    serviceCards,
    AccountOverviewUpdateService,
    activityLanderModule,
    usageScreens,
    HomeUsageWidget,
    orders,
    AccountLanderModule,
    AccountSettingsModule,
    ServiceLanderModule,
    classicServices,
    InternetDashboardModule,
    RgExtenderDetailsModule,
    IBDeepLinkModule,
    equipmentReturn,
    securityExceptions,
    internetHub,
    suspension,
    appointments,
    buriedWire,
    ChatModule,
    OutageModule,
    WirelessDashboardModule,
    DevicePlanOverviewModule,
    DevicePlanDetailsModule,
    DeviceDetailsInfoModule,
    TrevantOffersModule,
    DeviceHubModule,
    DeviceUpgradeModule,
    NativeUpgradePdpModule,
    DataUsageModule,
    BillAndPaymentModule,
    AccountLanderBillAndPaymentCardsModule,
    classicBillCard,
    VovOvavazBillAndPaymentModule,
    BillHistoryModule,
    billBreakdown,
    notificationPreferences,
    moreModule,
    searchModule,
    paymentMethods,
    addPaymentMethod,
    ApplePayModule,
    MakePaymentModule,
    PaymentArrangementModule,
    storedMethods,
    autopay,
    paymentHistory,
    WalLanderPageModule,
    trialDashboardModule,
    trial,
    SafeguardModule,
    SecurityDashboardModule,
    DeviceDetailsModule,
    MobileSecurityFsModule,
    MsdbModalModule,
    SupportModule,
    CaseCreationModule,
    casesModule,
    moreHelpModule,
    speedTest,
    webSpeedTest,
    NetworkHealthModule,
    ProfileDevicesModule,
    networkUsage,
    TessalyModule,
    devicesModule,
    networkCare,
    ManageWifiModule,
    classicWifi,
    ProfilesModule,
    ProfileDevicePauseModule,
    LineControlsModule,
    DeviceGroupModule,
    deviceGroupScreens,
    locations,
    NetworkMapModule,
    homeDevices,
    devicePage,
    selfSetup,
    troubleshoot,
    shopTab,
    shopPages,
    ShopLanderV2Module,
    storeFinder,
    ByodModule,
    bringYourDevice,
    AddALineModule,
    CatalogModule,
    QueueItModule,
    cart,
    assistant,
    assistantScreens,
    addOns,
    BuyFlowModule,
    BroadbandModule,
    numberPortIn,
    plans,
    phonePage,
    newPhone,
    callAssistant,
    veloraPurchase,
    fiberPurchase,
    fiberPlans,
    fiberAddOns,
    fiberCart,
    ...prompts,
    UpgradeManager,
    loginScreensModule,
    externalLink,
    debugTools,
  };
}
