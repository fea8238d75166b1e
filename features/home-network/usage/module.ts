/*
 * Registers the usage pages with the navigation, all in the same two places and with one shared
 * header builder. Nothing is registered until init runs, and the code of the pages and of the back
 * button sits behind dynamic imports.
 */
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { lazyComponent, register } from "@quarvel/frame/register";
import { createElement } from "react";
import { NetworkUsageScreenName as Name, type UsagePageParams } from "./names";

const NetworkUsageHeaderBackground = flatBackground("FULL_WIDTH_CARD", {
  elevation: 0,
  borderBottomWidth: 0,
});
/**
 * It is made once, outside the builder: made inside, it would be a new component type on each
 * call, and React would remount the button.
 */
const NetworkUsageBackHeader = lazyComponent(() => import("./pages/NetworkUsageBackHeader"));

const networkUsageOptionsBuilder = ({ route }: { route: { params?: UsagePageParams } }): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerBackground: NetworkUsageHeaderBackground,
  // The page's params become the button's props. A page opened without params gives it none, so it
  // must cope with every field being absent.
  headerLeft: () => createElement(NetworkUsageBackHeader, route.params),
  headerRightShown: false,
});

export default {
  init() {
    const page = { at: ["root", "tabs"] as ("root" | "tabs")[], header: networkUsageOptionsBuilder };
    register.screen(Name.GATEWAY, { ...page, load: () => import("./pages/NetworkUsageRg") });
    register.screen(Name.DEVICE, { ...page, load: () => import("./pages/NetworkUsageDevice") });
    register.screen(Name.DETAILS, { ...page, load: () => import("./pages/NetworkUsageDetailsPage") });
  },
};
