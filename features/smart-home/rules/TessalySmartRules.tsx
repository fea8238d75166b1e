import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { Space } from "@quarvel/ui/design-system/tokens";
import { QuestionWindow } from "@quarvel/ui/library/errors";
import { showToast } from "@quarvel/ui/library/toast";
import { Rows } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CardsPlaceholder } from "../parts/CardsPlaceholder";
import { Page, Section } from "../parts/Page";
import { Row } from "../parts/Row";
import { type SmartDevice, SmartDeviceState } from "../smartHome";
import { useGetHomeAutomationsQuery } from "../state";
import { text } from "../texts";
import { useChange, useSmartHome } from "../useSmartHome";
import { deviceOptions, EMPTY_LINE, getTraitOptions, isComplete, type RuleLine } from "./rule";
import { TessalyModalTray, type TrayOption } from "./TessalyModalTray";
import { predicatesOf, TessalySmartRulesContent } from "./TessalySmartRulesContent";

const MAX_RULE_NAME_LENGTH = 32;
/** A starter and one action. */
const NEW_RULE = [EMPTY_LINE, EMPTY_LINE];

export function TessalySmartRules() {
  const devices = deviceOptions(useSmartHome().home.smartDevices ?? [], [], 0);
  return (
    <Page title={text("tessaly.rules.title")} intro={text("tessaly.rules.text")}>
      {devices.length < NEW_RULE.length ? (
        <InlineMessage preset="informative" showBackplate message={text("tessaly.rules.needsDevices")} />
      ) : (
        <RuleForm devices={devices} />
      )}
      <Section title={text("tessaly.automation")}>
        <TessalyAutomations />
      </Section>
    </Page>
  );
}

/** It goes on opening the home by itself, and nobody can take it back here. */
const letsIn = ({ state }: RuleLine) =>
  state === SmartDeviceState.UNLOCKED || state === SmartDeviceState.OPEN;

function RuleForm({ devices }: { devices: SmartDevice[] }) {
  const [lines, setLines] = useState(NEW_RULE);
  const [name, setName] = useState("");
  // What is being chosen stays while the tray slides away.
  const [tray, setTray] = useState({ isShown: false, index: 0, what: "device" as "device" | "state" });
  const { send, isSending } = useChange("createAutomation", {
    onSent() {
      setLines(NEW_RULE);
      setName("");
      showToast({ title: text("tessaly.rules.saved"), iconType: "success" });
    },
  });

  const deviceOf = (line?: RuleLine) => devices.find(({ deviceId }) => deviceId === line?.deviceId);
  const hideTray = () => setTray({ ...tray, isShown: false });
  const option = (id: string, value: string, change: Partial<RuleLine>): TrayOption => ({
    id,
    value,
    onSelect() {
      setLines(lines.map((line, index) => (index === tray.index ? { ...line, ...change } : line)));
      hideTray();
    },
  });
  const options =
    tray.what === "device"
      ? deviceOptions(devices, lines, tray.index).map(({ deviceId, name }) =>
          option(deviceId, name, { ...EMPTY_LINE, deviceId }),
        )
      : getTraitOptions(deviceOf(lines[tray.index])).map((state) =>
          option(state, text(`tessaly.states.${state}`), { state }),
        );
  const [starter = EMPTY_LINE, ...actions] = lines;
  const [isAsking, setIsAsking] = useState(false);
  const save = () => send({ name: name.trim(), starter, actions });
  const sentence = (kind: "starter" | "action", line: RuleLine) => {
    const [first, second] = predicatesOf(kind);
    const words = [first, deviceOf(line)?.name, second, text(`tessaly.states.${line.state}`)];
    return words.join(" ");
  };

  return (
    <View style={styles.form}>
      <HeldWhileSent isSending={isSending}>
        <Rows>
          {lines.map((line, index) => (
            <TessalySmartRulesContent
              key={index}
              kind={index === 0 ? "starter" : "action"}
              deviceName={deviceOf(line)?.name}
              deviceState={line.state}
              onChoose={(what) => setTray({ isShown: true, index, what })}
              onRemove={
                index > 0 && actions.length > 1
                  ? () => setLines(lines.filter((_, other) => other !== index))
                  : undefined
              }
            />
          ))}
        </Rows>
        {lines.length < devices.length && (
          <Button
            variant="frameless"
            label={text("tessaly.rules.addAction")}
            disabled={isSending}
            onPress={() => setLines([...lines, EMPTY_LINE])}
          />
        )}
        <TextField
          label={text("tessaly.rules.name")}
          value={name}
          onChangeText={setName}
          maxLength={MAX_RULE_NAME_LENGTH}
        />
      </HeldWhileSent>
      <Text styleName="bodySmRegular" text={text("tessaly.rules.isFinal")} />
      <Button
        label={text("tessaly.rules.save")}
        disabled={!name.trim() || !isComplete(lines)}
        showSpinner={isSending}
        onPress={() => (actions.some(letsIn) ? setIsAsking(true) : save())}
      />
      <QuestionWindow
        isVisible={isAsking}
        title={sentence("starter", starter)}
        description={actions.map((action) => sentence("action", action)).join("\n")}
        acceptLabel={text("tessaly.rules.save")}
        onAccept={() => {
          setIsAsking(false);
          save();
        }}
        cancelLabel={text("tessaly.cancel")}
        onCancel={() => setIsAsking(false)}
      />
      <TessalyModalTray
        show={tray.isShown}
        header={text(tray.what === "device" ? "tessaly.rules.chooseDevice" : "tessaly.rules.chooseState")}
        options={options}
        onDismiss={hideTray}
      />
    </View>
  );
}

function TessalyAutomations() {
  const { currentData, isFetching, refetch } = useGetHomeAutomationsQuery(useSmartHome().ban);
  if (!currentData && isFetching) return <CardsPlaceholder heights={[Space._6Xl]} />;
  if (!currentData) {
    const link = { text: text("tessaly.tryAgain"), onPress: refetch };
    return (
      <InlineMessage preset="warning" showBackplate message={text("tessaly.rules.notLoaded")} link={link} />
    );
  }
  if (currentData.automations.length === 0)
    return <Text styleName="bodyBaseRegular" text={text("tessaly.rules.none")} />;
  return (
    <Rows>
      {currentData.automations.map(({ id, name, description }) => (
        <Row key={id} icon="Sync" title={name} line={description} />
      ))}
    </Rows>
  );
}

const styles = StyleSheet.create({ form: { gap: Space.sm } });
