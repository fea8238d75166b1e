/*
 * Shows the feature flags as switches, each of which sets an override through OverridesList.
 * Built-in defaults lie beneath the delivered flags, so a known flag is listed even when nothing
 * was delivered for it.
 */
import { defaultFeatureFlags, featureFlagsKeys, useFeatureFlags } from "@quarvel/core/flags";
import { toBool } from "@quarvel/core/toggles";
import { SwitchRow, useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { memo, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { type LineProps, OverridesList } from "./OverridesList";
import { SmallButton } from "./SmallButton";

/**
 * Computed once when the module loads. A flag without a default starts as false.
 */
const builtIn = Object.fromEntries(
  Object.values(featureFlagsKeys).map((name) => [name, defaultFeatureFlags[name] ?? false]),
);

export function FeatureFlagsScreen() {
  const delivered = useFeatureFlags();
  // Delivered values win over built-in ones. The memo keeps the same object until the delivery
  // changes, which spares the list a new sort.
  const values = useMemo(() => ({ ...builtIn, ...delivered }), [delivered]);
  return <OverridesList kind="debugFeatureFlags" values={values} Line={FeatureFlagLine} />;
}

/**
 * Switching a flag back still passes a value to override; Clear is the way to call it without one.
 */
const FeatureFlagLine = memo(function FeatureFlagLine({ name, value, isOverridden, override }: LineProps) {
  const { errorText } = useConfigScreenStylesWithColors();
  return (
    <View style={styles.line}>
      <View style={styles.flag}>
        <SwitchRow
          title={name}
          titleStyle={isOverridden && errorText}
          value={toBool(value)}
          onChange={(isOn) => override(name, isOn)}
        />
      </View>
      {isOverridden && <SmallButton title="Clear" onPress={() => override(name)} />}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  flag: { flex: 1 },
});
