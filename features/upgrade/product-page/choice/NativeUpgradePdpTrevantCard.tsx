/*
 * Offers the choice between a monthly price with the programme and one without it. `useTrevant`
 * turns the variants into both prices, the present choice and its setter, while the rest of the
 * card's data goes straight on to `TrevantAnytimeCard`.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import type { Variants } from "@quarvel/features/buying/price";
import { useTrevant } from "@quarvel/features/device-page";
import { TrevantAnytimeCard, type TrevantAnytimeData } from "@quarvel/features/upgrade/trevant";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { text } from "../texts";

export interface TrevantCardData extends TrevantAnytimeData {
  variants?: Variants;
}

/** The upgrade programme belongs to monthly payments: whoever pays at once is not asked. */
export function NativeUpgradePdpTrevantCard({ data: { variants, ...card } }: { data: TrevantCardData }) {
  const { price, plainPrice, isChosen, choose } = useTrevant(variants);
  // Only a missing price hides the card: 0 still shows, as the test is for `undefined`.
  if (price === undefined) return null;
  const perMonth = (dollars: number) => `${formatMoney(dollars)} ${text("upgradePage.perMonth")}`;
  return (
    <View style={{ padding: Spacing.M }}>
      <TrevantAnytimeCard
        {...card}
        confirmPrice={perMonth(price)}
        noThanksPrice={plainPrice === undefined ? undefined : perMonth(plainPrice)}
        isTrevantSelected={isChosen}
        onSelect={choose}
      />
    </View>
  );
}
