import { AnalyticsManager, useReportOnFocus } from "@quarvel/core/analytics";
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { openBackup, useIsEnrolled } from "@quarvel/features/internet/backup/phone";
import { Band } from "@quarvel/features/internet/page";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet } from "react-native";
import type { BackupCardData } from "../cardData";
import { text } from "../texts";
import { useShownBan } from "../useShownBan";
import { NO_MARGINS } from "./InternetDefaultCard";

type Data = NonNullable<BackupCardData["data"]>;

export function IBCardHolder({ data = {}, analytics }: BackupCardData) {
  const isEnrolled = useIsEnrolled();
  const impression = isEnrolled ? undefined : analytics?.data;
  useReportOnFocus(() => impression && AnalyticsManager.sendRNImpression(impression), [!impression]);

  return (
    <Band mirror color="uiRibbonBackgroundBlue" title={data.eyebrow}>
      {isEnrolled ? <IBManageCard {...data} /> : <IBEnrollmentCard {...data} />}
    </Band>
  );
}

function IBManageCard({ ban: told, manageCard: { cta } = {} }: Data) {
  const ban = useShownBan(told);
  function onPress() {
    reportClick(cta?.analytics?.linkClick);
    openBackup(true, ban);
  }
  return (
    <Rows>
      <Row
        icon={<MyQuarvelIcons.Gear size={IconSize._MD} />}
        title={cta?.label || text("internetDashboard.manageBackup")}
        onPress={onPress}
      />
    </Rows>
  );
}

function IBEnrollmentCard({ ban: told, activationCard: { title, description, cta } = {} }: Data) {
  const ban = useShownBan(told);
  function onPress() {
    const click = cta?.analytics?.impressionLinkClick;
    if (click) AnalyticsManager.sendRNImpressionClick(click);
    openBackup(false, ban);
  }
  return (
    <CommonCardContainer customContainerStyle={styles.offer}>
      <MyQuarvelPictograms.Wifi size={IconSize._4XL} />
      <Words styleName="headingSmBold" text={title} />
      <Words styleName="bodySmRegular" color="textBody" text={description} />
      <Button
        label={cta?.label || text("internetDashboard.seeBackup")}
        onPress={onPress}
        style={styles.button}
      />
    </CommonCardContainer>
  );
}

const styles = StyleSheet.create({
  offer: { ...NO_MARGINS, gap: Space._2Xs },
  button: { marginTop: Space.sm },
});
