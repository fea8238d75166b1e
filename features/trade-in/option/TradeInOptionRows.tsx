/*
 * Draws the trade-in choice as two radio rows, with a link to trade in another phone and the legal
 * terms beneath. It keeps no state: what is shown and what a press does both come from the option
 * object, which useTradeInOption builds. TradeInLegal picks the form of the terms from the same
 * object.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";
import { OptionRow } from "@quarvel/features/buying/pieces";
import { TRADE_IN_LONG_LEGAL_ACTION_SHEET } from "@quarvel/features/trade-in/offers";
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { CommonShortLegalCard, LEGAL_PATH_KEY, LegalText } from "@quarvel/ui/library/legal";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";
import type { TradeInOption } from "./useTradeInOption";

const TradeInOptionIds = createIdsMap(
  ["wrapper", "cardContainer", "cardTitle", "cardBodyText", "cardDetails", "cardDetailsButton"],
  "TradeInOption",
);

/**
 * Takes the part first and the selection later, so that a row's test ID changes with its state:
 * the word "selected" is passed on for the chosen row and an empty string for the other.
 */
const testIdOf = (part: string) => (isSelected: boolean) =>
  getGeneratedTestID(part, "TradeInOption", isSelected ? "selected" : "");

const getTradeInContainerTestId = testIdOf("confirm");
const getTradeInNoThanksContainerTestId = testIdOf("noThanks");
const getTradeInRowLinkTestID = (name = "title") => getGeneratedTestID(name, "TradeInOption", "RowLink");

/** The choice between a trade-in and none, with what it takes off the price and its terms. */
export function TradeInOptionRows({ option }: { option: TradeInOption }) {
  // Each row compares choice with its own value, so a choice that is neither leaves both rows
  // unchecked.
  const { labels, display, choice, isFilled } = option;
  const color = useColors("textLink");
  const tradeInDifferentDevice = useUnlessHeld(option.tradeInDifferentDevice);
  const isTradeIn = choice === "tradeIn";
  // The monthly amount is text, hence the comparison with "0" and not with a number. It shows for
  // a filled trade-in of the promotional kind: $480 over 36 months appears as $13.33. In other
  // cases price is undefined.
  const isMonthly = isFilled && display.isTradeInPromo && display.monthlyDiscountFix !== "0";
  return (
    <View testID={TradeInOptionIds.wrapper} style={styles.card}>
      <View style={styles.heading}>
        <Words
          isTitle
          testID={TradeInOptionIds.cardTitle}
          styleName="uiHeadingSection"
          text={text("tradeInOption.title")}
        />
        {isFilled && (
          <Text
            testID={getTradeInRowLinkTestID()}
            accessibilityRole="link"
            styleName="bodySmMedium"
            text={text("tradeInOption.anotherPhone")}
            onPress={tradeInDifferentDevice}
            customStyle={[styles.link, { color }]}
          />
        )}
      </View>
      <View testID={TradeInOptionIds.cardContainer} accessibilityRole="radiogroup" style={styles.rows}>
        <OptionRow
          testID={getTradeInContainerTestId(isTradeIn)}
          title={display.deviceName || text("tradeInOption.anyPhone")}
          subtitle={[display.subTitle, option.stillToPayWithTradeIn].filter(Boolean).join("\n")}
          price={isMonthly ? `${labels.currency ?? ""}${display.monthlyDiscountFix}` : undefined}
          priceNote={text("tradeInOption.perMonth")}
          isSaving
          isChosen={isTradeIn}
          onPress={option.chooseTradeIn}
        />
        <OptionRow
          testID={getTradeInNoThanksContainerTestId(choice === "noThanks")}
          title={text("tradeInOption.noThanks")}
          subtitle={option.stillToPay}
          isChosen={choice === "noThanks"}
          onPress={option.chooseNoThanks}
        />
      </View>
      <TradeInLegal option={option} />
    </View>
  );
}

/**
 * Three outcomes: nothing without a legal text, the plain text when there is no long version and
 * the line is not new, and otherwise the card with a link to more details. A new line gets the
 * card even when longLegalPath is undefined.
 */
function TradeInLegal({ option: { display, labels, legalDetails, isNewLine } }: { option: TradeInOption }) {
  const { tradeInLegalText } = display;
  if (!tradeInLegalText) return null;
  if (!legalDetails?.longLegalPath && !isNewLine) return <LegalText legalText={tradeInLegalText} />;
  return (
    <CommonShortLegalCard
      legalText={tradeInLegalText}
      seeMoreDetailsLabel={labels.tradeInDetailsTitle ?? ""}
      linkAccessibilityLabel={labels.accessibilityHintText}
      longLegalQueryParams={{ [LEGAL_PATH_KEY]: legalDetails?.longLegalPath }}
      actionSheetId={TRADE_IN_LONG_LEGAL_ACTION_SHEET}
    />
  );
}

/**
 * The heading may wrap, so the link moves below the title when both don't fit on one row.
 */
const styles = StyleSheet.create({
  card: { gap: Space.xs, paddingHorizontal: Space.lg, paddingVertical: Space.md },
  heading: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "space-between" },
  link: { paddingVertical: Space.sm },
  rows: { gap: Space.xs },
});
