import { runCardAction } from "@quarvel/features/home-network/cards";
import { openBackup, useIsEnrolled } from "@quarvel/features/internet/backup/phone";
import { Band } from "@quarvel/features/internet/page";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { DashboardHeaderData } from "../cardData";
import { UnitPicture } from "../UnitPicture";
import { useIsRestarting } from "../useIsRestarting";
import { useShownBan } from "../useShownBan";
import { extraHeaderDetails } from "./headerDetails";
import { HeaderStatusCircle } from "./statusBadges";

export function InternetDashboardHeaderCard({ data = {} }: { data?: DashboardHeaderData }) {
  const { rgState, planName, address, description, imageUrl, cta } = data;
  const ban = useShownBan(data.ban);
  const isEnrolled = useIsEnrolled();
  const isRestarting = useIsRestarting(ban);
  const { header, backupCta } = extraHeaderDetails(data, { isRestarting, isEnrolled });

  function onBackupPress() {
    openBackup(isEnrolled, ban);
    reportClick(backupCta?.analytics?.linkClick);
  }
  return (
    <Band isFirst color="uiRibbonBackgroundWhite">
      <UnitPicture imageUrl={imageUrl}>
        <HeaderStatusCircle status={rgState} isRebooting={isRestarting} />
      </UnitPicture>
      <View aria-live="polite" style={styles.words}>
        <Words isTitle isCentered styleName="headingLgBold" text={header} />
        <Words
          isCentered
          styleName="bodySmRegular"
          color="textBodySubtle"
          text={[planName, address].filter(Boolean).join(" · ")}
        />
      </View>
      {!isRestarting && <Words isCentered styleName="bodyBaseRegular" color="textBody" text={description} />}
      {!isRestarting && !!cta?.label && (
        <Button label={cta.label} onPress={() => runCardAction(cta.action, ban)} />
      )}
      {!!backupCta?.label && <Button variant="secondary" label={backupCta.label} onPress={onBackupPress} />}
    </Band>
  );
}

const styles = StyleSheet.create({ words: { gap: Space._2Xs } });
