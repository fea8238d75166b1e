import {
  type PageState,
  selectSkeletonData,
  useSkeletonMultiSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import type { BroadbandCheckoutPageState } from "./records";

/** The two address cards. Their place on the page tells them apart. */
const CARDS_THAT_REPORT = [
  "BROADBAND_CHECKOUT_SERVICE_ADDRESS_CARD",
  "BROADBAND_CHECKOUT_DELIVERY_ADDRESS_CARD",
];

/** What a checkout page gives its cards from the start, as its `contextParams`; made once for each opening. */
export function checkoutPageState(
  order: Pick<BroadbandCheckoutPageState, "cartId" | "deliveryAddressId">,
): BroadbandCheckoutPageState {
  const reports = new Map<number, boolean>();
  const report =
    (isValid: boolean): BroadbandCheckoutPageState["setCardValid"] =>
    (positionIndex, updateContextWithCardData) => {
      reports.set(positionIndex, isValid);
      updateContextWithCardData({ cardReports: [...reports.values()] });
    };
  return { ...order, setCardValid: report(true), setCardInvalid: report(false) };
}

/** Nobody waits for a card that isn't on the page, that came empty, or that the page can do without. */
function countAwaited(page: PageState): number {
  const { emptyCards = [] }: { emptyCards?: string[] } = page;
  const cards = selectSkeletonData(page)?.sections.flatMap((section) => section.cards ?? []);
  const isAwaited = (name: string) => !cards || cards.some((card) => card.name === name && !card.hideOnError);
  return CARDS_THAT_REPORT.filter((name) => isAwaited(name) && !emptyCards.includes(name)).length;
}

function areCardsValid(page: PageState): boolean | undefined {
  const { cardReports = [] }: { cardReports?: boolean[] } = page;
  return cardReports.length < countAwaited(page) ? undefined : cardReports.every(Boolean);
}

/** For the page's button, which stands among its cards or in its footer. */
export function useBroadbandCheckout() {
  const update = useUpdateSkeletonState();
  const shared = useSkeletonMultiSelector(
    (page: PageState): CheckoutChoice => ({
      areCardsValid: areCardsValid(page),
      cartId: page.cartId,
      deliveryAddressId: page.deliveryAddressId,
    }),
  );
  return {
    ...shared,
    /** Has the cards say in red what they lack. */
    emphasizeMissingData: () => update({ shouldEmphasizeMissingData: true }),
  };
}

interface CheckoutChoice {
  /** Not known before all cards are there: the button then waits for them, or a press would be lost. */
  areCardsValid?: boolean;
  cartId?: string;
  deliveryAddressId?: string;
}
