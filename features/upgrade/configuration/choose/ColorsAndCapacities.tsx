/*
 * Lets the customer pick the color and the capacity of the chosen phone. Both choices end in one
 * value, selectedSku, because a variant is a color and a capacity together. A color press also
 * carries the capacity the customer wants, while a capacity press spreads CAPACITY_PRESSED into
 * the same update. Until the phone's details are whole, each section adds a shimmer after the
 * options already known.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { CAPACITY_PRESSED, keepWantedCapacity, useWantedCapacity } from "@quarvel/features/buying/choice";
import { SelectedInstallment } from "@quarvel/features/buying/names";
import { OptionRow } from "@quarvel/features/buying/pieces";
import { listedPriceOf } from "@quarvel/features/buying/price";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { ColorOption } from "@quarvel/ui/library/choice/menu";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { capacityOptionIds, colorOptionIds } from "../names";
import { text } from "../texts";
import { selectChoices } from "./choices";
import { LegalLine } from "./LegalLine";
import { capacitiesOf, colorsOf, getSelectedColorIndex } from "./phones";
import { Section } from "./Section";
import { usePhone, useUpgrade } from "./usePhone";

export const ColorsAndCapacities = () => (
  <>
    <ColorDots />
    <CapacityOptions />
  </>
);

function ColorDots() {
  const { labels } = useUpgrade().payload;
  const { device, selectedSku, variant, isWhole } = usePhone();
  const choose = useUpdateSkeletonState();
  // The wanted capacity is held apart from the variant's own, since a color may not come in it. It
  // goes into the list of colors and again into the update at a press.
  const wanted = useWantedCapacity({ skuId: selectedSku, capacity: variant?.capacity });
  const colors = colorsOf(device, wanted);
  // Found by the color's name, not by selectedSku: the same color has a different SKU for each
  // capacity.
  const selectedIndex = getSelectedColorIndex(colors, variant?.color?.name);
  // A missing part drops out of the title with its colon: "Color" and "Blue" give "Color: Blue",
  // but without a variant it is "Color" alone.
  return (
    <Section isChoice title={[labels.colorHeader, variant?.color?.name].filter(Boolean).join(": ")}>
      <View style={styles.colors}>
        {colors.map(({ colorCode, colorLabel, capacity, inStock, skuId }, index) => (
          <View key={colorLabel} testID={colorOptionIds.wrapper}>
            <ColorOption
              index={index}
              color={colorCode}
              accessibilityLabel={colorLabel}
              isSelected={index === selectedIndex}
              visuallyDisabled={!inStock}
              onPress={() =>
                choose({ selectedSku: skuId, ...keepWantedCapacity(wanted, { skuId, capacity }) })
              }
            />
          </View>
        ))}
        {!isWhole && <LoaderSkeletonElement fixedHeight={32} customStyle={styles.moreColors} />}
      </View>
    </Section>
  );
}

/**
 * The capacities listed follow the variant now chosen, and their prices follow the way of payment
 * picked in PaymentOptions, so a press there changes the amounts here as well.
 */
function CapacityOptions() {
  const { payload } = useUpgrade();
  const { productKey, device, selectedSku, variant, prices, isWhole } = usePhone();
  const installment = useSkeletonSelector((state) => selectChoices(state).selectedInstallment);
  const trevant = useSkeletonSelector((state) => selectChoices(state).selectedTrevant);
  const choose = useUpdateSkeletonState();
  // The pricing label goes with monthly amounts; a price paid at once stands without it.
  const isMonthly = installment === SelectedInstallment.MONTHLY;
  // A phone may have no entry here. Its short terms are then left out, yet the link to the long
  // ones still shows if the chosen SKU has a listed price.
  const legal = payload.content.wireless.reference.find((entry) => entry.productKey === productKey);
  return (
    <Section isChoice testID={capacityOptionIds.wrapper} title={payload.labels.capacityHeader}>
      {capacitiesOf(device, variant).map(({ capacity, inStock, skuId }, index) => (
        <OptionRow
          key={capacity}
          testID={`${capacityOptionIds.cardContainer}_${index}`}
          title={capacity}
          subtitle={inStock ? undefined : text("upgradeConfiguration.soldOut")}
          price={formatMoney(listedPriceOf(prices, skuId, { installment, trevant }))}
          priceNote={isMonthly ? payload.labels.pricingLabel : undefined}
          isChosen={skuId === selectedSku}
          isSoldOut={!inStock}
          onPress={() => choose({ selectedSku: skuId, ...CAPACITY_PRESSED })}
        />
      ))}
      {!isWhole && <LoaderSkeletonElement fixedHeight={60} cornerRadius={BorderRadius._12} />}
      <LegalLine
        legal={legal?.shortLegal}
        hasLongLegal={listedPriceOf(prices, selectedSku, { installment, trevant }) !== undefined}
        longLegal={{ skuId: selectedSku, ipIdentifier: legal?.ipIdentifier }}
      />
    </Section>
  );
}

/**
 * The shimmer takes its place in the same wrapping row as the dots, so it needs a width of its
 * own.
 */
const styles = StyleSheet.create({
  colors: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  moreColors: { width: 96 },
});
