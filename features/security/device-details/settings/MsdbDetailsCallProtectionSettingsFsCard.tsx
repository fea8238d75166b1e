/*
 * Shows the same call settings as MsdbDetailsCallProtectionSettingsCard, but inside the "calls"
 * tab of the full-screen page. The hooks for the data, the changes and the refetch are shared;
 * what differs is the frame around the sections and the SettingsSection used, which comes from
 * SettingsSectionFs and takes plain segments.
 */
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import type { CallSetting, CallSettingsData } from "../cardData";
import { InTab } from "../full-screen/InTab";
import { SettingsHead } from "./SettingsHead";
import { SettingsSection } from "./SettingsSectionFs";
import { useLatestSettings } from "./useLatestSettings";
import { useMsdbCallProtectionSettingsOnChange } from "./useMsdbCallProtectionSettingsOnChange";
import { useMsdbDetailsCallProtectionSettingsRefetch } from "./useMsdbDetailsCallProtectionSettingsRefetch";

export default function MsdbDetailsCallProtectionSettingsFsCard(card: CmsCard & CallSettingsData) {
  const { lineNumber, refetchCard } = card;
  const settings = useLatestSettings(card);
  useMsdbDetailsCallProtectionSettingsRefetch({ lineNumber, callback: refetchCard });
  if (settings.length === 0) return null;
  return (
    <InTab id="calls">
      <PageCard>
        <SettingsHead {...card} />
        {settings.map((setting) => (
          <Setting key={setting.id} setting={setting} card={card} />
        ))}
      </PageCard>
    </InTab>
  );
}

function Setting({ setting, card }: { setting: CallSetting; card: CallSettingsData }) {
  const { id, label, options = [] } = setting;
  const { onSettingsChange } = useMsdbCallProtectionSettingsOnChange({ ...card, id });
  // Must stay below the hook, as options can be empty in one render and filled in the next.
  if (options.length === 0) return null;
  // Options become segments with the action as id, because the change handler reads segment.id as
  // the new action. An option without a label shows its action, and with none selected selectedId
  // is undefined.
  return (
    <SettingsSection
      id={id}
      label={label}
      settingsData={options.map((option) => ({ id: option.action, label: option.label ?? option.action }))}
      selectedId={options.find(({ isSelected }) => isSelected)?.action}
      onSettingsChange={onSettingsChange}
      isAsyncAction
      customContainerStyle={styles.setting}
    />
  );
}

const styles = StyleSheet.create({ setting: { marginTop: Space.md } });
