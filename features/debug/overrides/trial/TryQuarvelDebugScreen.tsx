/*
 * Lets testers steer a trial: two dropdowns override outcomes, a text holds the made-up activation
 * answer, and a date field changes the stored trial. The dropdowns and the text go through
 * saveEnvExtraData into the settings, while the date is written to the trial's own record. A
 * sample stands in wherever no activation text has been saved.
 */
import { appConfig, type TryQuarvelConfig } from "@quarvel/core/config";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { saveEnvExtraData } from "@quarvel/features/debug/environment";
import {
  ButtonRow,
  TextInputRow,
  TextInputRowWithActions,
  ToolPage,
  useConfigScreenStylesWithColors,
} from "@quarvel/features/debug/rows";
import { getTrialActivationData, setTrialActivationData } from "@quarvel/features/trial/state";
import { showToast } from "@quarvel/ui/library/toast";
import { Touchable } from "@quarvel/ui/library/touchable";
import { useState } from "react";
import { Text, View } from "react-native";
import { displayTrialData } from "./displayTrialData";
import { checkExpirationDate } from "./expirationDate";
import { OVERRIDE_OPTIONS, OverrideItem } from "./OverrideItem";

/** What a registration answers, until a tester writes another. */
const sampleActivation = () =>
  JSON.stringify(
    {
      ban: "990100199",
      subscriberNumber: "5550100199",
      iccid: "8901000000000000199",
      activationCode: "LPA:1$esim.quarvel.example$TESTER",
      expirationDate: new Date(Date.now() + 30 * TimeInMs.DAY).toISOString().slice(0, 10),
    },
    null,
    2,
  );

/**
 * Only the labels differ from the usual options. String(undefined) gives "undefined", which the
 * small table lacks, so that option keeps "Not overridden".
 */
const INSTALLATION_OPTIONS = OVERRIDE_OPTIONS.map((option) => ({
  ...option,
  label: { true: "Succeeds", false: "Fails" }[String(option.value)] ?? option.label,
}));

export function TryQuarvelDebugScreen() {
  // A local copy, so that the dropdowns redraw on a change; appConfig is read at mounting only.
  const [config, setConfig] = useState<TryQuarvelConfig>(appConfig.tryQuarvelConfig ?? {});

  // Choosing "Not overridden" drops the key: from { a: true, b: false }, passing a with undefined
  // leaves { b: false }.
  function override(configKey: string, value: boolean | undefined) {
    const { [configKey]: _, ...others } = config;
    // Any stored value counts as an override, an empty one too.
    const next = value === undefined ? others : { ...others, [configKey]: value };
    setConfig(next);
    // The activation text is saved along with the choice, so made-up data exists as soon as
    // something is overridden. A text saved earlier is kept.
    saveEnvExtraData({
      tryQuarvelConfig: next,
      tryQuarvelActivationMockData: appConfig.tryQuarvelActivationMockData || sampleActivation(),
    });
  }

  return (
    <ToolPage>
      <ButtonRow title="Show stored trial data" onPress={displayTrialData} />
      <ExpirationDate />
      <OverrideItem
        title="Made-up activation data"
        configKey="activationDataOverride"
        config={config}
        onChange={override}
      />
      <OverrideItem
        title="Installation of the eSIM"
        configKey="eSIMInstallationSuccessOverride"
        config={config}
        onChange={override}
        data={INSTALLATION_OPTIONS}
      />
      <ActivationMockData />
    </ToolPage>
  );
}

/** Lets the stored trial end on another day. */
function ExpirationDate() {
  const styles = useConfigScreenStylesWithColors();
  const [typed, setTyped] = useState("");
  const [error, setError] = useState("");

  // The error is set before the day is tested, so a valid date clears an older message. An invalid
  // one stops here, before the stored trial is read.
  async function save() {
    const checked = checkExpirationDate(typed);
    setError(checked.error);
    if (!checked.day) return;
    const record = await getTrialActivationData();
    if (!record) return setError("There is no stored trial.");
    // Spreading the record keeps its other fields; only the expiration date is replaced. The toast
    // waits until the write has finished.
    await setTrialActivationData({ ...record, expirationDate: checked.day }, { store: true });
    showToast({ title: `The trial ends on ${checked.day}` });
  }

  return (
    <View>
      <TextInputRow title="Expiration date" placeholder="MM/DD/YYYY" value={typed} onChange={setTyped} />
      {!!error && <Text style={styles.errorText}>{error}</Text>}
      <Touchable onPress={save} style={styles.expirationDateButton}>
        <Text style={styles.expirationDateTitle}>Save expiration date</Text>
      </Touchable>
    </View>
  );
}

/**
 * Checks syntax alone: a bare 3 passes as well as an object, since the fields are not looked at.
 */
function isJson(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

function ActivationMockData() {
  // Built lazily, because the sample computes its expiration date from the clock, 30 days after
  // the call.
  const [text, setText] = useState(() => appConfig.tryQuarvelActivationMockData || sampleActivation());
  // The cancel action is used to fill in a fresh sample. That changes only the text on show;
  // nothing is stored until Save is pressed.
  return (
    <TextInputRowWithActions
      inputText={text}
      placeholder="Made-up activation data"
      submitText="Save"
      cancelText="Sample"
      isSubmitEnabled={isJson(text)}
      onChangeText={setText}
      onSubmit={() => saveEnvExtraData({ tryQuarvelActivationMockData: text })}
      onCancel={() => setText(sampleActivation())}
    />
  );
}
