/*
 * Shows an extra's name and price as a list with a single row that can be selected. The price text
 * is turned into a number where possible, so the list can set it as a monthly price.
 */
import { List, type ListItemTrailingElement, type ListRow } from "@quarvel/ui/design-system/list";
import { PriceLockupSizeEnum } from "@quarvel/ui/design-system/price";
import { useMemo } from "react";

/**
 * Has to be the same in the row and in `selectedItemsId`, or the row would never show as selected.
 */
const BUTTON_ID = "buttonId";

interface FiberAddonButtonProps {
  label: string;
  /** "$10.00/mo." */
  formattedPrice: string;
  /** The owner's word: the button remembers nothing itself. */
  isSelected: boolean;
  onSelectionChange: (isSelected: boolean) => void;
}

/** The number in a price, whatever its currency and its suffix. */
export const amountIn = (formattedPrice = "") => Number.parseFloat(formattedPrice.replace(/[^\d.]/g, ""));

const priceOf = (formattedPrice: string): ListItemTrailingElement => {
  // "$10.00/mo." is stripped to "10.00.", and parsing stops at the second dot, which gives 10.
  // "$1,200.50" gives 1200.5.
  const price = amountIn(formattedPrice);
  // "Free"
  if (Number.isNaN(price))
    return { variation: "textRight", styleName: "headingXsMedium", text: formattedPrice };
  return { variation: "priceRight", size: PriceLockupSizeEnum.SM, suffix: true, priceType: "month", price };
};

/** Adds an extra to the order, or takes it back. */
export function FiberAddonButton(props: FiberAddonButtonProps) {
  const { label, formattedPrice, isSelected, onSelectionChange } = props;
  // The selection is passed separately, so a press leaves the rows as they are; they are rebuilt
  // only for a new label or price.
  const data = useMemo(
    (): ListRow[] => [
      {
        id: BUTTON_ID,
        data: {
          content: {
            items: [{ inputType: "text", styleName: "headingXsMedium", numberOfLines: 2, text: label }],
          },
          trailing: { items: [priceOf(formattedPrice)] },
        },
      },
    ],
    [label, formattedPrice],
  );
  return (
    <List
      variant="segmented"
      multiple
      scrollEnabled={false}
      data={data}
      selectedItemsId={isSelected ? [BUTTON_ID] : []}
      onChange={(_ids, _item, isNowSelected) => onSelectionChange(isNowSelected)}
    />
  );
}
