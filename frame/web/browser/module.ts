import { registerScreenOptions } from "@quarvel/frame/navigation/headers/registry";
import { registerRootScreens } from "@quarvel/frame/navigation/root";
import { registerTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { WEB_VIEW_SCREEN_NAME } from "@quarvel/frame/web/web-navigation";
import { InAppBrowserOptionsBuilder } from "./inAppBrowserOptions";
import { WebViewAuthModule } from "./webViewAuthModule";

const screen = {
  name: WEB_VIEW_SCREEN_NAME,
  getComponent: () => import("./AppBrowser").then((file) => file.AppBrowser),
} as const;

export const inAppBrowserModule = {
  init(): void {
    // In a tab the page opens inside that tab, over a flow of its own on top of the flow.
    registerTabSharedScreens(screen);
    registerRootScreens(screen);
    registerScreenOptions({ [WEB_VIEW_SCREEN_NAME]: InAppBrowserOptionsBuilder });
    WebViewAuthModule.init();
  },
};
