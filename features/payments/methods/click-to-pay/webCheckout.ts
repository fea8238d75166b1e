import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { sessionValue } from "@quarvel/core/session";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { WebMessage } from "@quarvel/frame/web/types";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import type { CheckoutData } from "./clickToPayService";

/** How a visit to the card network ends: with its transaction, or with nothing when the customer left. */
export type OnCheckoutEnd = (transactionId: string | undefined) => void;

const waiting = sessionValue<OnCheckoutEnd | undefined>(() => undefined);

export function buildUrlForNativeWebView(checkout: CheckoutData, amount: string): string {
  const query = new URLSearchParams({
    checkoutId: checkout.checkOutId,
    cartId: checkout.cartId,
    allowedCardTypes: checkout.allowedCardTypes.join(","),
    currency: "USD",
    channel: "mobile",
    masterCryptoFormat: "UCAF,ICC",
    suppressShippingAddress: "false",
    locale: isCurrentLanguageSpanish() ? "es_US" : "en_US",
    amount,
  });
  const [address = "", ...fragment] = checkout.clickToPayBaseUrl.split("#");
  return [`${address}${address.includes("?") ? "&" : "?"}${query}`, ...fragment].join("#");
}

/** Shows the network's page in the in-app browser, and settles once that has closed. */
export function openWebCheckout(checkout: CheckoutData, amount: string): Promise<string | undefined> {
  return new Promise((resolve) => {
    let chosen: string | undefined;
    void webNavigation.navigateToWebView({
      link: { type: LinkType.STATIC_URL, url: buildUrlForNativeWebView(checkout, amount) },
      onClose() {
        waiting.value = undefined;
        resolve(chosen);
      },
    });
    const key = rootNavigation.getCurrentRoute()?.key;
    waiting.value = (transactionId) => {
      chosen = transactionId;
      // A link may have laid another page over the network's.
      if (rootNavigation.getCurrentRoute()?.key === key) rootNavigation.goBack();
      else rootNavigation.removeScreenFromState({ filterBy: { key } });
    };
  });
}

export const transactionOf = ({ data }: WebMessage): string | undefined =>
  typeof data?.transactionId === "string" ? data.transactionId : undefined;

/** Heard once, and only while a checkout is open. */
export function onCheckoutMessage(message: WebMessage): void {
  const end = waiting.value;
  waiting.value = undefined;
  end?.(transactionOf(message));
}
