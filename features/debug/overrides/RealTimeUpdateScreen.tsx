/*
 * Lets a tester type or pick a trigger and passes it to the service for real-time updates. The
 * field holds the one piece of state: tapping a listed trigger replaces the typed text, and the
 * button sends whatever stands there.
 */
import { ToolInput, useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { Button } from "@quarvel/ui/design-system/button";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";

/** Has the cards of a trigger loaded again, as a closed web page would. */
export function RealTimeUpdateScreen() {
  const shared = useConfigScreenStylesWithColors();
  // Sent exactly as typed, without trimming or a check against UpdateTriggers, so a value outside
  // the list can be tried and an untouched field sends an empty text.
  const [trigger, setTrigger] = useState("");
  // The field takes focus at once, so the keyboard may already be up; "handled" lets a first tap
  // on a trigger or the button count instead of merely closing the keyboard.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={shared.container}
      contentContainerStyle={styles.content}
    >
      <Text style={shared.rowTitle}>Trigger Value</Text>
      <ToolInput
        autoFocus
        accessibilityLabel="Trigger Value"
        value={trigger}
        onChangeText={setTrigger}
        style={[shared.textArea, styles.field]}
      />
      {Object.values(UpdateTriggers).map((value) => (
        <Touchable key={value} onPress={() => setTrigger(value)} style={styles.row}>
          <Text style={shared.rowSubtitle}>{value}</Text>
        </Touchable>
      ))}
      <Button label="Invoke Refresh" onPress={() => void realTimeUpdateService.invokeRefresh(trigger)} />
      <Text style={[shared.rowSubtitle, styles.note]}>
        Remember to turn on the corresponding feature flag.
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: Spacing.M },
  field: { height: 44 },
  row: { paddingVertical: 10 },
  note: { marginTop: Spacing.S, textAlign: "center" },
});
