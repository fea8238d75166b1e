/*
 * Draws a phone as a centred column of picture, nickname and a status row with its icon. A press
 * on the card hands the whole device to openPhone, which reports the click and navigates. The
 * picture takes its size from PICTURE, as the loading skeleton does, so both give it the same
 * room.
 */
import { SecurityStatusAlertIcon } from "@quarvel/features/security/pieces";
import { DeviceImage } from "@quarvel/features/wireless/line";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { DeviceData } from "../cardData";
import { openPhone } from "../openPhone";
import { PICTURE } from "./sizes";

/**
 * Unlike the first generation, this one renders the status icon for every iconType, NONE included.
 */
export function MsdbDeviceCardPostMVP(device: DeviceData) {
  const { nickname, status, iconType, imageUrl } = device;
  const styles = useStyles();
  return (
    <PageCard onPress={() => openPhone(device)} style={styles.card}>
      <DeviceImage imageUrl={imageUrl} style={PICTURE} />
      <Text styleName="headingSmMedium" text={nickname} customStyle={styles.name} />
      <View style={styles.status}>
        <SecurityStatusAlertIcon iconType={iconType} height={16} width={16} />
        <Text styleName="bodySmRegular" text={status} customStyle={styles.words} />
      </View>
    </PageCard>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { alignItems: "center", gap: Space._2Xs },
  name: { color: colors.textHeading, textAlign: "center" },
  status: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  words: { flexShrink: 1, color: colors.textBodySubtle, textAlign: "center" },
}));
