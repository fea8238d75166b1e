import { useSend } from "@quarvel/core/sending";
import { useIsMounted, useNewest } from "@quarvel/core/utils/hooks";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { useHoldWhileSent } from "@quarvel/ui/design-system/press";
import { useNavigation, useRoute } from "@react-navigation/native";
import { useRef, useState } from "react";
import type { CartOutcome, MissedAdd } from "./sendToCart";
import { countPurchases, tellOnNextPage } from "./tellOnNextPage";

interface WayOn<Args extends unknown[], Added> {
  /** Does all that must follow an add wherever the customer is by then, such as reports. */
  add: (...args: Args) => Promise<CartOutcome<Added>>;
  /** Opens the next page. `pageKey` is the page's that sent, for `leaveProductPage`. */
  goOn: (added: Added, pageKey: string) => void | Promise<void>;
  tell: (missed: MissedAdd, pageKey: string) => void;
  /** The cart's line, for a page that closes once that was ordered. */
  lineOf?: (added: Added) => string | undefined;
}

/**
 * The way on from every page that sends something to the cart. Back waits for the answer, and so do the page's choices.
 * Whoever has got elsewhere all the same, by a link or another tab, stays there and finds in the cart what was added.
 */
export function useAdd<Args extends unknown[], Added>({ add, goOn, tell, lineOf }: WayOn<Args, Added>) {
  const [lineInCart, setLineInCart] = useState<string>();
  const { key, params } = useRoute();
  const newestParams = useNewest(params);
  const isMounted = useIsMounted();
  const navigation = useNavigation();
  const stayDuring = useStayDuring();

  /** The list of phones, or a link, may have turned the page into another phone's. */
  const isSameInFront = () => isMounted.current && navigation.isFocused() && newestParams.current === params;

  /** What the cart held before an add that was lost and may have arrived. */
  const beforeLost = useRef<number>(undefined);

  async function addAndGoOn(...args: Args): Promise<ServiceResult<Added, MissedAdd>> {
    const purchasesBefore = beforeLost.current ?? countPurchases();
    const outcome = await stayDuring(add(...args));
    beforeLost.current = outcome.kind === "unknown" ? purchasesBefore : undefined;
    // The new line may have replaced the former one, and its id is in the answer that was lost.
    if (outcome.kind === "unknown") setLineInCart(undefined);
    if (outcome.kind !== "added") return [outcome, undefined];
    setLineInCart(lineOf?.(outcome.added));
    if (isSameInFront()) await goOn(outcome.added, key);
    void tellOnNextPage({ ...outcome, purchasesBefore });
    return [undefined, outcome.added];
  }

  const { send, isSending } = useSend(addAndGoOn, {
    onFailed: (missed) => tell(missed, key),
  });
  useHoldWhileSent(isSending);
  return {
    send,
    isSending,
    // Another press may put another line in its place.
    lineInCart: isSending ? undefined : lineInCart,
  };
}
