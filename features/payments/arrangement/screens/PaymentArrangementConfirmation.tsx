/*
 * Shows the approved payment day in two screens that share ApprovedDay and differ in picture,
 * button and the way they are left. Confirming saves the day in both and pops the parent
 * navigator, which takes the whole flow away. PaymentArrangementConfirmation also holds back a
 * customer's step back until the pop-up is answered. Its held step and its mayLeave flag work
 * together: the first says what to carry out, the second lets it through.
 */
import { formatDay, savePaymentDay } from "@quarvel/features/payments/dates";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { type NavigationAction, StackActions } from "@react-navigation/native";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLabel } from "../labels";
import { paymentArrangementConfirmationTestIds as ids } from "../testIds";
import { ArrangementPage } from "./ArrangementPage";
import { CalendarSelectedIcon } from "./CalendarSelectedIcon";
import { PaymentArrangementPopUpModal } from "./PaymentArrangementPopUpModal";

const PICTURE_SIZE = 96;

/** The steps back that a customer takes. A session that ends asks nobody. */
const STEPS_BACK = ["GO_BACK", "POP"];

export function PaymentArrangementConfirmation({
  route,
  navigation,
}: ScreenProps<"PaymentArrangementConfirmationScreen">) {
  const label = useLabel();
  // The action that was stopped, kept so that leaving can dispatch the very same one. The pop-up
  // is open as long as it is set.
  const [heldStep, setHeldStep] = useState<NavigationAction>();
  // A ref, because the beforeRemove listener must see the change at once. A state value would stay
  // as it was in the render that made the listener.
  const mayLeave = useRef(false);

  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        if (mayLeave.current || !STEPS_BACK.includes(event.data.action.type)) return;
        event.preventDefault();
        setHeldStep(event.data.action);
      }),
    [navigation],
  );

  // The flag must be set before the step, because the step raises beforeRemove again and would be
  // held a second time. It also lets just the first of several taps leave.
  function leaveBy(step: () => void) {
    if (mayLeave.current) return;
    mayLeave.current = true;
    // Closes the pop-up. The step can still dispatch heldStep afterwards, since its closure keeps
    // the value from the render that made it.
    setHeldStep(undefined);
    step();
  }

  function onConfirm() {
    savePaymentDay(route.params.requestedPaymentDate);
    leaveBy(() => navigation.getParent()?.dispatch(StackActions.pop()));
  }

  return (
    <ArrangementPage
      testID={ids.scrollview}
      foot={<Button testID={ids.confirmationCta} label={label("confirmCTA")} onPress={onConfirm} />}
    >
      <ApprovedDay {...route.params} picture={<MyQuarvelPictograms.Calendar size={PICTURE_SIZE} />} />
      <PaymentArrangementPopUpModal
        visible={heldStep !== undefined}
        onLeave={() => leaveBy(() => heldStep && navigation.dispatch(heldStep))}
        onStay={() => setHeldStep(undefined)}
      />
    </ArrangementPage>
  );
}

export function PaymentArrangementApprovedModal({
  route,
  navigation,
}: ScreenProps<"PaymentArrangementApprovedModal">) {
  const label = useLabel();

  function onConfirm() {
    savePaymentDay(route.params.requestedPaymentDate);
    // The focus check keeps a late second tap from popping one more screen off the parent.
    if (navigation.isFocused()) navigation.getParent()?.dispatch(StackActions.pop());
  }

  return (
    <ArrangementPage
      foot={<ButtonWithStyle variant="btnDefPrimaryFW" text={label("confirmCTA")} onPress={onConfirm} />}
    >
      <ApprovedDay {...route.params} picture={<CalendarSelectedIcon size={PICTURE_SIZE} />} />
    </ArrangementPage>
  );
}

interface ApprovedDayProps {
  requestedPaymentDate: string;
  billDueDate: string;
  picture: ReactNode;
}

/**
 * The days are year-month-day texts, so > orders them by time: 2099-03-20 with a due day of
 * 2027-03-01 gives afterDueText, while the due day itself gives byDueText.
 */
function ApprovedDay({ requestedPaymentDate: day, billDueDate, picture }: ApprovedDayProps) {
  const label = useLabel();
  return (
    <View style={styles.approval}>
      <View testID={ids.pictogram}>{picture}</View>
      <Text
        testID={ids.title}
        role="heading"
        styleName="headingLgBold"
        text={label("approvedHeaderText")}
        customStyle={styles.centred}
      />
      <Text
        testID={ids.requestedDate}
        styleName="heading2XlMedium"
        text={formatDay(day, "ll")}
        customStyle={styles.centred}
      />
      <Text
        testID={ids.descriptionText}
        styleName="bodyBaseRegular"
        text={label(day > billDueDate ? "afterDueText" : "byDueText")}
        customStyle={styles.centred}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  approval: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.sm },
  centred: { textAlign: "center" },
});
