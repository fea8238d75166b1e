/*
 * Shows the sheet in which the customer picks the total, the past due part or another amount. The
 * pick stays in local state until Save hands it to `onSave`, and Cancel drops it. Total and past
 * due travel as a bare type, so `amountOf` can work out their figure from the newest data. Another
 * amount is typed in a second sheet, which takes the place of this one when its row is pressed.
 */
import { formatCents, formatMoney } from "@quarvel/core/utils/pure";
import {
  EDIT_SPECIFY_PAYMENT_AMOUNT_ACTION_SHEET,
  EDIT_PAYMENT_AMOUNT_ACTION_SHEET as SHEET,
} from "@quarvel/features/payments/model";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { useLabel } from "../labels";
import { getPaymentDueDateText } from "../page/dueText";
import { editPaymentAmountActionSheetTestId } from "../testIds";
import { type AmountChoice, suggestedAmounts } from "./amountRules";
import { type AmountSheetProps, sheetStyles, switchSheets } from "./amountSheets";
import { CancelAndSaveButtons } from "./CancelAndSaveButtons";

/** The amounts that the bill suggests, and the way to any other. */
export function EditPaymentAmountActionSheet(props: AmountSheetProps) {
  const label = useLabel();
  return (
    <QuarvelActionSheet
      id={SHEET}
      testID={editPaymentAmountActionSheetTestId}
      accessibilityLabel={label("paymentAmount")}
    >
      <AmountOptions {...props} />
    </QuarvelActionSheet>
  );
}

function AmountOptions({ data, amount, onSave }: AmountSheetProps) {
  const { analytics } = data;
  const label = useLabel();
  const styles = useStyles();
  // Read on mount only, so a new `amount` from the parent doesn't move the mark while this stays
  // mounted. Save without a press on any row hands the starting amount back as it came, typed
  // figure included.
  const [chosen, setChosen] = useState<AmountChoice>(amount);
  // With $184.37 to pay and $91.12 of it past due, both rows appear. If the whole $91.12 is past
  // due, `pastDue` is undefined, as it would repeat the total. With nothing to pay, `total` is 0
  // and only the row for another amount is left.
  const { total, pastDue } = suggestedAmounts(data);

  // Gives the two suggested rows their common props. The cents are for display: a press stores the
  // type without them, so a saved choice follows the bill if its figures change.
  const option = (type: "total" | "pastDue", cents: number) => ({
    value: formatCents(cents),
    isSelected: chosen.type === type,
    onPress: () => setChosen({ type }),
  });

  // The row for another amount takes its figure from the saved `amount` but its mark from
  // `chosen`. A saved $20.00 therefore stays readable there after the customer has marked the
  // total.
  return (
    <View style={sheetStyles.body}>
      <TextWithStyle
        role="heading"
        styleName="headingSmBold"
        text={label("paymentAmount")}
        customStyle={sheetStyles.centred}
      />
      <View role="radiogroup" style={styles.options}>
        {total > 0 && (
          <AmountOption
            {...option("total", total)}
            title={label("totalBalance")}
            detail={label("totalBalanceDetail")}
            valueDetail={getPaymentDueDateText(data, label)}
          />
        )}
        {pastDue && (
          <AmountOption
            {...option("pastDue", pastDue)}
            title={label("pastDueBalance")}
            detail={label("pastDueBalanceDetail")}
            valueDetail={label("dueNow")}
          />
        )}
        <AmountOption
          title={label("otherAmount")}
          detail={label("otherAmountDetail")}
          value={amount.type === "other" ? formatMoney(amount.amountDue) : undefined}
          isSelected={chosen.type === "other"}
          onPress={() => switchSheets(SHEET, EDIT_SPECIFY_PAYMENT_AMOUNT_ACTION_SHEET)}
        />
      </View>
      <CancelAndSaveButtons
        cancelButtonPressed={() => {
          // No call of `onSave` here, so the parent keeps the amount it had.
          reportClick(analytics?.cancelLinkClick);
          void SheetManager.hide(SHEET);
        }}
        saveButtonPressed={() => {
          reportClick(analytics?.saveLinkClick);
          // Runs before the sheet is hidden, so the parent already has the choice when the sheet
          // begins to close. Nothing waits for the promise that `hide` returns.
          onSave(chosen);
          void SheetManager.hide(SHEET);
        }}
      />
    </View>
  );
}

interface AmountOptionProps {
  title: string;
  detail: string;
  /**
   * Without a value the second column isn't drawn at all, and `valueDetail` is dropped with it.
   */
  value?: string;
  valueDetail?: string;
  isSelected: boolean;
  onPress: () => void;
}

function AmountOption({ title, detail, value, valueDetail, isSelected, onPress }: AmountOptionProps) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  // In large text the columns stand one below the other: the empty array leaves both styles
  // undefined, which React Native ignores. Otherwise the two columns share the width equally and
  // the figures keep to the right edge.
  const [column, end] = isStacked ? [] : [styles.column, styles.end];
  return (
    <ChoicePressable
      kind="radio"
      isOn={isSelected}
      onPress={onPress}
      style={[styles.option, !isStacked && styles.sideBySide, isSelected && styles.selected]}
    >
      <View style={column}>
        <TextWithStyle styleName="bodyMedium" text={title} />
        <TextWithStyle styleName="bodyXsRegular" text={detail} customStyle={styles.detail} />
      </View>
      {value && (
        <View style={column}>
          <TextWithStyle styleName="bodyMedium" text={value} customStyle={end} />
          <TextWithStyle styleName="bodyXsRegular" text={valueDetail} customStyle={[styles.detail, end]} />
        </View>
      )}
    </ChoicePressable>
  );
}

/**
 * The border has the same width whether a row is selected or not. Selection changes colours only,
 * so rows don't shift when the mark moves.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  options: { gap: Spacing.S },
  option: {
    gap: Spacing.XS,
    padding: Spacing.M,
    borderWidth: 1.5,
    borderRadius: BorderRadius.M,
    borderColor: colors.OUTLINE,
  },
  sideBySide: { flexDirection: "row" },
  selected: { borderColor: colors.BLUE, backgroundColor: colors.ALWAYS_TRANSP_QUARVEL_BLUE_10 },
  column: { flex: 1 },
  detail: { color: colors.MEDIUM_EMPHASIS },
  end: { textAlign: "right" },
}));
