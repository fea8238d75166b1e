import { featureFlagsManager } from "@quarvel/core/flags";
import { EventId, monitor } from "@quarvel/core/logger";
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { SelectedInstallment } from "@quarvel/features/buying/names";
import {
  type CartOutcome,
  leaveProductPage,
  removePDPFromNavigateState,
  showQuarvelToastGeneralErrorAndGoToCart,
} from "@quarvel/features/buying/to-cart";
import { refusalOf, submitOrder, type UpgradeOrderAnswer } from "@quarvel/features/upgrade/order/hand-off";
import {
  getItemsArrayChooseNewDevice,
  sendAnalyticForTheNewDevice,
} from "@quarvel/features/upgrade/order/items";
import { type DeviceRecord, getInsuranceData, orderedInsurance } from "@quarvel/features/upgrade/state";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { useSkeletonSelector, useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { openOnSite } from "@quarvel/frame/web/browser";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { text } from "../texts";
import { type Choices, selectChoices } from "./choices";
import { getMapPriceObjByTypes } from "./prices";
import { type Upgrade, usePhone, useUpgrade } from "./usePhone";

type Outcome = CartOutcome<UpgradeOrderAnswer>;

/** Puts all that was chosen into the cart, and leads to the checkout. */
export function useOrder() {
  const upgrade = useUpgrade();
  const { device, variant, prices, isWhole } = usePhone();
  const { getSkeletonSelector } = useSkeletonUtils();
  const navigation = useNavigation();
  const stayDuring = useStayDuring();
  const [isHalted, setIsHalted] = useState(false);
  const hasOpenAccessories = useSkeletonSelector(
    (state) => selectChoices(state).selectedAccessory?.isValid === false,
  );

  async function order(): Promise<ServiceResult<UpgradeOrderAnswer, Outcome>> {
    const choices = getSkeletonSelector(selectChoices);
    const outcome = await stayDuring(submitOrder(choices, { variants: prices }));
    if (outcome.kind !== "added") return [outcome, undefined];
    const { handOffURL = "", report } = outcome.added;
    reportOrder(upgrade, device, choices);
    monitor.sendDeviceUpgradeEvent(EventId.DEVICE_UPGRADE_HANDOFF_TO_WEB, report?.Attributes ?? {});
    const linesPage = navigation.getState()?.routes.find(({ name }) => name === "deviceUpgrade");
    await leaveProductPage(() => openOnSite(handOffURL, { isBehindLoader: true }));
    // Its lines may do other things by now.
    removePDPFromNavigateState(featureFlagsManager.getFeatureFlag("SVC_SUPPORT_MODIFY_CART"), linesPage?.key);
    return [undefined, outcome.added];
  }

  const { send, isSending } = useSend(order, {
    onFailed(outcome) {
      // One press, one answer: the button waits until the customer has seen what became of the last one.
      setIsHalted(true);
      const onGone = () => setIsHalted(false);
      const iconType = ToastIconType.ERROR_ALERT_ICON;
      if (outcome.kind === "unknown")
        return showQuarvelToastGeneralErrorAndGoToCart({
          title: text("upgradeConfiguration.unknownOrder"),
          onGone,
        });
      showToast({
        title: text("upgradeConfiguration.notOrdered"),
        text: text("upgradeConfiguration.notOrderedInfo"),
        ...refusalOf(outcome),
        iconType,
        onGone,
      });
    },
  });

  const isSoldOut = variant?.inStock === false;
  function press() {
    if (!isSoldOut && !hasOpenAccessories) return void send();
    showToast({
      title: text(isSoldOut ? "upgradeConfiguration.chooseInStock" : "upgradeConfiguration.openAccessories"),
      iconType: ToastIconType.ERROR_ALERT_ICON,
    });
  }

  return {
    press,
    isOrdering: isSending,
    isIncomplete: isSoldOut || hasOpenAccessories,
    /** A phone whose colors and prices are still on their way cannot be ordered. */
    isHalted: isHalted || !isWhole,
  };
}

function reportOrder({ payload }: Upgrade, device: DeviceRecord, choices: Choices) {
  const { selectedSku, selectedInstallment, selectedTrevant, selectedTradeIn, selectedInsurance } = choices;
  const { monthly, trevant, onetime } = getMapPriceObjByTypes(device.variants?.[selectedSku]?.price);
  const inInstallments = selectedTrevant === "trevant" ? trevant : monthly;
  const price = (selectedInstallment === SelectedInstallment.ONETIME ? onetime : inInstallments) ?? {};
  const plans = Object.values(getInsuranceData(selectedSku, payload));
  const { brandName, modelDetails, capacity, tradeInDeviceCondition } =
    selectedTradeIn?.hylaTradeInInfo ?? {};
  sendAnalyticForTheNewDevice({
    price,
    items: getItemsArrayChooseNewDevice({
      sku: selectedSku,
      modelName: device.model,
      price,
      tradeInType: selectedTradeIn && "Single",
      insurance: plans.find((plan) => orderedInsurance(plan)?.offerId === selectedInsurance?.offerId),
      accessories: choices.selectedAccessory?.selectedAccessories,
    }),
    tradeIn: selectedTradeIn && {
      make: brandName,
      model: modelDetails?.name,
      value: selectedTradeIn.tradeInPrice,
      capacity,
      condition: tradeInDeviceCondition,
    },
  });
}
