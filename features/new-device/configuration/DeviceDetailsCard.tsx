/*
 * Shows the device's name beside its price for the current choice, with a button for the details
 * when the data brings them. The variant comes from the page's shared state through
 * useActiveVariantKey, and useChosenPrice gives the amounts for the given prices, so the card
 * follows the option cards without props passed between them. The amount is formatted once and
 * goes both to the large line and to DeviceDetailsPriceLabel, which compares it with the earlier
 * price. A coming-soon notice stands below while the page can't sell the device.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { type ComingSoon, ComingSoonCard } from "@quarvel/features/buying/obstacles";
import type { Variants } from "@quarvel/features/buying/price";
import { type DeviceDetailsInfoData, openDeviceDetailsInfo } from "@quarvel/features/wireless/device-info";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { isOnSaleFor } from "../visit";
import { DeviceDetailsPriceLabel } from "./DeviceDetailsPriceLabel";
import type { DevicePageState } from "./device";
import { buyNewDeviceTestIds } from "./testIds";
import { useActiveVariantKey, useChosenPrice } from "./useChoice";

export interface DeviceDetailsCardData {
  deviceName?: string;
  prices?: Variants;
  labels?: { seeDetails?: string };
  details?: DeviceDetailsInfoData;
  upcBySku?: Record<string, string>;
  /** One of `DeviceSaleStatus`. */
  saleStatus?: string;
  /** For a phone that not everybody can have yet. */
  comingSoon?: ComingSoon;
}

/** Which phone it is, and what it costs as it is chosen. */
export function DeviceDetailsCard({ data = {} }: { data?: DeviceDetailsCardData }) {
  const { deviceName, prices, labels, details, saleStatus, comingSoon } = data;
  // The sale status from the data is judged together with the shared page state. While the answer
  // is true, ComingSoonCard stays hidden even if comingSoon is set.
  const canBuy = useSkeletonSelector((page: DevicePageState) => isOnSaleFor(page, saleStatus));
  const sku = useActiveVariantKey();
  const { isInstallment, formerMonthlyPrice, monthlyPrice, todayPrice } = useChosenPrice(prices);
  const isTextLarge = useIsTextLarge();
  // Under installments this is the monthly amount, otherwise the one due today. The per-month note
  // also tests this string, so that it never stands beside an empty price.
  const displayedPrice = formatMoney(isInstallment ? monthlyPrice : todayPrice);

  // currentVariant comes after the spread, so it replaces one that details may already carry. The
  // sku is that of the latest render, and the UPC is looked up by it.
  const openDetails = () =>
    details &&
    openDeviceDetailsInfo({ ...details, currentVariant: { sku, upc: data.upcBySku?.[sku ?? ""] } });

  // With large text each `!isTextLarge && style` gives false, which React Native ignores, so name
  // and price stack instead of sharing a row.
  return (
    <View testID={buyNewDeviceTestIds.DeviceDetailsCard} style={styles.card}>
      <View style={!isTextLarge && styles.halves}>
        <View style={!isTextLarge && styles.name}>
          <Words isTitle styleName="headingLgBold" text={deviceName} />
          {details && (
            <Button
              variant="frameless"
              size="small"
              label={labels?.seeDetails || text("newDevice.seeDetails")}
              onPress={openDetails}
              style={styles.link}
            />
          )}
        </View>
        <View style={!isTextLarge && styles.price}>
          <DeviceDetailsPriceLabel
            isInstallmentPlan={isInstallment}
            strikethroughPrice={formatMoney(formerMonthlyPrice)}
            displayedPrice={displayedPrice}
          />
          <Words styleName="headingSmBold" text={displayedPrice} />
          <Words
            styleName="bodyXsRegular"
            color="textBodySubtle"
            text={isInstallment && displayedPrice ? text("newDevice.perMonth") : undefined}
          />
        </View>
      </View>
      {comingSoon && !canBuy && <ComingSoonCard comingSoon={comingSoon} deviceName={deviceName} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.sm, paddingHorizontal: Spacing.M, paddingTop: Space.md },
  halves: { flexDirection: "row", justifyContent: "space-between", gap: Space.md },
  name: { flex: 1 },
  link: { alignSelf: "flex-start", marginLeft: -Space.lg },
  price: { alignItems: "flex-end" },
});
