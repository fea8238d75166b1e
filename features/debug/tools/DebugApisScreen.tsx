/*
 * Edits a list of paths, each with a switch. Every change builds a new list and hands it to
 * `save`, which updates the screen and the stored data together. The configuration is read once,
 * when the screen mounts.
 */
import { appConfig, type DebugApi } from "@quarvel/core/config";
import { saveEnvExtraData } from "@quarvel/features/debug/environment";
import { ButtonRow, SwitchRow, TextInputRow, ToolPage } from "@quarvel/features/debug/rows";
import { useState } from "react";

/** Paths of the back end that answer with the mock user's data while runtime debugging is on. */
export function DebugApisScreen() {
  const [apis, setApis] = useState<DebugApi[]>(appConfig.debugAPIs);
  const [typed, setTyped] = useState("");

  // Takes the whole list, not a difference, so callers must pass the entries they want to keep.
  function save(debugApis: DebugApi[]) {
    setApis(debugApis);
    saveEnvExtraData({ debugApis });
  }
  function add() {
    const uri = typed.trim();
    // The path identifies an entry and is its React key, so a duplicate is refused. The typed text
    // then stays in the field.
    if (!uri || apis.some((known) => known.uri === uri)) return;
    save([...apis, { uri, isEnabled: true }]);
    setTyped("");
  }

  return (
    <ToolPage>
      <TextInputRow title="Path" placeholder="/msapi/…" value={typed} onChange={setTyped} />
      <ButtonRow title="Add path" onPress={add} />
      {apis.map(({ uri, isEnabled }) => (
        <SwitchRow
          key={uri}
          title={uri}
          value={isEnabled}
          onChange={(isOn) => save(apis.map((api) => (api.uri === uri ? { uri, isEnabled: isOn } : api)))}
        />
      ))}
      <ButtonRow
        title="Remove the disabled"
        onPress={() => save(apis.filter(({ isEnabled }) => isEnabled))}
      />
    </ToolPage>
  );
}
