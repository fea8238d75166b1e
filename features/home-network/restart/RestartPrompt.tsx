import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { text } from "./texts";

interface RestartPromptProps {
  what: "network" | "gateway" | "extender";
  isVisible: boolean;
  onRestart(): void;
  /** With or without a restart. */
  onClose(): void;
}

/** Says what a restart means for the home, and asks. */
export function RestartPrompt({ what, isVisible, onRestart, onClose }: RestartPromptProps) {
  const styles = useStyles();

  function restart() {
    // The sheet takes presses while it slides away.
    if (!isVisible) return;
    onClose();
    onRestart();
  }

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      headerText={text(`networkRestart.${what}.title`)}
    >
      <View style={styles.body}>
        <Text
          styleName="bodyBaseRegular"
          text={text(`networkRestart.${what}.text`)}
          customStyle={styles.text}
        />
        <Button label={text("networkRestart.restartNow")} onPress={restart} />
        <Button variant="secondary" label={text("networkRestart.notNow")} onPress={onClose} />
      </View>
    </Modal>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  body: { gap: Space.sm, paddingHorizontal: Space.lg, paddingBottom: Space.md },
  text: { marginBottom: Space.sm, color: colors.textBody },
}));
