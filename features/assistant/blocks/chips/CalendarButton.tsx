/*
 * Shows a chip that opens a bottom sheet with a date picker and replies with the chosen day.
 * Picking a day only stores it in local state. The continue button passes that day to send, which
 * closes the sheet and hands the answer context the words and the form data together.
 */
import { useAppSelector } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import { selectIsAnswering } from "@quarvel/features/assistant/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { DatePicker, formatDate, stringToDate } from "@quarvel/ui/design-system/date-picker";
import { Modal } from "@quarvel/ui/design-system/modal";
import { useState } from "react";
import { View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { layout } from "../answer/layout";
import type { CalendarRecord } from "../records";
import { text } from "../texts";
import { Chip } from "./Chip";

/**
 * A missing day stays undefined, so stringToDate never runs on it.
 */
const dateOf = (day?: string) => (day ? stringToDate(day) : undefined);

/** A chip that opens a calendar, and answers with the day picked there. */
export function CalendarButton({ item: { labels, calendar = {}, step } }: { item: CalendarRecord }) {
  const { reply } = useAnswer();
  const isAnswering = useAppSelector(selectIsAnswering);
  const [isVisible, setIsVisible] = useState(false);
  // Not reset when the sheet closes, so reopening it still marks the last pick.
  const [picked, setPicked] = useState<Date>();

  function send(day: Date) {
    // The sheet is told to close at once, without waiting for the reply to finish.
    setIsVisible(false);
    // The same day goes out twice: in LL format as the words, and through formatDate as
    // selectedValue.
    void reply(Tempo(day).format("LL"), {
      step,
      type: "Calendar",
      formData: { selectedValue: formatDate(day) },
    });
  }

  return (
    <>
      <Chip label={labels} onPress={() => setIsVisible(true)} />
      <Modal
        variation="bottomSheet"
        isVisible={isVisible}
        onCloseModal={() => setIsVisible(false)}
        headerText={calendar.title || text("assistantBlocks.chooseDay")}
      >
        <View style={layout.sheet}>
          <DatePicker
            initiallyShownDate={dateOf(calendar.firstDay)}
            lastDateAllowedForSelection={dateOf(calendar.lastDay)}
            markedDayDate={dateOf(calendar.markedDay)}
            selectedDateToMark={picked}
            onDateSelected={setPicked}
          />
          <Button
            label={text("assistantBlocks.continue")}
            disabled={!picked || isAnswering}
            onPress={() => picked && send(picked)}
          />
        </View>
      </Modal>
    </>
  );
}
