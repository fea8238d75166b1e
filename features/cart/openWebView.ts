import { appConfig } from "@quarvel/core/config";
import { sessionDelay } from "@quarvel/core/session";
import { getAppSelector } from "@quarvel/core/store";
import { LinkType } from "@quarvel/frame/navigation/links";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { cartModule } from "./cartModule";
import { selectCartSummaryPageURL } from "./state";

/** For when the back end can't be asked: the site's cart opens all the same. */
const USUAL_CART_PATH = "/buy/cart";

/** The customer has pressed, and sees nothing yet. */
const LONGEST_WAIT_MS = 2000;

/** Opens the site's cart, and counts its items anew when the customer comes back. */
export async function openWebView(): Promise<void> {
  await openWhenLoaded({
    async load() {
      if (!getAppSelector(selectCartSummaryPageURL))
        await Promise.race([cartModule.fetchCartMetaData(), sessionDelay(LONGEST_WAIT_MS)]);
      return [undefined, getAppSelector(selectCartSummaryPageURL) || USUAL_CART_PATH];
    },
    open: (path) =>
      webNavigation.navigateToWebView({
        link: { type: LinkType.URL, url: appConfig.brenlowBaseUrl + path },
        onClose: cartModule.fetchCartMetaData,
      }),
  });
}
