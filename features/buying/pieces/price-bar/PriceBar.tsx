import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { EdgeBar, Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { text } from "../texts";

export const NO_PRICE = "—";

export interface PriceBarProps {
  /** "$25.10". Where nobody has said it, the button stands alone. */
  monthlyPrice?: string;
  /** After the price, in the place of "/mo." */
  perMonth?: string;
  /** What it was before a credit. */
  formerPrice?: string;
  /** "$0.00 today, plus tax" */
  todayText?: string;
  buttonLabel: string;
  isSending?: boolean;
  /** The button keeps its label; a press says what is missing. */
  isIncomplete?: boolean;
  /** What would be ordered is still on its way. */
  isHalted?: boolean;
  onPress: () => void;
  testIDs?: { wrapper?: string; price?: string; taxesLabel?: string; button?: string };
}

/** What all choices come to, and the one way on. */
export function PriceBar({
  monthlyPrice,
  perMonth = text("buyingPieces.perMonth"),
  formerPrice,
  todayText,
  buttonLabel,
  isSending,
  isIncomplete,
  isHalted,
  onPress,
  testIDs = {},
}: PriceBarProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  return (
    <EdgeBar testID={testIDs.wrapper} style={isTextLarge ? styles.stacked : styles.sideBySide}>
      {!!monthlyPrice && (
        <View accessible aria-live="polite" style={!isTextLarge && styles.prices}>
          <View style={styles.line}>
            <Text
              testID={testIDs.price}
              styleName="headingLgBold"
              text={monthlyPrice}
              customStyle={styles.price}
            />
            <Words styleName="bodySmRegular" text={perMonth} />
            {!!formerPrice && formerPrice !== monthlyPrice && (
              <Text styleName="bodySmRegular" text={formerPrice} customStyle={styles.former} />
            )}
          </View>
          <Words
            testID={testIDs.taxesLabel}
            styleName="bodyXsRegular"
            color="textBodySubtle"
            text={todayText}
          />
        </View>
      )}
      <View style={styles.button}>
        <Button
          testID={testIDs.button}
          label={buttonLabel}
          showSpinner={isSending}
          disabled={isHalted}
          isIncomplete={isIncomplete}
          onPress={onPress}
        />
      </View>
    </EdgeBar>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  sideBySide: { flexDirection: "row", alignItems: "center", gap: Space.md },
  stacked: { gap: Space.md },
  prices: { flex: 1 },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: Space._3Xs },
  price: { color: colors.textHeading, fontVariant: ["tabular-nums"] },
  former: {
    color: colors.textBodySubtle,
    textDecorationLine: "line-through",
    fontVariant: ["tabular-nums"],
  },
  button: { minWidth: 144 },
}));
