/*
 * Carries out a press on a device category, either by handing over to the site or by opening a
 * native page. The native way reports the click, then lets openWhenLoaded run the cart check and
 * the device info request side by side. What comes back decides between navigating, a toast with
 * the cart's warning and a toast saying that the page did not load.
 */
import { appConfig } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  type CartStatus,
  cartWarningOf,
  checkCartStatus,
  createToastContext,
} from "@quarvel/features/buying/to-cart";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { openOnSite } from "@quarvel/frame/web/browser";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import type { ByodFlowParams } from "../names";
import { loadDeviceInfo } from "../state";
import { text } from "../texts";
import type { ByodCategory } from "./category";

/** The site has a flow of its own for this kind of device. */
export function openCategoryOnSite({ analytics, handoffUrl }: ByodCategory): void {
  const click = analytics?.linkClick;
  // The base URL goes in front of the click's destination. A click without a destination reports
  // the base URL alone, and a category without a click passes undefined on.
  reportClick(
    click && { ...click, linkDestinationUrl: appConfig.brenlowBaseUrl + (click.linkDestinationUrl ?? "") },
  );
  if (handoffUrl) void openOnSite(handoffUrl);
}

/** For a kind of device that the app serves itself: the cart has to take another line before its page opens. */
export function useNativeCategory(
  category: ByodCategory,
  nextPage: "ByodValidation" | "ByodValidationFS",
  flow: ByodFlowParams | undefined,
) {
  const isCartAsked = useFeatureFlagEnabled("SVC_CART_VALIDATION");
  const { send, isSending } = useSend(async () => {
    reportClick(category.analytics?.linkClick);
    await openWhenLoaded({
      screen: nextPage,
      load: () => loadNextPage(isCartAsked),
      open: (warning) =>
        warning
          ? showToast(createToastContext(warning))
          : rootNavigation.navigate(nextPage, { isNonWirelessUser: flow?.isNonWirelessUser }),
      onFailed: showNotLoaded,
    });
    return [undefined, undefined];
  });
  return { press: () => void send(), isBusy: isSending };
}

/**
 * A cart warning comes back as the result, not as an error, because the caller shows it in place
 * of navigating. With isCartAsked false no cart check is made and an empty cart stands in.
 */
async function loadNextPage(isCartAsked: boolean): Promise<ServiceResult<CartStatus["warning"]>> {
  const [[cartError, cart = {}], [infoError]] = await Promise.all([
    isCartAsked ? checkCartStatus() : ([undefined, {}] as const),
    loadDeviceInfo(),
  ]);
  const warning = cartWarningOf(cart);
  // A cart error comes first. A warning hides a failed device info request, since the page will
  // not open anyway; without a warning that failure counts.
  const error = cartError ?? (warning ? undefined : infoError);
  return error ? [error, undefined] : [undefined, warning];
}

const showNotLoaded = () =>
  showToast({
    title: text("byod.pageNotLoaded"),
    text: text("byod.tryAgainSoon"),
    iconType: ToastIconType.ERROR_ALERT_ICON,
    toastCustomTimeout: 5,
  });
