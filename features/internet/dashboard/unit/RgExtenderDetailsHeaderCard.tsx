import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { UnitHeaderData } from "../cardData";
import { HeaderStatusBadge } from "../header/statusBadges";
import { RestartButton } from "../RestartButton";
import { UnitPicture } from "../UnitPicture";
import { useIsRestarting } from "../useIsRestarting";
import { useShownBan } from "../useShownBan";

export function RgExtenderDetailsHeaderCard({
  ban: told,
  unit,
  status,
  description,
  restartCta,
}: UnitHeaderData) {
  const ban = useShownBan(told);
  const isRestarting = useIsRestarting(ban, unit);
  return (
    <View style={styles.card}>
      <UnitPicture imageUrl={unit?.imageUrl} />
      <HeaderStatusBadge status={status} isRebooting={isRestarting} />
      {!isRestarting && <Words isCentered styleName="bodyBaseRegular" color="textBody" text={description} />}
      {restartCta && unit && <RestartButton cta={restartCta} ban={ban} unit={unit} />}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: Space.sm, padding: Space.lg, paddingBottom: Space.sm } });
