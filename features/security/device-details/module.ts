/*
 * Ties card and screen names to functions that import the code behind them. One object does this
 * for the cards of a phone, the other for the full-screen page and its cards; both do it in an
 * init that hands everything to register and keeps no state of its own. A card goes in with its
 * name, its loader and, in many cases, a skeleton. The skeletons come through placeholder, which
 * draws them from a single module that is imported on demand.
 */
import {
  MobileSecurityDashboardCardName as Cards,
  MobileSecurityDashboardFsCardName as FsCards,
  MsdbScreenName,
} from "@quarvel/features/security/names";
import { lazyComponent, register } from "@quarvel/frame/register";

/**
 * Repeated calls share one module, because import() evaluates ./placeholders once; the skeletons
 * therefore arrive together with the first one that is asked for.
 */
const placeholders = () => import("./placeholders");
type Placeholders = Awaited<ReturnType<typeof placeholders>>;
/**
 * The name is checked against the exports of ./placeholders, so a new skeleton has to be exported
 * there before it can be named here.
 */
const placeholder = (name: keyof Placeholders) =>
  lazyComponent<object>(() => placeholders().then((all) => all[name]));

/** The cards of one phone inside the dashboard. */
export const DeviceDetailsModule = {
  init() {
    register.skeletonCard(
      Cards.MSDB_DETAILS_OVERVIEW_CARD,
      () => import("./carousel/MsdbDetailsOverviewCard"),
      placeholder("MsdbDetailsOverviewSkeleton"),
      { choosesLine: true },
    );
    // The card is a named export, so the loader picks it out of the module; a loader without then
    // hands over the whole module, as with MsdbDetailsScoreCard, which is a default export.
    register.skeletonCard(
      Cards.MSDB_DETAILS_MESSAGE_CARD,
      () => import("./actions/MsdbDetailsMessageCard").then((file) => file.MsdbDetailsMessageCard),
      placeholder("MsdbDetailsMessageSkeleton"),
    );
    register.skeletonCard(
      Cards.MSDB_DETAILS_SCORE_CARD,
      () => import("./score/MsdbDetailsScoreCard"),
      placeholder("MsdbDetailsScoreSkeleton"),
    );
    register.skeletonCard(Cards.MSDB_SCORE_CARD, () => import("./score/MsdbScoreCard"));
    register.skeletonCard(
      Cards.MSDB_DETAILS_BLOCKED_CALLS_GRAPH_CARD,
      () => import("./calls/MsdbDetailsBlockedCallsGraphCard"),
      placeholder("MsdbDetailsBlockedCallsGraphSkeleton"),
    );
    register.skeletonCard(
      Cards.MSDB_DETAILS_CALL_PROTECTION_COUNTS_CARD,
      () => import("./calls/MsdbDetailsCallProtectionCountsCard"),
      placeholder("MsdbDetailsCallProtectionCountsSkeleton"),
    );
    register.skeletonCard(
      Cards.MSDB_DETAILS_CALL_PROTECTION_SETTINGS_CARD,
      () => import("./settings/MsdbDetailsCallProtectionSettingsCard"),
      placeholder("MsdbDetailsCallProtectionSettingsSkeleton"),
    );
    register.skeletonCard(
      Cards.MSDB_DETAILS_ACTION_CARD,
      () => import("./actions/MsdbDetailsActionCard"),
      placeholder("MsdbDetailsActionSkeleton"),
    );
  },
};

/** The full-screen page and its cards. */
export const MobileSecurityFsModule = {
  init() {
    register.screen(MsdbScreenName.MSDB_DEVICE_DETAILS_FS, {
      at: "root",
      load: () => import("./full-screen/MsdbDeviceDetailsFs").then((file) => file.MsdbDeviceDetailsFs),
      initialParams: { addHeaderHeightPadding: true },
    });
    // Shares its skeleton with the settings card of the other module, so a change to that skeleton
    // shows in both places.
    register.skeletonCard(
      FsCards.MSDB_DETAILS_CALLS_PROTECTION_SETTINGS_FS_CARD,
      () => import("./settings/MsdbDetailsCallProtectionSettingsFsCard"),
      placeholder("MsdbDetailsCallProtectionSettingsSkeleton"),
    );
    register.skeletonCard(
      FsCards.MSDB_DETAILS_ACTION_FS_CARD,
      () => import("./actions/MsdbDetailsActionFsCard"),
      placeholder("MsdbDetailsScoreFsSkeleton"),
    );
    register.skeletonCard(
      FsCards.MSDB_DETAILS_BLOCKED_CALLS_GRAPH_FS_CARD,
      () => import("./full-screen/MsdbDetailsBlockedCallsGraphFsCard"),
      placeholder("MsdbDetailsBlockedCallsFsSkeleton"),
    );
    register.skeletonCard(
      FsCards.MSDB_DETAILS_MOBILE_SECURITY_SCORE_FS_CARD,
      () => import("./full-screen/MsdbDetailsScoreFsCard"),
      placeholder("MsdbDetailsScoreFsSkeleton"),
    );
    register.skeletonCard(
      FsCards.MSDB_DETAILS_DOMIVO_FS_CARD,
      () => import("./actions/MsdbDetailsDomivoFsCard"),
    );
    register.skeletonCard(
      FsCards.MSDB_DEVICE_SECURITY_FS_CARD,
      () => import("./full-screen/MsdbDeviceSecurityFsCard"),
    );
    register.skeletonCard(
      FsCards.MSDB_DETAILS_OVERVIEW_TABS_FS_CARD,
      () => import("./full-screen/MsdbDetailsOverviewTabsFsCard"),
    );
  },
};
