/*
 * Draws the button that starts and stops dictation. It keeps no state: the label, the fill of the
 * circle and the icon's colour follow from isListening, and a press calls onPress without saying
 * which of the two is meant. The owner of the dictation decides that.
 */
import { commonTestIds } from "@quarvel/features/assistant/bubbles";
import { BorderRadius, IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, StyleSheet, View } from "react-native";
import { text } from "../texts";

interface MicrophoneButtonProps {
  isListening: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

export function MicrophoneButton({ isListening, isDisabled, onPress }: MicrophoneButtonProps) {
  const colors = useColors();
  return (
    <Pressable
      testID={commonTestIds.MicrophoneButton}
      accessibilityRole="button"
      accessibilityLabel={text(`assistantScreens.input.${isListening ? "stopDictation" : "startDictation"}`)}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.button}
    >
      <View style={[styles.circle, isListening && { backgroundColor: colors.colorBrandMint }]}>
        <MyQuarvelIcons.VoiceCommand
          size={IconSize._MD}
          color={isListening ? colors.fixedIconsNeutral : colors.iconNeutral}
        />
      </View>
    </Pressable>
  );
}

/**
 * The touch area is 44 by 44 and the visible circle 36 by 36, so a rim of 4 on each side reacts to
 * a press too.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  circle: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
  },
});
