/*
 * Draws the payment date row of the page and the notice under the rows. Both branch on the state
 * of the page's dateSection: "hidden" offers no choice of day, "disabled" carries an obstacle, and
 * the remaining case carries dueDay and latestDay. A press on the row opens the calendar sheet or
 * goes to the payment arrangement flow, depending on the due date. The row itself keeps only
 * whether the sheet is open: a chosen day goes to savePaymentDay, and both parts take the day they
 * show from the page.
 */
import { formatCents, Tempo, toCents } from "@quarvel/core/utils/pure";
import { PaymentPageDestinationUrl, sendAnalyticsLinkClick } from "@quarvel/features/payments/analytics";
import {
  clearPaymentArrangementDate,
  type DateObstacle,
  formatDay,
  getDateWarning,
  getFormattedBillDueDate,
  isAutoPayPaused,
  isTodayEqualOrPastBillDueDate,
  savePaymentDay,
} from "@quarvel/features/payments/dates";
import { PaymentRow } from "@quarvel/features/payments/methods";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { suggestedAmounts } from "../amount/amountRules";
import { type Label, useLabel } from "../labels";
import { AUTOPAY_COMES } from "../status/paidStatus";
import { text } from "../texts";
import { PaymentDateSheet } from "./PaymentDateSheet";
import type { PaymentPage } from "./usePaymentPage";

interface DateProps {
  page: PaymentPage;
  /**
   * Decides where an obstacle is explained: in the notice under the rows if true, in a toast on a
   * press of the row if false.
   */
  isNewer: boolean;
}

export function PaymentDateRow({ page, isNewer }: DateProps) {
  const label = useLabel();
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // A page without a day pays today, so the row falls back to today's date. The notice below takes
  // the day without this fallback.
  const { dateSection: section, data, day = Tempo.today(), isLocked } = page;
  const words = {
    todayText: label("paymentDueTodayCTAText"),
    tomorrowText: label("paymentDueTomorrowCTAText"),
  };
  const row = { label: label("paymentDate"), value: getFormattedBillDueDate(words, day) ?? "" };

  // "hidden" takes away the choice, not the row: the date still shows, but without a press
  // handler.
  if (section.state === "hidden") return <PaymentRow {...row} />;
  if (section.state === "disabled") {
    // The newer page says why under its rows, the older one when it is asked.
    const explain = () =>
      showToast({ ...obstacleWords(section.obstacle, label), iconType: ToastIconType.INFO });
    // On the newer page a press does nothing, since PaymentDateNotice already shows the same
    // obstacle's text.
    return <PaymentRow {...row} disabled={isLocked} onPress={isNewer ? undefined : explain} />;
  }

  const { dueDay, latestDay } = section;
  function openPaymentArrangement(linkName: string) {
    sendAnalyticsLinkClick(PaymentPageDestinationUrl.PAYMENT_ARRANGEMENT_DATE_MODAL, linkName);
    // Coming from "need more time", the sheet is still open, and nothing else here would close it
    // when the flow starts. Coming from the row it is closed already, and this changes nothing.
    setIsCalendarOpen(false);
    const { accountNumber } = data.service;
    rootNavigation.navigate("PaymentArrangementFlowStack", {
      accountNumber,
      billDueDate: dueDay,
      maxDate: latestDay,
    });
  }

  // The sheet offers no day after dueDay. With a bill due on the 10th and today the 10th, it would
  // have only today to offer, so the press skips it and goes straight to the arrangement.
  return (
    <>
      <PaymentRow
        {...row}
        disabled={isLocked}
        onPress={() =>
          isTodayEqualOrPastBillDueDate(data.service)
            ? openPaymentArrangement(row.label)
            : setIsCalendarOpen(true)
        }
      />
      <PaymentDateSheet
        isVisible={isCalendarOpen}
        savedDay={day}
        dueDay={dueDay}
        latestDay={latestDay}
        onClose={() => setIsCalendarOpen(false)}
        onNeedMoreTime={() => openPaymentArrangement(label("needMoreTime"))}
        onSave={(chosen) => {
          savePaymentDay(chosen);
          setIsCalendarOpen(false);
        }}
      />
    </>
  );
}

/** Under the rows: what a later day brings with it, why none can be chosen, or why it is today again. */
export function PaymentDateNotice({
  page: { dateSection: section, data, amount, day, droppedDay, isLocked },
  isNewer,
}: DateProps) {
  const label = useLabel();
  // Comes before the checks of the section's state, because a dropped day has to be explained even
  // where no later day can be chosen any more. On a locked page it is passed over, and the rules
  // below apply.
  if (droppedDay && !isLocked) {
    return (
      <View style={styles.notice}>
        <InlineMessage
          showBackplate
          preset="warning"
          header={label("dayDropped", formatDay(droppedDay))}
          message={whyDropped(section, label)}
        />
      </View>
    );
  }
  if (section.state === "hidden") return null;
  if (section.state === "disabled") {
    if (!isNewer) return null;
    return (
      <View style={styles.notice}>
        <InlineMessage preset="informative" message={obstacleWords(section.obstacle, label).text} />
      </View>
    );
  }

  // Without autoPayDetails all three are undefined, and mayCome is falsy.
  const {
    enrolled,
    cancelNextAutopayPaymentAllowed: mayPause,
    autoPayStatus,
  } = data.service.autoPayDetails ?? {};
  // Right after it was turned on, nobody knows which bill is its first.
  const mayCome = enrolled && !mayPause && !autoPayStatus;
  // Enrolled, not pausable and without a status gives mayCome, which is enough to count as
  // AutoPay. Once there is a status, mayCome is false, and mayPause or the list decides.
  const isAutoPay = mayPause || mayCome || AUTOPAY_COMES.includes(autoPayStatus);
  const isPaused = isAutoPayPaused(data.service, day);
  // Falsy unless mayCome holds, so that each `||` below falls through to the usual words.
  const mayComeTitle = mayCome && text("oneClickPayment.autoPayMayCome");
  const mayComeText = mayCome && text("oneClickPayment.autoPayMayChargeToo");
  // getDateWarning gets the words for every case and picks from them. In the "will be paused"
  // pair, isPaused goes first, then the uncertain wording of mayCome, then the general one.
  const labels = {
    afterDueDateText: label("afterDueDateText"),
    autoPayPausedText: mayComeTitle || label("autoPayPausedText"),
    autoPayPaymentAfterDueDate: mayComeText || label("autoPayPaymentAfterDueDate"),
    // Where AutoPay can't be paused it runs on any day. The carrier's words for that are about a day after the due date.
    autoPayWillBePausedTitle: isPaused
      ? label("autoPayWillBePausedTitle")
      : mayComeTitle || text("oneClickPayment.autoPayPausedText"),
    autoPayWillBePausedText: isPaused
      ? label("autoPayWillBePausedText")
      : mayComeText || text("oneClickPayment.autoPayPaymentAfterDueDate"),
  };
  const warning = getDateWarning(section.dueDay, day, labels, isAutoPay);
  if (!warning) return null;

  // An amount that can't be turned into cents counts as 0. With a total of 8000 cents and an
  // amount of 5000, 3000 are left; an amount at or over the total gives 0 or less, and no rest is
  // mentioned.
  const restCents = suggestedAmounts(data).total - (toCents(amount.amountDue) ?? 0);
  const leavesRest = restCents > 0 && isPaused;
  const rest = leavesRest
    ? label("autoPayLeavesRest", formatCents(restCents), formatDay(section.dueDay))
    : "";
  // The link back to today is offered only for a day after the due date, and not on a locked page,
  // where the day must stay as it is.
  const canUndo = warning.isScheduledDateAfterDueDate && !isLocked;
  return (
    <View style={styles.notice}>
      <InlineMessage
        showBackplate
        preset="warning"
        header={warning.title}
        message={`${warning.text} ${rest}`.trimEnd()}
        link={canUndo ? { text: label("payTodayInstead"), onPress: clearPaymentArrangementDate } : undefined}
      />
    </View>
  );
}

/**
 * Explains a dropped day by the section as it is now: no section means no later day at all, an
 * obstacle speaks for itself, and otherwise the day is put down to the limit, latestDay.
 */
function whyDropped(section: PaymentPage["dateSection"], label: Label): string {
  if (section.state === "hidden") return label("noLaterDay");
  return section.state === "disabled"
    ? obstacleWords(section.obstacle, label).text
    : label("methodPaysUntil", formatDay(section.latestDay));
}

/**
 * Only the toast shows the title; the notice takes the text alone. A new kind of obstacle needs
 * its own case, or it ends up in the default, which expects a bound.
 */
function obstacleWords(obstacle: DateObstacle, label: Label): { title?: string; text: string } {
  switch (obstacle.kind) {
    case "points":
      return {
        title: label("rewardsCantScheduleToastTitle"),
        text: label("rewardsCantScheduleToastMessage"),
      };
    case "immediateMethod":
      return { text: label("futurePaymentToastText") };
    case "methodNotAllowed":
      return { text: label("schedulePaymentIncorrectPaymentMethodToastText") };
    case "nothingToSchedule":
      return { text: label("paymentMadeTodayText") };
    default: {
      // The key is put together from two parts: "amountTooHigh" gives
      // adjustPaymentAmountComparatorLess, the other kind gives adjustPaymentAmountComparatorMore.
      // A search for the full keys won't find this place.
      const comparator = label(
        `adjustPaymentAmountComparator${obstacle.kind === "amountTooHigh" ? "Less" : "More"}`,
      );
      // The label must contain both placeholders literally. Each replace fills only the first
      // occurrence, and leaves the text unchanged if there is none.
      return {
        text: label("adjustPaymentAmountToastText")
          .replace("[xx]", obstacle.bound)
          .replace("[x/y]", comparator),
      };
    }
  }
}

const styles = StyleSheet.create({ notice: { marginTop: Space.md } });
