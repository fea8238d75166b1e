import {
  type PageState,
  useSkeletonMultiSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import type { BroadbandCheckoutPageState } from "./records";

/** The two address cards. */
const CARDS_THAT_REPORT = 2;

/** What a checkout page gives its cards from the start, as its `contextParams`; made once for each opening. */
export function checkoutPageState(
  order: Pick<BroadbandCheckoutPageState, "cartId" | "deliveryAddressId">,
  cardsThatReport = CARDS_THAT_REPORT,
): BroadbandCheckoutPageState {
  const reports = new Map<number, boolean>();
  const report =
    (isValid: boolean): BroadbandCheckoutPageState["setCardValid"] =>
    (positionIndex, updateContextWithCardData) => {
      reports.set(positionIndex, isValid);
      if (reports.size < cardsThatReport) return;
      updateContextWithCardData({ areCardsValid: [...reports.values()].every(Boolean) });
    };
  return { ...order, setCardValid: report(true), setCardInvalid: report(false) };
}

/** For the page's button, which stands among its cards or in its footer. */
export function useBroadbandCheckout() {
  const update = useUpdateSkeletonState();
  const shared = useSkeletonMultiSelector(
    ({ areCardsValid, cartId, deliveryAddressId }: PageState): CheckoutChoice => ({
      areCardsValid,
      cartId,
      deliveryAddressId,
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
