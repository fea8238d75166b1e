/*
 * Shows a button that opens a calendar of the offered days and sends the chosen one as the
 * customer's reply. Only the open state lives here; the reply goes out through
 * optionButtonClickHandler.
 */
import { Tempo } from "@quarvel/core/utils/pure";
import { CustomButton } from "@quarvel/features/chat/bubbles";
import { optionButtonClickHandler } from "@quarvel/features/chat/conversation";
import { CalendarModal, dateToCalendarString } from "@quarvel/features/chat/dialogs";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { View } from "react-native";
import type { CardProps } from "./CardPlace";
import { layout } from "./pieces";

/**
 * A date that dateToCalendarString cannot read gives undefined, which flatMap drops through the
 * empty list, so the calendar still opens with the others.
 */
export function CalendarChip({ content: { labels, dates, format } }: CardProps<"Calendar">) {
  const { colors } = useThemeContext();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={layout.buttons}>
      <CustomButton
        buttonText={labels}
        icon={<MyQuarvelIcons.Calendar1 size={20} color={colors.buttonTextColor} />}
        onPress={() => setIsOpen(true)}
      />
      <CalendarModal
        visible={isOpen}
        dates={dates.flatMap((date) => dateToCalendarString(date, format) ?? [])}
        onRequestClose={() => setIsOpen(false)}
        onSelect={(day) => {
          // The modal closes without waiting for the reply. For 2025-03-07 the text reads
          // 03/07/2025, while selectedValue carries the day just as the modal gave it.
          setIsOpen(false);
          void optionButtonClickHandler({
            text: Tempo(day).format("MM/DD/YYYY"),
            formData: { selectedValue: day },
          });
        }}
      />
    </View>
  );
}
