import {
  METHOD_CARD_HEIGHT,
  accountLanderManagePaymentMethodsTestIds as testIds,
} from "@quarvel/features/payments/parts";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";

interface PaymentMethodLoadersProps {
  count?: number;
  /** Its placeholders have no outline. */
  isManagePaymentMethodsFlow?: boolean;
}

/** Stands where the cards of methods will be. */
export function PaymentMethodLoaders({ count = 3, isManagePaymentMethodsFlow }: PaymentMethodLoadersProps) {
  const styles = useStyles();
  return (
    <View testID={testIds.loadersContainer} style={styles.list}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          testID={testIds.skeletonContainer}
          style={[styles.card, !isManagePaymentMethodsFlow && styles.outlined]}
        >
          <LoaderSkeletonElement cornerRadius={Space._3Xs} fixedHeight={Space.lg} />
        </View>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  list: { gap: Space.sm, marginBottom: Space.sm },
  card: {
    justifyContent: "center",
    minHeight: METHOD_CARD_HEIGHT,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersNested,
  },
  outlined: { borderWidth: BorderWidth.md, borderColor: colors.grays300 },
}));
