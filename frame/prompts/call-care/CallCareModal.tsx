/*
 * Draws a small popup with a heading, a text and two buttons. Labels and visibility come from a
 * logic hook and presses go back to its actions, so the component itself holds no state.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { callCareCallButton, callCareCancelButton } from "./testIds";
import { useCallCareModalLogic } from "./useCallCareModalLogic";

/** Asks the customer to call customer care; drawn once, above every screen. */
export function CallCareModal() {
  // Called before the early return, because React needs the same hooks on each render, hidden or
  // shown.
  const { state, actions } = useCallCareModalLogic();
  const { title, subtitle, callButtonLabel, cancelButtonLabel } = state.labels;
  // Hidden means not rendered at all, which is why visible can be fixed on the Modal below.
  if (!state.isVisible) return null;

  // Closing the popup runs the same action as the cancel button, so both ways out end alike.
  return (
    <Modal variation="popup" visible size="small" onClose={actions.cancelButtonPressed}>
      <View style={styles.content}>
        <Text styleName="headingLgBold" text={title} accessibilityRole="header" />
        <Text styleName="bodyBaseRegular" text={subtitle} />
        <View style={styles.buttons}>
          <Button label={callButtonLabel} testID={callCareCallButton} onPress={actions.callButtonPressed} />
          <Button
            variant="secondary"
            label={cancelButtonLabel}
            testID={callCareCancelButton}
            onPress={actions.cancelButtonPressed}
          />
        </View>
      </View>
    </Modal>
  );
}

/**
 * Uses no theme colours, so one sheet made at load serves each render.
 */
const styles = StyleSheet.create({
  content: { gap: Space.xs },
  buttons: { gap: Space.sm, marginTop: Space.md },
});
