/*
 * Shows a line's call settings, each as a section of choices. useLatestSettings prepares them,
 * Setting joins each to its change handler, and SettingsSection draws it. The refetch hook calls
 * refetchCard when an account change was noted and the customer then leaves the screen or switches
 * to another line.
 */
import { BlurCardWrapper } from "@quarvel/features/security/pieces";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import type { CallSetting, CallSettingsData } from "../cardData";
import { SettingsHead } from "./SettingsHead";
import { SettingsSection } from "./SettingsSection";
import { useLatestSettings } from "./useLatestSettings";
import { useMsdbCallProtectionSettingsOnChange } from "./useMsdbCallProtectionSettingsOnChange";
import { useMsdbDetailsCallProtectionSettingsRefetch } from "./useMsdbDetailsCallProtectionSettingsRefetch";

/** What happens to unwanted calls to the phone in focus. */
export default function MsdbDetailsCallProtectionSettingsCard(card: CmsCard & CallSettingsData) {
  const { lineNumber, refetchCard } = card;
  const settings = useLatestSettings(card);
  useMsdbDetailsCallProtectionSettingsRefetch({ lineNumber, callback: refetchCard });
  // Comes after the hooks, so the card goes on listening for changes even while it has nothing to
  // show.
  if (settings.length === 0) return null;
  return (
    <BlurCardWrapper>
      <SettingsHead {...card} />
      <View style={styles.settings}>
        {settings.map((setting) => (
          <Setting key={setting.id} setting={setting} card={card} />
        ))}
      </View>
    </BlurCardWrapper>
  );
}

/**
 * A component of its own, so that the change hook runs once per setting however many there are.
 * Its id follows the spread of card and so wins over an id in there.
 */
function Setting({ setting, card }: { setting: CallSetting; card: CallSettingsData }) {
  const { id, label, options = [] } = setting;
  const { onSettingsChange } = useMsdbCallProtectionSettingsOnChange({ ...card, id });
  if (options.length === 0) return null;
  return (
    <SettingsSection
      id={id}
      label={label}
      settingsData={options}
      lineNumber={card.lineNumber}
      analytics={card.analyticsData}
      onSettingsChange={onSettingsChange}
    />
  );
}

const styles = StyleSheet.create({ settings: { gap: Space.sm, marginTop: Space.sm } });
