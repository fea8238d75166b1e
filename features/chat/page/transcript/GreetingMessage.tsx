/*
 * Greets the customer by the time of day, with the first name on a second line when it is known
 * and with a wording of its own when it is not.
 */
import { fonts, useThemeContext } from "@quarvel/features/chat/theme";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import { text } from "../texts";

/**
 * Hours 0 to 11 are morning, 12 to 17 afternoon and 18 to 23 evening.
 */
function greetingAt(hour: number) {
  if (hour < 12) return text("chatPage.greeting.morning");
  return text(hour < 18 ? "chatPage.greeting.afternoon" : "chatPage.greeting.evening");
}

export function GreetingMessage({ userFirstName }: { userFirstName?: string }) {
  const color = useThemeContext().colors.textColor;
  // The device's local hour is read at each render, so the greeting changes only when something
  // draws it again.
  const greeting = greetingAt(new Date().getHours());
  return (
    <Text
      role="heading"
      maxFontSizeMultiplier={1.4}
      styleName="heading2XlMedium"
      text={userFirstName ? `${greeting},\n${userFirstName}` : text("chatPage.greeting.alone", { greeting })}
      customStyle={[styles.greeting, { color }]}
    />
  );
}

const styles = StyleSheet.create({
  greeting: {
    margin: Space.lg,
    textAlign: "center",
    fontFamily: fonts.QUARVELTovaneSansMedium,
    fontSize: 28,
    lineHeight: 36,
    letterSpacing: -0.2,
  },
});
