/*
 * Tells the customer that backup is on and what comes next. Everything it shows arrives in the
 * route parameters, filled by the activation page, so it loads nothing itself. The state backup
 * reached picks the items to list, and an item may open the FAQ or the settings. The button at the
 * bottom leads to the main page, as the activation is over.
 */
import { IBFaqModal, text, type UpNextItem } from "@quarvel/features/internet/backup/content";
import { HelpOptions } from "@quarvel/features/internet/page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Notice, Row, Rows } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { toMainPage } from "../headers";

export default function IBActivationConfirmation({
  route,
}: ScreenProps<"internetBackupActivationConfirmation">) {
  // The defaults let the page open without parameters: it then shows an empty notice and a button
  // with the general closing label.
  const { ibActivationConfirmationInfo, ibState, faqContent, accountNumber } = route.params ?? {};
  const { header, upNext, help, doneLabel, analytics } = ibActivationConfirmationInfo ?? {};
  const [isFaqOpen, setIsFaqOpen] = useState(false);
  usePageLoad(analytics?.pageLoad);

  // The content names a destination by key and the page supplies the action. An item without a
  // destination gets no onPress.
  const destinations = {
    faq: () => setIsFaqOpen(true),
    settings: () => rootNavigation.navigate(InternetStackScreenName.IB_MANAGE_SETTINGS, { accountNumber }),
  };
  // An item without onlyWhen is kept in every state; one that has it is kept only if it equals
  // ibState.
  const items = upNext?.items?.filter(({ onlyWhen }) => !onlyWhen || onlyWhen === ibState);
  return (
    <Page footer={<Button label={doneLabel || text("internetBackup.close")} onPress={toMainPage} />}>
      <Notice pictogram="CheckCircle" {...header} />
      <View style={styles.section}>
        <TextWithStyle accessibilityRole="header" styleName="headingBold" text={upNext?.title} />
        <Rows>
          {items?.map(({ icon, label, description, destination }) => (
            <Row
              key={label}
              icon={<IBActivationConfirmationIcon icon={icon} />}
              title={label}
              description={description}
              onPress={destination && destinations[destination]}
            />
          ))}
        </Rows>
      </View>
      <HelpOptions {...help} />
      <IBFaqModal faq={faqContent} isVisible={isFaqOpen} onClose={() => setIsFaqOpen(false)} />
    </Page>
  );
}

const ICONS = {
  EXCLAMATION_TRIANGLE: MyQuarvelIcons.ExclamationTriangleFilled,
  MOBILE_TOWER: MyQuarvelIcons.MobileTower,
  GEAR: MyQuarvelIcons.Gear,
  BATTERY_CHARGING: MyQuarvelIcons.BatteryCharging,
};

/**
 * A missing name, or one absent from ICONS, draws nothing, so new content can't break the row. The
 * triangle alone takes the warning colour.
 */
function IBActivationConfirmationIcon({ icon }: Pick<UpNextItem, "icon">) {
  const Icon = icon && ICONS[icon];
  if (!Icon) return null;
  return (
    <Icon size={IconSize._MD} colorKey={icon === "EXCLAMATION_TRIANGLE" ? "iconWarning" : "iconNeutral"} />
  );
}

const styles = StyleSheet.create({ section: { gap: Space.sm } });
