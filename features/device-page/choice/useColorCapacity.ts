import { labelsOver } from "@quarvel/core/i18n";
import { CAPACITY_PRESSED, keepWantedCapacity, useWantedCapacity } from "@quarvel/features/buying/choice";
import {
  useSkeletonSelector,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect, useMemo } from "react";
import {
  type ColorCapacityCardData,
  type DevicePageState,
  type PhoneColor,
  selectInstallment,
  selectSku,
  selectTrevant,
} from "../devicePage";
import { getAgnosticPdpFSCardItemTestId } from "../testIds";
import { text } from "../texts";
import { firstOf, isColorSelected, variantIn, variantWith } from "./colors";
import type { Option } from "./OptionRows";
import { getCardType } from "./optionTexts";

/** Without a name or a capacity a color can't be chosen. */
const wholeColors = (colors: ColorCapacityCardData["colors"] = []) =>
  colors.filter((color): color is PhoneColor => !!color.common && !!color.capacities);

/** The phone's colors and capacities with the chosen one of each. Other cards follow by its SKU. */
export function useColorCapacity(data: ColorCapacityCardData) {
  const { productKey, defaultSkuId, saleStatus } = data;
  const colors = useMemo(() => wholeColors(data.colors), [data.colors]);
  const label = labelsOver(text, "devicePage.choices", data.labels);
  const share = useUpdateSkeletonState();
  const { getSkeletonState } = useSkeletonUtils();
  const skuId = useSkeletonSelector(selectSku);
  const installment = useSkeletonSelector(selectInstallment);
  const trevant = useSkeletonSelector(selectTrevant);
  const chosen = variantWith(colors, skuId) ?? variantWith(colors, defaultSkuId) ?? firstOf(colors);
  const wantedCapacity = useWantedCapacity(chosen?.selectedCapacity);

  // Before anything is drawn: a page that was opened without a phone learns here which one it shows.
  useLayoutEffect(() => {
    const page = getSkeletonState() as DevicePageState;
    const opened = page.selectedSku ?? page.defaultSkuId;
    const first = variantWith(colors, opened) ?? variantWith(colors, defaultSkuId) ?? firstOf(colors);
    share({
      productKey: productKey || page.productKey,
      defaultSkuId: defaultSkuId || page.defaultSkuId || first?.selectedSku,
      saleStatus,
      // Without colors it is sold as the page was opened.
      ...(first ?? { selectedSku: opened }),
    });
  }, [colors, productKey, defaultSkuId, saleStatus, share, getSkeletonState]);

  function chooseColor(index: number) {
    const color = colors[index];
    const variant = color && variantIn(color, wantedCapacity);
    if (variant) share({ ...variant, ...keepWantedCapacity(wantedCapacity, variant.selectedCapacity) });
  }

  /** By which a color counts as sold out: the chosen one as it shows, any other as a press would look for it. */
  const capacityFor = (color: PhoneColor["common"]) =>
    isColorSelected(color, chosen?.selectedColor) ? chosen?.selectedCapacity.capacity : wantedCapacity;

  const capacities = (chosen?.selectedColor.capacities ?? []).map((each, index): Option => {
    const isChosen = each.skuId === chosen?.selectedSku;
    return {
      id: each.capacity,
      item: getCardType(
        each.price,
        each.capacity,
        each.capacityDescription,
        label("perMonth"),
        installment,
        // One that comes without Trevant has its plain price.
        each.price?.monthly?.trevant?.price ? trevant : undefined,
      ),
      isChosen,
      isSoldOut: !each.inStock,
      testID: getAgnosticPdpFSCardItemTestId(index, isChosen),
      onPress: () =>
        chosen && share({ selectedSku: each.skuId, selectedCapacity: each, ...CAPACITY_PRESSED }),
    };
  });

  return {
    label,
    colors,
    chooseColor,
    capacities,
    selectedColor: chosen?.selectedColor,
    capacityFor,
  };
}
