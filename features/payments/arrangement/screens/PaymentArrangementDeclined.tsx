/*
 * Tells the customer that the day asked for was declined and offers a calendar to choose another,
 * from tomorrow up to maxDate. The chosen day lives in local state, and the button hands it to
 * validDateNavigate with the flow's parameters. PaymentArrangementRequest renders the explanation
 * above the calendar.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { Tempo } from "@quarvel/core/utils/pure";
import { formatDay } from "@quarvel/features/payments/dates";
import { PaymentDayPicker } from "@quarvel/features/payments/pay";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { useState } from "react";
import { useLabel } from "../labels";
import {
  calendarTestIds,
  paymentArrangementDeclinedTestIds as ids,
  paymentArrangementRequestTestIds,
} from "../testIds";
import { ArrangementPage } from "./ArrangementPage";
import { validDateNavigate } from "./validDateNavigate";

/** For a day that is too late: a calendar of the days that are not, with the last of them chosen. */
export function PaymentArrangementDeclined({ route }: ScreenProps<"PaymentArrangementDeclinedModal">) {
  const label = useLabel();
  // Chooses between two button components with their own test ids; the label and the action are
  // the same in both.
  const isNewer = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  // The declined day is split off for display. The rest is what the flow began with, ready to go
  // on with a new day.
  const { requestedPaymentDate, ...flow } = route.params;
  // Starts with a day rather than empty, so the button always has one to send and needs no
  // disabled state.
  const [day, setDay] = useState(flow.maxDate);
  const onPress = () => validDateNavigate(day, flow);

  return (
    <ArrangementPage
      testID={calendarTestIds.modal}
      foot={
        isNewer ? (
          <Button testID={ids.confirmPaymentDate} label={label("confirmPaymentDate")} onPress={onPress} />
        ) : (
          <ButtonWithStyle
            testID={calendarTestIds.saveButton}
            variant="btnDefPrimaryFW"
            text={label("confirmPaymentDate")}
            onPress={onPress}
          />
        )
      }
    >
      <PaymentArrangementRequest requestedDate={formatDay(requestedPaymentDate, "ll")} />
      <Text
        testID={ids.declinedSubTitle}
        styleName="bodyBaseMedium"
        text={label("chooseByText", formatDay(flow.maxDate))}
      />
      <PaymentDayPicker
        day={day}
        firstDay={Tempo.addDays(Tempo.today(), 1)}
        lastDay={flow.maxDate}
        dueDay={flow.billDueDate}
        onPick={setDay}
      />
    </ArrangementPage>
  );
}

/**
 * Expects the day as formatted text. The label is filled with it first and the line breaks are
 * turned afterwards, so the Text gets real ones.
 */
function PaymentArrangementRequest({ requestedDate }: { requestedDate: string }) {
  const label = useLabel();
  const { requestTitle, requestDescriptionText } = paymentArrangementRequestTestIds;
  // The server writes a line break as a backslash and an n.
  const description = label("arrangePrimarySubText", requestedDate).replaceAll("\\n", "\n");
  return (
    <>
      <Text
        testID={requestTitle}
        role="heading"
        styleName="headingLgBold"
        text={label("arrangeHeaderText")}
      />
      <Text testID={requestDescriptionText} styleName="bodyBaseRegular" text={description} />
    </>
  );
}
