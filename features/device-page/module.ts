import { featureFlagsManager } from "@quarvel/core/flags";
import { NativeUrl } from "@quarvel/core/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { register } from "@quarvel/frame/register";
import { productPageHeader, withoutHeader } from "./headers";

const loadOlderPage = () => import("./page/AgnosticPdpPage").then((file) => file.AgnosticPdpPage);
const loadFullScreenPage = () => import("./page/AgnosticPdpFSPage").then((file) => file.AgnosticPdpFSPage);
const tradeInScreens = () => import("./page/tradeInScreens");

export default {
  init() {
    const isFullScreen = featureFlagsManager.getFeatureFlag("SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU");
    register.screen("AgnosticPdp", {
      at: "root",
      load: isFullScreen ? loadFullScreenPage : loadOlderPage,
      header: productPageHeader,
    });
    register.screen("AgnosticTradeInFlow", {
      at: "root",
      load: () => tradeInScreens().then((file) => file.AgnosticTradeInFlowScreen),
      header: withoutHeader,
    });
    register.screen("AgnosticTradeInFlowFS", {
      at: "root",
      load: () => tradeInScreens().then((file) => file.AgnosticTradeInFlowScreenFS),
      header: withoutHeader,
    });
    urlNavigationHandler.registerUrlNavigationConsumer(
      { onUrlNavigate: ({ pageParams }) => rootNavigation.push("AgnosticPdp", { ...pageParams }) },
      NativeUrl.AGNOSTIC_PDP,
    );
  },
};
