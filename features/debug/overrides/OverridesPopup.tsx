/*
 * Shows the overrides as indented JSON in a modal window and gives back the edited record. The
 * typed text is the only state; whether it can be saved is worked out from it at every render.
 * Saving passes a complete record to onSave, so a name deleted from the text is missing from what
 * the caller receives.
 */
import { isRecord } from "@quarvel/core/utils/pure";
import { ToolInput, useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { ModalWindow } from "@quarvel/ui/design-system/modal";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { SmallButton } from "./SmallButton";

/**
 * Undefined stands for both failures: text that JSON.parse rejects, such as a half-typed "{", and
 * valid JSON that isRecord turns down.
 */
function recordIn(text: string): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

interface OverridesPopupProps {
  overrides: Record<string, unknown>;
  /**
   * OverridesList passes its replace function here, so nothing is merged with the earlier
   * overrides.
   */
  onSave: (overrides: Record<string, unknown>) => void;
  onClose: () => void;
}

/** All overrides as one text, which testers hand to each other. */
export function OverridesPopup({ overrides, onSave, onClose }: OverridesPopupProps) {
  const shared = useConfigScreenStylesWithColors();
  const { FLOATING_CARD, SCRIM, RED, HIGH_EMPHASIS } = useColors();
  // Read at mounting only; overrides that change while the window is open do not disturb the
  // typing.
  const [text, setText] = useState(JSON.stringify(overrides, null, 2));
  // Steers the title, its colour and the Save button. An empty record is still truthy, so "{}" can
  // be saved.
  const edited = recordIn(text);

  // The check also narrows the type for onSave, which runs before the window closes.
  function save() {
    if (edited) onSave(edited);
    onClose();
  }
  return (
    <ModalWindow isVisible onRequestClose={onClose} accessibilityLabel="Overrides as text">
      <View style={[styles.window, { backgroundColor: SCRIM }]}>
        <View style={[styles.panel, { backgroundColor: FLOATING_CARD }]}>
          <Text style={[shared.rowTitle, { color: edited ? HIGH_EMPHASIS : RED }]}>
            {edited ? "Overrides" : "Overrides: not a JSON record"}
          </Text>
          <ToolInput
            multiline
            accessibilityLabel="Overrides"
            value={text}
            onChangeText={setText}
            style={[shared.textArea, styles.area]}
          />
          <SmallButton isWide title="Save" disabled={!edited} onPress={save} />
          <SmallButton isWide title="Cancel" onPress={onClose} />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: "center", padding: Spacing.M },
  panel: { maxHeight: "95%", gap: Spacing.S, padding: Spacing.M },
  area: { height: 150 },
});
