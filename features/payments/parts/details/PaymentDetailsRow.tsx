/*
 * Draws a label and its value as one row of a payment's details. The value may have an icon before
 * it and a second, subtler line under it. The size of the user's text decides between two layouts,
 * side by side or stacked, and the alignment of the values follows that choice. Test ids come from
 * the row itself where it has them, else from the map shared by all rows.
 */
import { Hairline } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

export interface PaymentDetailsRow {
  label: string;
  /** A row without it is left out. */
  primaryValue?: string;
  secondaryValue?: string;
  icon?: ReactNode;
  /** Above the row. */
  hasDivider?: boolean;
  /**
   * Makes the label small, and the value too, unless a secondary value stands under it: then the
   * primary one keeps its base size to stand out.
   */
  isSmall?: boolean;
  /** In place of those that the details give each row. */
  testIDs?: { label?: string; value?: string };
}

interface RowProps {
  row: PaymentDetailsRow;
  /**
   * With a secondary value the primary one is marked service and the second accountNumber; a
   * primary value alone is marked confirmation.
   */
  ids: Record<"confirmationHeading" | "confirmation" | "service" | "accountNumber", string>;
}

/** A heading with its value beside it, or under it where text is large. */
export function PaymentDetailsModalRowContentZidarudu({ row, ids }: RowProps) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  const { label, primaryValue, secondaryValue, icon, hasDivider, isSmall, testIDs } = row;
  // An empty string counts as missing too. The divider goes with its row, so none is left over
  // nothing. The hooks stand above this return because React needs them called in the same order
  // on every render.
  if (!primaryValue) return null;

  // Side by side, values end at the right edge. Stacked, this is false, which a style list
  // ignores, and they start at the left under their label.
  const aligned = !isStacked && styles.atEnd;
  return (
    <>
      {hasDivider && <Hairline />}
      <View style={isStacked ? styles.stacked : styles.line}>
        <Text
          testID={testIDs?.label ?? ids.confirmationHeading}
          styleName={isSmall ? "bodySmMedium" : "bodyBaseMedium"}
          text={label}
          customStyle={styles.shrinking}
        />
        <View style={styles.value}>
          {icon}
          <View style={styles.shrinking}>
            <Text
              testID={testIDs?.value ?? (secondaryValue ? ids.service : ids.confirmation)}
              styleName={isSmall && !secondaryValue ? "bodySmRegular" : "bodyBaseRegular"}
              text={primaryValue}
              selectable
              customStyle={aligned}
            />
            {!!secondaryValue && (
              <Text
                testID={ids.accountNumber}
                styleName="bodyXsRegular"
                text={secondaryValue}
                customStyle={[styles.subtle, aligned]}
              />
            )}
          </View>
        </View>
      </View>
    </>
  );
}

/**
 * Label and value both may shrink, so that two long texts share the line and wrap instead of
 * pushing each other out.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  line: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space.md,
    paddingVertical: Space.sm,
  },
  stacked: { gap: Space._3Xs, paddingVertical: Space.sm },
  value: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: Space.xs },
  shrinking: { flexShrink: 1 },
  atEnd: { textAlign: "right" },
  subtle: { color: colors.textBodySubtle },
}));
