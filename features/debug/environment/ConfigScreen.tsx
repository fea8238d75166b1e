import { appConfig, CmsFeedEnv, OrvaneTier } from "@quarvel/core/config";
import { EnvConfigManager, environments } from "@quarvel/core/environment";
import { LogLevel, logger } from "@quarvel/core/logger";
import { createIdsMap } from "@quarvel/core/utils/pure";
import { navigateToDebugRuntime } from "@quarvel/features/debug/navigation";
import {
  ButtonRow,
  DropdownRow,
  SwitchRow,
  TextInputRow,
  ToolPage,
  useConfigScreenStylesWithColors,
} from "@quarvel/features/debug/rows";
import { useState } from "react";
import { Text } from "react-native";
import { toggleDemoMode } from "./demoMode";
import { saveEnvExtraData } from "./saving";
import { useEnvironment } from "./useEnvironment";

const debugConfigTestIds = createIdsMap(["wrapper"], "DebugConfig");

const TEXT_FIELDS = {
  brenlowBaseUrl: "Platform site",
  norvoUrl: "Mobile site",
  featureFlagsUrl: "Flag service",
  customCMSEnv: "Content environment",
  morvaskBaseUrl: "Analytics collection",
  analyticsVisitorIdBaseUrl: "Analytics visitor id",
} as const;

const SWITCHES = {
  runtimeDebugEnabled: "Runtime debugging",
  showCookiesOverlay: "Cookie overlay",
  loadTestModeEnabled: "Load test mode",
  loadTrustlySandBoxEnvEnabled: "Bank link sandbox",
  isAppiumTestModeEnabled: "Test automation mode",
  sendLogsToDebugConsole: "Logs to the inspector as well",
  overrideMORVASKUrlEnabled: "Analytics to the environment's address",
} as const;

const optionsOf = <Value extends string>(values: Record<string, Value>) =>
  Object.values(values).map((value) => ({ label: value, value }));

const keysOf = <Table extends object>(table: Table) => Object.keys(table) as (keyof Table)[];

/** Which back end the app talks to, and how it behaves for testers. */
export function ConfigScreen() {
  const styles = useConfigScreenStylesWithColors();
  const label = EnvConfigManager.useEnvLabel();
  const { edited, edit, saveEnv, setEnvValues } = useEnvironment();
  return (
    <ToolPage testID={debugConfigTestIds.wrapper}>
      <DropdownRow
        title="Environment"
        titleStyle={styles.rowTitle}
        value={label}
        data={environments.map((preset) => ({ label: preset.label, value: preset }))}
        onChange={setEnvValues}
      />
      {keysOf(TEXT_FIELDS).map((field) => (
        <TextInputRow
          key={field}
          title={TEXT_FIELDS[field]}
          value={edited[field]}
          onChange={(value) => edit({ [field]: value.trim() })}
        />
      ))}
      <DropdownRow
        title="Origin of the content"
        value={edited.originCMSEnv}
        data={optionsOf(CmsFeedEnv)}
        onChange={(originCMSEnv) => edit({ originCMSEnv })}
      />
      <DropdownRow
        title="Login tier"
        value={edited.orvaneTier}
        data={optionsOf(OrvaneTier)}
        onChange={(orvaneTier) => edit({ orvaneTier })}
      />
      <ButtonRow title="Save environment" onPress={() => void saveEnv()} />
      <ExtraConfiguration />
      <ButtonRow title="Runtime tools" onPress={navigateToDebugRuntime} />
    </ToolPage>
  );
}

function ExtraConfiguration() {
  const styles = useConfigScreenStylesWithColors();
  // The settings themselves tell nobody of a change.
  const [, drawAgain] = useState({});
  function save(changes: Parameters<typeof saveEnvExtraData>[0]) {
    saveEnvExtraData(changes);
    drawAgain({});
  }
  const { queueItConfig } = appConfig;
  return (
    <>
      <Text accessibilityRole="header" style={styles.rowTitle}>
        Extra configuration
      </Text>
      {keysOf(SWITCHES).map((field) => (
        <SwitchRow
          key={field}
          testID={field}
          title={SWITCHES[field]}
          value={appConfig[field]}
          onChange={(isOn) => save({ [field]: isOn })}
        />
      ))}
      <DemoModeRow />
      <DropdownRow
        title="Log level"
        value={logger.getConfig().logLevel}
        data={optionsOf(LogLevel)}
        onChange={(logLevel) => save({ logLevel })}
      />
      <TextInputRow
        title="Mock user"
        value={appConfig.mockUserId}
        onChange={(mockUserName) => save({ mockUserName })}
      />
      <TextInputRow
        title="Platform test stack"
        placeholder="none"
        value={appConfig.yennetStack}
        onChange={(yennetStack) => save({ yennetStack })}
      />
      <TextInputRow
        title="Gateway test stack"
        placeholder="none"
        value={appConfig.azureStack}
        onChange={(azureStack) => save({ azureStack })}
      />
      <TextInputRow
        title="Waiting room: customer"
        value={queueItConfig.customerId}
        onChange={(customerId) => save({ queueItConfig: { ...queueItConfig, customerId } })}
      />
      <TextInputRow
        title="Waiting room: event"
        value={queueItConfig.eventId}
        onChange={(eventId) => save({ queueItConfig: { ...queueItConfig, eventId } })}
      />
    </>
  );
}

function DemoModeRow() {
  const [isOn, setIsOn] = useState(false);
  function toggle(on: boolean) {
    setIsOn(on);
    toggleDemoMode(on);
  }
  return <SwitchRow title="Demo mode: no developer warnings" value={isOn} onChange={toggle} />;
}
