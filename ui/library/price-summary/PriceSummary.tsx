/*
 * Draws the price part of a purchase in two forms: a card with a label, a price, a tax note and an
 * optional button, and a bare container that sets its children over a continue button. Neither
 * keeps state or reckons amounts; finished strings and handlers come in as props. Both take their
 * looks from one themed hook, and the caller's style comes last in the list, so it wins.
 */
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { nativePdpPriceSummaryTestIds, priceSummaryCardTestIds } from "./priceSummaryTestIds";

/**
 * `main` in the styles below reads both margins, so a change here moves the template and also
 * reaches whoever imports the constants.
 */
export const MAIN_CONTAINER_MARGIN_TOP = Spacing.L;
export const MAIN_CONTAINER_MARGIN_BOTTOM = Spacing["2XL"];

type PriceSummaryCardProps = {
  /** As it is to be read; see `formatPrice`. */
  price?: string;
  label?: string;
  taxesLabel?: string;
  /**
   * Without it no button is drawn, and `onPress` and `disabled` have no effect.
   */
  buttonLabel?: string;
  onPress?: () => void;
  disabled?: boolean;
  customStyle?: StyleProp<ViewStyle>;
};

/** What a product costs in the end, and the button that goes on with it. */
export function PriceSummaryCard({
  price,
  label,
  taxesLabel,
  buttonLabel,
  onPress,
  disabled,
  customStyle,
}: PriceSummaryCardProps) {
  const styles = useStyles();
  return (
    <View testID={nativePdpPriceSummaryTestIds.wrapper} style={[styles.card, customStyle]}>
      <TextWithStyle
        testID={nativePdpPriceSummaryTestIds.label}
        text={label}
        styleName="bodyMedium"
        customStyle={styles.label}
      />
      <TextWithStyle
        testID={nativePdpPriceSummaryTestIds.price}
        text={price}
        styleName="heading2XlBold"
        customStyle={styles.price}
      />
      <TextWithStyle
        testID={nativePdpPriceSummaryTestIds.taxesLabel}
        text={taxesLabel}
        styleName="legalRegular"
        customStyle={styles.label}
      />
      {buttonLabel && (
        <ButtonWithStyle
          testID={nativePdpPriceSummaryTestIds.button}
          text={buttonLabel}
          onPress={onPress}
          disabled={disabled}
          customStyle={styles.button}
        />
      )}
    </View>
  );
}

/**
 * The label and the handler are required here, unlike in the card, because the template draws its
 * button unconditionally.
 */
type PriceSummaryTemplateProps = {
  children?: ReactNode;
  continueLabel: string;
  onContinue: () => void;
  disabled?: boolean;
  customStyle?: StyleProp<ViewStyle>;
};

/** A summary of any kind over the button that continues the purchase. */
export function PriceSummaryTemplate({
  children,
  continueLabel,
  onContinue,
  disabled,
  customStyle,
}: PriceSummaryTemplateProps) {
  const styles = useStyles();
  return (
    <View testID={priceSummaryCardTestIds.CtaSummaryCard} style={[styles.main, customStyle]}>
      {children}
      <ButtonWithStyle
        testID={priceSummaryCardTestIds.CtaSummaryCardContinueButton}
        text={continueLabel}
        onPress={onContinue}
        disabled={disabled}
        customStyle={styles.button}
      />
    </View>
  );
}

/**
 * Stands below the components that use it, which works because they call it while rendering, after
 * the whole module has run. Tabular figures give the digits of the price one width, so a changing
 * amount does not shift sideways.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    padding: Spacing.M,
    gap: Spacing["2XS"],
    borderRadius: BorderRadius.L,
    borderWidth: 1,
    borderColor: colors.NESTED_CARD_STROKE,
    backgroundColor: colors.FLOATING_CARD,
  },
  label: { color: colors.MEDIUM_EMPHASIS },
  price: { color: colors.HIGH_EMPHASIS, fontVariant: ["tabular-nums"] },
  button: { marginTop: Spacing.M },
  main: { marginTop: MAIN_CONTAINER_MARGIN_TOP, marginBottom: MAIN_CONTAINER_MARGIN_BOTTOM },
}));
