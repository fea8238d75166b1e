/*
 * Two cards choose one variant together: ColorsCard picks a color, CapacitiesCard a capacity, and
 * both write the result as selectedSku to the page's shared state. A color may lack the wanted
 * capacity, so that wish is kept apart from the variant that is active. The capacities follow the
 * active color and the chosen payment, while the colors are all listed.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { CAPACITY_PRESSED, keepWantedCapacity, useWantedCapacity } from "@quarvel/features/buying/choice";
import { OptionRow } from "@quarvel/features/buying/pieces";
import { listedPriceOf, usePagePrices, type Variants } from "@quarvel/features/buying/price";
import {
  useSkeletonMultiSelector,
  useSkeletonSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { ColorOption } from "@quarvel/ui/library/choice/menu";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { text } from "../texts";
import {
  capacitiesOf,
  colorsOf,
  type DeviceVariant,
  isInstallmentPlan,
  paymentOf,
  variantWith,
} from "./device";
import { OptionCard, optionStyles } from "./OptionCard";
import { buyNewDeviceTestIds as ids } from "./testIds";
import { useActiveVariant } from "./useChoice";

export interface OptionCardData {
  title?: string;
  variants?: DeviceVariant[];
}

/**
 * Draws nothing until there is an active variant with a color, which also covers phones sold
 * without colors.
 */
export function ColorsCard({ data = {} }: { data?: OptionCardData }) {
  const { variants = [] } = data;
  const title = data.title || text("newDevice.sections.color");
  const active = useActiveVariant(variants);
  const share = useUpdateSkeletonState();
  // What the customer wants, which can differ from the active variant's capacity after a color
  // that isn't made in it.
  const capacity = useWantedCapacity(active);
  const colors = colorsOf(variants, capacity);
  if (!active?.color) return null;

  // Pressing white with 256 GB in mind, where white comes in 1 TB alone, selects the 1 TB variant.
  // The wanted 256 GB is handed to keepWantedCapacity in the same update, so a later color can
  // return to it. An index without a color changes nothing.
  function choose(index: number) {
    const color = colors[index]?.color;
    const variant = color && variantWith(variants, { color, capacity });
    if (variant) share({ selectedSku: variant.skuId, ...keepWantedCapacity(capacity, variant) });
  }

  return (
    <OptionCard title={title} testID={ids.ColorsCard}>
      <Words
        styleName="bodyBaseRegular"
        color="textBodySubtle"
        text={active.inStock ? active.color.name : `${active.color.name} · ${text("newDevice.soldOut")}`}
      />
      <View role="radiogroup" aria-label={title} style={optionStyles.swatches}>
        {colors.map(({ color, inStock }, index) => (
          <ColorOption
            key={color.name}
            index={index}
            color={color.htmlColor}
            accessibilityLabel={color.name}
            isSelected={color.name === active.color.name}
            visuallyDisabled={!inStock}
            onPress={choose}
          />
        ))}
      </View>
    </OptionCard>
  );
}

export interface CapacitiesCardData extends OptionCardData {
  prices?: Variants;
}

/** Each capacity with its price under the chosen payment. Credits are taken off below, once. */
export function CapacitiesCard({ data = {} }: { data?: CapacitiesCardData }) {
  const { variants = [] } = data;
  const title = data.title || text("newDevice.sections.capacity");
  const prices = usePagePrices(data.prices);
  const active = useActiveVariant(variants);
  const share = useUpdateSkeletonState();
  const isInstallment = useSkeletonSelector(isInstallmentPlan);
  // Holds the installment and Trevant choices under the names that listedPriceOf takes, so the
  // prices here change with PaymentOptionsCard.
  const payment = useSkeletonMultiSelector(paymentOf);
  // Stands after the hooks, whose number must not vary between renders. capacitiesOf needs the
  // active color to know which capacities go with it.
  if (!active) return null;
  return (
    <OptionCard title={title} testID={ids.CapacitiesCard}>
      <View role="radiogroup" aria-label={title} style={optionStyles.rows}>
        {capacitiesOf(variants, active).map(({ capacity, skuId = "" }) => {
          // The rows hold variants of the active color, so a press changes the capacity and leaves
          // the color. CAPACITY_PRESSED goes along in the same update, as this is a wish for a
          // capacity and not a side effect of a color. Stock is looked up again by skuId, because
          // capacitiesOf doesn't pass it on; a SKU that isn't found counts as sold out.
          return (
            <OptionRow
              key={skuId}
              testID={`${ids.MenuItem}_${skuId}`}
              title={capacity}
              price={formatMoney(listedPriceOf(prices, skuId, payment))}
              priceNote={isInstallment ? text("newDevice.perMonth") : undefined}
              isChosen={skuId === active.skuId}
              isSoldOut={!variants.find((variant) => variant.skuId === skuId)?.inStock}
              onPress={() => share({ selectedSku: skuId, ...CAPACITY_PRESSED })}
            />
          );
        })}
      </View>
    </OptionCard>
  );
}
