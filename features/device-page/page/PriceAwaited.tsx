import { PriceBar } from "@quarvel/features/buying/pieces";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "../texts";

/** Stands in the price's place until it is there, and for as long as it can't be loaded. */
export const PriceAwaited = () => (
  <PriceBar
    monthlyPrice="—"
    buttonLabel={text("devicePage.continue")}
    isIncomplete
    onPress={() =>
      showToast({
        title: text("devicePage.priceNotThere"),
        text: text("devicePage.priceNotThereText"),
        iconType: ToastIconType.ERROR_ALERT_ICON,
        showCloseButton: false,
      })
    }
  />
);
