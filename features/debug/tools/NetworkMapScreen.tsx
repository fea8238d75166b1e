/*
 * Offers two configuration records as editable JSON. The raw text is the state, and the record is
 * parsed from it on each draw, so half-typed JSON can stay in the field while saving is disabled.
 * Saving stores the parsed record under its field's name.
 */
import { appConfig, type DebugOverrides } from "@quarvel/core/config";
import { isRecord } from "@quarvel/core/utils/pure";
import { saveEnvExtraData } from "@quarvel/features/debug/environment";
import {
  TextInputRowWithActions,
  ToolPage,
  useConfigScreenStylesWithColors,
} from "@quarvel/features/debug/rows";
import { useState } from "react";
import { Text, View } from "react-native";

/**
 * Gives undefined both for broken JSON and for valid JSON that `isRecord` refuses, such as a bare
 * number like 5.
 */
function recordIn(text: string): DebugOverrides | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

/** What the coverage map tells the service that recommends something, in place of the phone's own state. */
export const NetworkMapScreen = () => (
  <ToolPage>
    <Record title="Recommendations" field="networkMapRecommendationsConfig" />
    <Record title="Forced cards" field="networkMapForceRecommendationCardsConfig" />
  </ToolPage>
);

interface RecordProps {
  title: string;
  field: "networkMapRecommendationsConfig" | "networkMapForceRecommendationCardsConfig";
}

function Record({ title, field }: RecordProps) {
  const { rowTitle } = useConfigScreenStylesWithColors();
  // A field that isn't set starts as "{}", which parses, so Save is enabled from the start.
  const [text, setText] = useState(() => JSON.stringify(appConfig[field] ?? {}, null, 2));
  const record = recordIn(text);
  // Clearing stores undefined, whereas pressing Save on the "{}" it leaves behind stores an empty
  // record.
  function clear() {
    setText("{}");
    saveEnvExtraData({ [field]: undefined });
  }
  return (
    <View>
      <Text style={rowTitle}>{title}</Text>
      <TextInputRowWithActions
        inputText={text}
        placeholder={title}
        submitText="Save"
        cancelText="Clear"
        isSubmitEnabled={record !== undefined}
        onChangeText={setText}
        onSubmit={() => saveEnvExtraData({ [field]: record })}
        onCancel={clear}
      />
    </View>
  );
}
