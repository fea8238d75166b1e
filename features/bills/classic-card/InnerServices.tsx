/*
 * Lists the services inside a combined bill under a common title, each with its icon, name and
 * signed amount. It draws nothing for a bill without members, so it can be placed in any card.
 * Colours come from a theme hook, the rest of the layout is fixed.
 */
import type { BillService } from "@quarvel/features/bills/model";
import { signedAmount } from "@quarvel/features/bills/wording";
import { BillAndPaymentImages } from "@quarvel/features/payments/parts";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

/** The members of a combined bill, each with its share. */
export function InnerServices({ service: { innerServices } }: { service: BillService }) {
  const styles = useStyles();
  // Covers both a missing group and an empty one, so no title or border is left without rows.
  if (!innerServices?.services?.length) return null;
  // Rows are keyed by service name, so the names within one bill have to differ. A member without
  // an amount keeps its row and gets no figure.
  return (
    <View style={styles.list}>
      <TextWithStyle text={innerServices.primaryTitle} styleName="bodyXsMedium" customStyle={styles.title} />
      {innerServices.services.map(({ serviceName, serviceIcon, amount }) => (
        <View key={serviceName} style={styles.row}>
          <BillAndPaymentImages icon={serviceIcon} />
          <TextWithStyle text={serviceName} styleName="bodySmRegular" customStyle={styles.name} />
          <TextWithStyle
            text={amount && signedAmount(amount)}
            styleName="bodySmMedium"
            customStyle={styles.amount}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * The name takes all the free width, which pushes the amounts to the right edge; digits of equal
 * width keep them in line below each other.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  list: {
    alignSelf: "stretch",
    gap: Spacing.XS,
    paddingTop: Spacing.S,
    borderTopWidth: 1,
    borderColor: colors.OUTLINE,
  },
  title: { color: colors.MEDIUM_EMPHASIS },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  name: { flex: 1, color: colors.HIGH_EMPHASIS },
  amount: { color: colors.HIGH_EMPHASIS, fontVariant: ["tabular-nums"] },
}));
