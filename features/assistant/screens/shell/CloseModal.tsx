/*
 * Shows a dialog with three ways on from an open chat: leave and keep it, end it and leave, or
 * stay. A flag in the store decides whether it is visible, so other components raise it by
 * dispatching, and the labels come from the store too.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  draft,
  endChat,
  selectCloseModalLabels,
  selectShowCloseModal,
  setShowCloseModal,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { leaveAssistant } from "./ways";

/**
 * Closing by the backdrop or the modal's own close request counts as this choice, so a dismissal
 * never ends the chat.
 */
const resume = () => vozidiDispatch(setShowCloseModal(false));

/** Asks what is to become of a chat with an agent when the customer closes it. */
export function CloseModal() {
  const styles = useStyles();
  const navigation = useNavigation();
  const isShown = useAppSelector(selectShowCloseModal);
  const labels = useAppSelector(selectCloseModalLabels);
  // Without labels nothing is rendered, even while the flag is set. The check stands after the
  // hooks because React needs them to run in the same order on each render.
  if (!labels) return null;

  function minimize() {
    resume();
    // The dialog is rendered on a screen inside the assistant's stack, so the navigation that can
    // close the whole assistant is one level up.
    leaveAssistant(navigation.getParent());
  }

  function end() {
    endChat();
    // The draft lives outside this component, so unsent words would otherwise outlast the chat
    // they were meant for.
    draft.value = "";
    leaveAssistant(navigation.getParent());
  }

  return (
    <Modal
      variation="popup"
      visible={isShown}
      accessibilityLabel={labels.headerText}
      onClose={resume}
      onBackdropPress={resume}
    >
      <Text
        accessibilityRole="header"
        styleName="headingLgBold"
        text={labels.headerText}
        customStyle={styles.title}
      />
      <Text styleName="bodyBaseRegular" text={labels.contentBodyText} />
      <View style={styles.buttons}>
        <Button label={labels.minimizeChatLabel} onPress={minimize} />
        <Button variant="secondary" label={labels.endChatLabel} onPress={end} />
        <Button variant="frameless" label={labels.resumeChatLabel} onPress={resume} />
      </View>
    </Modal>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  title: { marginBottom: Space.xs, color: colors.textHeading },
  buttons: { gap: Space.sm, marginTop: Space.lg },
}));
