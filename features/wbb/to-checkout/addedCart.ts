import { keepConfirmed, withConfirmed } from "@quarvel/core/sending";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";

const readingOf = (addressId = "") => `Velora's cart for ${addressId}`;

/** After the cart's yes: the checkout may answer for a while that it has nothing for this address. */
export function keepAddedCart(addressId: string | undefined): void {
  const reading = readingOf(addressId);
  void keepConfirmed<boolean>({
    thing: reading,
    reading,
    isMade: Boolean,
    lay: () => true,
    // The cart's button is as old as the checkout.
    askAgain: () => realTimeUpdateService.announceAgain(UpdateTriggers.CART_UPDATED),
  });
}

/** Whether the cart has something for the address, by what the checkout says and what was just added. */
export const isInCart = (addressId: string | undefined, isFound: boolean): boolean =>
  withConfirmed(readingOf(addressId), isFound);
