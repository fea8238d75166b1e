import { mayHaveArrived, refusalKind, refusalOf } from "@quarvel/core/network";
import { sendOrLook, useSend } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type CartMetaData, getCartMetaData, selectCartItemsCount } from "@quarvel/features/cart";
import { placedOrder } from "@quarvel/features/wbb/confirmation";
import { setWbbCart } from "@quarvel/features/wbb/feed";
import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import { failureWords } from "@quarvel/frame/failure-words";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { submitOrder } from "../checkoutService";
import type { WbbOrderAnswer, WbbOrderRequest } from "../records";
import { text } from "../texts";
import { ordersLink } from "./ordersLink";

export interface OrderProblem {
  header: string;
  message: string;
  /** For whoever has to look there first. */
  link?: ReturnType<typeof ordersLink>;
}

type Placed = Omit<NonNullable<typeof placedOrder.value>, "customerOrderId" | "placedAt">;

/**
 * By address, how the orders that may have been placed there were to be paid. Whoever leaves the checkout would else
 * order there twice.
 */
const openOrders = sessionValue(() => new Map<string | undefined, string[]>());

const paymentOf = ({ paymentMethodId, isAutopay }: WbbOrderRequest) => `${paymentMethodId} ${isAutopay}`;

export const mayBeOrdered = (serviceAddressId: string | undefined) => openOrders.value.has(serviceAddressId);

/** Places the order. Whatever goes wrong, the checkout keeps all that was entered. */
export function useOrder(serviceAddressId: string | undefined, onRefused: (hasReason: boolean) => void) {
  const navigation = useNavigation();
  const stayDuring = useStayDuring();
  const [earlier] = useState(() => (mayBeOrdered(serviceAddressId) ? orderedBefore() : undefined));

  async function place(
    request: WbbOrderRequest,
    order: Placed,
  ): Promise<ServiceResult<Partial<WbbOrderAnswer>, OrderProblem>> {
    let lastAnswer: ServiceResult<unknown> | undefined;
    const [error, placed] = await sendOrLook({
      name: { thing: `Velora for ${serviceAddressId}`, wish: "order" },
      async send() {
        const result = await submitOrder(request);
        lastAnswer = result;
        return result;
      },
      look: getCartMetaData,
      before: { itemsCount: getAppSelector(selectCartItemsCount) },
      isMade: hasLeftCart,
      // The cart tells nothing of the order itself.
      answerOf: (): Partial<WbbOrderAnswer> => ({}),
    });
    const payment = paymentOf(request);
    const earlierPayments = openOrders.value.get(serviceAddressId) ?? [];
    const isOpen = !!error && mayHaveArrived(error);
    if (!error || isOpen) realTimeUpdateService.announceNowAndLater(UpdateTriggers.ORDER_OCCURRED);
    if (error) {
      const problem = problemOf(error, lastAnswer?.[0]);
      // A payment that was refused pays for no order.
      if (lastAnswer?.[0] && mayHaveArrived(lastAnswer[0]))
        openOrders.value.set(serviceAddressId, [...earlierPayments, payment]);
      else if (!isOpen && isGone(error)) onRefused(!!refusalOf(error));
      return [problem, undefined];
    }
    openOrders.value.delete(serviceAddressId);
    // The back end takes one order for an address, and doesn't say which of the tries it was.
    const isInDoubt = earlierPayments.some((each) => each !== payment);
    const doubt = isInDoubt ? { message: text("wbbCheckout.paidOtherwise"), link: ordersLink() } : undefined;
    placedOrder.value = { ...order, ...placed, doubt, placedAt: Date.now() };
    return [undefined, placed];
  }

  const { send, isSending, error } = useSend(
    (request: WbbOrderRequest, order: Placed) => stayDuring(place(request, order)),
    {
      isFinal: true,
      onSent() {
        // Nothing of the flow stays beneath: a step back from the confirmation leaves it.
        navigation.dispatch(
          CommonActions.reset({ index: 0, routes: [{ name: WbbStackScreenName.WBB_CONFIRMATION }] }),
        );
        // Nor can a link lead to a checkout of what was ordered.
        getAppDispatch()(setWbbCart(undefined));
      },
    },
  );
  return { placeOrder: send, isPlacing: isSending, problem: error ?? earlier };
}

/**
 * An order takes what it holds out of the cart. Only one that has become empty since the first try tells: what else lies
 * there isn't named, and a cart that was empty before doesn't count Velora.
 */
const hasLeftCart = ({ itemsCount }: CartMetaData, before?: CartMetaData) =>
  (!!before && before.itemsCount > 0 && itemsCount === 0) || undefined;

const orderedBefore = (): OrderProblem => ({
  header: text("wbbCheckout.unsureTitle"),
  message: text("wbbCheckout.orderedBeforeText"),
  link: ordersLink(),
});

/** What an order takes out of the cart is missing there when it is sent again. */
const isGone = (failure: Error) => refusalKind(failure) === "hasChanged";

/** While an earlier try is open, a refusal of the last one still says what the customer has to mend. */
function problemOf(outcome: Error, lastFailure = outcome): OrderProblem {
  const isOpen = mayHaveArrived(outcome);
  const header = text("wbbCheckout.unsureTitle");
  const link = isOpen ? ordersLink() : undefined;
  if (isOpen && isGone(lastFailure))
    return { header, message: text("wbbCheckout.goneAfterUnsureText"), link };
  if (mayHaveArrived(lastFailure)) return { header, message: text("wbbCheckout.unsureText"), link };
  const reason = failureWords("refused", lastFailure);
  const message = reason?.text || text("wbbCheckout.refusedText");
  return {
    header: reason?.title || text("wbbCheckout.refusedTitle"),
    message: isOpen ? `${message} ${text("wbbCheckout.earlierTryText")}` : message,
    link,
  };
}
