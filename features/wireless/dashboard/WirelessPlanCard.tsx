/*
 * Shows the plan of the page's line with its price and opens the plan overview on a press.
 * WirelessPlanCard knows the line, the click report and the navigation, while PlanCard only draws
 * what it is given and calls `onPress`.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { type Dollars, formatMoney, plainText } from "@quarvel/core/utils/pure";
import { MONTHLY_COST_POSTFIX, usePageLine } from "@quarvel/features/wireless/line";
import { DevicePlanOverviewScreens } from "@quarvel/features/wireless/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { ChevronRightSvg } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

export interface PlanCardData {
  planName?: string;
  basePrice?: Dollars;
  /**
   * A missing `priceSuffix` is replaced by MONTHLY_COST_POSTFIX, but an empty one is kept, because
   * `??` passes over null and undefined only. The suffix shows only together with a price; the
   * note shows without one too.
   */
  labels?: { title?: string; priceSuffix?: string; priceNote?: string };
  linkClick?: LinkClick;
}

const wirelessPlanCardTestId = "WirelessPlanCard";

export function WirelessPlanCard({ linkClick, ...plan }: PlanCardData) {
  const { accountNumber, lineNumber } = usePageLine();

  function openPlan() {
    // The click is reported first, while this page is still the current one.
    reportClick(linkClick);
    // The target screen knows the line's number as `phoneNumber`.
    rootNavigation.navigate(DevicePlanOverviewScreens.DEVICE_PLAN_OVERVIEW_STACK, {
      accountNumber,
      phoneNumber: lineNumber,
    });
  }

  return <PlanCard {...plan} onPress={openPlan} containerTestId={wirelessPlanCardTestId} />;
}

/**
 * `linkClick` is left out because `openPlan` already deals with it.
 */
type PlanCardProps = Omit<PlanCardData, "linkClick"> & { onPress: () => void; containerTestId: string };

/**
 * The default lets the labels be read without a check when none are given. It stands in for
 * undefined, not for null.
 */
function PlanCard({ planName, basePrice, labels = {}, onPress, containerTestId }: PlanCardProps) {
  const styles = useStyles();
  // Compared with undefined and not tested for truth, so a price of 0 is still formatted. With no
  // price the string is empty, which hides the amount and its suffix together.
  const price = basePrice === undefined ? "" : formatMoney(basePrice);
  return (
    <PageCard onPress={onPress} testID={containerTestId} style={styles.card}>
      <View style={styles.words}>
        <Text styleName="bodySmRegular" text={labels.title} customStyle={styles.subtle} />
        <Text styleName="headingSmMedium" text={plainText(planName)} />
        {!!price && (
          <View style={styles.price}>
            <Text styleName="heading2XlMedium" text={price} />
            <Text
              styleName="bodySmRegular"
              text={labels.priceSuffix ?? MONTHLY_COST_POSTFIX}
              customStyle={styles.subtle}
            />
          </View>
        )}
        {!!labels.priceNote && (
          <Text styleName="bodyXsRegular" text={labels.priceNote} customStyle={styles.subtle} />
        )}
      </View>
      <ChevronRightSvg size={IconSize._MD} colorKey="iconLink" />
    </PageCard>
  );
}

/**
 * `words` takes the width that the chevron leaves. In `price` the small suffix stands on the
 * baseline of the large amount, and wraps below it where the two don't fit side by side.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  price: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    gap: Space._3Xs,
    marginTop: Space._2Xs,
  },
  subtle: { color: colors.textBodySubtle },
}));
