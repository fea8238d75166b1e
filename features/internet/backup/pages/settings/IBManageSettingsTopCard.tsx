/*
 * Renders the state of the backup connection from a prepared TopCard: pictures, a status badge
 * with a title, and an optional warning. It decides nothing about the state itself; which fields
 * are filled in determines what appears.
 */
import { openAppSettings } from "@quarvel/platform/links";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { IBStatusBadge } from "./IBStatusBadge";
import type { TopCard } from "./topCard";

/**
 * The outage images add the phone and a hotspot icon to the left of the gateway picture, and the
 * icon is active only for the CONNECTED badge. The pictures are hidden from screen readers, so the
 * state must also be told by the badge and title, which sit in a polite live region and are
 * announced when they change. The warning gets a link to the app settings only if it has link
 * text.
 */
export function IBManageSettingsTopCard({
  title,
  badgeText,
  badgeType,
  imageUri,
  inlineMessage,
  outageImages,
}: TopCard) {
  return (
    <>
      <View aria-hidden style={styles.pictures}>
        {outageImages && (
          <>
            <RemoteImage uri={outageImages.activeDeviceUri} resizeMode="contain" style={styles.phone} />
            <MyQuarvelIcons.Hotspot
              size={IconSize._LG}
              colorKey={badgeType === "CONNECTED" ? "iconActive" : "iconNeutralSubtle"}
            />
          </>
        )}
        {!!imageUri && <RemoteImage uri={imageUri} resizeMode="contain" style={styles.gateway} />}
      </View>
      <View aria-live="polite" style={styles.words}>
        {!!badgeText && (
          <View style={styles.badge}>
            <IBStatusBadge badgeType={badgeType} badgeText={badgeText} />
          </View>
        )}
        <Words isTitle isCentered styleName="headingLgBold" text={title} />
      </View>
      {!!inlineMessage?.message && (
        <InlineMessage
          showBackplate
          preset="warning"
          message={inlineMessage.message}
          link={
            inlineMessage.linkText ? { text: inlineMessage.linkText, onPress: openAppSettings } : undefined
          }
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  phone: { width: 128, height: 96 },
  gateway: { width: 128, height: 128 },
  words: { alignItems: "center", gap: Space.sm },
  badge: { maxWidth: "100%" },
});
