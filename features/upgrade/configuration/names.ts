import { createIdsMap, getGeneratedTestID, setTestID } from "@quarvel/core/utils/pure";
import type { SelectedDeviceParams } from "@quarvel/features/upgrade/state";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** The line whose phone is replaced. */
    ChooseNewDevice: { selectedDeviceParams: SelectedDeviceParams; selectedTrevant?: string };
    /**
     * With the line's standing, an `UpgradeEligibilityStatus`: prices depend on it. A page that hasn't loaded the phone as
     * "ChooseNewDevice" does names the line, too.
     */
    DeviceDetails: { productKey: string; skuId: string; eligible?: string; line?: SelectedDeviceParams };
    /** `pageName` is the page that reports name, by default the terms of a phone's price. */
    LegalDetailsPage: { title: string; htmlContent: string; pageName?: string };
  }
}

export const colorOptionIds = createIdsMap(
  ["wrapper", "touchableOpacity", "option", "internalCircle"],
  "ColorOption",
);
/** Spelled like this by those who look for them. */
export const capacityOptionIds = createIdsMap(
  ["wrapper", "cardContainer", "cardValue", "cardPrice"],
  "CapacityPotions",
);
export const paymentOptionIds = createIdsMap(["container", "payInstallment", "payInFull"], "PaymentOption");
export const deviceCardTestIds = createIdsMap(
  ["selected", "container", "text", "brand", "touchableOpacity"],
  "DeviceCard",
);
export const deviceHeaderIds = createIdsMap(
  ["wrapper", "monthlyPrice", "fullPrice", "pageTitle"],
  "DevicePriceHeader",
);
export const insuranceTestIds = createIdsMap(
  ["tabsSelectionsButton", "item", "noThanksLegalInfoBtn", "detailsLegalInfoLink"],
  "insurance",
);
export const nextButtonId = getGeneratedTestID("btn", "upgrade_device_next_button_id");

const dealId = (element: string) => setTestID(element, "new_device_deal_summary_id");

export const newDeviceDealSummaryIds = {
  brand: dealId("brand"),
  model: dealId("model"),
  fullPrice: dealId("full_price"),
  installmentPrice: dealId("installment_price"),
  installmentAfterDiscountPrice: dealId("installment_after_discount_price"),
};
