/*
 * Lists the known experiments with their values and lets a tester override one, be it listed or
 * typed by name. The screen collects the values, while OverridesList owns the overrides and passes
 * its override function both to the lines and to the form in the list's header.
 */
import { experimentsKeys, featureFlagsManager } from "@quarvel/core/flags";
import { TextInputRow, useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { memo, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { type LineProps, OverridesList } from "./OverridesList";
import { SmallButton } from "./SmallButton";

/**
 * Takes letters, digits, underscores and hyphens, at least one of them: "group-b" passes, while
 * "group b" and an empty text do not.
 */
const isExperimentWord = (text: string) => /^[\w-]+$/.test(text);

export function ExperimentsScreen() {
  // Read anew at each render, so the record is a new object each time and OverridesList sorts its
  // names again.
  const values = Object.fromEntries(
    Object.values(experimentsKeys).map((name) => [name, featureFlagsManager.getExperiment(name)]),
  );
  return (
    <OverridesList
      kind="debugExperiments"
      values={values}
      Line={ExperimentLine}
      renderMore={(override) => <NewOverride override={override} />}
    />
  );
}

/**
 * The Clear button calls override with the name alone. A value of null or undefined is shown as
 * "not delivered", whereas false or 0 is shown as it is.
 */
const ExperimentLine = memo(function ExperimentLine({ name, value, isOverridden, override }: LineProps) {
  const { rowSubtitle, errorText } = useConfigScreenStylesWithColors();
  return (
    <View style={styles.line}>
      <View style={styles.words}>
        <Text style={[rowSubtitle, isOverridden && errorText]}>{name}</Text>
        <Text style={rowSubtitle}>{String(value ?? "not delivered")}</Text>
      </View>
      {isOverridden && <SmallButton title="Clear" onPress={() => override(name)} />}
    </View>
  );
});

/** Also for an experiment that this version does not know by name. */
function NewOverride({ override }: Pick<LineProps, "override">) {
  const [name, setName] = useState("");
  const [value, setValue] = useState("");
  // Emptying both fields also disables the button again, since an empty text is no experiment
  // word.
  function save() {
    override(name, value);
    setName("");
    setValue("");
  }
  return (
    <View>
      <TextInputRow title="Experiment" value={name} onChange={setName} />
      <TextInputRow title="Value" value={value} onChange={setValue} />
      <SmallButton
        isWide
        title="Override"
        disabled={!isExperimentWord(name) || !isExperimentWord(value)}
        onPress={save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 45 },
  words: { flex: 1 },
});
