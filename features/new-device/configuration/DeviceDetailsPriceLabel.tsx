/*
 * Draws the small line over a price. With showAsLowAsPriceLabel it holds that label alone;
 * otherwise it holds the earlier price struck through, provided that the plan is in installments
 * and the earlier price is higher.
 */
import { toCents } from "@quarvel/core/utils/pure";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

interface DeviceDetailsPriceLabelProps {
  isInstallmentPlan: boolean;
  strikethroughPrice: string;
  displayedPrice: string;
  asLowAsPriceLabel?: string;
  showAsLowAsPriceLabel?: boolean;
}

/** The line above a price: what it was before, or that there are dearer ones. It keeps its height when it is empty. */
export function DeviceDetailsPriceLabel({
  isInstallmentPlan,
  strikethroughPrice,
  displayedPrice,
  asLowAsPriceLabel = "",
  showAsLowAsPriceLabel = false,
}: DeviceDetailsPriceLabelProps) {
  const { MEDIUM_EMPHASIS, DISABLED } = useColors();
  // Compared in cents, because as text "$1,000.00" would sort before "$999.00". Equal prices give
  // false, and nothing is struck through.
  const isReduced = isInstallmentPlan && centsOf(strikethroughPrice) > centsOf(displayedPrice);
  return (
    <View style={{ minHeight: 20 }}>
      {showAsLowAsPriceLabel ? (
        <TextWithStyle
          styleName="bodyXsRegular"
          text={asLowAsPriceLabel}
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      ) : (
        isReduced && (
          <TextWithStyle
            styleName="bodyXsRegular"
            text={strikethroughPrice}
            customStyle={{ color: DISABLED, textDecorationLine: "line-through" }}
          />
        )
      )}
    </View>
  );
}

/**
 * A price without cents to read counts as 0, so a missing earlier price isn't higher than a
 * displayed one.
 */
const centsOf = (price: string) => toCents(price) ?? 0;
