import { useAsOffered } from "@quarvel/features/buying/choice";
import {
  createSkeletonSelector,
  useSkeletonMultiSelector,
  useSkeletonSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect } from "react";
import { type Payment, paymentFor } from "./payment";
import type { Variants } from "./variantPrices";

/** What the cards of a page that sells a phone tell each other of its price. */
interface PageWithPrices {
  /** Those of the price card, which is on every page and knows all colors and capacities. */
  variants?: Variants;
  selectedSku?: string;
  /** Before a color or capacity is chosen. */
  defaultSkuId?: string;
  selectedInstallment?: string;
  selectedTrevant?: string;
  paymentStandIn?: Payment["standIn"];
}

const selectVariants = createSkeletonSelector((page) => (page as PageWithPrices).variants);

/** The prices of a card's own data, or the page's. */
export function usePagePrices(ofCard?: Variants): Variants | undefined {
  const ofPage = useSkeletonSelector(selectVariants);
  return ofCard ?? ofPage;
}

/** For the price card: other cards learn its prices. */
export function useSharePrices(variants: Variants | undefined): void {
  const share = useUpdateSkeletonState();
  useLayoutEffect(() => share({ variants }), [variants, share]);
}

/** Where a phone comes in one color and capacity alone, there may be no card that chooses them. */
function onlySkuOf(variants: Variants = {}): string | undefined {
  const [sku, ...others] = Object.keys(variants);
  return others.length === 0 ? sku : undefined;
}

/** For the price card: the phone is paid in a way in which this color and capacity is sold. */
export function usePaymentAsOffered(variants: Variants | undefined): void {
  const share = useUpdateSkeletonState();
  const isChosen = useSkeletonSelector((page: PageWithPrices) => !!page.selectedSku);
  const { skuId, ...chosen } = useSkeletonMultiSelector((page: PageWithPrices) => ({
    skuId: page.selectedSku ?? page.defaultSkuId,
    installment: page.selectedInstallment,
    trevant: page.selectedTrevant,
    standIn: page.paymentStandIn,
  }));
  const isToChoose = !isChosen && !!skuId && skuId === onlySkuOf(variants);
  useLayoutEffect(() => {
    if (isToChoose) share({ selectedSku: skuId });
  }, [isToChoose, skuId, share]);
  useAsOffered<Payment>(chosen, paymentFor(variants, skuId, chosen), (payment) =>
    share({
      selectedInstallment: payment?.installment,
      selectedTrevant: payment?.trevant,
      paymentStandIn: payment?.standIn,
    }),
  );
}
