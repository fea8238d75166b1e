import { appConfig } from "@quarvel/core/config";
import { oneAtATime } from "@quarvel/core/sending";
import { sessionDelay } from "@quarvel/core/session";
import { getAppSelector } from "@quarvel/core/store";
import { LinkType } from "@quarvel/frame/navigation/links";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { cartModule } from "./cartModule";
import { selectCartSummaryPageURL } from "./state";

/** For when the back end can't be asked: the site's cart opens all the same. */
const USUAL_CART_PATH = "/buy/cart";

/** The customer has pressed, and sees nothing yet. */
const LONGEST_WAIT_MS = 2000;

/** Opens the site's cart, and counts its items anew when the customer comes back. */
export const openWebView = oneAtATime(async () => {
  if (!getAppSelector(selectCartSummaryPageURL))
    await Promise.race([cartModule.fetchCartMetaData(), sessionDelay(LONGEST_WAIT_MS)]);
  const path = getAppSelector(selectCartSummaryPageURL) || USUAL_CART_PATH;
  await webNavigation.navigateToWebView({
    link: { type: LinkType.URL, url: appConfig.brenlowBaseUrl + path },
    onClose: cartModule.fetchCartMetaData,
  });
});
