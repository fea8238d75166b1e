/*
 * Fills the page with an icon, a title, advice and a retry button when a step of the chat has
 * failed. It holds no state: the caller decides what a retry does and removes the message by
 * changing what it draws.
 */
import { chatColors, useThemeContext } from "@quarvel/features/chat/theme";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Spoken } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

/**
 * Without onBack there is only the retry button. onRetry is called through an arrow function, so
 * the press event does not reach it as an argument; its result is ignored, and a promise is not
 * awaited.
 */
export function ErrorMessage({ onRetry, onBack }: { onRetry: () => unknown; onBack?: () => void }) {
  // The icon's blue is too light for words on white.
  const words = [styles.words, { color: useThemeContext().colors.linkTextColor }];
  // Spoken gets title and advice as one string, so the two must match the texts drawn inside it.
  return (
    <View style={styles.view}>
      <MyQuarvelIcons.ExclamationCircle size={IconSize._XL} color={chatColors.lightBlue} />
      <Spoken words={`${text("chatPage.error.title")} ${text("chatPage.error.advice")}`}>
        <Text text={text("chatPage.error.title")} styleName="bodyBaseMedium" customStyle={words} />
        <Text text={text("chatPage.error.advice")} styleName="bodyBaseRegular" customStyle={words} />
      </Spoken>
      <View style={styles.buttons}>
        <Button label={text("chatPage.error.retry")} onPress={() => onRetry()} />
        {onBack && <Button variant="secondary" label={text("chatPage.error.back")} onPress={onBack} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20, padding: Space.lg },
  words: { textAlign: "center" },
  buttons: { gap: Space.sm },
});
