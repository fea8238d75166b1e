/*
 * Shows a text from an agent in a window with one button per possible answer. A press sends that
 * answer's record through the control, and the title bar's close button sends the general cancel
 * record. The system's back action sends nothing and only puts the notice aside. A failed send
 * shows above the buttons, which stay usable for another try.
 */
import { chatColors, useThemeContext } from "@quarvel/features/chat/theme";
import { Button } from "@quarvel/ui/design-system/button";
import { ModalWindow, Scrim } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ScrollView, StyleSheet, View } from "react-native";
import type { NoticeForm } from "./dispatchForms";
import { SendFailure } from "./SendFailure";
import { USER_CANCELLED } from "./sheetForm";
import { TitleBar } from "./TitleBar";
import type { AgentFormControl } from "./useAgentForm";

export function FormNotice({ form, control }: { form: NoticeForm; control: AgentFormControl }) {
  const { colors } = useThemeContext();
  // Words and answers are asked for at each render, and a label is also its button's key, so the
  // labels of one notice must differ.
  const { title, body } = form.words();
  const cancel = () => control.send(USER_CANCELLED);
  return (
    <ModalWindow
      isVisible={control.isOpen}
      animationType="fade"
      accessibilityLabel={title}
      onRequestClose={control.putAside}
    >
      <Scrim />
      <View style={styles.place}>
        <View accessibilityViewIsModal style={[styles.notice, { backgroundColor: colors.background }]}>
          <TitleBar title={title} onClose={cancel} />
          <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
            <Text text={body} styleName="bodyBaseRegular" />
            <SendFailure control={control} />
            {form.answers().map(({ label, record, isDecline }) => (
              <Button
                key={label}
                type="text"
                style={isDecline && styles.decline}
                textStyle={isDecline && styles.declineLabel}
                label={label}
                disabled={control.state === "sending"}
                onPress={() => control.send(record)}
              />
            ))}
          </ScrollView>
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * The notice takes the height of its text: the scroller doesn't grow, and on a small screen the
 * notice shrinks between the paddings so that the rest scrolls.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: "center", paddingHorizontal: Space.lg, paddingVertical: Space._3Xl },
  notice: { flexShrink: 1, borderRadius: 20, overflow: "hidden" },
  decline: { backgroundColor: chatColors.textBlack, borderColor: chatColors.silver, borderWidth: 1 },
  declineLabel: { color: chatColors.white },
  scroller: { flexGrow: 0 },
  content: { gap: Space.md, padding: Space.lg },
});
