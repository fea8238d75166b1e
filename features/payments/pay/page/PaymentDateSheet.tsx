/*
 * Shows a bottom sheet in which a day up to the due date is picked and saved. PaymentDateSheet
 * provides the modal and its page-load report, while DayChoice keeps the picked day to itself
 * until Save hands it to onSave. Storing the day and closing the sheet afterwards are left to the
 * owner, as is the way to a later day through onNeedMoreTime.
 */
import {
  FlowCodeValues,
  LineOfBusiness,
  PageFunctionCategoryName,
  reportedSheet,
} from "@quarvel/core/analytics";
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { PaymentPageDestinationUrl, PaymentPageName } from "@quarvel/features/payments/analytics";
import { formatDay } from "@quarvel/features/payments/dates";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useLabel } from "../labels";
import { datePickerModalTestId as ids } from "../testIds";
import { PaymentDayPicker } from "./PaymentDayPicker";

interface DayChoiceProps {
  savedDay: CalendarDay;
  dueDay: CalendarDay;
  /**
   * May lie before or after dueDay; DayChoice handles both.
   */
  latestDay: CalendarDay;
  onSave: (day: CalendarDay) => void;
  onNeedMoreTime: () => void;
}

/** The days from today up to the due date. A later one takes an arrangement. */
export function PaymentDateSheet({
  isVisible,
  onClose,
  ...choice
}: DayChoiceProps & { isVisible: boolean; onClose: () => void }) {
  const label = useLabel();
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      {...reportedSheet({ pageLoad: PAGE_LOAD }, onClose)}
      headerText={label("paymentDate")}
      headerTestId={ids.header}
      modalCloseButtonTestId={ids.modalCloseButton}
      customContentViewStyle={styles.content}
    >
      <DayChoice {...choice} />
    </Modal>
  );
}

function DayChoice({ savedDay, dueDay, latestDay, onSave, onNeedMoreTime }: DayChoiceProps) {
  const label = useLabel();
  const today = Tempo.today();
  // The earlier of the two: due on the 20th and latest the 15th gives the 15th, latest the 25th
  // gives the 20th.
  const lastDay = dueDay < latestDay ? dueDay : latestDay;
  // A saved day beyond lastDay can't be picked here, so the choice starts at today. With the 25th
  // saved and the 20th as last day, Save is enabled at once and would bring the payment back to
  // today.
  const [day, setDay] = useState(savedDay <= lastDay ? savedDay : today);
  return (
    <>
      <Text styleName="bodySmRegular" text={label("billDueOn", formatDay(dueDay))} />
      <PaymentDayPicker day={day} firstDay={today} lastDay={lastDay} dueDay={dueDay} onPick={setDay} />
      <Button label={label("save")} disabled={day === savedDay} onPress={() => onSave(day)} />
      {latestDay > dueDay && (
        <Button
          testID={ids.footerCta}
          variant="frameless"
          label={label("needMoreTime")}
          onPress={onNeedMoreTime}
        />
      )}
    </>
  );
}

/**
 * Declared below its use, which works because it is read only on rendering, after the module has
 * loaded.
 */
const PAGE_LOAD = {
  friendlyPageName: PaymentPageName.SELECT_PAYMENT_DATE_MODAL,
  locationUrl: PaymentPageDestinationUrl.SELECT_PAYMENT_DATE_MODAL,
  pageFunction: PageFunctionCategoryName.SERVICE,
  flowCode: FlowCodeValues.PMT,
  lineOfBusiness: LineOfBusiness.WIRELESS,
};

const styles = StyleSheet.create({ content: { gap: Space.xs, paddingHorizontal: Space.lg } });
