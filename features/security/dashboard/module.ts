/*
 * Registers the dashboard with the app: its navigator, the headers of its screens, and its cards
 * under the names by which pages ask for them. Nothing is registered until init is called, and
 * screens and cards are imported only when needed, so startup does not load their code.
 */
import {
  MobileSecurityDashboardCardName as Cards,
  MsdbScreenName,
  MsdbStackScreenName,
} from "@quarvel/features/security/names";
import { CardNames } from "@quarvel/frame/pages/card-factory/names";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { lazyComponent, register } from "@quarvel/frame/register";
import {
  mobileSecurityDeviceDetailsFsOptionsBuilder,
  mobileSecurityDeviceDetailsOptionsBuilder,
  mobileSecurityScoreOptionsBuilder,
  msdbDashboardNavigatorOptionsBuilder,
} from "./headers";

const { MSDB_STACK_NAVIGATOR, MSDB_OVERVIEW, MSDB_SCORE, MSDB_DEVICE_DETAILS } = MsdbStackScreenName;

/**
 * The import yields a whole file, so the named export is picked out here; the cards below are
 * default exports and need no such step.
 */
const DeviceSkeleton = lazyComponent<object>(() =>
  import("./phones/MsdbDeviceSkeleton").then((file) => file.MsdbDeviceSkeleton),
);
const GraphSkeleton = lazyComponent<object>(() =>
  import("./graph/MsdbOverviewGraphSkeleton").then((file) => file.MsdbOverviewGraphSkeleton),
);

export const SecurityDashboardModule = {
  init() {
    // The names in holds match the screens that the navigator declares; a screen added there has
    // to be added here too.
    register.screen(MSDB_STACK_NAVIGATOR, {
      at: "root",
      load: () => import("./MsdbDashboardNavigator"),
      holds: [MSDB_OVERVIEW, MSDB_SCORE, MSDB_DEVICE_DETAILS],
    });
    // Header builders are imported directly, not lazily, so they are at hand before a screen's own
    // code has loaded.
    register.headers({
      [MSDB_OVERVIEW]: msdbDashboardNavigatorOptionsBuilder,
      [MSDB_SCORE]: mobileSecurityScoreOptionsBuilder,
      [MSDB_DEVICE_DETAILS]: mobileSecurityDeviceDetailsOptionsBuilder,
      [MsdbScreenName.MSDB_DEVICE_DETAILS_FS]: mobileSecurityDeviceDetailsFsOptionsBuilder,
    });
    register.skeletonCard(CardNames.MSDB_ENTRYPOINT_CARD, () => import("./MsdbEntrypointCard"));
    // The third argument is the placeholder for this card; the entry card and the spam alert are
    // registered without one.
    register.skeletonCard(
      Cards.MSDB_OVERVIEW_GRAPH_CARD,
      () => import("./graph/MsdbOverviewGraphCard"),
      GraphSkeleton,
    );
    register.skeletonCard(Cards.MSDB_DEVICE_CARD, () => import("./phones/MsdbDeviceCard"), DeviceSkeleton);
    register.skeletonCard(Cards.MSDB_OVERVIEW_SPAM_ALERT_CARD, () => import("./SpamAlertCard"));
    register.skeletonCard(
      Cards.MSDB_WAL_REDESIGN_CARD,
      () => import("./MsdbWalRedesignCard"),
      SlimCardSkeleton,
    );
  },
};
