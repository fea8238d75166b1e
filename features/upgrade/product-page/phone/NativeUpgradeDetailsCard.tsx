/*
 * Shows a phone's maker, name, distinguishing facts and prices. The SKU and the programme choice
 * come from the page's shared state, the variants from the card's data by way of `usePagePrices`,
 * and both prices are looked up in what that returns. The facts come from a separate request that
 * `useFacts` starts. Facts or prices that are missing are left out, and the rest still shows.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { SelectedInstallment } from "@quarvel/features/buying/names";
import { getVariantPriceDetails, usePagePrices, type Variants } from "@quarvel/features/buying/price";
import { useLazyAllDevicesSpecsQuery } from "@quarvel/features/upgrade/entry";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { View } from "react-native";
import { selectProductKey, selectSku, selectTrevant } from "../pageContext";
import { upgradeDetailsCardIds as ids } from "../testIds";
import { text } from "../texts";

export interface DetailsCardData {
  deviceName?: string;
  manufacturer?: string;
  variants?: Variants;
  /** The amount follows "Full price". */
  labels?: { perMonth?: string; retailPrice?: string };
}

/** Which phone it is, and what it costs. */
export function NativeUpgradeDetailsCard({ data = {} }: { data?: DetailsCardData }) {
  const styles = useStyles();
  // The chosen variant, or the phone's default SKU until one is chosen.
  const skuId = useSkeletonSelector(selectSku);
  const trevant = useSkeletonSelector(selectTrevant);
  const { deviceName, manufacturer, labels = {} } = data;
  const variants = usePagePrices(data.variants);
  // The monthly price is looked up with the programme choice and can change with it; the full
  // price below is looked up without it.
  const monthly = getVariantPriceDetails(variants, skuId, SelectedInstallment.MONTHLY, trevant)?.price;
  const facts = useFacts();
  const retail = getVariantPriceDetails(variants, skuId, SelectedInstallment.ONETIME)?.price;
  // Prices are tested against `undefined`, so an amount of 0 still shows. The `!!` before the
  // facts' length matters: a bare 0 would be rendered as text outside a text component, which
  // React Native rejects. Without a label for the full price, `trim` removes the space that is
  // left before the amount.
  return (
    <View testID={ids.cardContainer} style={styles.card}>
      <TextWithStyle
        testID={ids.manufacturer}
        styleName="bodySmRegular"
        text={manufacturer}
        customStyle={styles.text}
      />
      <TextWithStyle
        accessibilityRole="header"
        testID={ids.deviceName}
        styleName="headingLgBold"
        text={deviceName}
        customStyle={styles.title}
      />
      {!!facts?.length && (
        <TextWithStyle styleName="bodySmRegular" text={facts.join(" · ")} customStyle={styles.text} />
      )}
      {monthly !== undefined && (
        <View accessible style={styles.line}>
          <TextWithStyle
            testID={ids.price}
            styleName="headingMdBold"
            text={formatMoney(monthly)}
            customStyle={styles.title}
          />
          <TextWithStyle
            testID={ids.perMonth}
            styleName="bodySmRegular"
            text={labels.perMonth || text("upgradePage.perMonth")}
            customStyle={styles.text}
          />
        </View>
      )}
      {retail !== undefined && (
        <TextWithStyle
          testID={ids.retailPrice}
          styleName="bodySmRegular"
          text={`${labels.retailPrice ?? ""} ${formatMoney(retail)}`.trim()}
          customStyle={styles.text}
        />
      )}
    </View>
  );
}

/** What sets the phone apart. The page does without it where it does not load. */
function useFacts() {
  const productKey = useSkeletonSelector(selectProductKey);
  const [load, { data }] = useLazyAllDevicesSpecsQuery();
  // Runs after mounting and again only if `load` changes. The second argument is RTK Query's
  // preference for the cache: an answer that is already there is used instead of asking again.
  // `void` drops what `load` returns, since an effect may return nothing but a clean-up function.
  useEffect(() => void load(undefined, true), [load]);
  // Gives `undefined` while the answer is under way, after a failure without data, and for a phone
  // that has no entry.
  return data?.devices?.[productKey ?? ""]?.facts;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing["2XS"], paddingHorizontal: Spacing.M, paddingVertical: Spacing.S },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", gap: Spacing.XS },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
}));
