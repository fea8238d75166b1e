/*
 * Shows the sheet in which backup is switched on or off. It keeps no state: the parent controls
 * visibility, and the toggle's value and behaviour come from backupSwitch.
 */
import type { BackupSettings } from "@quarvel/features/internet/backup/content";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { IBSettingsToggleModalTestIds as ids } from "../testIds";
import type { ManagedSettings } from "./useIBManageSettings";

/**
 * Callers spread the whole managed object in; Pick records that backupSwitch is the one part of it
 * used here. The title passed after the backupSwitch spread wins over any title inside it.
 */
type IBSettingsModalProps = BackupSettings["switchModal"] &
  Pick<ManagedSettings, "backupSwitch"> & { isVisible: boolean; onClose: () => void };

export function IBSettingsModal({
  title,
  description,
  switchLabel,
  backupSwitch,
  isVisible,
  onClose,
}: IBSettingsModalProps) {
  return (
    <Sheet headerText={title} headerTestId={ids.title} isVisible={isVisible} onCloseModal={onClose}>
      <View style={styles.sheet}>
        <Words testID={ids.body} styleName="bodyBaseRegular" color="textBody" text={description} />
        <Toggle {...backupSwitch} title={switchLabel} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ sheet: { gap: Space.lg } });
