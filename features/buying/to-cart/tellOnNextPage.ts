import { getAppSelector } from "@quarvel/core/store";
import { cartModule, selectCartLines } from "@quarvel/features/cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { WEB_VIEW_SCREEN_NAME } from "@quarvel/frame/web/web-navigation";
import { ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";
import { showQuarvelToastGeneralErrorAndGoToCart } from "./toasts";

/** Nothing while the cart could not be read, or tells only how many things it holds. */
export const countPurchases = (): number | undefined => getAppSelector(selectCartLines)?.length;

interface Added {
  areExtrasOpen?: boolean;
  purchasesBefore: number | undefined;
}

/**
 * What an add has left in the cart and no page would show: a phone that was only tried is sold along, as the app can't
 * take it out. The site shows its cart itself.
 */
export async function tellOnNextPage({ areExtrasOpen, purchasesBefore }: Added): Promise<void> {
  const isOnSite = () => rootNavigation.getCurrentRoute()?.name === WEB_VIEW_SCREEN_NAME;
  if (isOnSite()) return;
  // Meanwhile the next page opens, also one that a link leads to. Told earlier, the message would go with the last page.
  await cartModule.fetchCartMetaData();
  if (isOnSite()) return;
  if (areExtrasOpen)
    return showQuarvelToastGeneralErrorAndGoToCart({
      title: text("buyingToCart.extrasOpen"),
      text: text("buyingToCart.extrasOpenText"),
      iconType: ToastIconType.WARNING,
    });
  const count = countPurchases() ?? 0;
  if (count <= Math.max(1, purchasesBefore ?? 0)) return;
  showQuarvelToastGeneralErrorAndGoToCart({
    title: text("buyingToCart.morePurchases", { count }),
    iconType: ToastIconType.INFO,
  });
}
