/*
 * Registers the bill history page as a root screen and builds its header, titled with the service
 * name from the route. The back arrow has no visible label and reports its click with the account
 * overview as destination.
 */
import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderBuilder } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { BillHistoryScreenName } from "./names";

const BillHistoryHeaderBackground = flatBackground("FLOATING_CARD", { shadowColor: "transparent" });

const billHistoryOptionsBuilder: HeaderBuilder<"billHistoryPage"> = ({ route }) => ({
  title: route.params?.serviceName ?? "",
  headerShown: true,
  headerRightShown: false,
  headerBackButtonShown: true,
  headerBackButtonOptions: {
    labelVisible: false,
    linkClickData: {
      linkName: "Back_Arrow",
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: PageUrl[PageName.ACCOUNT_OVERVIEW_PAGE],
      optionalData: {},
    },
  },
  headerBackground: BillHistoryHeaderBackground,
});

export const BillHistoryModule = {
  init() {
    register.screen(BillHistoryScreenName.BILL_HISTORY_PAGE, {
      at: "root",
      // Imported inside a function, so that registering the screen does not load the page's code.
      load: () => import("./page/BillHistoryPage"),
      header: billHistoryOptionsBuilder,
    });
  },
};
