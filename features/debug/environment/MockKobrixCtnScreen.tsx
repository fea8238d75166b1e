import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import {
  TextInputRowWithActions,
  ToolPage,
  useConfigScreenStylesWithColors,
} from "@quarvel/features/debug/rows";
import { useState } from "react";
import { Text } from "react-native";
import { saveEnvExtraData } from "./saving";

const isCtn = (text: string) => /^\d{10}$/.test(text);

/** A number that requests carry in place of the line's own. */
export function MockKobrixCtnScreen() {
  const styles = useConfigScreenStylesWithColors();
  const [typed, setTyped] = useState(appConfig.dummyNativeCtn);
  const [saved, setSaved] = useState(appConfig.dummyNativeCtn);
  const isInUse = featureFlagsManager.getFeatureFlag("SVC_ENABLE_NATIVE_CTN_DEBUG");

  function save(dummyNativeCtn: string) {
    saveEnvExtraData({ dummyNativeCtn });
    setSaved(dummyNativeCtn);
    setTyped(dummyNativeCtn);
  }

  return (
    <ToolPage>
      <Text style={styles.rowTitle}>{saved || "No mock number"}</Text>
      <TextInputRowWithActions
        inputText={typed}
        placeholder="Ten digits"
        submitText="Save"
        cancelText="Clear"
        isSubmitEnabled={isCtn(typed)}
        onChangeText={setTyped}
        onSubmit={() => save(typed)}
        onCancel={() => save("")}
      />
      {!isInUse && (
        <Text style={styles.rowSubtitle}>Counts only while SVC_ENABLE_NATIVE_CTN_DEBUG is on.</Text>
      )}
    </ToolPage>
  );
}
