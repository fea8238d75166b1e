/*
 * Shows the sheet in which the customer types an amount and sees at once what it does to the
 * balance. The typed decimal text is the only state: message, outcome and past due warning are
 * worked out from it on every render. It leaves the sheet when Save passes it to `onSave`. The
 * outer component reports the opening and closing, and relies on the `GOES_ON` payload to tell a
 * cancel from a save or a change of sheets.
 */
import { AnalyticsManager, focusBan, LineOfBusiness } from "@quarvel/core/analytics";
import { formatCents, toCents } from "@quarvel/core/utils/pure";
import {
  EDIT_PAYMENT_AMOUNT_ACTION_SHEET,
  owedCents,
  EDIT_SPECIFY_PAYMENT_AMOUNT_ACTION_SHEET as SHEET,
} from "@quarvel/features/payments/model";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spoken } from "@quarvel/ui/page-pieces";
import { useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { useLabel } from "../labels";
import { amountMessage, openNow } from "./amountRules";
import { type AmountSheetProps, GOES_ON, sheetStyles, switchSheets } from "./amountSheets";
import { CancelAndSaveButtons } from "./CancelAndSaveButtons";
import { EditPaymentAmount } from "./EditPaymentAmount";
import { WarningMessage } from "./WarningMessage";

/**
 * The match is exact, letter case included. Any other service name is reported as the general line
 * of business.
 */
const mapServiceNameToLineOfBusiness = (serviceName: string): string =>
  ["Wireless", "Broadband"].includes(serviceName) ? serviceName : LineOfBusiness.GENERAL;

/** An amount of the customer's own, with what it leaves of the balance. */
export function EditSpecifyPaymentAmountActionSheet(props: AmountSheetProps) {
  const label = useLabel();
  const { service, analytics = {} } = props.data;
  const { editPaymentModalPageLoad, cancelLinkClick, makePaymentPageLoad } = analytics;
  const lineOfBusiness = mapServiceNameToLineOfBusiness(service.serviceName);

  function sendOpenActionSheetAnalytics() {
    if (editPaymentModalPageLoad)
      AnalyticsManager.sendRNPageLoad({ ...editPaymentModalPageLoad, lineOfBusiness });
  }

  // Gets the payload that the sheet was hidden with. Save and the link to the suggested amounts
  // send `GOES_ON`; a close with anything else, or with nothing, is reported as a cancel click.
  // The page load of the payment page is sent in both cases.
  function sendCloseActionSheetAnalytics(hiddenWith: unknown) {
    if (hiddenWith !== GOES_ON) reportClick(cancelLinkClick);
    const optionalData = { [focusBan]: service.accountNumber };
    if (makePaymentPageLoad)
      AnalyticsManager.sendRNPageLoad({ ...makePaymentPageLoad, lineOfBusiness, optionalData });
  }

  return (
    <QuarvelActionSheet
      id={SHEET}
      accessibilityLabel={label("otherAmount")}
      onOpen={sendOpenActionSheetAnalytics}
      onClose={sendCloseActionSheetAnalytics}
    >
      <SpecifyAmount {...props} />
    </QuarvelActionSheet>
  );
}

function SpecifyAmount({ data, amount, onSave }: AmountSheetProps) {
  const label = useLabel();
  const colors = useColors();
  // Starts from the amount in force whatever its type, so a total of "184.37" stands in the field
  // at first and can be saved as an amount of the customer's own.
  const [amountDue, setAmountDue] = useState(amount.amountDue);
  // Checked as "other" even if the text equals a suggested amount. For the suggested types a zero
  // passes without a message, while here "0.00" is too low and keeps Save disabled.
  const message = amountMessage({ type: "other", amountDue }, data, label, false);
  const cents = toCents(amountDue) ?? 0;
  // Both figures already have a scheduled payment taken off. With $184.37 owed and $50.00
  // scheduled, `balanceCents` is 13437: typing 100.00 leaves a balance of $34.37, and typing
  // 150.00 leaves a credit of $15.63.
  const { balanceCents, pastDueCents } = openNow(data.service);
  const leftCents = balanceCents - cents;
  // `openNow` counts an unknown balance as 0. Without this check a typed 20.00 would be presented
  // as a credit of $20.00.
  const isBalanceKnown = owedCents(data.service.amount) !== undefined;
  const outcome =
    isBalanceKnown &&
    leftCents !== 0 &&
    label(leftCents > 0 ? "leavesBalance" : "leavesCredit", formatCents(Math.abs(leftCents)));
  // A message about the limits goes first, so the two never show together. With $91.12 past due,
  // 91.11 brings the warning and 91.12 does not.
  const warning =
    !message && cents < pastDueCents ? label("underPastDueWarning", formatCents(pastDueCents)) : "";

  // `Spoken` is given the message or the warning as its words, not the outcome, which changes with
  // nearly every digit. The link to the suggested amounts needs an open balance, since without one
  // there is nothing to suggest.
  return (
    <View style={sheetStyles.body}>
      <TextWithStyle
        role="heading"
        styleName="headingSmBold"
        text={label("otherAmount")}
        customStyle={sheetStyles.centred}
      />
      <EditPaymentAmount look="bold" value={amountDue} onChange={setAmountDue} />
      <Spoken isStatus words={message ?? warning}>
        <TextWithStyle
          styleName="bodySmRegular"
          text={isBalanceKnown ? label("balanceIs", formatCents(balanceCents)) : label("amountNotChecked")}
          customStyle={[sheetStyles.centred, { color: colors.MEDIUM_EMPHASIS }]}
        />
        <TextWithStyle
          styleName="bodySmRegular"
          text={message ?? outcome}
          customStyle={[sheetStyles.centred, { color: message ? colors.RED : colors.BLACK }]}
        />
        {!!warning && <WarningMessage text={warning} />}
      </Spoken>
      {balanceCents > 0 && (
        <ButtonWithStyle
          variant="btnDefLink"
          text={label("suggestedAmounts")}
          onPress={() => switchSheets(SHEET, EDIT_PAYMENT_AMOUNT_ACTION_SHEET)}
        />
      )}
      <CancelAndSaveButtons
        cancelButtonPressed={() => SheetManager.hide(SHEET)}
        saveButtonDisabled={message !== undefined}
        saveButtonPressed={() => {
          reportClick(data.analytics?.saveLinkClick);
          onSave({ type: "other", amountDue });
          // Without `GOES_ON` the close handler would report a cancel click on top of the save
          // click.
          void SheetManager.hide(SHEET, GOES_ON);
        }}
      />
    </View>
  );
}
