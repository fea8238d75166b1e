/*
 * Draws the row that heads a service: its icon, its name over a second line, the amount and an
 * arrow. Name and amount stand side by side, or one above the other when the customer uses large
 * text. The row handles no press of its own, so the caller has to wrap it in something that does.
 */
import type { BillService } from "@quarvel/features/bills/model";
import { formattedServiceName, isServiceHasError } from "@quarvel/features/bills/wording";
import { BillAndPaymentImages } from "@quarvel/features/payments/parts";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { PriceBlock } from "./PriceBlock";

interface HeadingProps {
  service: BillService;
  secondLine: string;
  isUrgent?: boolean;
}

/** A service that can be opened, with its amount. */
export function ServiceHeading({ service, secondLine, isUrgent }: HeadingProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, RED, BLUE } = useColors();
  // When stacked, the row and flex styles become false, which React Native skips, and the amount
  // falls below the name. Otherwise the name takes the free width and pushes the amount to the
  // right.
  const isStacked = useIsTextLarge();
  // A service with an error shows no amount.
  return (
    <View style={styles.row}>
      <BillAndPaymentImages icon={service.serviceIcon} />
      <View style={[styles.middle, !isStacked && styles.row]}>
        <View style={!isStacked && styles.middle}>
          <TextWithStyle
            text={formattedServiceName(service)}
            styleName="bodyMedium"
            customStyle={{ color: HIGH_EMPHASIS }}
          />
          <TextWithStyle
            text={secondLine}
            styleName={isUrgent ? "bodyXsMedium" : "bodyXsRegular"}
            customStyle={{ color: isUrgent ? RED : MEDIUM_EMPHASIS }}
          />
        </View>
        {!isServiceHasError(service) && <PriceBlock service={service} />}
      </View>
      <MyQuarvelIcons.ChevronRight size={Spacing.M} color={BLUE} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  middle: { flex: 1 },
});
