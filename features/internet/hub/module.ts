/*
 * Registers the internet page among the tabs and gives it a header with an empty title and a back
 * button that reports its click. The page's code is loaded through a dynamic import.
 */
import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { AccountOverviewRoute } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    internetHubPage: undefined;
  }
}

/**
 * Built once at module level, so each header gets the same background component.
 */
const Background = flatBackground("FLOATING_CARD", { elevation: 0, borderBottomWidth: 0 });

const internetHubOptions = (): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerBackground: Background,
  headerBackButtonOptions: {
    labelVisible: false,
    // Goes to the first screen of the stack, not to the one before, however the page was reached.
    onPress: () => rootNavigation.popToTop(),
    linkClickData: {
      linkName: "Cancel",
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: PageUrl[PageName.ACCOUNT_OVERVIEW_PAGE] ?? "",
    },
  },
});

export default {
  init() {
    register.screen(AccountOverviewRoute.InternetHub, {
      at: "tabs",
      load: () => import("./InternetHubPage"),
      header: internetHubOptions,
    });
  },
};
