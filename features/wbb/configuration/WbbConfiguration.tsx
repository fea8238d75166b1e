import { CheckoutNavigationSource } from "@quarvel/features/wbb/names";
import { useCheckoutLoadSpinner, WbbFooterPriceSummary } from "@quarvel/features/wbb/product";
import { useMoveToCheckout } from "@quarvel/features/wbb/to-checkout";
import { Page } from "@quarvel/frame/pages/plain-page";
import { text } from "./texts";

export function WbbConfiguration() {
  const { loadingState, moveToCheckout, drawer } = useMoveToCheckout(CheckoutNavigationSource.CONTINUE);
  const isMoving = useCheckoutLoadSpinner(loadingState);
  return (
    <>
      <Page>{drawer}</Page>
      <WbbFooterPriceSummary
        buttonLabel={text("wbbConfiguration.continue")}
        isBusy={isMoving}
        onPress={moveToCheckout}
      />
    </>
  );
}

export const WbbBoostersStack = () => null;
