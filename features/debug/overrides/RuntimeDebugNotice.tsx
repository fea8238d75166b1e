/*
 * Warns that overrides need runtime debugging and offers to turn it on through saveEnvExtraData.
 */
import { appConfig } from "@quarvel/core/config";
import { saveEnvExtraData } from "@quarvel/features/debug/environment";
import { SwitchRow, useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { Text, View } from "react-native";

/** Overrides count only while runtime debugging is on, and much is read only once. */
export function RuntimeDebugNotice() {
  const styles = useConfigScreenStylesWithColors();
  // The switch is drawn only while this is false, so it can turn debugging on but not off, and it
  // goes away once the hook reports true. The note about the next launch stays in both cases.
  const isOn = appConfig.isRuntimeDebugEnabledHook();
  return (
    <View>
      {!isOn && (
        <>
          <Text style={styles.errorText}>Overrides count only while runtime debugging is on.</Text>
          <SwitchRow
            title="Runtime debugging"
            value={isOn}
            onChange={(runtimeDebugEnabled) => saveEnvExtraData({ runtimeDebugEnabled })}
          />
        </>
      )}
      <Text style={styles.errorText}>
        Saved at once. What is read at the start or when a page opens changes after the next launch.
      </Text>
    </View>
  );
}
