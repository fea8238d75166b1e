/*
 * Shows a home's backup settings with the connection state on top, then data usage, then the
 * devices. SettingsOfHome delivers the fetched settings or leads to the offer, and
 * useIBManageSettings turns them into the managed state that the top card, usage widget, device
 * list and switch modal share.
 */
import type { BackupSettings } from "@quarvel/features/internet/backup/content";
import { openBackup } from "@quarvel/features/internet/backup/phone";
import { Band, useHomeBan } from "@quarvel/features/internet/page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";
import { BackupDevices } from "./BackupDevices";
import { IBDataUsageWidget } from "./IBDataUsageWidget";
import { IBManageSettingsTopCard } from "./IBManageSettingsTopCard";
import { IBSettingsModal } from "./IBSettingsModal";
import { SettingsOfHome } from "./SettingsOfHome";
import { useIBManageSettings } from "./useIBManageSettings";

export default function IBManageSettingsV2({ route }: ScreenProps<"InternetBackupSettings">) {
  const ban = useHomeBan(route.params);
  return (
    <SettingsOfHome ban={ban} onOpenOffer={() => openBackup(false, ban)}>
      {(settings) => <Settings ban={ban} settings={settings} />}
    </SettingsOfHome>
  );
}

/**
 * Separate from the page so that its hooks run with settings already loaded.
 */
function Settings({ ban, settings }: { ban: string; settings: BackupSettings }) {
  const [isSwitchOpen, setIsSwitchOpen] = useState(false);
  const close = () => setIsSwitchOpen(false);
  // close goes to the hook as well as to the modal, so either can dismiss the switch. In the modal
  // below, isVisible and onClose come after the spreads and therefore override any fields of those
  // names.
  const managed = useIBManageSettings(ban, settings, close);
  usePageLoad(settings.analytics?.pageLoad);

  return (
    <Page isFullWidth color="uiRibbonBackgroundGray" topColor="uiRibbonBackgroundWhite">
      <Band isFirst color="uiRibbonBackgroundWhite">
        <IBManageSettingsTopCard {...managed.topCard} />
      </Band>
      <IBDataUsageWidget ban={ban} ctn={managed.ctn} />
      <Band color="uiRibbonBackgroundGray">
        <BackupDevices settings={settings} managed={managed} onPressSettings={() => setIsSwitchOpen(true)} />
      </Band>
      <IBSettingsModal {...settings.switchModal} {...managed} isVisible={isSwitchOpen} onClose={close} />
    </Page>
  );
}
