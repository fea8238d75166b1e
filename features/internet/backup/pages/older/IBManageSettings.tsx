/*
 * Shows the backup settings of one home under a header that links to the phone's app settings.
 * SettingsOfHome fetches the settings and either offers enrollment or calls back with them;
 * Settings then feeds them to useIBManageSettings, whose result drives the header warning, the
 * device list and the switch modal. The modal's visibility is held in Settings, because the list
 * opens it while both the modal and the hook can close it.
 */
import { type BackupSettings, IBFaqButton } from "@quarvel/features/internet/backup/content";
import { LinkedText, useHomeBan } from "@quarvel/features/internet/page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, PagePlaceholder, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { openAppSettings } from "@quarvel/platform/links";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ContextualMessage } from "@quarvel/ui/library/contextual-message";
import { BorderBottomCurved } from "@quarvel/ui/library/layout";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { BackupDevices } from "../settings/BackupDevices";
import { IBSettingsModal } from "../settings/IBSettingsModal";
import { SettingsOfHome } from "../settings/SettingsOfHome";
import type { TopCard } from "../settings/topCard";
import { useIBManageSettings } from "../settings/useIBManageSettings";
import { IBSettingsHeaderTestIds as ids } from "../testIds";

export default function IBManageSettings({ route }: ScreenProps<"internetBackupManageSettings">) {
  const ban = useHomeBan(route.params);
  // Runs from the notice that SettingsOfHome shows when backup is not set up. It passes the same
  // ban along as accountNumber, so the offer opens for the home whose settings were requested.
  const openOffer = () =>
    rootNavigation.navigate(InternetStackScreenName.IB_DETAILS_PAGE, { accountNumber: ban });
  return (
    <SettingsOfHome ban={ban} placeholder={<PagePlaceholder />} onOpenOffer={openOffer}>
      {(settings) => <Settings ban={ban} settings={settings} />}
    </SettingsOfHome>
  );
}

function Settings({ ban, settings }: { ban: string; settings: BackupSettings }) {
  const [isSwitchOpen, setIsSwitchOpen] = useState(false);
  // Declared before the hook call because it has two users: the modal's onClose and
  // useIBManageSettings, which can thereby close the modal itself.
  const close = () => setIsSwitchOpen(false);
  // Of the top card built by the hook, this page uses just the inline message, as the header's
  // warning; the device list and modal share the rest of the managed state.
  const managed = useIBManageSettings(ban, settings, close);
  usePageLoad(settings.analytics?.pageLoad);

  return (
    <Page isFullWidth color="uiRibbonBackgroundGray" topColor="uiRibbonBackgroundWhite">
      <IBSettingsHeader {...settings.header} warning={managed.topCard.inlineMessage} />
      <View style={styles.inset}>
        <BackupDevices settings={settings} managed={managed} onPressSettings={() => setIsSwitchOpen(true)} />
        <IBFaqButton faq={settings.faq} />
      </View>
      <IBSettingsModal {...settings.switchModal} {...managed} isVisible={isSwitchOpen} onClose={close} />
    </Page>
  );
}

type IBSettingsHeaderProps = BackupSettings["header"] & { warning: TopCard["inlineMessage"] };

/**
 * The warning appears only when it has a message, so an absent warning and an empty message look
 * the same. Its link and the permissions link both lead to openAppSettings.
 */
function IBSettingsHeader({ title, description, permissionsCTALabel, warning }: IBSettingsHeaderProps) {
  const colors = useColors();
  return (
    <View style={{ backgroundColor: colors.uiRibbonBackgroundWhite }}>
      <View style={styles.inset}>
        <TextWithStyle testID={ids.title} accessibilityRole="header" styleName="headingXlBold" text={title} />
        <TextWithStyle testID={ids.description} styleName="bodySmRegular" text={description} />
        <View testID={ids.permissionsCTALabel}>
          <LinkedText text={permissionsCTALabel} onLinkPress={openAppSettings} />
        </View>
        {!!warning?.message && (
          <ContextualMessage
            isVisible
            variant="linkBackplate"
            icon={<MyQuarvelIcons.ExclamationTriangleFilled size={IconSize._MD} colorKey="iconWarning" />}
            text={warning.message}
            linkText={warning.linkText}
            handleLinkClick={openAppSettings}
          />
        )}
      </View>
      <BorderBottomCurved color={colors.uiRibbonBackgroundGray} />
    </View>
  );
}

const styles = StyleSheet.create({ inset: { gap: Space.sm, padding: Space.lg } });
