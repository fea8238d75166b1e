import {
  useSkeletonSelector,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect } from "react";
import {
  type ColorCapacityCardData,
  type DevicePageState,
  selectInstallment,
  selectSku,
  selectTrevant,
} from "../devicePage";
import { getAgnosticPdpFSCardItemTestId } from "../testIds";
import { variantIn, variantWith } from "./colors";
import type { Option } from "./OptionRows";
import { getCardType } from "./optionTexts";

/** The phone's colors and capacities with the chosen one of each. Other cards follow by its SKU. */
export function useColorCapacity(data: ColorCapacityCardData) {
  const { colors, productKey, defaultSkuId, labels } = data;
  const share = useUpdateSkeletonState();
  const { getSkeletonState } = useSkeletonUtils();
  const skuId = useSkeletonSelector(selectSku);
  const installment = useSkeletonSelector(selectInstallment);
  const trevant = useSkeletonSelector(selectTrevant);
  const chosen = variantWith(colors, skuId) ?? variantWith(colors, defaultSkuId);

  // Before anything is drawn: a page that was opened without a phone learns here which one it shows.
  useLayoutEffect(() => {
    const { selectedSku, defaultSkuId: opened } = getSkeletonState() as DevicePageState;
    const first = variantWith(colors, selectedSku ?? opened) ?? variantWith(colors, defaultSkuId);
    share({ productKey, defaultSkuId, ...first });
  }, [colors, productKey, defaultSkuId, share, getSkeletonState]);

  function chooseColor(index: number) {
    const color = colors[index];
    const variant = color && variantIn(color, chosen?.selectedCapacity.capacity);
    if (variant) share({ ...variant });
  }

  const capacities = (chosen?.selectedColor.capacities ?? []).map((each, index): Option => {
    const isChosen = each.skuId === chosen?.selectedSku;
    return {
      id: each.capacity,
      item: getCardType(
        each.price,
        each.capacity,
        each.capacityDescription,
        labels.perMonth,
        installment,
        trevant,
      ),
      isChosen,
      isSoldOut: !each.inStock,
      testID: getAgnosticPdpFSCardItemTestId(index, isChosen),
      onPress: () => chosen && share({ selectedSku: each.skuId, selectedCapacity: each }),
    };
  });

  return {
    chooseColor,
    capacities,
    selectedColor: chosen?.selectedColor,
    selectedCapacity: chosen?.selectedCapacity,
  };
}
