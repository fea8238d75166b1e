/*
 * Draws a bar with up to two prices, a note and one button. It keeps no state: prices arrive as
 * finished text, and the press goes straight to the caller. The prices sit in a polite live
 * region, so a screen reader can tell of a change without cutting off what it is saying.
 */
import { setTestID } from "@quarvel/core/utils/pure";
import { ButtonWithSpinner } from "@quarvel/ui/library/buttons/analytics";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { ButtonType, getStylesWithColorsHook, Spacing, shadow } from "@quarvel/ui/theme";
import { View } from "react-native";

/**
 * Exported so that the ID is put together in one place and can be shared with whatever looks the
 * bar up.
 */
export const BroadbandCostSummaryMainContainer = setTestID("CostSummary", "Main", "Container");
export const BroadbandCostSummaryContentContainer = setTestID("CostSummary", "Content", "Container");

interface LabelledPrice {
  label: string;
  price: string;
}

/**
 * Either price may be missing, and its block is then left out. The button's text and its handler
 * are the parts a caller must give.
 */
interface BroadbandCostSummaryProps {
  monthlyPriceData?: LabelledPrice;
  todayPriceData?: LabelledPrice;
  /** "Plus taxes and fees" */
  subLabel?: string;
  buttonText: string;
  onButtonPressed: () => void;
  isLoading?: boolean;
  isButtonEnabled?: boolean;
}

/** The foot of the classic add-ons page. */
export function BroadbandCostSummary(props: BroadbandCostSummaryProps) {
  // The button can be pressed unless isButtonEnabled is false. Loading goes to the spinner alone
  // and does not set disabled here, so a caller that wants both has to pass both.
  const { monthlyPriceData, todayPriceData, subLabel, isButtonEnabled = true } = props;
  const styles = useStyles();
  return (
    <View testID={BroadbandCostSummaryMainContainer} style={styles.bar}>
      <View testID={BroadbandCostSummaryContentContainer} style={styles.content}>
        <View aria-live="polite" style={styles.prices}>
          {monthlyPriceData && <Price {...monthlyPriceData} />}
          {todayPriceData && <Price {...todayPriceData} />}
        </View>
        <TextWithStyle styleName="legalRegular" text={subLabel} customStyle={styles.note} />
        <ButtonWithSpinner
          buttonType={ButtonType.BIG_BLUE}
          text={props.buttonText}
          onPress={props.onButtonPressed}
          showSpinner={props.isLoading}
          disabled={!isButtonEnabled}
          customStyle={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * Marked accessible as a whole, so label and price are read as one element, such as "Due today
 * $0.00", and not as two stops.
 */
function Price({ label, price }: LabelledPrice) {
  const styles = useStyles();
  return (
    <View accessible style={styles.price}>
      <TextWithStyle styleName="bodySmRegular" text={label} customStyle={styles.note} />
      <TextWithStyle styleName="headingBold" text={price} customStyle={styles.amount} />
    </View>
  );
}

/**
 * Two prices stand at the two ends of the line, and the second moves to a new line when they do
 * not fit side by side. Digits of equal width keep an amount from shifting as its figures change.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  bar: { backgroundColor: colors.FULL_WIDTH_CARD, ...shadow.omni },
  content: { gap: Spacing.XS, padding: Spacing.M },
  prices: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", gap: Spacing.M },
  price: { flexShrink: 1 },
  amount: { color: colors.HIGH_EMPHASIS, fontVariant: ["tabular-nums"] },
  note: { color: colors.MEDIUM_EMPHASIS },
  button: { marginTop: Spacing.XS },
}));
