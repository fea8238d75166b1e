/*
 * Draws the time of a message in the theme's timestamp colour. timeStampText writes it, with month
 * and day for chat history, and gives undefined for a time it cannot read.
 */
import { useThemeContext } from "@quarvel/features/chat/theme";
import { Text } from "@quarvel/ui/design-system/text";
import type { StyleProp, TextStyle } from "react-native";
import { type Timestamp, timeStampText } from "./timeStampText";

interface TimeStampsProps {
  timestamp: Timestamp;
  isChatHistory?: boolean;
  extendStyle?: StyleProp<TextStyle>;
}

export function TimeStamps({ timestamp, isChatHistory, extendStyle }: TimeStampsProps) {
  const { colors } = useThemeContext();
  return (
    <Text
      text={timeStampText(timestamp, isChatHistory)}
      styleName="bodyXxsRegular"
      customStyle={[{ color: colors.messageTimeStamp }, extendStyle]}
    />
  );
}
